import { spawnSync } from 'node:child_process'
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, relative } from 'node:path'
import { afterAll, expect, it } from 'vitest'

const folder = mkdtempSync(join(tmpdir(), 'scripts-'))
writeFileSync(join(folder, 'package.json'), '{ "type": "module" }')
afterAll(() => rmSync(folder, { recursive: true }))

it.each([
  ['succeeds with a script that ends', 'async () => {}', 0],
  ['keeps the exit code of a script', 'async () => { process.exitCode = 3 }', 3],
  ['fails with a script that throws', 'async () => { throw new Error() }', 1],
  ['fails with a script that waits for something that never comes', '() => new Promise(() => {})', 13],
])('%s', (_, run, exitCode) => {
  const script = join(folder, `script${exitCode}`)
  writeFileSync(`${script}.ts`, `export const run = ${run}`)
  expect(spawnSync(process.execPath, ['scripts/run.mjs', relative('scripts', script)]).status).toBe(exitCode)
})
