import { describe, expect, it } from 'vitest'
import { areArraysEqual, formatSlicedList, shuffleArray } from './lists'
import { safeStringify } from './safeStringify'
import { shallowObjectCompare } from './shallowObjectCompare'

describe('formatSlicedList', () => {
  const names = ['Ada', 'Bo', 'Cleo', 'Dan']
  it.each([
    { list: names, hasEllipsis: false, text: 'Ada, Bo, Cleo' },
    { list: names, hasEllipsis: true, text: 'Ada, Bo, Cleo...' },
    { list: names.slice(1), hasEllipsis: true, text: 'Bo, Cleo, Dan' },
    { list: [], hasEllipsis: true, text: '' },
  ])('writes $list.length names as "$text"', ({ list, hasEllipsis, text }) => {
    expect(formatSlicedList(list, 3, hasEllipsis)).toBe(text)
  })
})

it.each([
  { a: { group: 'menu', id: 'home' }, b: { group: 'menu', id: 'home' }, isEqual: true },
  { a: { a: 1 }, b: { a: 1, b: 2 }, isEqual: false },
  { a: { a: undefined }, b: { b: undefined }, isEqual: false },
  { a: { a: {} }, b: { a: {} }, isEqual: false },
  { a: undefined, b: null, isEqual: true },
  { a: {}, b: undefined, isEqual: false },
])('compares $a with $b', ({ a, b, isEqual }) => {
  expect(shallowObjectCompare(a, b)).toBe(isEqual)
})

it('compares lists as sets and sorts both as texts', () => {
  const lists = [
    [10, 9],
    [9, 10],
  ] as const
  const [a, b] = lists.map(list => [...list])
  expect(areArraysEqual(a ?? [], b ?? [])).toBe(true)
  expect([a, b]).toEqual([
    [10, 9],
    [10, 9],
  ])
})

it('shuffles a copy without losing anything', () => {
  const list = Array.from({ length: 50 }, (_, index) => index)
  const shuffled = shuffleArray(list)
  expect(shuffled).not.toEqual(list)
  expect(shuffled.sort((a, b) => a - b)).toEqual(list)
})

it('writes what JSON can and admits what it cannot', () => {
  const circle: Record<string, unknown> = {}
  circle.self = circle
  expect([safeStringify({ a: 1 }), safeStringify(circle), safeStringify(circle, true, true)]).toEqual([
    '{"a":1}',
    '',
    'ERR: object cannot be stringified',
  ])
})
