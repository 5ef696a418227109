import { createSign } from 'node:crypto'
import { jest } from '@jest/globals'
import type { AndroidKeyEvent } from '../../../src/platform/nativeModules/androidKeys'

const keyListeners = new Set<(event: AndroidKeyEvent) => void>()

/** The state of KeyRouter.kt. */
export const keyRouter = {
  isForwarded: { horizontal: false, vertical: false },
  send(event: AndroidKeyEvent): void {
    for (const listener of [...keyListeners]) listener(event)
  },
}

const forward = (axis: keyof typeof keyRouter.isForwarded, isOn: boolean) => () => {
  keyRouter.isForwarded[axis] = isOn
}

/** Stand in for the native code in modules/, by module name. */
export const androidModules = {
  AndroidIdentity: {
    getSerialNumber: () => 'TEST-SERIAL',
    getNetworkAddresses: () => ({ wifi: { ip: '192.0.2.1' } }),
  },
  AndroidSigner: {
    sign: jest.fn(async (message: string, privateKeyPem: string, _algorithm: string) =>
      createSign('RSA-SHA256').update(message).sign(privateKeyPem, 'base64'),
    ),
  },
  QelAndroidLibrary: {
    isLauncher: false,
    addListener(_event: 'EventKey', listener: (event: AndroidKeyEvent) => void) {
      keyListeners.add(listener)
      return { remove: () => keyListeners.delete(listener) }
    },
    enableJsHorizontalKeyEvent: forward('horizontal', true),
    disableJsHorizontalKeyEvent: forward('horizontal', false),
    enableJsVerticalKeyEvent: forward('vertical', true),
    disableJsVerticalKeyEvent: forward('vertical', false),
    setDisabledNativeEventKeys: jest.fn(),
    resetDisabledNativeEventKeys: jest.fn(),
    getInstalledApps: async () => '[]',
    getHighFrequencyHeartbeatData: async () => '{}',
    getLowFrequencyHeartbeatData: async () => '{}',
    hardAppRestart: jest.fn(),
    openApp: jest.fn(),
  },
}
