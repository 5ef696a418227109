import type { ReactNode } from 'react'
import { KeyboardAvoidingView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { safeAreaBottom, safeAreaTop } from '@/platform/device'
import { getModalBackgroundStyle, getModalContentViewStyles } from '@/ui/theme/shades'
import type { Theme } from '@/ui/theme/Theme'
import { BesidePopup } from './BesidePopup'

interface PopupCardProps {
  theme: Theme
  /** Runs on a tap beside the card. Without it the card waits for an answer. */
  onClose?: (() => void) | undefined
  /** The style of the card. */
  style?: StyleProp<ViewStyle>
  backdropStyle?: StyleProp<ViewStyle>
  testID?: string
  children: ReactNode
}

/** The popup of phones and tablets: a card in the middle of the dimmed page, above the keyboard. Its route is a modal. */
export const PopupCard = ({ theme, onClose, style, backdropStyle, testID, children }: PopupCardProps) => (
  <KeyboardAvoidingView
    behavior="padding"
    style={[styles.backdrop, getModalBackgroundStyle(theme), backdropStyle]}
    testID={testID}
  >
    {onClose && <BesidePopup onPress={onClose} />}
    <View style={[styles.card, getModalContentViewStyles(theme), style]}>{children}</View>
  </KeyboardAvoidingView>
)

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: safeAreaTop + 16,
    paddingBottom: safeAreaBottom + 16,
    paddingHorizontal: 16,
  },
  card: { width: '100%', maxWidth: 600, flexShrink: 1, borderRadius: 8 },
})
