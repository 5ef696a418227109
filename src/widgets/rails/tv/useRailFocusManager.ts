import { useCallback, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import type { FocusableId } from '../../../focus/focusableId'
import { useLatest } from '../../../hooks/useLatest'
import { useRememberedIndex } from './useRememberedIndex'

export interface RailFocusManager {
  focusedItemIndex: number
  isFocused: boolean
  onFocusedItemIndex: (index: number) => void
  onFocus: () => void
  onBlur: () => void
  onLayout?: ((event: LayoutChangeEvent) => void) | undefined
}

interface RailFocusOptions {
  onFocus?: (() => void) | undefined
  /** With it, the focused card outlasts the screen. */
  focusableId?: FocusableId | undefined
}

export const useRailFocusManager = (options?: RailFocusOptions): RailFocusManager => {
  const [focusedItemIndex, onFocusedItemIndex] = useRememberedIndex(options?.focusableId)
  const [isFocused, setIsFocused] = useState(false)
  const latest = useLatest(options)
  const onFocus = useCallback(() => {
    latest.current?.onFocus?.()
    setIsFocused(true)
  }, [latest])
  const onBlur = useCallback(() => setIsFocused(false), [])
  return { focusedItemIndex, isFocused, onFocusedItemIndex, onFocus, onBlur }
}
