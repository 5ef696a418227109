/*
 * Hands a view straight to the platform's port and ignores null and undefined, so an empty ref's
 * `current` does no harm.
 */
import type { FocusHostView } from './port/FocusPort'
import { platformFocus } from './port/platformFocus'

/** Moves the focus imperatively, bypassing the registry. */
export const FocusManager = {
  focus(view: FocusHostView | null | undefined): void {
    if (view) platformFocus.setNativeFocusToFocusable(view)
  },
  unfocus(view: FocusHostView | null | undefined): void {
    if (view) platformFocus.setNativeBlurToFocusable(view)
  },
}
