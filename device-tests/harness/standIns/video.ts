import { jest } from '@jest/globals'
import { device } from '../device'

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

/** What the native view reports when a film of one hour has loaded. Apple's lists no renditions. */
export const LOADED_FILM = {
  currentTime: 0,
  duration: 3600,
  naturalSize: { width: 1280, height: 720 },
  audioTracks: [
    { index: 0, language: 'eng', selected: true },
    { index: 1, language: 'ger' },
  ],
  textTracks: [
    { index: 0, language: 'eng' },
    { index: 1, language: 'ger' },
  ],
  videoTracks: device.isAndroid
    ? [
        { index: 0, trackId: '360p', width: 640, height: 360, bitrate: 1e6 },
        { index: 1, trackId: '720p', width: 1280, height: 720, bitrate: 6e6 },
      ]
    : undefined,
}
