/*
 * Draws a pressable view and keeps the focus manager informed about it. The view registers its ref
 * under group and id. A native focus event sets the local state, and an effect then writes the
 * focused element to the manager and fires an event. A press is recorded before the caller's
 * handler runs. After each render the view's four neighbours are handed to the platform.
 */
import { memo, type ReactNode, useEffect, useRef, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useLatest } from '@/hooks/useLatest'
import { isTV } from '@/platform/device'
import type { FocusableId } from '../focusableId'
import { DEFAULT_FOCUSABLE } from '../knownFocusables'
import { FocusHost } from '../port/FocusHost'
import { FocusDirectionEnum, type FocusHostView, NO_ID_NATIVE_TAG } from '../port/FocusPort'
import { platformFocus } from '../port/platformFocus'
import { focusManager } from './FocusManager'

export const PressableStateEnum = { loading: 'loading', loaded: 'loaded' } as const

export interface PressableViewProps extends FocusableId {
  /** Only a loaded view registers. */
  state?: keyof typeof PressableStateEnum | undefined
  /**
   * Draws a plain view that can take neither focus nor presses, and skips registration.
   */
  disabled?: boolean | undefined
  /**
   * False disables the host but, unlike `disabled`, does not keep the view from registering.
   */
  focusable?: boolean | undefined
  style?: StyleProp<ViewStyle>
  focusStyle?: StyleProp<ViewStyle>
  disableStyle?: StyleProp<ViewStyle>
  /**
   * Neighbours are named by group and id and resolved through the focus manager, so the target has
   * to be registered there.
   */
  nextFocusUp?: FocusableId | undefined
  nextFocusDown?: FocusableId | undefined
  nextFocusLeft?: FocusableId | undefined
  nextFocusRight?: FocusableId | undefined
  /** No arrow leads away from the view. */
  immovableFocus?: boolean | undefined
  onFocus?: (() => void) | undefined
  onBlur?: (() => void) | undefined
  onPress?: (() => void) | undefined
  testID?: string | undefined
  children?: ((isFocused: boolean) => ReactNode) | undefined
}

const useManagedPressable = (props: PressableViewProps) => {
  const { group, id, currentIndex, disabled = false } = props
  const ref = useRef<FocusHostView>(null)
  const [isFocused, setIsFocused] = useState(false)
  const latest = useLatest(props)

  // On a change of id React runs the cleanup below before this effect, so the old id is gone when
  // the new one is added.
  useEffect(() => {
    if (!disabled && latest.current.state !== 'loading') focusManager.register({ group, id, pressableRef: ref })
  }, [disabled, group, id, latest])

  useEffect(() => () => focusManager.unregister({ group, id }), [group, id])

  // Also runs on mount, so an unfocused view fires `VIEW_UN_FOCUSED` once at the start. A blur
  // leaves the focused record alone; it stays until something else replaces it.
  useEffect(() => {
    if (isFocused) focusManager.setCurrentFocusedCredentials({ group, id, currentIndex })
    focusManager.focusEventEmitter.fireEvent(isFocused ? 'VIEW_FOCUSED' : 'VIEW_UN_FOCUSED')
  }, [isFocused, currentIndex, group, id])

  // Has no dependency list on purpose: a target can mount or change its native tag without any
  // change in these props, so the neighbours are resolved again after each render.
  useEffect(() => {
    const view = ref.current
    if (!view) return
    for (const direction of Object.values(FocusDirectionEnum)) {
      // The direction values double as the names of the props.
      const target = props[direction]
      // A view whose neighbour is itself holds the focus in that direction.
      const tag = props.immovableFocus
        ? platformFocus.getNativeTagByRef(view)
        : target && focusManager.getNodeHandle(target)
      // Also called without a target, so that a neighbour from an earlier render is overwritten.
      platformFocus.setNativeNextFocusDirection({
        direction,
        nextFocusableNativeTag: tag ?? NO_ID_NATIVE_TAG,
        targetFocusableRef: view,
      })
    }
  })

  return { ref, isFocused, setIsFocused }
}

/** A pressable view of the focus manager. */
export const PressableView = memo((props: PressableViewProps) => {
  const { group, id, currentIndex, disabled, focusable, style, focusStyle, disableStyle, children } = props
  const { ref, isFocused, setIsFocused } = useManagedPressable(props)

  if (disabled) return <View style={[style, disableStyle]}>{children?.(false)}</View>
  // On a television the focus style follows the focus. Elsewhere the element with the id `default`
  // wears it all the time.
  return (
    <FocusHost
      ref={ref}
      isDisabled={focusable === false}
      style={[style, (isTV ? isFocused : id === DEFAULT_FOCUSABLE) && focusStyle]}
      onFocus={() => {
        setIsFocused(true)
        props.onFocus?.()
      }}
      onBlur={() => {
        setIsFocused(false)
        props.onBlur?.()
      }}
      onPress={() => {
        // Comes before the handler, because a handler that navigates may add the last press to the
        // history.
        focusManager.setLastPressedId({ group, id, currentIndex })
        props.onPress?.()
      }}
      testID={props.testID}
    >
      {children?.(isFocused)}
    </FocusHost>
  )
})
