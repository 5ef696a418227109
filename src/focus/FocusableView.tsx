import { memo, type ReactNode, type Ref, useImperativeHandle } from 'react'
import type { LayoutChangeEvent, View } from 'react-native'
import { shallowObjectCompare } from '@/utils/shallowObjectCompare'
import type { FocusableStyles } from './combineFocusableStyles'
import type { FocusableId } from './focusableId'
import { FocusHost } from './port/FocusHost'
import { useFocusableView } from './useFocusableView'

export interface FocusableViewProps extends FocusableStyles {
  /** The native view (in the browser, the element), for moving the focus imperatively. */
  ref?: Ref<View> | undefined
  focusableId: FocusableId
  /** The view is its screen's default and takes the first focus. */
  requestFocus?: boolean | undefined
  disabled?: boolean | undefined
  /** Where the arrows lead from here. A view that names itself can't be left that way. */
  nextFocusUp?: FocusableId | undefined
  nextFocusDown?: FocusableId | undefined
  nextFocusLeft?: FocusableId | undefined
  nextFocusRight?: FocusableId | undefined
  /** Names what a press does, where that changes: a second quick press then isn't taken for the new one. */
  purpose?: string | undefined
  onFocus?: (() => void) | undefined
  onBlur?: (() => void) | undefined
  onPress?: (() => void) | undefined
  onLayout?: ((event: LayoutChangeEvent) => void) | undefined
  /** A press first forgets which view of the screen had the focus. */
  removeScreenHistoryOnPress?: boolean | undefined
  testID?: string | undefined
  children?: ReactNode
}

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null

/** Compares object props shallowly: ids and styles are often inline literals. */
const areSameProps = (before: FocusableViewProps, after: FocusableViewProps): boolean => {
  const names = Object.keys(after) as (keyof FocusableViewProps)[]
  return (
    names.length === Object.keys(before).length &&
    names.every(name => {
      const [old, value] = [before[name], after[name]]
      return (
        old === value || (name !== 'children' && isRecord(old) && isRecord(value) && shallowObjectCompare(old, value))
      )
    })
  )
}

/** The pressable view of everything on television that can hold the remote control's focus. */
export const FocusableView = memo((props: FocusableViewProps) => {
  const view = useFocusableView(props)
  useImperativeHandle(props.ref, () => view.ref.current as View, [view.ref])
  return (
    <FocusHost
      ref={view.ref}
      isDisabled={view.isDisabled}
      style={view.focusableStyle}
      onFocus={view.handleOnFocus}
      onBlur={view.handleOnBlur}
      onLayout={view.handleOnLayout}
      onPress={view.handleOnPress}
      testID={props.testID}
    >
      {props.children}
    </FocusHost>
  )
}, areSameProps)
