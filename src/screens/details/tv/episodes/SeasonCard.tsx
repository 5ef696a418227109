/*
 * Draws one season tab as a focusable view. Up leads from each tab to the default focusable of the
 * details, while the other neighbours come from the caller.
 */
import { StyleSheet } from 'react-native'
import { FocusableView, type FocusableViewProps } from '@/focus/FocusableView'
import { DETAILS_DEFAULT_FOCUSABLE_CREDENTIALS } from '@/focus/knownFocusables'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font700 } from '@/ui/fonts'
import type { Theme } from '@/ui/theme/Theme'
import { SEASON_CARD_SIZE } from '../layout'

interface SeasonCardProps
  extends Pick<FocusableViewProps, 'focusableId' | 'onFocus' | 'nextFocusDown' | 'nextFocusLeft' | 'nextFocusRight'> {
  title: string | undefined
  theme: Theme
  isFocused: boolean
  /** The rail shows this season. */
  isActive: boolean
}

/**
 * The focused style stands last, so a tab that is both active and focused takes the theme's button
 * colour. The nextFocusUp prop follows the spread, so the passed focus props cannot replace it.
 */
export const SeasonCard = ({ title, theme, isFocused, isActive, ...focus }: SeasonCardProps) => (
  <FocusableView
    {...focus}
    nextFocusUp={DETAILS_DEFAULT_FOCUSABLE_CREDENTIALS}
    style={[styles.card, isActive && styles.active, isFocused && { backgroundColor: theme.btnBackgroundColor }]}
  >
    <FastText numberOfLines={1} style={font700(29, theme.btnTextColor)}>
      {title}
    </FastText>
  </FocusableView>
)

const styles = StyleSheet.create({
  card: { ...SEASON_CARD_SIZE, alignItems: 'center', justifyContent: 'center' },
  active: { backgroundColor: COLORS.light30 },
})
