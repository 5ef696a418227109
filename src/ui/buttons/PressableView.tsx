import { observer } from 'mobx-react-lite'
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from 'react'
import { type LayoutChangeEvent, Pressable, type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native'
import { FocusHost } from '@/focus/port/FocusHost'
import { type FocusDirection, FocusDirectionEnum, NO_ID_NATIVE_TAG } from '@/focus/port/FocusPort'
import { platformFocus } from '@/focus/port/platformFocus'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { isTV } from '@/platform/device'
import { TouchMargin } from '@/platform/gestures/TouchMargin'
import { useFocusedState } from './useFocusedState'

/** Where the arrows lead, by the platform's own tags. */
type NextFocusTags = Partial<Record<FocusDirection, number | undefined>>

export interface PressableViewProps extends NextFocusTags {
  ref?: Ref<View> | undefined
  children?: ((isFocused: boolean) => ReactNode) | undefined
  /** On television the view takes the focus when it is first shown. */
  initialFocus?: boolean | undefined
  style?: StyleProp<ViewStyle>
  focusStyle?: StyleProp<ViewStyle>
  onPress?: (() => void) | undefined
  onFocus?: (() => void) | undefined
  onBlur?: (() => void) | undefined
  onLayout?: ((event: LayoutChangeEvent) => void) | undefined
  testID?: string | undefined
  /** Names a button that is only an icon to a screen reader. */
  'aria-label'?: string | undefined
  /** Extends the touch target on each side, in points. */
  hitSlop?: number | undefined
  disabled?: boolean | undefined
  focusable?: boolean | undefined
}

const PressableViewTV = observer((props: PressableViewProps) => {
  const { initialFocus, disabled = false, focusable = true } = props
  const view = useRef<View>(null)
  const { isFocused, handleFocus, handleBlur } = useFocusedState(props)
  useImperativeHandle(props.ref, () => view.current as View, [])

  useRunOnMount(() => {
    if (initialFocus && view.current) platformFocus.setNativeFocusToFocusable(view.current)
  })

  const { nextFocusUp, nextFocusDown, nextFocusLeft, nextFocusRight } = props
  useEffect(() => {
    const tags = { nextFocusUp, nextFocusDown, nextFocusLeft, nextFocusRight }
    const targetFocusableRef = view.current
    if (!targetFocusableRef) return
    for (const direction of Object.values(FocusDirectionEnum)) {
      const nextFocusableNativeTag = tags[direction] ?? NO_ID_NATIVE_TAG
      platformFocus.setNativeNextFocusDirection({ direction, nextFocusableNativeTag, targetFocusableRef })
    }
  }, [nextFocusUp, nextFocusDown, nextFocusLeft, nextFocusRight])

  return (
    <FocusHost
      ref={view}
      isDisabled={disabled || !focusable}
      style={[props.style, isFocused && props.focusStyle]}
      onFocus={handleFocus}
      onBlur={handleBlur}
      onPress={() => props.onPress?.()}
      onLayout={props.onLayout}
      testID={props.testID}
    >
      {props.children?.(isFocused)}
    </FocusHost>
  )
})

const PressableViewMobile = observer((props: PressableViewProps) => {
  const { disabled = false, focusable = !disabled, style, focusStyle } = props
  const { isFocused, handleFocus, handleBlur } = useFocusedState(props)
  return (
    <Pressable
      ref={props.ref}
      disabled={disabled}
      focusable={focusable}
      accessible={!disabled}
      hitSlop={props.hitSlop}
      style={({ pressed }) => [style, isFocused && focusStyle, pressed && styles.pressed]}
      onPress={() => props.onPress?.()}
      onFocus={handleFocus}
      onBlur={handleBlur}
      onLayout={props.onLayout}
      testID={props.testID}
      aria-label={props['aria-label']}
    >
      {props.hitSlop ? <TouchMargin size={props.hitSlop} /> : null}
      {props.children?.(isFocused)}
    </Pressable>
  )
})

/** A plain pressable view, which tells its content whether it has the focus. It joins no screen's focus registry. */
export const PressableView = isTV ? PressableViewTV : PressableViewMobile

const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
})
