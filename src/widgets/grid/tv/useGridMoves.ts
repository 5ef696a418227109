import { DEFAULT_PAGE_SIZE } from '@integration'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { createEnteringPress } from '@/focus/keys/createEnteringPress'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useHandleRCU } from '@/focus/keys/useHandleRCU'
import { useLatest } from '@/hooks/useLatest'
import { useStableCallback } from '@/hooks/useStableCallback'
import { useBackButton } from '@/platform/back/useBackButton'
import { getRow } from '../geometry'
import type { GridProps } from './GridProps'

/** The next page is requested while the highlight is in this many last rows. */
const ROWS_AHEAD = 3

const useIsEnteringPress = (hasKeys: boolean, takesFirstFocus: boolean) => {
  const [enteringPress] = useState(createEnteringPress)
  const comesByArrow = useRef(!takesFirstFocus)
  useEffect(() => {
    if (!hasKeys) return
    if (comesByArrow.current) enteringPress.begin()
    comesByArrow.current = true
  }, [hasKeys, enteringPress])
  return enteringPress.isOn
}

/** Moves the highlight with the arrows and Back, and keeps it inside the list. Returns a ref to its index. */
export const useGridMoves = (props: GridProps, hasKeys: boolean) => {
  const { items, dimensions, focusManager, layoutHandlers, onItemVisibilityChange } = props
  const { numberOfColumns } = dimensions
  const lastIndex = Math.max(items.length - 1, 0)
  const index = useLatest(focusManager.focusedItemIndex)

  const moveTo = useStableCallback((next: number) => {
    // The next key may come before the grid has rendered.
    index.current = next
    focusManager.handleFocusedItemIndex(next)
    layoutHandlers.scrollToIndex(next)
    if (Math.ceil(items.length / numberOfColumns) - getRow(next, numberOfColumns) < ROWS_AHEAD)
      onItemVisibilityChange(Math.min(next + DEFAULT_PAGE_SIZE, lastIndex), true)
  })

  const isEnteringPress = useIsEnteringPress(hasKeys, props.requestFocus ?? true)
  const onRight = useStableCallback(() => {
    if (!isEnteringPress()) moveTo(focusManager.getNextFocusRight(index.current))
  })
  const onLeft = useStableCallback(() => moveTo(focusManager.getNextFocusLeft(index.current)))
  const onUp = useStableCallback(() => moveTo(focusManager.getNextFocusUp(index.current)))
  const onDown = useStableCallback(() => {
    if (!isEnteringPress()) moveTo(focusManager.getNextFocusDown(index.current))
  })
  const options = { skip: !hasKeys }
  useHandleRCU(rcuKeys.RCU_RIGHT_KEY, onRight, options)
  useHandleRCU(rcuKeys.RCU_LEFT_KEY, onLeft, options)
  useHandleRCU(rcuKeys.RCU_UP_KEY, onUp, options)
  useHandleRCU(rcuKeys.RCU_DOWN_KEY, onDown, options)

  useBackButton(
    () => {
      if (index.current === 0) return false
      moveTo(0)
      return true
    },
    [hasKeys],
    options,
  )

  // Not while covered: a list that reloads behind the details is short only for a moment.
  const isScreenFocused = useIsFocused()
  useEffect(() => {
    if (isScreenFocused && index.current > lastIndex) moveTo(lastIndex)
  }, [isScreenFocused, lastIndex, index, moveTo])

  return index
}
