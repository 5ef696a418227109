import type { Component } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { device } from '../device'

/** An instance of the class that Jest's preset puts in place of View. */
export type HostView = Component<ViewProps>

const tags = new WeakMap<object, number>()
const nativeProps = new WeakMap<HostView, Record<string, unknown>>()
const mounted = new Set<HostView>()
let lastTag = 0
let focused: HostView | undefined
let pendingEvents = 0

export const getTag = (view: object): number => {
  if (!tags.has(view)) tags.set(view, ++lastTag)
  return tags.get(view) ?? 0
}

export const findByTag = (tag: unknown): HostView | undefined => [...mounted].find(view => getTag(view) === tag)

/** A property as the native view has it: rendered, or set through `setNativeProps`. */
export const getNativeProp = (view: HostView, name: string): unknown =>
  nativeProps.get(view)?.[name] ?? Reflect.get(view.props, name)

export const getFocusedView = (): HostView | undefined => focused

export const hasPendingEvents = (): boolean => pendingEvents > 0

/** Native events reach JavaScript in order, and never inside the call that caused them. */
const sendLater = (send: () => void): void => {
  pendingEvents++
  setImmediate(() => {
    pendingEvents--
    send()
  })
}

const callHandler = (view: HostView, name: string, event: object): void => {
  if (mounted.has(view)) Reflect.get(view.props, name)?.(event)
}

const sendFocusEvent = (view: HostView, name: 'onFocus' | 'onBlur'): void =>
  sendLater(() => callHandler(view, name, { target: view, currentTarget: view, nativeEvent: {} }))

export const focusView = (view: HostView): void => {
  if (view === focused) return
  if (focused) sendFocusEvent(focused, 'onBlur')
  focused = view
  sendFocusEvent(view, 'onFocus')
}

/** There is no layout engine: a view is as large as its style says, or else as large as the screen. */
const sendLayout = (view: HostView): void => {
  const style = StyleSheet.flatten(view.props.style) ?? {}
  const sizeOf = (side: 'width' | 'height') => (typeof style[side] === 'number' ? style[side] : device.screen[side])
  const layout = { x: 0, y: 0, width: sizeOf('width'), height: sizeOf('height') }
  callHandler(view, 'onLayout', { nativeEvent: { layout }, persist() {} })
}

/** Gives the preset's View what native views do by themselves: layout events and the television's focus. */
export const installHostViews = (): void => {
  Object.assign(View.prototype, {
    componentDidMount(this: HostView) {
      mounted.add(this)
      if (this.props.onLayout) sendLater(() => sendLayout(this))
    },
    componentWillUnmount(this: HostView) {
      mounted.delete(this)
      if (focused === this) focused = undefined
    },
    setNativeProps(this: HostView, props: Record<string, unknown>) {
      nativeProps.set(this, { ...nativeProps.get(this), ...props })
    },
    requestTVFocus(this: HostView) {
      sendLater(() => mounted.has(this) && focusView(this))
    },
  })
}
