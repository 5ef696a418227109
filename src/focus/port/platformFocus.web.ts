/*
 * Answers the focus port through `browserFocus`, which finds the target belonging to an element.
 * Next-focus tags are only stored on that target, without touching the element. An element without
 * a target has no tag and can't hold the focus, and its next-focus tags are dropped.
 */
import { isTV } from '@/platform/device'
import { browserFocus } from '../browser/BrowserFocus'
import type { FocusTarget } from '../browser/FocusTarget'
import type { FocusHostView, FocusPort } from './FocusPort'

/** In the browser a view's reference is its element. */
const targetOf = (view: FocusHostView): FocusTarget | undefined => browserFocus.find(view as unknown as Element)

export const platformFocus: FocusPort = {
  connect: rules => browserFocus.connect(rules),
  getNativeTagByRef: view => targetOf(view)?.tag,
  setNativeNextFocusDirection({ direction, nextFocusableNativeTag, targetFocusableRef }) {
    const target = targetOf(targetFocusableRef)
    if (target) target.next[direction] = nextFocusableNativeTag
  },
  canHoldFocus(view) {
    const target = targetOf(view)
    return target !== undefined && browserFocus.canHoldFocus(target)
  },
  setNativeFocusToFocusable(view) {
    const target = targetOf(view)
    // An element without a target gets the browser's own focus on every device, one with a target
    // only on a television.
    if (!target) view.focus()
    else if (isTV) browserFocus.focus(target)
  },
  // Nothing to withdraw: elements never take the focus by themselves.
  setNativeBlurToFocusable() {},
  leaveCoveredView: () => browserFocus.leaveCoveredView(),
}
