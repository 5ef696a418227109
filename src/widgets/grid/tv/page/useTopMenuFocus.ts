/*
 * Holds a page's request to focus the top menu, along with the way back down to the grid and the
 * menu's back action.
 */
import { useCallback, useMemo, useState } from 'react'
import { leaveScreen } from '@/navigation/leaveScreen'
import { navigationServices } from '@/navigation/navigationServices'
import { getFocusableId } from '../../getFocusableId'

const nextFocusDown = getFocusableId(0)

/** Hands the focus between a page's grid and its top menu. */
export const useTopMenuFocus = () => {
  const [requestFocus, setRequestFocus] = useState(false)
  // Decided once, on the first render. The wrapping function is needed because `useState` would
  // call `leaveScreen` if it were passed directly.
  const [fallbackBackPress] = useState(() => (navigationServices.canGoBack() ? leaveScreen : undefined))
  // Flips the request, so a second call before `onBlur` withdraws it. Its identity must stay the
  // same, since an effect in `useGridPage` depends on it and would flip the request again.
  const onRequestFocus = useCallback(() => setRequestFocus(isRequested => !isRequested), [])
  const onBlur = useCallback(() => setRequestFocus(false), [])
  return useMemo(
    () => ({ requestFocus, onRequestFocus, onBlur, nextFocusDown, fallbackBackPress }),
    [requestFocus, onRequestFocus, onBlur, fallbackBackPress],
  )
}

export type TopMenuFocusHandlers = ReturnType<typeof useTopMenuFocus>
