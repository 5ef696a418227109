/*
 * Joins the focus port to native views: focus requests go through `focusKeeper`, which repeats
 * them until they are granted or its patience ends, while next-focus tags are set directly as
 * native props.
 */
import { findNodeHandle } from 'react-native'
import { isTV } from '@/platform/device'
import { focusKeeper } from './FocusKeeper'
import { FocusDirectionEnum, type FocusHostView, type FocusPort, NO_ID_NATIVE_TAG } from './FocusPort'

const noTargets = Object.fromEntries(Object.values(FocusDirectionEnum).map(name => [name, NO_ID_NATIVE_TAG]))

/** The next-focus tags last sent for each view, to skip unchanged ones. */
const sentTargets = new WeakMap<FocusHostView, Record<string, number>>()

/** The television platform moves the focus itself. */
export const platformFocus: FocusPort = {
  connect: rules => focusKeeper.connect(rules),
  getNativeTagByRef: view => findNodeHandle(view) ?? undefined,
  setNativeNextFocusDirection({ direction, nextFocusableNativeTag, targetFocusableRef }) {
    // A view without an entry counts as having -1 everywhere: a first -1 sends nothing, but -1
    // after a tag of 57 is sent.
    const sent = sentTargets.get(targetFocusableRef) ?? noTargets
    if (sent[direction] === nextFocusableNativeTag) return
    // Copied, because `noTargets` is shared by the views without an entry.
    sentTargets.set(targetFocusableRef, { ...sent, [direction]: nextFocusableNativeTag })
    targetFocusableRef.setNativeProps({ [direction]: nextFocusableNativeTag })
  },
  canHoldFocus: view => focusKeeper.canHoldFocus(view),
  setNativeFocusToFocusable(view) {
    if (isTV) focusKeeper.request(view)
  },
  setNativeBlurToFocusable: view => view.setNativeProps({ hasTVPreferredFocus: false }),
  leaveCoveredView() {},
}
