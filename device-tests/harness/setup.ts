import { randomBytes, randomUUID } from 'node:crypto'
import { format } from 'node:util'
import { jest } from '@jest/globals'
import { device } from './device'
import { androidModules } from './standIns/androidModules'
import { disk } from './standIns/disk'
import { keystore } from './standIns/keystore'
import { requestAnimationFrame } from './standIns/nativeEvents'
import { system } from './standIns/system'
import { videoModules, wakeLock } from './standIns/video'

// Replaces native code only. The application's own modules are never mocked.

declare const nodeFetch: typeof fetch
globalThis.fetch = nodeFetch

// For the environment, which shows them only when a test fails.
const consoleLines: string[] = []
for (const level of ['debug', 'log', 'info', 'warn', 'error'] as const)
  console[level] = (...args: unknown[]) => void consoleLines.push(format(...args))
Object.assign(globalThis, { consoleLines })

// Instead of the developer's red page. Jest's preset throws.
ErrorUtils.setGlobalHandler(() => {})
Object.assign(globalThis, { requestAnimationFrame })

// Devices have these, but Jest's preset keeps only `performance.now`.
Object.assign(performance, { mark: () => {}, clearMarks: () => {} })

// The devices' JavaScript engine lacks these.
Reflect.deleteProperty(Array.prototype, 'toSorted')
Reflect.deleteProperty(Object, 'groupBy')
Reflect.deleteProperty(Map, 'groupBy')

jest.doMock('expo', () => ({
  ...jest.requireActual<object>('expo'),
  requireOptionalNativeModule: (name: string) => (device.isAndroid && Reflect.get(androidModules, name)) || null,
  registerRootComponent: (rootView: typeof system.rootView) => Object.assign(system, { rootView }),
  reloadAppAsync: jest.fn(),
}))
jest.doMock('expo-application', () => ({ getAndroidId: () => 'test-android-id' }))
jest.doMock('expo-crypto', () => ({
  randomUUID,
  getRandomBytes: (count: number) => Uint8Array.from(randomBytes(count)),
}))
jest.doMock('expo-keep-awake', () => wakeLock)
jest.doMock('expo-screen-orientation', () => ({ lockAsync: jest.fn(async () => {}), OrientationLock: {} }))
require('react-native-gesture-handler/jestSetup')
jest.doMock('expo-secure-store', () => keystore)
jest.doMock('react-native-mmkv', () => disk)
jest.doMock('@react-native-community/netinfo', () => ({
  __esModule: true,
  ...jest.requireActual<object>('@react-native-community/netinfo/jest/netinfo-mock'),
  default: jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
}))
jest.doMock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)

jest.doMock('react-native/Libraries/Utilities/Platform', () => {
  const actual = jest.requireActual<{ default: object }>('react-native/Libraries/Utilities/Platform')
  Object.defineProperty(actual.default, 'isTV', { value: device.isTV })
  Object.defineProperty(actual.default, 'isTVOS', { value: device.name === 'apple-tv' })
  return actual
})
jest.doMock('react-native/src/private/specs_DEPRECATED/modules/NativeTVNavigationEventEmitter', () => ({
  __esModule: true,
  default: {
    addListener: jest.fn(),
    removeListeners: jest.fn(),
    enableTVMenuKey: () => Object.assign(system, { isMenuKeyEnabled: true }),
    disableTVMenuKey: () => Object.assign(system, { isMenuKeyEnabled: false }),
  },
}))

// Required only now: React Native must load after the replacements above.
const { AppState, BackHandler, Dimensions, NativeModules } = require('react-native')
const { getTag, installHostViews } = require('./standIns/hostViews')

installHostViews()
AppState.currentState = 'active'
Object.assign(NativeModules, videoModules)
Object.assign(require('react-native/Libraries/ReactNative/RendererProxy'), { findNodeHandle: getTag })
const window = { ...device.screen, scale: 2, fontScale: 1 }
Dimensions.set({ window, screen: window })
if (device.isAndroid) BackHandler.exitApp = () => Object.assign(system, { hasLeftApplication: true })

// Only ends a wait that would never end: up to a minute, `guardTimers` starts a limit anew while the process is at work,
// such as compiling the application for the first run.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 60_000 })
