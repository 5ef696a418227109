import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { text } from 'node:stream/consumers'
import { Problem } from './Problem'

/** Chromium without a user interface of its own, which saves the browser tests a third of their time. */
const HEADLESS_SHELL = 'chromium-headless-shell'
const NAMES = [HEADLESS_SHELL, 'chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'chrome.exe']
const PLACES = [
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
]

/** The browser that CHROMIUM_PATH names, else one that is installed. */
const findChromium = (): string | undefined => {
  const { CHROMIUM_PATH, PATH = '' }: Record<string, string | undefined> = process.env
  if (CHROMIUM_PATH) return CHROMIUM_PATH
  const onPath = NAMES.flatMap(name => PATH.split(delimiter).map(folder => join(folder, name)))
  return [...onPath, ...PLACES].find(path => existsSync(path))
}

const canInstall = () => process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')

const apt = async (...args: string[]) => {
  const child = spawn('apt-get', ['-qq', '-o', 'DPkg::Lock::Timeout=300', ...args], {
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    stdio: ['ignore', 'ignore', 'pipe'],
  })
  const [messages, [code]] = await Promise.all([text(child.stderr), once(child, 'exit')])
  // Install scripts write to stderr on success, too.
  if (code !== 0) console.error(messages)
}

/** Returns the browser's path. Installs Chromium first if it is missing and apt can run as root. */
export const requireChromium = async (): Promise<string> => {
  if (!findChromium() && canInstall()) {
    console.log('Installing Chromium for the browser runs')
    await apt('update')
    await apt('install', '--yes', '--no-install-recommends', HEADLESS_SHELL)
  }
  const path = findChromium()
  if (path && existsSync(path)) return path
  throw new Problem(
    path
      ? `CHROMIUM_PATH names ${path}, which doesn't exist.`
      : `The browser runs need Chromium. Install it (on Debian: ${HEADLESS_SHELL}) or name one in CHROMIUM_PATH.`,
  )
}
