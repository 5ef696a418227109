import { type NativeSyntheticEvent, Pressable } from 'react-native'
import { moveArrowTrapTo } from './appleArrowTrap'
import type { FocusHostProps } from './FocusHostProps'

const noParallax = { enabled: false }

/** Focus and blur events bubble up from focusable views inside. */
const isOwnEvent = ({ target, currentTarget }: NativeSyntheticEvent<unknown>): boolean => target === currentTarget

/** The native view that can hold the remote control's focus and be pressed. */
export const FocusHost = ({ isDisabled = false, onFocus, onBlur, ...props }: FocusHostProps) => (
  <Pressable
    {...props}
    onFocus={event => {
      if (!isOwnEvent(event)) return
      moveArrowTrapTo(props.ref.current)
      onFocus()
    }}
    onBlur={event => {
      if (isOwnEvent(event)) onBlur()
    }}
    disabled={isDisabled}
    focusable={!isDisabled}
    accessible={!isDisabled}
    tvParallaxProperties={noParallax}
  />
)
