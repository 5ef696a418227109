/*
 * Plays the general Android module in the browser. The key methods write to the shared keyRouting
 * object, whose isForApp then decides which keys stay away from the focus. Data questions are
 * answered asynchronously with JSON made from demo applications and constant records.
 */
import { deviceProfile } from '../deviceProfile'
import { restartProgram } from '../restart/restart'
import type { AndroidLibrary } from './androidLibraries'
import { answerWith } from './callBack'
import { allDemoApplications } from './demoApplications'
import { keyRouting } from './keyRouting'

const highFrequencyData = {
  availableMemory: 805_306_368,
  usedMemory: 1_342_177_280,
  wifiSignal: -52,
  wifiFrequency: '5GHZ',
  wifiSsid: 'Demo',
}

const lowFrequencyData = {
  status: 'UP',
  connectivity: 'OTT',
  interface: 'HDMI',
  separateAudio: 'NO',
  rcPairingStatus: 'CONNECTED',
}

const createLibrary = (): AndroidLibrary => ({
  isLauncher: deviceProfile.isLauncher,
  enableJsHorizontalKeyEvent: () => {
    keyRouting.isHorizontalForApp = true
  },
  disableJsHorizontalKeyEvent: () => {
    keyRouting.isHorizontalForApp = false
  },
  enableJsVerticalKeyEvent: () => {
    keyRouting.isVerticalForApp = true
  },
  disableJsVerticalKeyEvent: () => {
    keyRouting.isVerticalForApp = false
  },
  // Replaces the earlier keys instead of adding to them: [23] followed by [66] leaves only 66.
  // Arrow codes have no effect here, since isForApp decides those by their axis before it looks at
  // the set.
  setDisabledNativeEventKeys: keyCodes => {
    keyRouting.keysForApp = new Set(keyCodes)
  },
  resetDisabledNativeEventKeys: () => keyRouting.keysForApp.clear(),
  getInstalledApps: answerWith(() => JSON.stringify(allDemoApplications())),
  getHighFrequencyHeartbeatData: answerWith(() => JSON.stringify(highFrequencyData)),
  getLowFrequencyHeartbeatData: answerWith(() => JSON.stringify(lowFrequencyData)),
  // The void drops the result of the restart, as the interface returns nothing.
  hardAppRestart: () => void restartProgram(),
  openApp: () => {},
})

/** The browser plays an Android device unless its address asks for an Apple one. */
export const QelAndroidLibrary: AndroidLibrary | undefined =
  deviceProfile.system === 'android' ? createLibrary() : undefined
