/*
 * Holds the heading and the shared props of the section's groups. The heading scales with the
 * theme's font size and is heavier on TV.
 */
import { StyleSheet } from 'react-native'
import type { FocusableId } from '@/focus/focusableId'
import { dip, isTV } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { font400, font600 } from '@/ui/fonts'
import { SUBSCRIPTIONS_GROUP_TITLE_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'

/** What all three groups take. */
export interface GroupProps {
  theme: Theme
  /**
   * Where focus goes on pressing left. It stays undefined on mobile, which has no focus handling
   * here.
   */
  menuItemFocusableId?: FocusableId | undefined
  /**
   * Receives the package id of the entry that gained focus, or 0 if the entry has no package data.
   */
  onFocus?: (packageId: number) => void
}

const font = isTV ? font600 : font400

export const GroupTitle = ({ theme, title }: { theme: Theme; title: string | undefined }) => (
  <FastText style={[styles.title, font(theme.fontSize * SUBSCRIPTIONS_GROUP_TITLE_SCALE, theme.textColor)]}>
    {title}
  </FastText>
)

const styles = StyleSheet.create({
  title: { marginBottom: isTV ? dip(20) : 6 },
})
