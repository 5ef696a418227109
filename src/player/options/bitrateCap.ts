import { appStore, type DmsRecord, VideoStore } from '@integration'
import { getSettingsStore } from '@/parental/parentalStores'
import { isTV } from '@/platform/device'

export const BITS_IN_MEGABIT = 1_000_000
export const MAX_VIDEO_BITRATE_DEFAULT = 100_000_000

export const getVideoStore = (): VideoStore | undefined =>
  getSettingsStore()?.subpages.find(page => page instanceof VideoStore)

export const userCanToggleDataSaving = (): boolean => {
  const videoStore = getVideoStore()
  return videoStore?.bitrateLimitationMode === 'opco' && videoStore.userCanToggleMode
}

/** Takes the operator's megabits, but returns bits per second. */
export const getLocalVqMaxValueInMegabit = (
  settings: DmsRecord['bitrateLimitationManagement']['localVqSettings'] = {},
): number => Math.max(0, ...Object.values(settings).map(quality => quality.top_range_bitrate)) * BITS_IN_MEGABIT

/** Bits per second; 0 for no cap, as a viewer chooses with the sharpest quality. */
export const getSavedMaxBitrate = (): number => {
  const { userBitrate, dataSavingMode } = appStore.userStore
  const mode = getVideoStore()?.bitrateLimitationMode
  const isViewersCap = isTV ? mode === 'user' : mode === 'opco' && dataSavingMode
  if (isViewersCap && userBitrate !== undefined) return Math.round(userBitrate * BITS_IN_MEGABIT)
  const qualities = appStore.dms?.bitrateLimitationManagement.localVqSettings
  return getLocalVqMaxValueInMegabit(qualities) || MAX_VIDEO_BITRATE_DEFAULT
}
