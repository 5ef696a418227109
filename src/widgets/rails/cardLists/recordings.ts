import type { RailStoreV2 } from '@integration'
import { railItemToCardRecording } from '../converters/railItemToCard'
import { defaultRailConfig, itemsToCards } from '../model/itemsToCards'
import { createNormalizer } from './createNormalizer'
import { createCardsHook } from './useRailCards'

export const normalizeRecordsStore = createNormalizer<RailStoreV2>(railItemToCardRecording)

export const computeRecordsRailState = (rail: RailStoreV2) =>
  itemsToCards(rail, normalizeRecordsStore, defaultRailConfig)

export const useStore = createCardsHook(computeRecordsRailState)
