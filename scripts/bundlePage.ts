import { mkdtemp, readFile, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { runChild } from './children'

/** Bundles one module and all it imports into a script, with the release build's settings. */
export const bundleScript = async (entry: string, platform: 'android' | 'web'): Promise<string> => {
  const folder = await mkdtemp(join(tmpdir(), 'page-'))
  const bundle = join(folder, 'page.js')
  const args = ['export:embed', '--platform', platform, '--dev', 'false', '--bytecode', 'false', '--minify', 'true']
  try {
    const { code, output } = await runChild({
      program: 'expo',
      args: [...args, '--entry-file', entry, '--bundle-output', bundle],
    })
    if (code !== 0) throw new Error(`${entry} could not be bundled:\n${output}`)
    return await readFile(bundle, 'utf8')
  } finally {
    await rm(folder, { recursive: true, force: true })
  }
}

/** Bundles one module into a self-contained HTML page. */
export const bundlePage = async (entry: string): Promise<string> => {
  const script = (await bundleScript(entry, 'web')).replaceAll('</script', '<\\/script')
  return `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<link rel="icon" href="data:,">
<style>html, body, #root { height: 100%; margin: 0; overflow: hidden } #root { display: flex; flex-direction: column }</style>
<div id="root"></div>
<script>${script}</script>`
}
