import { type ReactNode, type Ref, useMemo } from 'react'
import { type LayoutChangeEvent, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { FastText } from '../FastText'
import { type FontHelper, font600 } from '../fonts'
import { Spinner } from '../Spinner'
import { styleHelpers } from '../styleHelpers'
import type { Theme } from '../theme/Theme'
import { PressableView } from './PressableView'

/** Extends the touch target to 48 points. */
const TOUCH_MARGIN = 5

export interface ButtonMobileProps {
  /** The pressable view underneath. */
  ref?: Ref<View> | undefined
  theme: Theme
  title?: string | undefined
  icon?: ReactNode
  iconRight?: ReactNode
  /** Overrides the theme's size. */
  titleFontSize?: number | undefined
  titleFontModificator?: FontHelper | undefined
  /** Defaults to 1. */
  numberOfLines?: number | undefined
  textStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  onPress?: (() => void) | undefined
  onLayout?: ((event: LayoutChangeEvent) => void) | undefined
  initialFocus?: boolean | undefined
  disabled?: boolean | undefined
  loading?: boolean | undefined
  testID?: string | undefined
}

/** The button of phones and tablets. */
export const ButtonMobile = (props: ButtonMobileProps) => {
  const { theme, title, titleFontSize, titleFontModificator = font600, textStyle, containerStyle } = props
  const { disabled = false, loading = false } = props
  const bodyStyle = useMemo(
    () => [
      styles.body,
      { backgroundColor: theme.btnBackgroundColor },
      disabled && styleHelpers.disabledButton,
      containerStyle,
    ],
    [theme.btnBackgroundColor, disabled, containerStyle],
  )
  const titleStyle = useMemo(
    () => [titleFontModificator(titleFontSize || theme.btnFontSize, theme.btnTextColor), styles.title, textStyle],
    [titleFontModificator, titleFontSize, theme.btnFontSize, theme.btnTextColor, textStyle],
  )
  return (
    <PressableView
      ref={props.ref}
      onPress={props.onPress}
      style={props.style}
      initialFocus={props.initialFocus}
      onLayout={props.onLayout}
      disabled={disabled}
      focusable={!disabled}
      hitSlop={TOUCH_MARGIN}
      testID={props.testID}
    >
      {() => (
        <View style={bodyStyle}>
          <View style={loading ? styles.hiddenContent : styles.content}>
            {props.icon}
            {title ? (
              <FastText style={titleStyle} numberOfLines={props.numberOfLines ?? 1}>
                {title}
              </FastText>
            ) : null}
            {props.iconRight}
          </View>
          {loading ? (
            <View style={styles.overlay}>
              <Spinner size={20} />
            </View>
          ) : null}
        </View>
      )}
    </PressableView>
  )
}

const content: ViewStyle = { flexDirection: 'row', alignItems: 'center', flexShrink: 1 }

const styles = StyleSheet.create({
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 38,
    paddingHorizontal: 30,
    borderRadius: 4,
  },
  title: { textAlign: 'center', flexShrink: 1 },
  content,
  hiddenContent: { ...content, opacity: 0 },
  overlay: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
})
