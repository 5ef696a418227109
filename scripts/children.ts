import { type ChildProcess, type StdioOptions, spawn } from 'node:child_process'
import { once } from 'node:events'
import { existsSync, readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

export const ROOT = fileURLToPath(new URL('..', import.meta.url))
const LAUNCHER = fileURLToPath(new URL('launchChild.mjs', import.meta.url))
const PARENT_CHECK_MS = 500
const KILL_AFTER_MS = 3000

/** The programs of the installed packages, by name. */
const PROGRAMS = {
  biome: 'node_modules/@biomejs/biome/bin/biome',
  expo: 'node_modules/expo/bin/cli',
  jest: 'node_modules/jest/bin/jest.js',
  tsc: 'node_modules/typescript/bin/tsc',
  vitest: 'node_modules/vitest/vitest.mjs',
}

/** Keeps Expo from using the network, changing project files or downloading tools. */
const OFFLINE_EXPO = {
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TYPESCRIPT_SETUP: '1',
  EXPO_UNSTABLE_HEADLESS: '1',
}

export interface Command {
  program: keyof typeof PROGRAMS
  args: string[]
  env?: Record<string, string>
}

const children = new Set<ChildProcess>()
let ending = false

/** A child that writes into a pipe can't detect the terminal, so it is told whether to use colours. */
const COLOURS: Record<string, string> = process.stdout.isTTY ? { FORCE_COLOR: '1' } : { NO_COLOR: '1' }

export const startChild = ({ program, args, env }: Command, output: 'inherit' | 'pipe'): ChildProcess => {
  const stdio: StdioOptions = ['ignore', output, output, 'ipc']
  const child = spawn(process.execPath, [LAUNCHER, PROGRAMS[program], ...args], {
    cwd: ROOT,
    env: { ...process.env, ...COLOURS, ...(program === 'expo' && OFFLINE_EXPO), ...env },
    stdio,
  })
  children.add(child)
  child.once('exit', () => children.delete(child))
  return child
}

/** Runs a program until it exits. Its output is either streamed to the terminal or returned. */
export const runChild = async (command: Command, isShown = false): Promise<{ code: number; output: string }> => {
  const child = startChild(command, isShown ? 'inherit' : 'pipe')
  let output = ''
  for (const stream of [child.stdout, child.stderr]) {
    stream?.setEncoding('utf8').on('data', text => {
      output += text
    })
  }
  const [code] = await once(child, 'close')
  return { code: code ?? 1, output }
}

/** Calls back when the child exits, except during shutdown. */
export const onExit = (child: ChildProcess, callback: (code: number) => void) => {
  child.once('exit', code => {
    if (!ending) callback(code ?? 1)
  })
}

const endChildren = async () => {
  ending = true
  await Promise.all(
    [...children].map(async child => {
      const ended = once(child, 'exit')
      const timer = setTimeout(() => child.kill('SIGKILL'), KILL_AFTER_MS)
      child.kill()
      await ended
      clearTimeout(timer)
    }),
  )
}

/** The ids of the parent process and, if that is npm's shell, of npm. They change when one of them exits. */
const findParents = () => {
  const parent = process.ppid
  if (!process.env.npm_lifecycle_event || !existsSync('/proc/self/stat')) return `${parent}`
  try {
    const [, name, grandparent] = /\((.*)\) \S (\d+)/.exec(readFileSync(`/proc/${parent}/stat`, 'utf8')) ?? []
    return name === 'sh' ? `${parent} ${grandparent}` : `${parent}`
  } catch {
    return 'gone'
  }
}

/** Ends this process and all that it started on Ctrl+C, with the terminal, and when the parent process is gone. */
export const endTogether = (exitCode: number) => {
  const end = async () => {
    await endChildren()
    process.exit(exitCode)
  }
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.once(signal, end)

  const parents = findParents()
  const timer = setInterval(() => {
    if (findParents() === parents) return
    clearInterval(timer)
    end()
  }, PARENT_CHECK_MS)
  timer.unref()
}
