import { jest } from '@jest/globals'

/** The native modules behind the video view. */
export const videoModules = {
  VideoManager: { seekCmd: jest.fn<(tag: number, seconds: number) => void>() },
  VideoDecoderInfoModule: { isHEVCSupported: async () => 'hardware', getWidevineLevel: async () => 3 },
}

export const wakeLock = {
  isHeld: false,
  activateKeepAwakeAsync: async () => void Object.assign(wakeLock, { isHeld: true }),
  deactivateKeepAwake: async () => void Object.assign(wakeLock, { isHeld: false }),
}
