import { rmSync } from 'node:fs'
import { mkdtemp, readdir, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join, parse } from 'node:path'
import { bundlePage } from '../scripts/bundlePage'
import { ROOT, runChild } from '../scripts/children'
import { exportBundles } from '../scripts/exportBundles'

const PAGES = 'browser-tests/pages'

const buildApplication = async (folder: string): Promise<void> => {
  const { code, output } = await runChild(exportBundles(['web'], folder))
  if (code !== 0) throw new Error(`The web build failed:\n${output}`)
}

/**
 * Builds the application, and each file of pages/ as NAME.html beside it, once for all test files. Returns the
 * folder. WEB_BUILD names it for child processes; set it yourself to reuse a build, made with the settings of
 * `exportBundles`.
 */
export const buildWeb = async (): Promise<string> => {
  if (process.env.WEB_BUILD) return process.env.WEB_BUILD

  const folder = await mkdtemp(join(tmpdir(), 'web-build-'))
  process.once('exit', () => rmSync(folder, { recursive: true, force: true }))
  const application = buildApplication(folder)
  const pages = (await readdir(ROOT + PAGES)).map(async file => {
    // The export empties the folder, so it has to finish first.
    const [html] = await Promise.all([bundlePage(`${PAGES}/${file}`), application])
    await writeFile(join(folder, `${parse(file).name}.html`), html)
  })
  await Promise.all([application, ...pages])
  process.env.WEB_BUILD = folder
  return folder
}

/** Vitest calls this once before all browser tests. */
export default async () => {
  await buildWeb()
}
