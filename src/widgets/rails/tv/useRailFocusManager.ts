import { useCallback, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { useLatest } from '../../../hooks/useLatest'

export interface RailFocusManager {
  focusedItemIndex: number
  isFocused: boolean
  onFocusedItemIndex: (index: number) => void
  onFocus: () => void
  onBlur: () => void
  onLayout?: ((event: LayoutChangeEvent) => void) | undefined
}

export const useRailFocusManager = (options?: { onFocus?: (() => void) | undefined }): RailFocusManager => {
  const [focusedItemIndex, onFocusedItemIndex] = useState(0)
  const [isFocused, setIsFocused] = useState(false)
  const latest = useLatest(options)
  const onFocus = useCallback(() => {
    latest.current?.onFocus?.()
    setIsFocused(true)
  }, [latest])
  const onBlur = useCallback(() => setIsFocused(false), [])
  return { focusedItemIndex, isFocused, onFocusedItemIndex, onFocus, onBlur }
}
