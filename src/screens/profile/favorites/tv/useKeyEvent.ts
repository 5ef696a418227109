/*
 * Subscribes to the four arrow keys and turns each press into a step of the focus manager. A
 * handler asks the manager for the next index, notes it in a ref, stores it as the highlight and
 * reports it. The handlers are memoised and read the current manager and callback through refs, so
 * they needn't be rebuilt on each render.
 */
import { useMemo } from 'react'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { getCurrentFocusedFocusableId } from '@/focus/focusRegistry'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useHandleRCU } from '@/focus/keys/useHandleRCU'
import { useLatest } from '@/hooks/useLatest'
import type { FavoritesGridFocus } from './useFavoritesGridFocus'

type Move = `getNextFocus${'Right' | 'Left' | 'Up' | 'Down'}`

interface KeyEventOptions {
  focusManager: FavoritesGridFocus
  onItemVisibilityChange?: ((index: number) => void) | undefined
}

/** Moves the highlight with the arrows while the grid has the focus. */
export const useKeyEvent = ({ focusManager, onItemVisibilityChange }: KeyEventOptions): void => {
  const latest = useLatest(focusManager)
  const onMove = useLatest(onItemVisibilityChange)
  const handlers = useMemo(() => {
    const createHandler = (move: Move) => () => {
      // The subscription outlasts the focus by a render.
      if (getCurrentFocusedFocusableId()?.group !== FocusableGroups.favoritesCards) return
      const manager = latest.current
      // Has to follow the group check, because a move off the left or top edge also fires a menu
      // request. With the noted index, two quick rights from 3 give 4 and then 5.
      const focusedItemIndex = manager[move](manager.focusedItemIndex)
      // A held key may repeat before the grid re-renders.
      latest.current = { ...manager, focusedItemIndex }
      manager.handleFocusedItemIndex(focusedItemIndex)
      onMove.current?.(focusedItemIndex)
    }
    return {
      right: createHandler('getNextFocusRight'),
      left: createHandler('getNextFocusLeft'),
      up: createHandler('getNextFocusUp'),
      down: createHandler('getNextFocusDown'),
    }
  }, [latest, onMove])

  // The hooks below are called on every render, as React requires; this option switches them off
  // without the focus.
  const options = { skip: !focusManager.isFocused }
  useHandleRCU(rcuKeys.RCU_RIGHT_KEY, handlers.right, options)
  useHandleRCU(rcuKeys.RCU_LEFT_KEY, handlers.left, options)
  useHandleRCU(rcuKeys.RCU_UP_KEY, handlers.up, options)
  useHandleRCU(rcuKeys.RCU_DOWN_KEY, handlers.down, options)
}
