import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import type { FocusableId } from '@/focus/focusableId'
import { focusRegistry } from '@/focus/focusRegistry'
import { isTV } from '@/platform/device'

/** Returns the focus to a group's top button when the group closes, and when the viewer comes back to the screen. */
export const useGroupedButtonFocus = ({ group, id }: FocusableId, isCollapsed: boolean): void => {
  const isScreenFocused = useIsFocused()
  const isAtRest = isCollapsed && isScreenFocused
  const wasAtRest = useRef(isAtRest)
  useEffect(() => {
    if (isTV && isAtRest && !wasAtRest.current) focusRegistry.focusById({ group, id })
    wasAtRest.current = isAtRest
  }, [isAtRest, group, id])
}
