import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { dip, isTV } from '@/platform/device'
import { addAlpha, COLORS } from '@/ui/colors'
import { getModalBackgroundStyle, getPopupBackgroundColor } from '@/ui/theme/shades'
import type { Theme } from '@/ui/theme/Theme'
import { BesidePopup } from './BesidePopup'

export interface PopupProps {
  theme: Theme
  /** The style of the backdrop. */
  style?: StyleProp<ViewStyle>
  /** The style of the box. */
  contentContainerStyle?: StyleProp<ViewStyle>
  /** Runs on Back, and on a tap beside the box. */
  onRequestClose?: (() => void) | undefined
  testID?: string | undefined
  children?: ReactNode
}

/** In the browser a modal focuses its first element, which would put a focus ring around a touch button. */
const focusCatcher = isTV ? undefined : ({ tabIndex: -1 } as const)

/** The television's box nearly fills the screen: through a lighter shade, cut headings would stick out around it. */
const getBackdrop = (theme: Theme): ViewStyle =>
  isTV ? { backgroundColor: addAlpha(theme.backgroundColor, 0.97) } : getModalBackgroundStyle(theme)

/** A dimmed backdrop with a centred box. */
export const PopupFrame = ({ theme, style, contentContainerStyle, onRequestClose, testID, children }: PopupProps) => (
  <View style={[styles.backdrop, getBackdrop(theme), style]} testID={testID} {...focusCatcher}>
    {!isTV && onRequestClose && <BesidePopup onPress={onRequestClose} />}
    <View style={[styles.box, { backgroundColor: getPopupBackgroundColor(theme) }, contentContainerStyle]}>
      {children}
    </View>
  </View>
)

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', outlineStyle: 'solid', outlineWidth: 0 },
  box: {
    width: dip(1600),
    height: dip(807),
    alignItems: 'center',
    paddingHorizontal: dip(50),
    paddingTop: dip(100),
    paddingBottom: dip(28),
    elevation: 5,
    shadowColor: COLORS.dark80,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.3,
    shadowRadius: 5,
  },
})
