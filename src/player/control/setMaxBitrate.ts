import { isIOS } from '@/platform/device'
import { nativeSetMaxBitrate } from '../bridge/nativeCommands'
import { restorePlayback } from './reloadPlayerWithExistingAsset'

const RELOAD_DELAY_MS = 2000

/** Bits per second; 0 lifts the cap. On iOS a running stream takes a new cap only with a reload. */
export const setMaxBitrate = (bitrate: number, { reloadAsset = false }: { reloadAsset?: boolean } = {}): void => {
  // Megabits such as 4.1 don't multiply to a whole number.
  nativeSetMaxBitrate(Math.round(bitrate))
  if (isIOS && reloadAsset) setTimeout(() => restorePlayback(), RELOAD_DELAY_MS)
}
