/*
 * Wraps a native pressable and filters its events before the owner hears them. A focus event of
 * the view itself moves the arrow trap and then goes to the focus keeper, which receives the
 * owner's `onFocus` as a callback. A blur is passed on only if that callback has run, so the owner
 * gets its calls in pairs.
 */
import { useLayoutEffect, useRef } from 'react'
import { type NativeSyntheticEvent, Pressable } from 'react-native'
import { isTV } from '@/platform/device'
import { focusRegistry } from '../focusRegistry'
import { moveArrowTrapTo } from './appleArrowTrap'
import { type FocusHostProps, TOUCH_MARGIN } from './FocusHostProps'
import { focusKeeper } from './FocusKeeper'

const noParallax = { enabled: false }

/** Focus and blur events bubble up from focusable views inside. */
const isOwnEvent = ({ target, currentTarget }: NativeSyntheticEvent<unknown>): boolean => target === currentTarget

/** The native view that can hold the remote control's focus and be pressed. */
export const FocusHost = ({ isDisabled = false, onFocus, onBlur, onPress, ...props }: FocusHostProps) => {
  const { ref } = props
  // A ref and not state, since it only pairs the events and must not cause a render.
  const isFocusReported = useRef(false)

  useLayoutEffect(() => {
    // Held in a variable, because the ref can already be empty when the cleanup runs.
    const view = ref.current
    if (!view || isDisabled) return
    focusKeeper.add(view)
    return () => focusKeeper.remove(view)
  }, [ref, isDisabled])

  const handleFocus = (event: NativeSyntheticEvent<unknown>): void => {
    if (!isOwnEvent(event) || !ref.current) return
    moveArrowTrapTo(ref.current)
    // The flag is set inside the callback, so a focus that the keeper does not report leaves no
    // blur to report.
    focusKeeper.onFocus(ref.current, () => {
      isFocusReported.current = true
      onFocus()
    })
  }

  const handleBlur = (event: NativeSyntheticEvent<unknown>): void => {
    if (!isOwnEvent(event) || !ref.current) return
    focusKeeper.onBlur(ref.current)
    if (!isFocusReported.current) return
    isFocusReported.current = false
    onBlur()
  }

  // On a television a press comes from OK, which the registry can mute. A touch is passed on
  // unasked.
  const handlePress = (): void => {
    if (!isTV || focusRegistry.isOkHeard()) onPress()
  }

  return (
    <Pressable
      {...props}
      hitSlop={isTV ? undefined : TOUCH_MARGIN}
      onFocus={handleFocus}
      onBlur={handleBlur}
      onPress={handlePress}
      disabled={isDisabled}
      focusable={!isDisabled}
      accessible={!isDisabled}
      tvParallaxProperties={noParallax}
    />
  )
}
