/*
 * Wraps its children in a guide view; the trap props follow the spread, so `props` can't override
 * them.
 */
import type { ReactNode } from 'react'
import { type StyleProp, TVFocusGuideView, type ViewStyle } from 'react-native'

interface FocusTrapProps {
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Keeps the platform's own focus search inside. */
export const FocusTrap = (props: FocusTrapProps) => (
  <TVFocusGuideView {...props} trapFocusUp trapFocusDown trapFocusLeft trapFocusRight />
)
