/*
 * Moves a list's focused index with the two arrow keys along its axis, and back to the first item
 * with Back. Both go through `moveTo`, and neither acts unless the list's focus layer is in front.
 */
import { use, useCallback } from 'react'
import { FocusLayerContext } from '@/focus/FocusLayer'
import { focusRegistry } from '@/focus/focusRegistry'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useHandleRCU } from '@/focus/keys/useHandleRCU'
import { useLatest } from '@/hooks/useLatest'
import { useBackButton } from '@/platform/back/useBackButton'

interface ListKeys {
  data: readonly unknown[]
  horizontal: boolean
  isFocused: boolean
  focusedItemIndex: number
  requestFocus: boolean
  disableDefaultBackHandler: boolean
  /** Slides the row to an item and moves the focused index there. */
  moveTo: (index: number) => void
}

export const useKeyEvent = (keys: ListKeys): void => {
  const latest = useLatest(keys)
  const layer = use(FocusLayerContext)

  const step = useCallback(
    (by: 1 | -1) => {
      const { focusedItemIndex, data, moveTo } = latest.current
      const next = focusedItemIndex + by
      // Both ends stop the focus without wrapping round, and in an empty list neither direction
      // moves.
      if (next < 0 || next >= data.length || !focusRegistry.isInFront(layer)) return
      // A held key may repeat before the list re-renders.
      latest.current = { ...latest.current, focusedItemIndex: next }
      moveTo(next)
    },
    [latest, layer],
  )
  const next = useCallback(() => step(1), [step])
  const previous = useCallback(() => step(-1), [step])

  const { horizontal, isFocused, focusedItemIndex } = keys
  // Otherwise the arrows would also move lists that aren't focused.
  const options = { skip: !isFocused }
  useHandleRCU(horizontal ? rcuKeys.RCU_RIGHT_KEY : rcuKeys.RCU_DOWN_KEY, next, options)
  useHandleRCU(horizontal ? rcuKeys.RCU_LEFT_KEY : rcuKeys.RCU_UP_KEY, previous, options)

  // Back concerns only a list that requests its screen's focus and hasn't opted out.
  const ignoresBack = !keys.requestFocus || keys.disableDefaultBackHandler
  const isAtStart = focusedItemIndex === 0
  useBackButton(
    () => {
      // Back on a screen above must not lose the viewer's place.
      if ((isAtStart && isFocused) || !focusRegistry.isInFront(layer)) return false
      latest.current.moveTo(0)
      // An unfocused list also returns to its first item, but reports false, as if it hadn't
      // handled the key.
      return isFocused
    },
    [ignoresBack, isAtStart, isFocused, layer],
    { skip: ignoresBack },
  )
}
