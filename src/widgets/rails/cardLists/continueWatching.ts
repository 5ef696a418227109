import type { RailStoreV2 } from '@integration'
import { railItemToCardContinueWatching } from '../converters/railItemToCard'
import { defaultRailConfig, itemsToCards } from '../model/itemsToCards'
import { createNormalizer } from './createNormalizer'
import { createCardsHook, hasNoItems } from './useRailCards'

const normalizeContinueStore = createNormalizer<RailStoreV2>(railItemToCardContinueWatching)

export const computeContinueRailState = (rail: RailStoreV2) =>
  itemsToCards(rail, normalizeContinueStore, defaultRailConfig)

export const useStore = createCardsHook(computeContinueRailState, hasNoItems)
