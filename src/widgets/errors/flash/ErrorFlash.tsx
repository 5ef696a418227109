import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { deviceSelect, dip, isTV, safeAreaTop } from '@/platform/device'
import { addAlpha, COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font600 } from '@/ui/fonts'
import { generateShadowBox } from '@/ui/generateShadowBox'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/icons'
import { MOBILE_HEADER_HEIGHT } from '@/ui/layout'
import { MovingView } from '@/ui/port/motion'
import { styleHelpers } from '@/ui/styleHelpers'
import { ERROR_MODAL_TEXT_SCALE } from '@/ui/textScales'
import { getErrorBackgroundColor } from '@/ui/theme/shades'
import type { Theme } from '@/ui/theme/Theme'
import { CloseButton } from '../../popups/CloseButton'
import { FADE_OUT_MS, type FlashTiming, useErrorFlash } from './useErrorFlash'

interface ErrorFlashProps extends FlashTiming {
  theme: Theme
  errorTitle?: string | undefined
  errorMessage?: string | undefined
  icon?: IconName | undefined
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

const font = isTV ? font600 : font400

export const ErrorFlash = (props: ErrorFlashProps) => {
  const { theme, errorTitle, errorMessage, icon = 'error', containerStyle, textStyle } = props
  const { isFading } = useErrorFlash(props)
  const isOverPlayer = navigationServices.getCurrentScreen() === Screens.PlayerScreen
  const size = theme.fontSize * ERROR_MODAL_TEXT_SCALE
  const color = theme.textColor ?? COLORS.grayscale6
  return (
    <MovingView
      role="alert"
      testID="errorFlash"
      style={[
        styles.box,
        isOverPlayer ? styles.overPlayer : styles.overPage,
        { backgroundColor: getErrorBackgroundColor(theme.backgroundColor) },
        isFading && styles.fading,
        containerStyle,
      ]}
    >
      <Icon name={icon} style={styles.icon} />
      <View style={styleHelpers.flexOne}>
        {errorTitle ? <FastText style={[font(size, color), textStyle]}>{errorTitle}</FastText> : null}
        <FastText style={[font(size, errorTitle ? addAlpha(color, 0.5) : color), textStyle]}>{errorMessage}</FastText>
      </View>
      {isTV ? null : <CloseButton onPress={props.onCompleted} size={14} color={COLORS.light60} />}
    </MovingView>
  )
}

const EDGE = deviceSelect({ tv: dip(125), tablet: 25, phone: 15 })

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    // The flash is mounted before the screens.
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: dip(6),
    ...deviceSelect({
      tv: { right: dip(76), width: dip(684), padding: dip(32), gap: dip(28) },
      tablet: { right: EDGE, width: 480, padding: 16, paddingRight: 48, gap: 16 },
      phone: { right: EDGE, padding: 15, paddingRight: 48, gap: 12 },
    }),
    ...generateShadowBox(
      { elevation: 5, shadowColor: COLORS.dark70 },
      { shadowColor: COLORS.grayscale1, shadowOffset: { width: 0, height: 8 }, shadowRadius: 25, shadowOpacity: 0.7 },
    ),
  },
  overPage: deviceSelect({
    tv: { top: EDGE },
    tablet: { top: MOBILE_HEADER_HEIGHT + EDGE },
    phone: { top: MOBILE_HEADER_HEIGHT + 8, left: EDGE },
  }),
  overPlayer: { top: safeAreaTop + EDGE, ...deviceSelect({ tv: {}, tablet: {}, phone: { width: 320 } }) },
  fading: { opacity: 0, transitionProperty: 'opacity', transitionDuration: `${FADE_OUT_MS}ms` } as ViewStyle,
  icon: {
    opacity: 0.5,
    ...deviceSelect({
      tv: { width: dip(80), height: dip(69) },
      tablet: { width: 28, height: 25 },
      phone: { width: 24, height: 21.6 },
    }),
  },
})
