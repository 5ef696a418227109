import type { LocalService } from '../../local-service/startLocalService'

// Set by jest.config.cjs and environment.cjs.
declare const deviceName: 'android-tv' | 'apple-tv' | 'android-phone' | 'iphone'
declare const localService: LocalService

/** The device that this run of the test file plays. */
export const device = {
  name: deviceName,
  isTV: deviceName.endsWith('-tv'),
  isAndroid: deviceName.startsWith('android'),
  screen: deviceName.endsWith('-tv') ? { width: 960, height: 540 } : { width: 390, height: 844 },
}

/** The service behind the application, for reading its requests, causing faults and moving its clock. */
export const service = localService
