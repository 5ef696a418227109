import { screen } from '@testing-library/react-native'
import { View } from 'react-native'
import { device } from '../device'
import { type HostModal, type HostView, isModalRoute, modals, mounted, placeOf, screensAround } from './hostTree'
import { runInNextFrame, sendLater } from './nativeEvents'

/** Android keeps a focus in each window, and a dialog has a window of its own. */
const focusedIn = new Map<HostModal | undefined, HostView>()
/** The views that are there, and those of them that can take the focus, as of the last frame. */
let known = new Set<HostView>()
let reachable = new Set<HostView>()
let requests: HostView[] = []
/** Apple TV: the view that was asked for last, and those that take the focus when their screen returns. */
let preferred: HostView | undefined
const awaited = new Set<HostView>()
let isFrameComing = false

const getWindow = (): HostModal | undefined => (device.isAndroid ? modals.at(-1) : undefined)

export const getFocusedView = (): HostView | undefined => focusedIn.get(getWindow())

const isFocusable = ({ props }: HostView): boolean => Boolean(props.focusable && Reflect.get(props, 'onFocus'))

const isReachable = (view: HostView): boolean => isFocusable(view) && placeOf(view) === 'front'

/** In the order of rendering. */
export const findReachableViews = (): HostView[] =>
  screen.isDetached
    ? []
    : screen
        .UNSAFE_queryAllByType(View)
        .map(node => node.instance)
        .filter(isReachable)

const sendFocusEvent = (view: HostView, name: string): void =>
  sendLater(() => {
    if (mounted.has(view)) Reflect.get(view.props, name)?.({ target: view, currentTarget: view, nativeEvent: {} })
  })

export const focusView = (view: HostView | undefined): void => {
  const focused = getFocusedView()
  if (view === focused) return
  if (focused) sendFocusEvent(focused, 'onBlur')
  focusedIn.delete(getWindow())
  if (!view) return
  focusedIn.set(getWindow(), view)
  sendFocusEvent(view, 'onFocus')
}

/** A presented controller lies outside the root view, through which the program moves the focus on Apple TV. */
const isOutsideRootView = (view: HostView): boolean => modals.length > 0 || screensAround(view).some(isModalRoute)

const grant = (view: HostView): void => {
  if (!device.isAndroid) {
    if (isOutsideRootView(view)) return
    preferred = view
    if (mounted.has(view) && placeOf(view) === 'detached') awaited.add(view)
  }
  if (reachable.has(view)) focusView(view)
}

/** The system finds another view when the focused one goes. Android takes the first one of the window. */
const replaceLostFocus = (): void => {
  const focused = getFocusedView()
  if (focused ? reachable.has(focused) : device.isAndroid) return
  // A popup that asks for no focus leaves it below.
  if (device.isAndroid && focused && mounted.has(focused) && isFocusable(focused) && placeOf(focused) === 'blocked')
    return
  const isPreferredLeft = !device.isAndroid && preferred && reachable.has(preferred)
  focusView(isPreferredLeft ? preferred : findReachableViews()[0])
}

const runFrame = (): void => {
  isFrameComing = false
  const asked = requests
  requests = []
  // Android runs the commands of a commit before its changes, except those for views that come with it.
  const isEarly = (view: HostView) => device.isAndroid && known.has(view)
  for (const view of asked) if (isEarly(view)) grant(view)

  const before = known
  known = new Set(mounted)
  reachable = new Set([...mounted].filter(isReachable))
  for (const view of awaited) {
    if (reachable.has(view)) focusView(view)
    if (reachable.has(view) || !mounted.has(view)) awaited.delete(view)
  }
  replaceLostFocus()
  for (const view of asked) if (!(device.isAndroid && before.has(view))) grant(view)
}

/** Views have been added, removed, enabled or disabled. */
export const onTreeChange = (): void => {
  if (!device.isTV || isFrameComing) return
  isFrameComing = true
  runInNextFrame(runFrame)
}

export const requestFocus = (view: HostView): void => {
  requests.push(view)
  onTreeChange()
}
