import { DRMType, type Drm, type ReactVideoSource } from 'react-native-video'
import { isIOS } from '../../device'
import { type DrmSettings, type EngineMedia, INITIAL_BANDWIDTH, type KeySystem } from '../PlayerEngine'

const DRM_TYPES: Record<KeySystem, DRMType> = {
  widevine: DRMType.WIDEVINE,
  playready: DRMType.PLAYREADY,
  fairplay: DRMType.FAIRPLAY,
  clearkey: DRMType.CLEARKEY,
}

const toDrm = ({ keySystem, licenseUrl, certificate }: DrmSettings): Drm => ({
  type: DRM_TYPES[keySystem],
  licenseServer: licenseUrl,
  // The view takes a certificate only by its address.
  ...(certificate && { certificateUrl: `data:application/octet-stream;base64,${certificate}` }),
})

export const toVideoSource = ({ url, drm, startPosition, buffers, live }: EngineMedia): ReactVideoSource => {
  // Few boxes have PlayReady, and the view can be given only one system.
  const preferredDrm = drm.find(({ keySystem }) => keySystem === 'widevine') ?? drm[0]
  return {
    uri: url,
    type: isIOS ? 'm3u8' : 'mpd',
    drm: preferredDrm && toDrm(preferredDrm),
    // Milliseconds. Android takes 0 for no position, and would begin a start-over at the live edge.
    startPosition: startPosition === undefined ? undefined : Math.max(Math.round(startPosition * 1000), 1),
    bufferConfig: {
      minBufferMs: buffers.minPlayerBufferMs,
      maxBufferMs: buffers.maxPlayerBufferMs,
      bufferForPlaybackMs: buffers.minBufferAfterInteractionMs,
      bufferForPlaybackAfterRebufferMs: buffers.minBufferAfterReBufferMs,
      backBufferDurationMs: buffers.backBufferDurationMs,
      initialBitrate: INITIAL_BANDWIDTH,
      live,
    },
  }
}
