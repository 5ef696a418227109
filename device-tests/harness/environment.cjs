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
    Object.assign(this.global, { localService: this.service, nodeFetch: fetch })
    Object.assign(this.global.process.env, { EXPO_PUBLIC_ENDPOINT: this.service.url, EXPO_PUBLIC_PARTNER_ID: '3001' })
  }

  async teardown() {
    await this.service?.close()
    await super.teardown()
  }
}
