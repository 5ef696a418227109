// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import { expect, it } from 'vitest'
import { useGridLayout } from './useGridLayout'

const margin = { marginLeft: 0, marginRight: 0, marginBottom: 0 }
/**
 * With 7 columns and rows 100 high, row 6 starts at index 42 and sits at the top when the offset
 * is -600. Three rows in view put row 5 at the bottom when row 5 - 3 + 1 = 3 is on top, hence
 * -300.
 */
const dimensions = {
  columnWidth: 50,
  rowHeight: 100,
  numberOfColumns: 7,
  numberOfRowsInView: 3,
  maxItemsInView: 28,
  margin,
}

// Each step is [the number of items, the focused row].
it.each([
  { when: 'without items', steps: [[0, 0]], offset: 0 },
  { when: 'in a full last row', steps: [[49, 6]], offset: -600 },
  {
    when: 'in a partly filled last row',
    steps: [
      [50, 6],
      [50, 7],
    ],
    offset: -600,
  },
  {
    when: 'after the list has shrunk',
    steps: [
      [50, 6],
      [10, 1],
    ],
    offset: 0,
  },
  { when: 'at the bottom', atBottom: true, steps: [[50, 5]], offset: -300 },
  {
    when: 'at the bottom, back in row 1',
    atBottom: true,
    steps: [
      [50, 5],
      [50, 1],
    ],
    offset: -300,
  },
  {
    when: 'at the bottom, back in row 0',
    atBottom: true,
    steps: [
      [50, 5],
      [50, 0],
    ],
    offset: 0,
  },
])('scrolls to $offset $when', ({ atBottom, steps, offset }) => {
  const rows: number[] = []
  const onScroll = (row: number) => void rows.push(row)
  const { result, rerender } = renderHook(
    totalItemsCount => useGridLayout({ dimensions, totalItemsCount, onScroll, scrollOnReachingBottomItem: atBottom }),
    { initialProps: 0 },
  )
  for (const [total = 0, row = 0] of steps) {
    // The new total has to be rendered before the scroll, which reads it. When 50 items become 10,
    // only floor(10 / 7) = 1 row is full, so the top row drops from 6 to 0.
    rerender(total)
    act(() => result.current.gridLayoutHandlers.scrollToIndex(row * 7))
  }
  expect(result.current.gridLayoutHandlers.styleAnimated.transform).toEqual([{ translateY: offset }])
  // Row 1 is reported too, although the offset stays at -300.
  expect(rows).toEqual(steps.map(([, row]) => row))
})
