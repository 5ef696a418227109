import type { RailStoreV2 } from '@integration'
import { railItemToCardRecordingScheduled } from '../converters/railItemToCard'
import { computeRailState, defaultRailConfig } from '../model/itemsToCards'
import { createNormalizer } from './createNormalizer'
import { createRailRecordHook } from './useRailCards'

export const normalizeRecordingScheduledStore = createNormalizer<RailStoreV2>(railItemToCardRecordingScheduled)

export const computeRecordingScheduledRailState = (rail: RailStoreV2) =>
  computeRailState(rail, normalizeRecordingScheduledStore, defaultRailConfig)

export const useStore = createRailRecordHook(computeRecordingScheduledRailState)
