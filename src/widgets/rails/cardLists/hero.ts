import { Linear, type RailStoreV2 } from '@integration'
import { railItemToCardHero } from '../converters/railItemToCard'
import { defaultRailConfig, itemsToCards } from '../model/itemsToCards'
import { createNormalizer } from './createNormalizer'
import { createCardsHook, hasNoItems } from './useRailCards'

export const normalizeHeroRailStore = createNormalizer<RailStoreV2>((item, rail) =>
  item instanceof Linear ? railItemToCardHero(item, rail) : undefined,
)

export const computeContinueRailState = (rail: RailStoreV2) =>
  itemsToCards(rail, normalizeHeroRailStore, defaultRailConfig)

export const useStore = createCardsHook(computeContinueRailState, hasNoItems)
