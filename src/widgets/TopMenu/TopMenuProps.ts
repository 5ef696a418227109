import type { FocusableId } from '@/focus/focusableId'

export interface TopMenuProps {
  /** The link of the page that shows the bar. It marks the active item and steers Back. */
  currentRouteLink?: string | undefined
  /** Only the icons that work without a network. */
  offline?: boolean | undefined
  nextFocusDown?: FocusableId | undefined
  /** The bar takes the focus when this turns true. */
  requestMenuFocus?: boolean | undefined
  onMenuFocus?: (() => void) | undefined
  onMenuBlur?: (() => void) | undefined
  withoutGradient?: boolean | undefined
  isHidden?: boolean | undefined
  /** Called when Back leads from the bar to the content. By default it focuses the screen's default element. */
  requestDefaultFocus?: (() => void) | undefined
  /** Back on a screen that has no link. */
  fallbackBackPress?: (() => void) | undefined
}
