import { Modal, StyleSheet, View, type ViewProps } from 'react-native'
import { device } from '../device'
import { onTreeChange, requestFocus } from './focusEngine'
import { type HostModal, type HostView, modals, mounted } from './hostTree'
import { sendLater } from './nativeEvents'

const tags = new WeakMap<object, number>()
const nativeProps = new WeakMap<HostView, Record<string, unknown>>()
let lastTag = 0

export const getTag = (view: object): number => {
  if (!tags.has(view)) tags.set(view, ++lastTag)
  return tags.get(view) ?? 0
}

export const findByTag = (tag: unknown): HostView | undefined => [...mounted].find(view => getTag(view) === tag)

/** A property as the native view has it: rendered, or set through `setNativeProps`. */
export const getNativeProp = (view: HostView, name: string): unknown =>
  nativeProps.get(view)?.[name] ?? Reflect.get(view.props, name)

/** There is no layout engine: a view is as large as its style says, or else as large as the screen. */
const sendLayout = (view: HostView): void => {
  const style = StyleSheet.flatten(view.props.style) ?? {}
  const sizeOf = (side: 'width' | 'height') => (typeof style[side] === 'number' ? style[side] : device.screen[side])
  const layout = { x: 0, y: 0, width: sizeOf('width'), height: sizeOf('height') }
  if (mounted.has(view)) view.props.onLayout?.({ nativeEvent: { layout }, persist() {} } as never)
}

/** Gives the preset's views what native ones do by themselves: layout events and the television's focus. */
export const installHostViews = (): void => {
  Object.assign(View.prototype, {
    componentDidMount(this: HostView) {
      mounted.add(this)
      if (this.props.onLayout) sendLater(() => sendLayout(this))
      onTreeChange()
    },
    componentDidUpdate(this: HostView, { focusable }: ViewProps) {
      if (focusable !== this.props.focusable) onTreeChange()
    },
    componentWillUnmount(this: HostView) {
      mounted.delete(this)
      onTreeChange()
    },
    setNativeProps(this: HostView, props: Record<string, unknown>) {
      nativeProps.set(this, { ...nativeProps.get(this), ...props })
    },
    requestTVFocus(this: HostView) {
      requestFocus(this)
    },
  })
  Object.assign(Modal.prototype, {
    componentDidMount(this: HostModal) {
      modals.push(this)
    },
    componentWillUnmount(this: HostModal) {
      if (modals.includes(this)) modals.splice(modals.indexOf(this), 1)
    },
  })
}
