/*
 * Checks three helpers behind the tools without rendering anything: the text that compares two
 * durations, the lookup of mock rental responses, and the splitting of long collections.
 */
import { expect, it } from 'vitest'
import { getMockPurchaseResponsesTVOD } from '@/stores/mockData/mockData'
import { getEntries, splitEntries } from './frame/treeEntries'
import { compareTimes } from './tools/compareTimes'

// The percentage is relative to the slower time: (120 - 80) / 120 gives 33%. Equal times leave the
// brackets empty.
it.each([
  [120, 80, '| Result: 120ms vs 80ms [second is 33% faster]'],
  [80, 160, '| Result: 80ms vs 160ms [first is 50% faster]'],
  [0, 7, '| Result: 0ms vs 7ms [first is 100% faster]'],
  [5, 5, '| Result: 5ms vs 5ms []'],
])('compares %dms with %dms', (first, second, text) => {
  expect(compareTimes(first, second)).toBe(text)
})

it('plays the four ends of a rental, and no other', () => {
  for (const state of ['OK', 'Pending', 'Redirect', 'ERROR']) {
    expect(getMockPurchaseResponsesTVOD(state)).toMatchObject({ state })
  }
  // The name toString exists on every plain object, so it catches a lookup that also finds
  // inherited members.
  for (const state of ['', 'ENTER_PIN', 'toString']) expect(getMockPurchaseResponsesTVOD(state)).toBeUndefined()
})

it('shows long collections in parts, which hold everything', () => {
  const parts = splitEntries(getEntries(Array(320).fill(0)) ?? [])
  expect(parts.map(({ name, value }) => [name, getEntries(value)?.length])).toEqual([
    ['1 – 150', 150],
    ['151 – 300', 150],
    ['301 – 320', 20],
  ])
  // Empty collections count as having no entries, just like values that are no collection.
  for (const value of [{}, [], null, 'text', undefined]) expect(getEntries(value)).toBeUndefined()
})
