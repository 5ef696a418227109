import { spawnSync } from 'node:child_process'
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { buildApplication } from '../bench/support/build'
import { COLUMNS, hasAim, isMet, type Row, toCells } from '../bench/support/report'
import { ROOT } from './children'
import { Problem } from './Problem'

/** These run in Node.js alone, and need no release build. */
const WITHOUT_BROWSER = ['boot.ts', 'guideEntities.ts', 'loadModules.ts', 'readReply.ts', 'spoiltFields.ts']
/** These take many minutes, and run only when they are named. */
const ENDURANCE_RUNS = [
  'faults.ts',
  'idleDay.ts',
  'monkey.ts',
  'operators.ts',
  'serviceParts.ts',
  'spoiltFields.ts',
  'weeksOn.ts',
]

/** In a process of its own, so that it can't disturb the next. */
const runBench = (name: string, options: string[]) => {
  const folder = mkdtempSync(join(tmpdir(), 'bench-rows-'))
  const file = join(folder, 'rows')
  writeFileSync(file, '')
  console.log(`\n${name}`)
  const start = performance.now()
  const { status } = spawnSync(process.execPath, ['--import', 'tsx', `bench/${name}`, ...options], {
    cwd: ROOT,
    stdio: 'inherit',
    env: { ...process.env, BENCH_ROWS: file },
  })
  console.log(`(${((performance.now() - start) / 1000).toFixed(0)} s)`)
  const lines = readFileSync(file, 'utf8').split('\n').filter(Boolean)
  rmSync(folder, { recursive: true })
  return { name, hasFailed: status !== 0, rows: lines.map((line): Row => JSON.parse(line)) }
}

const printTable = (rows: Row[]) => {
  const lines = [COLUMNS, ...rows.map(toCells)]
  const widths = COLUMNS.map((_, column) => Math.max(...lines.map(cells => cells[column]?.length ?? 0)))
  console.log()
  for (const cells of lines) {
    const padded = cells.map((cell, column) => cell.padEnd(widths[column] ?? 0))
    console.log(padded.join('  ').trimEnd())
  }
  console.log(`\n${rows.filter(isMet).length} of ${rows.filter(hasAim).length} aims met`)
}

/** Runs the files of bench/ one after the other on one release build, and ends with a table of their aims. */
export const run = async (args: string[]) => {
  const options = args.filter(arg => arg.startsWith('--'))
  const parts = args.filter(arg => !options.includes(arg))
  const isAsked = (name: string) =>
    parts.length === 0 ? !ENDURANCE_RUNS.includes(name) : parts.some(part => name.includes(part))
  const names = readdirSync(`${ROOT}bench`).filter(name => name.endsWith('.ts') && isAsked(name))
  if (names.length === 0) throw new Problem(`No file in bench/ has "${parts.join('" or "')}" in its name.`)

  if (names.some(name => !WITHOUT_BROWSER.includes(name))) {
    console.log('Building the application …')
    await buildApplication()
  }
  const results = names.map(name => runBench(name, options))
  printTable(results.flatMap(({ rows }) => rows))
  const failed = results.filter(({ hasFailed }) => hasFailed).map(({ name }) => name)
  if (failed.length > 0) throw new Problem(`\nFailed: ${failed.join(', ')}`)
}
