import { mkdtemp, readFile, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { runChild } from './children'

/** Bundles one module into a self-contained HTML page, with the release build's settings. */
export const bundlePage = async (entry: string): Promise<string> => {
  const folder = await mkdtemp(join(tmpdir(), 'page-'))
  const bundle = join(folder, 'page.js')
  const args = ['export:embed', '--platform', 'web', '--dev', 'false', '--entry-file', entry, '--bundle-output', bundle]
  try {
    const { code, output } = await runChild({ program: 'expo', args })
    if (code !== 0) throw new Error(`${entry} could not be bundled:\n${output}`)
    const script = (await readFile(bundle, 'utf8')).replaceAll('</script', '<\\/script')
    return `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<link rel="icon" href="data:,">
<style>html, body, #root { height: 100%; margin: 0; overflow: hidden } #root { display: flex; flex-direction: column }</style>
<div id="root"></div>
<script>${script}</script>`
  } finally {
    await rm(folder, { recursive: true, force: true })
  }
}
