import type { RailStoreV2 } from '@integration'
import { railItemToCardCardRentals } from '../converters/railItemToCard'
import { defaultRailConfig, itemsToCards } from '../model/itemsToCards'
import { createNormalizer } from './createNormalizer'
import { createCardsHook } from './useRailCards'

export const normalizeRentalsStore = createNormalizer<RailStoreV2>(railItemToCardCardRentals)

export const computeRentalsRailState = (rail: RailStoreV2) =>
  itemsToCards(rail, normalizeRentalsStore, defaultRailConfig)

export const useStore = createCardsHook(computeRentalsRailState)
