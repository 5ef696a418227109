// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import { expect, it, onTestFinished } from 'vitest'
import { addProfileEventListener } from '../../focus/profileEvents'
import { ProfileEventsEnum } from '../../profileEnums'
import { useFavoritesGridFocus } from './useFavoritesGridFocus'

/**
 * Four columns and 32 items in view make a screen of eight rows.
 */
const renderGrid = (gridLength: number, isListRefreshed = false) =>
  renderHook(() => useFavoritesGridFocus({ gridLength, numberOfColumns: 4, numOfItemsInView: 32, isListRefreshed }))
    .result

const { REQUEST_LEFT_MENU_FOCUS, REQUEST_TOP_MENU_FOCUS } = ProfileEventsEnum

// Ten cards lie as 0–3, 4–7 and 8–9. Down from 5 therefore reaches 9, while from 6 it would need a
// card 10 and stays.
it.each([
  { key: 'Right', from: 3, to: 4, events: [] },
  { key: 'Right', from: 9, to: 9, events: [] },
  { key: 'Down', from: 5, to: 9, events: [] },
  { key: 'Down', from: 6, to: 6, events: [] },
  { key: 'Left', from: 5, to: 4, events: [] },
  { key: 'Left', from: 4, to: 4, events: [REQUEST_LEFT_MENU_FOCUS] },
  { key: 'Up', from: 4, to: 0, events: [] },
  { key: 'Up', from: 3, to: 3, events: [REQUEST_TOP_MENU_FOCUS] },
] as const)('$key from $from of ten cards leads to $to', ({ key, from, to, events }) => {
  const fired: string[] = []
  // Listening to both events also catches a request to the wrong menu. The emitter is shared by
  // the module, so each listener is removed when its case ends.
  for (const profileEventKeyEnum of [REQUEST_LEFT_MENU_FOCUS, REQUEST_TOP_MENU_FOCUS])
    onTestFinished(addProfileEventListener({ profileEventKeyEnum, eventHandler: event => fired.push(event.key) }))
  expect(renderGrid(10).current[`getNextFocus${key}`](from)).toBe(to)
  expect(fired).toEqual(events)
})

// Index 2 is in the top row, which a blur resets. After a reload 32 is kept, because the limit is
// exceeded only from 33 on.
it.each([
  { left: 2, isReloaded: false, back: 0 },
  { left: 40, isReloaded: false, back: 40 },
  { left: 32, isReloaded: true, back: 32 },
  { left: 33, isReloaded: true, back: 0 },
])('returns to $back after leaving at $left (reloaded: $isReloaded)', ({ left, isReloaded, back }) => {
  const grid = renderGrid(50, isReloaded)
  // Each step has its own `act`, since the callbacks close over the index of their render.
  act(() => grid.current.handleFocusedItemIndex(left))
  act(() => grid.current.onBlur())
  act(() => grid.current.onFocus())
  expect(grid.current.focusedItemIndex).toBe(back)
})
