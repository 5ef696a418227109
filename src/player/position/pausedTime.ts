import { getNow } from '@integration'
import { ONE_MINUTE_MILLISECONDS } from '@/localization/time'
import { cacheService } from '@/platform/cacheService'

const PAUSED_TIME_KEY = 'pausedTime'

export const saveAssetPausedTime = (assetId: number): void => {
  cacheService.setItem(PAUSED_TIME_KEY, { assetId, time: getNow() })
}

/** 0 when the last pause was another asset's. */
export const getMinutesPassedFromAssetPause = (assetId: number): number => {
  const paused = cacheService.getItem(PAUSED_TIME_KEY) as { assetId: number; time?: number } | undefined
  return paused?.time && paused.assetId === assetId ? (getNow() - paused.time) / ONE_MINUTE_MILLISECONDS : 0
}

export const resetAssetPausedTime = (): void => {
  cacheService.removeItem(PAUSED_TIME_KEY)
}
