import type { RailStoreV2 } from '@integration'
import { railItemToCardSeriesCatchup } from '../converters/railItemToCard'
import { defaultRailConfig, itemsToCards } from '../model/itemsToCards'
import { createNormalizer } from './createNormalizer'
import { createCardsHook } from './useRailCards'

export const normalizeSeriesCatchupStore = createNormalizer<RailStoreV2>(railItemToCardSeriesCatchup)

export const computeSeriesCatchupRailState = (rail: RailStoreV2) =>
  itemsToCards(rail, normalizeSeriesCatchupStore, defaultRailConfig)

export const useStore = createCardsHook(computeSeriesCatchupRailState)
