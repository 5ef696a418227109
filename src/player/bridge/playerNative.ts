import { logger } from '@/logging/logger'
import { isIOS } from '@/platform/device'
import { androidPlayerEvents, TPlayerCreateNewInstance } from '@/platform/player/bindings'
import type { PlayerParams, SetupOptions } from '@/platform/player/commands'
import type { PlayerEventPayload, TPlayerEvent } from '@/platform/player/events'
import { RevudaPlayerAPI, RevudaPlayerEmitter } from './RevudaPlayerAPI'

type Channel = typeof TPlayerEvent
type Listener = (payload: PlayerEventPayload) => void

/** Listeners run in the order in which they were added. */
export interface PlayerEventEmitter {
  addListener(channel: Channel, listener: Listener): void
  removeListener(channel: Channel, listener: Listener): void
  removeAllListeners(channel: Channel): void
  emit(channel: Channel, payload: PlayerEventPayload): void
}

const player = isIOS ? RevudaPlayerAPI : TPlayerCreateNewInstance()
const eventEmitter: PlayerEventEmitter = isIOS ? RevudaPlayerEmitter : androidPlayerEvents

/** The player, with the same operations on every platform. Times are seconds, bitrates bits per second. */
export const playerNative = {
  eventEmitter,

  setup(partnerId: number, options: SetupOptions): void {
    try {
      player.setup(partnerId, options)
      const cap = options.abrSettings?.maxVideoBitrate
      if (isIOS && cap) player.setMaxBitrate(cap)
    } catch (error) {
      logger.error(error)
      throw error
    }
  },

  loadMedia(id: number | string, zs: string, params: PlayerParams): void {
    player.load(String(id), { zs, urlType: 'DIRECT', autoplay: true, ...params })
  },

  /** Android only. Pixels; -1 in all four fills the screen. */
  setFrame(width: number, height: number, x: number, y: number): void {
    if (!isIOS) player.setFrame(width, height, x, y)
  },

  play: (): void => player.play(),
  pause: (): void => player.pause(),
  replay: (): void => player.replay(),
  stop: (): void => player.stop(),
  seekTo: (position: number): void => player.seekTo(position),
  setVolume: (volume: number): void => player.setVolume(volume),
  setPlayerVisibility: (isVisible: boolean): void => player.setPlayerVisibility(isVisible),
  setKeepAwake: (keepAwake: boolean): void => player.setKeepAwake(keepAwake),
  changeTrack: (trackId: string): void => player.changeTrack(trackId),
  setAutoplay: (autoplay: boolean): void => player.setAutoplay(autoplay),
  setMaxBitrate: (bitrate: number): void => player.setMaxBitrate(bitrate),
  destroy: (): void => player.destroy(),
}
