import { spawnSync } from 'node:child_process'
import { readdirSync } from 'node:fs'
import { ROOT } from './children'
import { Problem } from './Problem'

/** Runs each file of bench/ in a process of its own, one after the other, so that none disturbs the next. */
export const run = async (parts: string[]) => {
  const isAsked = (name: string) => parts.length === 0 || parts.some(part => name.includes(part))
  const names = readdirSync(`${ROOT}bench`).filter(name => name.endsWith('.ts') && isAsked(name))
  if (names.length === 0) throw new Problem(`No file in bench/ has "${parts.join('" or "')}" in its name.`)

  const failed = names.filter(name => {
    console.log(`\n${name}`)
    return (
      spawnSync(process.execPath, ['--import', 'tsx', `bench/${name}`], { cwd: ROOT, stdio: 'inherit' }).status !== 0
    )
  })
  if (failed.length > 0) throw new Problem(`\nFailed: ${failed.join(', ')}`)
}
