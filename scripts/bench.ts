import { spawnSync } from 'node:child_process'
import { readdirSync } from 'node:fs'
import { ROOT } from './children'
import { Problem } from './Problem'

/** Runs each file of bench/ in a process of its own, one after the other, so that none disturbs the next. */
export const run = async ([part = '']: string[]) => {
  const names = readdirSync(`${ROOT}bench`).filter(name => name.endsWith('.ts') && name.includes(part))
  if (names.length === 0) throw new Problem(`No file in bench/ has "${part}" in its name.`)

  const failed = names.filter(name => {
    console.log(`\n${name}`)
    return (
      spawnSync(process.execPath, ['--import', 'tsx', `bench/${name}`], { cwd: ROOT, stdio: 'inherit' }).status !== 0
    )
  })
  if (failed.length > 0) throw new Problem(`\nFailed: ${failed.join(', ')}`)
}
