import { useCallback, useState } from 'react'

/** Drives a television grid. Each `getNextFocus…` takes the current index and gives the next one. */
export interface GridFocusManager {
  isFocused: boolean
  /** Kept while the grid doesn't have the focus. */
  focusedItemIndex: number
  getNextFocusRight: (index: number) => number
  getNextFocusLeft: (index: number) => number
  getNextFocusUp: (index: number) => number
  getNextFocusDown: (index: number) => number
  handleFocusedItemIndex: (index: number) => void
  onFocus: () => void
  onBlur: () => void
}

/** The state that every focus manager has. Add the four moves to it. */
export const useGridFocusState = () => {
  const [isFocused, setIsFocused] = useState(false)
  const [focusedItemIndex, handleFocusedItemIndex] = useState(0)
  const onFocus = useCallback(() => setIsFocused(true), [])
  const onBlur = useCallback(() => setIsFocused(false), [])
  return { isFocused, focusedItemIndex, handleFocusedItemIndex, onFocus, onBlur }
}
