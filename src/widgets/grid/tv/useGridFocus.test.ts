// @vitest-environment happy-dom
import { renderHook } from '@testing-library/react'
import { expect, it, vi } from 'vitest'
import { useGridFocus } from './useGridFocus'

// Twenty items in 7 columns put the last loaded one at index 19. Down from 12 lands exactly there,
// while 13 stays because 20 is not loaded. Right is bounded by the total of 45, so it may go from
// 19 to 20.
it.each([
  { key: 'Right', from: 19, to: 20 },
  { key: 'Right', from: 44, to: 44 },
  { key: 'Right', from: 0, to: 0, totalItemsCount: 0 },
  { key: 'Left', from: 7, to: 6 },
  { key: 'Left', from: 0, to: 0 },
  { key: 'Down', from: 12, to: 19 },
  { key: 'Down', from: 13, to: 13 },
  { key: 'Up', from: 7, to: 0 },
  { key: 'Up', from: 3, to: 3, menuRequests: 1 },
] as const)('$key leads from $from to $to with 20 items loaded', ({ key, from, to, ...rest }) => {
  const { menuRequests, totalItemsCount } = { menuRequests: 0, totalItemsCount: 45, ...rest }
  const onRequestFocusFromTopMenu = vi.fn()
  const { result } = renderHook(() =>
    useGridFocus({ gridLength: 20, numberOfColumns: 7, totalItemsCount, onRequestFocusFromTopMenu }),
  )
  expect(result.current.gridFocusManager[`getNextFocus${key}`](from)).toBe(to)
  // The cases without `menuRequests` expect 0 calls.
  expect(onRequestFocusFromTopMenu).toHaveBeenCalledTimes(menuRequests)
})
