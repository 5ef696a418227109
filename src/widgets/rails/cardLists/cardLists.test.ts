// @vitest-environment happy-dom

import { AppsRailStoreV2, CardPlaceholder, Movie, type RailItem } from '@integration'
import { act, renderHook } from '@testing-library/react'
import { afterEach, describe, expect, it } from 'vitest'
import { ACCESS_LEVEL_ADULT, ACCESS_LEVEL_NOT_RESTRICTED } from '@/parental/pinConstants'
import { sessionStore } from '@/parental/sessionStore'
import { categoryNode } from '../../../../integration/testing/categoryNode'
import { vodRecord } from '../../../../integration/testing/entityRecords'
import { setUpRailTests } from '../../../../integration/testing/railService'
import { keyExtractorFromCard } from '../model/RailCard'
import { useStore as useCollection } from './collection'
import { useStore as useContinueWatching } from './continueWatching'
import { useStore as useRecordings } from './recordings'
import { useStore as useSeriesCatchup } from './seriesCatchup'

setUpRailTests()
afterEach(() => {
  sessionStore.ageRestrictionLevel = ACCESS_LEVEL_NOT_RESTRICTED
})

const film = (id: number, fields = {}) => new Movie(vodRecord({ id, ...fields }))

/** The one kind of rail store that takes its items from outside. */
const railOf = (...items: RailItem[]) => {
  const rail = new AppsRailStoreV2(categoryNode())
  rail.setItems(items)
  return rail
}

describe('a rail’s cards', () => {
  it.each([
    { kind: 'collection', useStore: useCollection },
    { kind: 'recordings', useStore: useRecordings },
    { kind: 'series catch-up', useStore: useSeriesCatchup },
  ])('follow the item list of a $kind rail, and outlast a refresh', ({ useStore }) => {
    const rail = railOf(film(1))
    const { result } = renderHook(() => useStore(rail))
    act(() => rail.setItems([new CardPlaceholder({ assetType: 'media', assetId: 1 }), film(2)]))
    expect(result.current.map(keyExtractorFromCard)).toEqual(['loading-0', 'loaded-2'])
    act(() => rail.resetForRefresh())
    expect(result.current).toHaveLength(2)
  })

  it('lock again when the age level falls back', () => {
    sessionStore.ageRestrictionLevel = ACCESS_LEVEL_ADULT
    const rail = railOf(film(1, { adult: true }))
    const { result } = renderHook(() => useCollection(rail))
    expect(result.current[0]?.data?.locked).toBe(false)
    act(() => {
      sessionStore.ageRestrictionLevel = ACCESS_LEVEL_NOT_RESTRICTED
    })
    expect(result.current[0]?.data?.locked).toBe(true)
  })

  it('replace only the card whose bookmark arrives, also on a later page', () => {
    const [first, later] = [film(1), film(2)]
    const rail = railOf(first)
    const { result } = renderHook(() => useContinueWatching(rail))
    act(() => rail.setItems([first, later]))
    const [firstCard] = result.current
    act(() => {
      later.bookmark = { position: 30, duration: 120 }
    })
    expect(result.current[0]).toBe(firstCard)
    expect(result.current[1]?.data?.watchedPercentage).toBe(25)
  })

  it('never show the previous store’s items', () => {
    const shown: (number | undefined)[] = []
    const { rerender } = renderHook(rail => shown.push(useCollection(rail)[0]?.data?.id), {
      initialProps: railOf(film(1)),
    })
    shown.length = 0
    rerender(railOf(film(2)))
    expect(new Set(shown)).toEqual(new Set([2]))
  })
})
