import { existsSync, rmSync } from 'node:fs'
import { mkdtemp, readFile, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join, parse } from 'node:path'
import { bundlePage } from '../../scripts/bundlePage'
import { runChild } from '../../scripts/children'
import { exportBundles } from '../../scripts/exportBundles'

/** The folder of the release build. WEB_BUILD names it for child processes; set it yourself to reuse a build. */
export const buildApplication = async (): Promise<string> => {
  if (process.env.WEB_BUILD) return process.env.WEB_BUILD
  const folder = await mkdtemp(join(tmpdir(), 'bench-'))
  process.once('exit', () => rmSync(folder, { recursive: true, force: true }))
  const { code, output } = await runChild(exportBundles(['web'], folder))
  if (code !== 0) throw new Error(`The web build failed:\n${output}`)
  process.env.WEB_BUILD = folder
  return folder
}

/** The HTML of a file of bench/pages/. It is kept beside the release build, if there is one. */
export const buildPage = async (file: string): Promise<string> => {
  const kept = process.env.WEB_BUILD && join(process.env.WEB_BUILD, `bench-${parse(file).name}.html`)
  if (kept && existsSync(kept)) return readFile(kept, 'utf8')
  const html = await bundlePage(`bench/pages/${file}`)
  if (kept) await writeFile(kept, html)
  return html
}
