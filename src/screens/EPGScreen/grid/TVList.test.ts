/*
 * Checks which items `getWindow` picks in a container of 584, at whole, partial and fractional
 * multiples of the item size.
 */
import { expect, it } from 'vitest'
import { getWindow } from './TVList'

it.each([
  { offset: 0, itemSize: 95, first: 0, last: 7 },
  { offset: 100, itemSize: 95, first: 1, last: 8 },
  { offset: 950, itemSize: 95, first: 9, last: 17 },
  { offset: 11 * (190 / 3), itemSize: 190 / 3, first: 10, last: 21 },
])('renders items $first to $last at offset $offset', ({ offset, itemSize, first, last }) => {
  // At offset 100, 100 / 95 rounds up to 2, less one is 1; 684 / 95 rounds down to 7, plus one is
  // 8.
  expect(getWindow(offset, 584, itemSize)).toEqual({ first, last })
})
