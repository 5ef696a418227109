import { Pressable } from 'react-native'
import type { FocusHostProps } from './FocusHostProps'

const noParallax = { enabled: false }

/** The platform's own view that can hold the remote control's focus and be pressed. */
export const FocusHost = ({ isDisabled = false, ...props }: FocusHostProps) => (
  <Pressable
    {...props}
    disabled={isDisabled}
    focusable={!isDisabled}
    accessible={!isDisabled}
    tvParallaxProperties={noParallax}
  />
)
