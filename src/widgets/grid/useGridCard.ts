/*
 * Converts a grid item to card data inside a MobX computed, so that an observer follows the
 * observable values which the converter reads. `isGridSubtype` narrows a store's subtype to the
 * ones that `useGridCard` accepts; the converter is looked up without a fallback.
 */
import { type Entity, type RailStoreV2, UIDAPresentationTypeEnum } from '@integration'
import { computed } from 'mobx'
import { useMemo } from 'react'
import type { CardData } from '../Card/CardData'
import {
  railItemToCardCollection,
  railItemToCardRecording,
  railItemToCardSeriesCatchup,
} from '../rails/converters/railItemToCard'
import { isSameCard, toLoadedCard } from '../rails/model/RailCard'

const CONVERTERS = {
  [UIDAPresentationTypeEnum.collection]: railItemToCardCollection,
  [UIDAPresentationTypeEnum.series_catch_up]: railItemToCardSeriesCatchup,
  [UIDAPresentationTypeEnum.npvr]: railItemToCardRecording,
}

/**
 * Derived from the table, so a new converter widens both this type and the check below.
 */
export type GridSubtype = keyof typeof CONVERTERS

export const isGridSubtype = (subtype: string | undefined): subtype is GridSubtype =>
  subtype !== undefined && subtype in CONVERTERS

/**
 * A recomputed card is a new object, so identity would count every recomputation as a change.
 */
const looksSame = (a: CardData, b: CardData) => isSameCard(toLoadedCard(a), toLoadedCard(b))

/** For an observer: it renders again when the card looks different, such as after a purchase or a PIN. */
export const useGridCard = (item: Entity, store: RailStoreV2, subtype: GridSubtype): CardData =>
  useMemo(() => computed(() => CONVERTERS[subtype](item, store), { equals: looksSame }), [item, store, subtype]).get()
