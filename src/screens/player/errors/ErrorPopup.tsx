import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { dip } from '../../../platform/device'
import { FadeInView } from '../../../ui/animation/FadeInView'
import { COLORS } from '../../../ui/colors'
import { FastText } from '../../../ui/FastText'
import { font600 } from '../../../ui/fonts'
import { Icon } from '../../../ui/icons/Icon'
import type { Theme } from '../../../ui/theme/Theme'

interface ErrorPopupProps {
  errorMessage: string | undefined
  theme: Theme
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  iconStyle?: StyleProp<ImageStyle>
}

/** An error that doesn't stop the picture, at the top right of the television player. */
export const ErrorPopup = ({ errorMessage, theme, containerStyle, textStyle, iconStyle }: ErrorPopupProps) => (
  <FadeInView style={[styles.box, { backgroundColor: theme.backgroundColor }, containerStyle]}>
    <Icon name="error" style={[styles.icon, iconStyle]} />
    <FastText style={[font600(35, theme.textColor), styles.message, textStyle]}>{errorMessage}</FastText>
  </FadeInView>
)

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: dip(120),
    right: dip(93),
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: dip(32),
    padding: dip(40),
    borderRadius: dip(8),
    boxShadow: `0 ${dip(8)}px ${dip(32)}px ${COLORS.dark50}`,
  },
  icon: { width: dip(69), height: dip(61), opacity: 0.5 },
  message: { width: dip(468) },
})
