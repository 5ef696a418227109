/*
 * Renders a purchase screen's back button as `ButtonV2` on television and as `ButtonMobile`
 * elsewhere.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import type { FocusableId } from '@/focus/focusableId'
import { dip, isTablet, isTV } from '@/platform/device'
import { ButtonMobile } from '@/ui/buttons/ButtonMobile'
import { ButtonV2 } from '@/ui/buttons/ButtonV2'
import type { Theme } from '@/ui/theme/Theme'

interface BackButtonProps {
  theme: Theme
  title: string | undefined
  /**
   * Used on television only; it is taken out of the props that the mobile button receives.
   */
  focusableId: FocusableId
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

/** The only button of its screen. On television it takes the focus when it is shown. */
export const BackButton = ({ focusableId, style, ...button }: BackButtonProps) =>
  isTV ? (
    <ButtonV2 {...button} focusableId={focusableId} requestFocus style={[styles.tv, style]} testID="purchaseBack" />
  ) : (
    <ButtonMobile {...button} style={[styles.mobile, style]} containerStyle={styles.body} testID="purchaseBack" />
  )

/**
 * The caller's `style` follows these and can override them. On mobile the button fills the width
 * up to 450.
 */
const styles = StyleSheet.create({
  tv: { width: dip(350) },
  mobile: { width: '100%', maxWidth: 450 },
  body: { height: isTablet ? 48 : 38 },
})
