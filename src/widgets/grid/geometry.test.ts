/*
 * Pins the grid arithmetic with worked numbers: how many columns and cells an area holds, and
 * where a single cell lands.
 */
import { describe, expect, it } from 'vitest'
import { createGridDimensions, getItemLeftPosition, getItemTopPosition } from './geometry'

describe('createGridDimensions', () => {
  // At width 209 a column takes 227, and 1820 / 227 is 8.02, but the reserve of about 8 units
  // lowers it to 7.98, so 7 columns remain.
  it.each([
    { card: 'a poster', width: 220, numberOfColumns: 7, maxItemsInView: 14 },
    { card: 'one that only just fits eight times', width: 209, numberOfColumns: 7, maxItemsInView: 14 },
    { card: 'one wider than the grid', width: 2000, numberOfColumns: 1, maxItemsInView: 2 },
  ])('has $numberOfColumns columns for $card', ({ card: _, width, ...expected }) => {
    const dimensions = createGridDimensions({
      itemSize: { width, height: 420 },
      gridSize: { width: 1820, height: 895 },
      spaceBetweenGridRows: 40,
      spaceBetweenGridItems: 18,
      margin: { marginLeft: 0, marginRight: 0, marginBottom: 0 },
    })
    expect(dimensions).toMatchObject({ ...expected, columnWidth: width + 18, rowHeight: 460, numberOfRowsInView: 1 })
  })
})

it('places an item by its row and column', () => {
  // Index 9 with 7 columns is row 1, column 2: 2 * 238 = 476 and 1 * 460 = 460.
  expect([getItemLeftPosition(9, 238, 7), getItemTopPosition(9, 460, 7)]).toEqual([476, 460])
})
