const { runInContext } = require('node:vm')
const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env')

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
      nodeFetch: (...args) => this.whileRunning(fetch(...args)),
    })
    this.dropLateTimers()
    Object.assign(this.global.process.env, { EXPO_PUBLIC_ENDPOINT: this.service.url, EXPO_PUBLIC_PARTNER_ID: '3001' })
  }

  /** The application outlives its tests. Once Jest has torn the file down, any of its code that runs would crash. */
  dropLateTimers() {
    for (const name of ['setTimeout', 'setInterval']) {
      const start = this.global[name]
      const guarded = (callback, ...rest) => {
        const timer = start((...args) => (this.isOver ? clearTimeout(timer) : callback(...args)), ...rest)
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
