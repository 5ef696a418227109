import type { RailStoreV2 } from '@integration'
import { autorun } from 'mobx'
import { useEffect, useState } from 'react'
import type { RailRecord } from '../model/itemsToCards'
import { isSameCard, type RailCard } from '../model/RailCard'

interface Derivation<Rail, Value> {
  compute: (rail: Rail) => Value
  isSame: (a: Value, b: Value) => boolean
  /** While it is true, the last value stays. */
  isHeld?: (rail: Rail) => boolean
}

/** Makes a hook that follows everything that `compute` reads: items, prices, bookmarks, the age level. */
const createRailHook =
  <Rail, Value>({ compute, isSame, isHeld }: Derivation<Rail, Value>) =>
  (rail: Rail): Value => {
    const [state, setState] = useState(() => ({ rail, value: compute(rail) }))

    useEffect(
      () =>
        autorun(() => {
          if (isHeld?.(rail)) return
          const value = compute(rail)
          setState(last => (last.rail === rail && isSame(last.value, value) ? last : { rail, value }))
        }),
      [rail],
    )

    if (state.rail === rail) return state.value
    const value = compute(rail)
    setState({ rail, value })
    return value
  }

const areSameCards = (a: RailCard[], b: RailCard[]) =>
  a.length === b.length && a.every((card, index) => isSameCard(card, b[index]))

/** For the rails of a page. */
export const createCardsHook = <Rail extends RailStoreV2>(
  compute: (rail: Rail) => RailCard[],
  isHeld?: (rail: Rail) => boolean,
) => createRailHook({ compute, isSame: areSameCards, isHeld })

/** For the rails of the details screen, which empty when the season changes. */
export const createRailRecordHook = <Rail>(compute: (rail: Rail) => RailRecord) =>
  createRailHook({
    compute,
    isSame: (a, b) =>
      a.railState === b.railState && a.isLogoWidget === b.isLogoWidget && areSameCards(a.cards, b.cards),
  })

export const hasNoItems = (rail: RailStoreV2): boolean => rail.items.length === 0
