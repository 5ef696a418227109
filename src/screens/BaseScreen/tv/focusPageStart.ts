import type { FocusableId } from '@/focus/focusableId'
import { focusRegistry, setFocusToDefault } from '@/focus/focusRegistry'

/** Focuses the inline player's button or the top rail. By id, because the top rail may change after the first focus. */
export const focusPageStart = (firstRequestedFocusId: FocusableId | undefined): void => {
  if (!firstRequestedFocusId || !focusRegistry.focusById(firstRequestedFocusId)) setFocusToDefault()
}
