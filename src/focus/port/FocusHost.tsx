import { useCallback, useMemo, useState } from 'react'
import { Pressable } from 'react-native'
import { combineFocusableStyles } from '../combineFocusableStyles'
import type { FocusHostProps } from './FocusHostProps'

const noParallax = { enabled: false }

/** The platform's own view that can hold the remote control's focus and be pressed. */
export const FocusHost = ({
  isDisabled = false,
  style,
  focusedStyle,
  disableStyle,
  onFocus,
  onBlur,
  ...props
}: FocusHostProps) => {
  const [isFocused, setIsFocused] = useState(false)
  const show = useCallback(() => setIsFocused(onFocus()), [onFocus])
  const hide = useCallback(() => {
    setIsFocused(false)
    onBlur()
  }, [onBlur])
  const combinedStyle = useMemo(
    () => combineFocusableStyles({ isDisabled, isFocused, style, focusedStyle, disableStyle }),
    [isDisabled, isFocused, style, focusedStyle, disableStyle],
  )

  return (
    <Pressable
      {...props}
      style={combinedStyle}
      onFocus={show}
      onBlur={hide}
      disabled={isDisabled}
      focusable={!isDisabled}
      accessible={!isDisabled}
      tvParallaxProperties={noParallax}
    />
  )
}
