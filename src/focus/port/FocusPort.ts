import type { View } from 'react-native'
import type { FocusLayer } from '../FocusLayer'

/** The names of the platform's own next-focus properties. */
export const FocusDirectionEnum = {
  up: 'nextFocusUp',
  down: 'nextFocusDown',
  left: 'nextFocusLeft',
  right: 'nextFocusRight',
} as const

export type FocusDirection = (typeof FocusDirectionEnum)[keyof typeof FocusDirectionEnum]

/** Leaves a direction to the platform's own search. */
export const NO_ID_NATIVE_TAG = -1

/** The mounted view of the platform: a host instance on a device, an element in the browser. */
export type FocusHostView = View

/** What a platform asks of the focus system. */
export interface FocusRules {
  /** Whether arrows may reach the views of a layer. For the browser, which has no focus engine of its own. */
  isInFront(layer: FocusLayer | undefined): boolean
  /** The focused view was removed, hidden or disabled. */
  onFocusLost(): void
  /** The viewer presses an arrow while nothing on the screen has the focus. For the browser. */
  onMoveFromNowhere(): void
  /** A television's own focus engine doesn't give the focus to the view that was asked for. */
  onFocusRefused(): void
}

interface NextFocus {
  direction: FocusDirection
  nextFocusableNativeTag: number
  /** The view that the arrow leads away from. */
  targetFocusableRef: FocusHostView
}

/** All that the focus system asks of a platform. */
export interface FocusPort {
  connect(rules: FocusRules): void
  getNativeTagByRef(view: FocusHostView): number | undefined
  setNativeNextFocusDirection(next: NextFocus): void
  /** False for a view that has gone, is disabled or, in the browser, has no size. */
  canHoldFocus(view: FocusHostView): boolean
  setNativeFocusToFocusable(view: FocusHostView): void
  /** The view no longer takes the focus by itself. A focus that it holds stays. */
  setNativeBlurToFocusable(view: FocusHostView): void
  /** Blurs the focused view if a screen or popup now covers it. */
  leaveCoveredView(): void
}
