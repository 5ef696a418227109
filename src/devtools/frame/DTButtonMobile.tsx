import { useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { SCREEN_WIDTH_MOBILE } from '@/platform/device'
import { ButtonMobile, type ButtonMobileProps } from '@/ui/buttons/ButtonMobile'
import { activeMark } from './activeMark'
import { devtoolsTheme } from './devtoolsTheme'

/** The horizontal padding of the tools' screens on phones and tablets. */
export const SIDE_INSET = 22

export interface DTButtonMobileProps extends Omit<ButtonMobileProps, 'theme'> {
  /** Marks the button with a red bar. */
  isActive?: boolean | undefined
}

export const DTButtonMobile = ({ isActive = false, style, containerStyle, ...props }: DTButtonMobileProps) => {
  const outerStyle = useMemo(() => [styles.button, style], [style])
  const bodyStyle = useMemo(() => [styles.body, isActive && activeMark, containerStyle], [isActive, containerStyle])
  return (
    <ButtonMobile numberOfLines={2} {...props} theme={devtoolsTheme} style={outerStyle} containerStyle={bodyStyle} />
  )
}

const styles = StyleSheet.create({
  button: { maxWidth: Math.min(700, SCREEN_WIDTH_MOBILE - 2 * SIDE_INSET) },
  // The minimum touch target.
  body: { height: 48, paddingHorizontal: 16 },
})
