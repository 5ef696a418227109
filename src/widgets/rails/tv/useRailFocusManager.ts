import { action, observable } from 'mobx'
import { useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import type { FocusableId } from '@/focus/focusableId'
import { useLatest } from '@/hooks/useLatest'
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

/** Observable, so that a move renders the rail's row again and not all that lies around it: read it in an observer. */
export const useRailFocusManager = (options?: RailFocusOptions): RailFocusManager => {
  const latest = useLatest(options)
  const index = useRememberedIndex(options?.focusableId)
  const [manager] = useState((): RailFocusManager => {
    const hasFocus = observable.box(false)
    return {
      get focusedItemIndex() {
        return index.get()
      },
      get isFocused() {
        return hasFocus.get()
      },
      onFocusedItemIndex: action(next => index.set(next)),
      onFocus: action(() => {
        latest.current?.onFocus?.()
        hasFocus.set(true)
      }),
      onBlur: action(() => hasFocus.set(false)),
    }
  })
  return manager
}
