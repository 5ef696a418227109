import type Shaka from 'shaka-player/dist/shaka-player.dash-es2021'
import { noop } from '@/utils/noop'
import { MIN_SAMPLE_BYTES } from './shakaConfiguration'

/**
 * Shaka's own manager, which chooses the rendition, with two differences.
 *
 * - It isn't given the video element: at every load it would add two listeners to it and keep them until the player is
 *   destroyed. Without the element it chooses by bandwidth alone.
 * - It measures the bandwidth without the wait for a download's first byte, and a small download only counts if it was
 *   faster than expected. Otherwise short segments would hold the picture at the lowest rendition.
 */
export const createAbrManager = (shaka: typeof Shaka) => {
  const manager = new shaka.abr.SimpleAbrManager()
  const countDownload = manager.segmentDownloaded.bind(manager)
  const segmentDownloaded: typeof countDownload = (durationMs, bytes, allowSwitch, request, context) => {
    const waitMs = request?.packetNumber === 1 ? (request.timeToFirstByte ?? 0) : 0
    const transferMs = durationMs - waitMs
    const counts = bytes >= MIN_SAMPLE_BYTES || (8000 * bytes) / transferMs > manager.getBandwidthEstimate()
    // Without a duration it takes the download for one from the cache, which says nothing about the network.
    countDownload(counts ? transferMs : 0, bytes, allowSwitch, request, context)
  }
  return Object.assign(manager, { setMediaElement: noop, segmentDownloaded })
}
