import { useCallback, useMemo, useState } from 'react'
import { type LayoutChangeEvent, Pressable } from 'react-native'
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
  onSize,
  onLayout,
  ...props
}: FocusHostProps) => {
  const [isFocused, setIsFocused] = useState(false)
  const show = useCallback(() => setIsFocused(onFocus()), [onFocus])
  const hide = useCallback(() => {
    setIsFocused(false)
    onBlur()
  }, [onBlur])
  const handleLayout = useCallback(
    (event: LayoutChangeEvent) => {
      const { width, height } = event.nativeEvent.layout
      onSize?.(width > 0 || height > 0)
      onLayout?.(event)
    },
    [onSize, onLayout],
  )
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
      onLayout={handleLayout}
      disabled={isDisabled}
      focusable={!isDisabled}
      accessible={!isDisabled}
      tvParallaxProperties={noParallax}
    />
  )
}
