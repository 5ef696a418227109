const { mkdirSync, writeFileSync } = require('node:fs')
const { tmpdir } = require('node:os')
const { join } = require('node:path')
const { stripVTControlCharacters } = require('node:util')
const { runInContext } = require('node:vm')
const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env')

const DETAILS_FOLDER = join(tmpdir(), 'failed-device-tests')
/** Testing Library appends the tree of views to its messages. */
const VIEWS = /\n\n\s*\S*<[\s\S]*$/
/** Shorter ones only pace what is on screen, and longer ones end a test that hangs. */
const isLimit = delayMs => delayMs >= 2000 && delayMs <= 60_000
/** The share of a timer's time in which this process was at work. */
const BUSY = 0.5
/** A test that waits for a timer keeps the process busy itself. */
const MOST_EXTENSIONS = 9

let modules

const importModules = async () => {
  const { tsImport } = await import('tsx/esm/api')
  const paths = ['../../local-service/startLocalService.ts', '../../scripts/testClock.ts']
  const loaded = []
  for (const path of paths) loaded.push(await tsImport(path, __filename))
  return loaded
}

/** Starts a local service for each test file. It runs outside Jest's sandbox, where React Native replaces globals. */
module.exports = class DeviceEnvironment extends ReactNativeEnvironment {
  openRequests = 0

  async setup() {
    await super.setup()
    modules ??= importModules()
    const [{ startLocalService }, { readClockShift, shiftDate, startTestClock }] = await modules
    this.RealDate = Date
    startTestClock()
    runInContext(shiftDate(readClockShift()), this.context)
    this.service = await startLocalService({ port: 0 })
    Object.assign(this.global, {
      localService: this.service,
      nodeFetch: (...args) => this.whileRunning(this.fetch(...args)),
    })
    this.guardTimers()
    Object.assign(this.global.process.env, { EXPO_PUBLIC_ENDPOINT: this.service.url, EXPO_PUBLIC_PARTNER_ID: '3001' })
  }

  /** What the application has logged and shows goes into a file, because it would hide the reason. */
  handleTestEvent({ name, test, error }) {
    const { deviceName, consoleLines = [] } = this.global
    if (name === 'test_start') consoleLines.length = 0
    if (name !== 'test_fn_failure' || typeof error?.message !== 'string') return
    const reason = error.message.replace(VIEWS, '')
    const views = error.message.slice(reason.length)
    const path = join(DETAILS_FOLDER, `${deviceName} ${test.name.replaceAll(/[^\w ]/g, '')}.txt`)
    mkdirSync(DETAILS_FOLDER, { recursive: true })
    writeFileSync(path, stripVTControlCharacters([...consoleLines, views].join('\n')))
    const message = `${reason}\n\nLog and views: ${path}`
    error.stack = error.stack?.replace(error.message, () => message)
    error.message = message
  }

  /** Resolves with the whole reply, and counts the requests that have none yet. */
  async fetch(...args) {
    this.openRequests++
    try {
      const response = await fetch(...args)
      await response.clone().arrayBuffer()
      return response
    } finally {
      this.openRequests--
    }
  }

  /**
   * Whether the machine has been too slow for a timer to count: the service shares this process, so a request without a
   * reply and an event loop without rest both mean that there is work left.
   */
  isBehind(timer) {
    const { utilization } = performance.eventLoopUtilization(timer.startedAt)
    timer.startedAt = performance.eventLoopUtilization()
    return this.openRequests > 0 || (utilization > BUSY && timer.extensions++ < MOST_EXTENSIONS)
  }

  /**
   * On a busy machine the application's time limits start anew, so that no time limit is missed and nothing on screen
   * goes before a test has seen it. And the application outlives its tests: once Jest has torn the file down, any of its
   * code that runs would crash.
   */
  guardTimers() {
    for (const name of ['setTimeout', 'setInterval']) {
      const start = this.global[name]
      const guarded = (callback, delayMs, ...rest) => {
        const run = (...args) => {
          if (this.isOver) clearTimeout(timer)
          else if (isLimit(delayMs) && this.isBehind(timer)) timer.refresh()
          else callback(...args)
        }
        const timer = start(run, delayMs, ...rest)
        Object.assign(timer, { startedAt: performance.eventLoopUtilization(), extensions: 0 })
        // With a single file Jest has no worker to end, and would wait for the application's longest timer.
        return timer.unref()
      }
      this.global[name] = Object.assign(guarded, start)
    }
  }

  /** Settles like the promise, or never if the file has been torn down by then. */
  whileRunning(promise) {
    return promise.finally(() => this.isOver && new Promise(() => {}))
  }

  async teardown() {
    this.isOver = true
    await this.service?.close()
    // Jest times the file by this clock, and plans its next run by that time.
    globalThis.Date = this.RealDate ?? Date
    await super.teardown()
  }
}
