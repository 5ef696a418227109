import { findNodeHandle } from 'react-native'
import { isTV } from '../../platform/device'
import { FocusDirectionEnum, type FocusHostView, type FocusPort, NO_ID_NATIVE_TAG } from './FocusPort'

const noTargets = Object.fromEntries(Object.values(FocusDirectionEnum).map(name => [name, NO_ID_NATIVE_TAG]))

/** What each view's next-focus properties hold: a property that stays the same is not sent again. */
const sentTargets = new WeakMap<FocusHostView, Record<string, number>>()

/** The television platform moves the focus itself and finds another view when one goes. */
export const platformFocus: FocusPort = {
  connect() {},
  getTag: view => findNodeHandle(view) ?? undefined,
  setNextFocus(view, direction, tag) {
    const sent = sentTargets.get(view) ?? noTargets
    if (sent[direction] === tag) return
    sentTargets.set(view, { ...sent, [direction]: tag })
    view.setNativeProps({ [direction]: tag })
  },
  focus(view) {
    if (isTV) view.requestTVFocus()
  },
  leaveCoveredView() {},
  withdrawClaim: view => view.setNativeProps({ hasTVPreferredFocus: false }),
}
