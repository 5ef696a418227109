/*
 * Tests the step from store items to cards, the rail's state, the comparison of cards and the
 * television geometry. `railOf` builds a plain object with the fields that the functions read, so
 * no rail store is needed, and `toCards` runs it through `itemsToCards` with a minimal converter.
 */
import { Movie } from '@integration'
import { describe, expect, it } from 'vitest'
import { dip } from '@/platform/device'
import { defaultTheme } from '@/ui/theme/Theme'
import { vodRecord } from '../../../../integration/testing/entityRecords'
import { range } from '../../../../integration/testing/railService'
import { getCardsFitToScreenTv, getRailExtraHeightGeneric, getRailSize } from './geometry'
import { getRailItemByCardIndex, getRailState, itemsToCards } from './itemsToCards'
import {
  cardCollectionCacheKeyExtractor,
  cardHeroCacheKeyExtractor,
  generateCardShowMore,
  isSameCard,
  keyExtractorFromCard,
  toLoadedCard,
} from './RailCard'

/**
 * `fields` is spread last, so a test can override the defaults; `totalItemsCount` otherwise equals
 * the number of ids, duplicates included.
 */
const railOf = (ids: number[], fields = {}) => ({
  items: ids.map(id => new Movie(vodRecord({ id }))),
  isReady: true,
  isLoadingState: false,
  totalItemsCount: ids.length,
  presentShowMore: false,
  ...fields,
})

const toCards = (rail: ReturnType<typeof railOf>, showMoreCard = true) =>
  itemsToCards(rail, ({ id }) => toLoadedCard({ id }), { showMoreCard })

describe('itemsToCards', () => {
  it('shows each id once, and finds the item behind a card by its id', () => {
    const rail = railOf([1, 2, 1, 3], { presentShowMore: true })
    const cards = toCards(rail)
    // The second 1 is dropped, so the show-more card lands at index 3, which its key shows.
    expect(cards.map(keyExtractorFromCard)).toEqual(['loaded-1', 'loaded-2', 'loaded-3', 'showMore-3'])
    // Index 2 is the card with id 3, index 3 the show-more card without data, and index 4 lies
    // past the end.
    expect([2, 3, 4].map(index => getRailItemByCardIndex(rail, cards, index)?.id)).toEqual([3, undefined, undefined])
    expect(toCards(rail, false)).toHaveLength(3)
  })

  // `presentShowMore` is set in each row, yet no show-more card follows, as loading takes
  // precedence. The rows cover the upper bound of 6, the exact difference, and the lower bound,
  // which is 1 with items and 0 without.
  it.each([
    { items: 20, total: 100, loading: 6 },
    { items: 20, total: 22, loading: 2 },
    { items: 20, total: 20, loading: 1 },
    { items: 0, total: 0, loading: 0 },
    { items: 0, total: 3, loading: 3 },
  ])('ends with $loading loading cards at $items of $total items', ({ items, total, loading }) => {
    const rail = railOf(range(1, items), { isLoadingState: true, totalItemsCount: total, presentShowMore: true })
    expect(toCards(rail).slice(items)).toEqual(Array(loading).fill({ state: 'loading' }))
  })
})

describe('getRailState', () => {
  // The first two rows differ only in `isReady`; the last shows that a rail with items is loaded
  // even before the store is ready.
  it.each([
    { ids: [], isReady: false, isLoadingState: true, state: 'initialLoading' },
    { ids: [], isReady: true, isLoadingState: true, state: 'loadingMoreItems' },
    { ids: [], isReady: true, isLoadingState: false, state: 'loadedEmpty' },
    { ids: [1], isReady: false, isLoadingState: false, state: 'loaded' },
  ])('is $state', ({ ids, state, ...fields }) => {
    expect(getRailState(railOf(ids, fields))).toBe(state)
  })
})

describe('comparing cards', () => {
  it('builds the cache keys', () => {
    const channel = { id: 7, isPurchased: true }
    // The show-more card has no data, so its key falls back to its state and index 12.
    expect([
      cardCollectionCacheKeyExtractor(toLoadedCard(channel), 0),
      cardHeroCacheKeyExtractor(toLoadedCard({ ...channel, type: 'HERO_CHANNEL' }), 0),
      cardHeroCacheKeyExtractor(toLoadedCard({ ...channel, type: 'HERO_CHANNEL_AND_PROGRAM', idProgram: 9 }), 0),
      cardHeroCacheKeyExtractor(generateCardShowMore(), 12),
    ]).toEqual(['7-true', '7-true', '7-true-9', 'showMore-12'])
  })

  // Percentages are rounded before the comparison: 40.2 becomes 40 and counts as the same, 41
  // doesn't. The last title is a new object with equal content, which passes because the
  // comparison is structural.
  it.each([
    { change: { locked: true }, isSame: false },
    { change: { title: { text: 'Moth', iconName: 'record' as const } }, isSame: false },
    { change: { watchedPercentage: 41 }, isSame: false },
    { change: { watchedPercentage: 40.2 }, isSame: true },
    { change: { title: { text: 'Moth' } }, isSame: true },
  ])('is the same after $change: $isSame', ({ change, isSame }) => {
    const data = { id: 1, locked: false, title: { text: 'Moth' }, watchedPercentage: 40 }
    expect(isSameCard(toLoadedCard(data), toLoadedCard({ ...data, ...change }))).toBe(isSame)
  })
})

describe('a rail’s geometry on television', () => {
  it('has a default card size, grows with the font and counts a partly visible card', () => {
    expect(getRailSize({ itemDefaultWidth: 200, railHeight: 0 })).toEqual({ itemWidth: dip(200), railHeight: dip(180) })
    // Close rather than equal, because the two parts go through `dip` separately before they are
    // added.
    expect(getRailExtraHeightGeneric({ ...defaultTheme(), fontSize: 50 })).toBeCloseTo(dip(247))
    expect([320, 220].map(width => getCardsFitToScreenTv(dip(width), dip(18)))).toEqual([6, 8])
  })
})
