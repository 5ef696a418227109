import { type Ref, use, useState } from 'react'
import { type TextInputProps as PlatformProps, type TextInput as PlatformTextInput, StyleSheet } from 'react-native'
import { FocusLayerContext } from '@/focus/FocusLayer'
import { focusRegistry } from '@/focus/focusRegistry'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { dip, isTV } from '@/platform/device'
import { COLORS } from './colors'
import { font400 } from './fonts'
import { TextField } from './port/TextField'
import type { Theme } from './theme/Theme'

export interface TextInputProps extends PlatformProps {
  theme: Theme
  /** The native field, so that a screen can focus it. Set on phones and tablets only. */
  ref?: Ref<PlatformTextInput> | undefined
}

export const TextInputMobile = ({ theme, style, ref, ...props }: TextInputProps) => (
  <TextField
    placeholderTextColor="rgba(255, 255, 255, 0.35)"
    {...props}
    ref={ref}
    style={[styles.mobile, { backgroundColor: theme.btnBackgroundColorUnfocused }, style]}
  />
)

/** Usually shows text typed on the on-screen keyboard. */
export const TextInputTV = ({ theme, style, onFocus, onBlur, ref: _, ...props }: TextInputProps) => {
  const [isFocused, setIsFocused] = useState(false)
  const screen = use(FocusLayerContext)?.screen
  // The focus event of `autoFocus` may come before the screen has registered, or after it has chosen a button.
  useRunOnMount(() => {
    if (props.autoFocus) focusRegistry.handleTextFieldFocus(screen)
  })
  return (
    <TextField
      placeholderTextColor="rgba(255, 255, 255, 0.3)"
      {...props}
      onFocus={event => {
        setIsFocused(true)
        focusRegistry.handleTextFieldFocus(screen)
        onFocus?.(event)
      }}
      onBlur={event => {
        setIsFocused(false)
        onBlur?.(event)
      }}
      style={[
        styles.tv,
        { backgroundColor: theme.btnBackgroundColorUnfocused },
        isFocused && { borderColor: theme.focusColor ?? COLORS.grayscale6 },
        style,
      ]}
    />
  )
}

export const TextInput = isTV ? TextInputTV : TextInputMobile

const getFont = (size: number) => {
  const { fontFamily, fontSize } = font400(size, COLORS.grayscale6)
  return { fontFamily, fontSize, color: COLORS.grayscale6 }
}

const styles = StyleSheet.create({
  mobile: {
    ...getFont(16),
    flex: 1,
    height: 50,
    paddingHorizontal: 20,
    borderRadius: 4,
  },
  tv: {
    ...getFont(40),
    height: dip(110),
    paddingHorizontal: dip(50),
    borderRadius: dip(4),
    borderWidth: dip(4),
    borderColor: COLORS.transparent,
  },
})
