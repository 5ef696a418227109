import { execFileSync } from 'node:child_process'
import { mkdtemp, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { bundleScript } from '../../scripts/bundlePage'

/** The devices' JavaScript engine as a program of this machine. Without it, Node.js runs the devices' bundle. */
const { HERMES_PATH } = process.env
export const ENGINE = HERMES_PATH ? 'the devices’ engine' : 'Node.js; HERMES_PATH can name the devices’ engine'

/** Bundles a file of bench/engine/ as for Android, runs it with the given globals and returns what it prints as JSON. */
export const runInEngine = async <Result>(file: string, globals: Record<string, unknown>): Promise<Result> => {
  const folder = await mkdtemp(join(tmpdir(), 'engine-'))
  const script = join(folder, 'script.cjs')
  try {
    const bundle = await bundleScript(`bench/engine/${file}`, 'android')
    await writeFile(script, `Object.assign(globalThis, ${JSON.stringify(globals)})\n${bundle}`)
    const args = HERMES_PATH ? ['-O', '-w', script] : [script]
    return JSON.parse(execFileSync(HERMES_PATH || process.execPath, args, { encoding: 'utf8' }))
  } finally {
    await rm(folder, { recursive: true, force: true })
  }
}
