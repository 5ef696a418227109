import { useCallback, useEffect, useMemo, useState } from 'react'
import { removeFocusableScreenHistory } from '@/focus/focusRegistry'
import { Screens } from '@/navigation/Screens'
import { FocusedItems } from '../constants'
import type { SearchKeyRows } from '../keyboard/keys'
import { type KeyboardFocusManager, useKeyboardFocus } from '../keyboard/useKeyboardFocus'
import { useSearchGridFocus } from './useSearchGridFocus'
import { useSearchScreenBackHandler } from './useSearchScreenBackHandler'

interface SearchScreenFocusOptions {
  gridLength: number
  numberOfColumns: number
  keyboardKeys: SearchKeyRows | undefined
}

/** Hands the focus between the keyboard and the result grid. */
export const useSearchScreenFocus = ({ gridLength, numberOfColumns, keyboardKeys }: SearchScreenFocusOptions) => {
  const [focusedItem, setFocusedItem] = useState(FocusedItems.keyboard)
  const handleFocusOnGrid = useCallback(() => setFocusedItem(FocusedItems.grid), [])
  const handleFocusOnKeyboard = useCallback(() => setFocusedItem(FocusedItems.keyboard), [])

  const gridFocusManager = useSearchGridFocus({ handleFocusOnGrid, handleFocusOnKeyboard, gridLength, numberOfColumns })
  const focusedGridItemIndex = gridFocusManager.focusedItemIndex
  useSearchScreenBackHandler({ focusedItem, handleFocusOnKeyboard, focusedGridItemIndex })

  // The next search starts at the default key, however this one was left.
  useEffect(() => () => removeFocusableScreenHistory(Screens.SearchScreen), [])

  const keyMoves = useKeyboardFocus(keyboardKeys)
  const keyboardFocusManager = useMemo(
    (): KeyboardFocusManager => ({
      ...keyMoves,
      onFocus: handleFocusOnKeyboard,
      requestFocusOnDefault: focusedItem === FocusedItems.keyboard,
    }),
    [keyMoves, handleFocusOnKeyboard, focusedItem],
  )
  return { gridFocusManager, keyboardFocusManager }
}
