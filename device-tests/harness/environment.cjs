const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env')

let serviceModule

/** Starts a local service for each test file. It runs outside Jest's sandbox, where React Native replaces globals. */
module.exports = class DeviceEnvironment extends ReactNativeEnvironment {
  async setup() {
    await super.setup()
    serviceModule ??= import('tsx/esm/api').then(({ tsImport }) =>
      tsImport('../../local-service/startLocalService.ts', __filename),
    )
    this.service = await (await serviceModule).startLocalService({ port: 0 })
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
        return timer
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
    await super.teardown()
  }
}
