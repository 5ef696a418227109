/*
 * Checks the arithmetic of sliding and of paging on plain numbers, without rendering a list.
 */
import { describe, expect, it } from 'vitest'
import { getSlideOffset } from './getSlideOffset'
import { isCardVisible } from './isCardVisible'

describe('getSlideOffset', () => {
  it.each([
    { list: 'keeps the focused item in the first place', last: false, steps: [0, 1, 2, 3, 4, 5, 5, 5, 5, 5] },
    { list: 'keeps it in the last place but one', last: true, steps: [0, 0, 0, 0, 0, 1, 2, 3, 4, 5] },
  ])('of ten items, six of which fit, $list', ({ last, steps }) => {
    // At index 7 the first case slides min(7, 10 - 6 + 1) = 5 steps, the second 7 - 6 + 2 = 3.
    const slides = steps.map((_, index) =>
      getSlideOffset({ index, dataSize: 10, itemsFitInScreen: 6, step: 100, scrollOnLastVisibleItem: last }),
    )
    // The zero is written out because -100 * 0 is -0, which `toEqual` tells from 0.
    expect(slides).toEqual(steps.map(step => (step ? -100 * step : 0)))
  })
})

describe('isCardVisible', () => {
  // Focus 10 draws 10 + 6 + 2 = 18 items, while focus 98 would draw 106 and is capped at 100.
  it.each([
    { focusedItemIndex: 0, dataSize: 100, drawn: 8 },
    { focusedItemIndex: 10, dataSize: 100, drawn: 18 },
    { focusedItemIndex: 98, dataSize: 100, drawn: 100 },
  ])('draws $drawn items at focus $focusedItemIndex', ({ focusedItemIndex, dataSize, drawn }) => {
    const indexes = Array.from({ length: dataSize }, (_, index) => index)
    const visible = indexes.filter(index => isCardVisible({ index, focusedItemIndex, itemsFitInScreen: 6, dataSize }))
    expect(visible.length).toBe(drawn)
  })
})
