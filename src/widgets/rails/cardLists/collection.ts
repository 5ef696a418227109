import type { RailStoreV2 } from '@integration'
import { railItemToCardCollection } from '../converters/railItemToCard'
import { defaultRailConfig, itemsToCards } from '../model/itemsToCards'
import { createNormalizer } from './createNormalizer'
import { createCardsHook } from './useRailCards'

const normalizeCollectionStore = createNormalizer<RailStoreV2>(railItemToCardCollection)

export const computeCollectionRailState = (rail: RailStoreV2) =>
  itemsToCards(rail, normalizeCollectionStore, defaultRailConfig)

export const useStore = createCardsHook(computeCollectionRailState)
