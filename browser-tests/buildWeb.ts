import { rmSync } from 'node:fs'
import { mkdtemp } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { runChild } from '../scripts/children'
import { exportBundles } from '../scripts/exportBundles'

/** Gives the folder with the web build. WEB_BUILD names it, also to processes that this one starts. */
export const buildWeb = async (): Promise<string> => {
  if (process.env.WEB_BUILD) return process.env.WEB_BUILD

  const folder = await mkdtemp(join(tmpdir(), 'web-build-'))
  process.once('exit', () => rmSync(folder, { recursive: true, force: true }))
  const { code, output } = await runChild(exportBundles('web', folder))
  if (code !== 0) throw new Error(`The web build failed:\n${output}`)
  process.env.WEB_BUILD = folder
  return folder
}

/** Vitest calls this once before all browser tests. */
export default async () => {
  await buildWeb()
}
