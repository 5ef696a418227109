import { readFileSync } from 'node:fs'
import { screen, waitFor } from '@testing-library/react-native'
import { DeviceEventEmitter, View } from 'react-native'
import type { ReactTestInstance } from 'react-test-renderer'
import { focusRegistry } from '../../src/focus/focusRegistry'
import { focusKeeper } from '../../src/focus/port/FocusKeeper'
import { device } from './device'
import { settle } from './renderApplication'
import { keyRouter } from './standIns/androidModules'
import { findReachableViews, focusView, getFocusedView } from './standIns/focusEngine'
import { isModalRoute, modals, screensAround } from './standIns/hostTree'
import { findByTag, getNativeProp } from './standIns/hostViews'
import { system } from './standIns/system'

const ARROWS = {
  up: { code: 19, side: 'Up', axis: 'vertical', step: -1 },
  down: { code: 20, side: 'Down', axis: 'vertical', step: 1 },
  left: { code: 21, side: 'Left', axis: 'horizontal', step: -1 },
  right: { code: 22, side: 'Right', axis: 'horizontal', step: 1 },
} as const
const ANDROID_OK = 23
const ANDROID_BACK = 4

type Arrow = keyof typeof ARROWS

/** A number is an Android key code, such as `rcuKeys.RCU_INFO_KEY`. */
export type RemoteKey = Arrow | 'ok' | 'back' | number

/** Sends an event of the Apple TV remote by its native name. Action 0 is key-down, 1 is key-up. */
export const sendAppleEvent = (eventType: string, eventKeyAction: 0 | 1 = 1): void =>
  DeviceEventEmitter.emit('onHWKeyEvent', { eventType, eventKeyAction })

const findFocused = (): ReactTestInstance | undefined =>
  screen.UNSAFE_queryAllByType(View).find(({ instance }) => instance === getFocusedView())

const findFocusables = (): ReactTestInstance[] => {
  const reachable = new Set(findReachableViews())
  return screen.UNSAFE_queryAllByType(View).filter(({ instance }) => reachable.has(instance))
}

const textOf = (node: ReactTestInstance | string): string =>
  typeof node === 'string' ? node : node.children.map(textOf).join('')

/** The test id of the focused view, or else its text. */
export const readFocus = (): string | undefined => {
  const focused = findFocused()
  return focused && (focused.props.testID ?? textOf(focused))
}

/** Also waits for the focus event: the platform's focus moves before the application hears of it. */
export const waitForFocus = async (name: string): Promise<void> => {
  await waitFor(() => {
    if (readFocus() !== name) throw new Error(`The focus is on "${readFocus()}", not on "${name}"`)
  })
  await settle()
}

/** Moves the focus to the last view with this test id or text, as if the arrows had led there. */
export const moveFocusTo = async (name: string): Promise<void> => {
  const target = await waitFor(() => {
    const found = findFocusables().findLast(node => node.props.testID === name || textOf(node) === name)
    if (!found) throw new Error(`There is no focusable view "${name}"`)
    return found
  })
  // The program hears the arrows before the focus moves.
  focusKeeper.release()
  focusView(target.instance)
  await settle()
}

/** Without a layout, an arrow leads to its `nextFocus…` target, or else to the neighbour in the order of rendering. */
const movePlatformFocus = (arrow: Arrow): void => {
  const { side, axis, step } = ARROWS[arrow]
  const from = getFocusedView()
  if (!from || keyRouter.isForwarded[axis] || getNativeProp(from, `trapFocus${side}`)) return
  const views = findReachableViews()
  const next = findByTag(getNativeProp(from, `nextFocus${side}`)) ?? views[views.indexOf(from) + step]
  if (next) focusView(next)
}

/** UIKit closes a screen by itself, unless our patch of react-native-screens keeps it from that. */
const isBackPatched = readFileSync('node_modules/react-native-screens/ios/RNSScreenStack.mm', 'utf8').includes(
  'RNSDisableDefaultMenuAction',
)

const screensInFront = () => {
  const view = findReachableViews().at(-1)
  return view ? screensAround(view) : []
}

const pressAppleBack = (): void => {
  const closing = screensInFront().find(route => route.stack.length > 1 && (isModalRoute(route) || !isBackPatched))
    ?.element.props
  if (closing) closing.onDismissed({ nativeEvent: { dismissCount: 1 } })
  else if (system.isMenuKeyEnabled) sendAppleEvent('menu')
  else system.hasLeftApplication = true
}

const pressBack = (): void => {
  if (device.isTV && device.isAndroid) keyRouter.send({ key: ANDROID_BACK, action: 0 })
  const modal = modals.at(-1)
  // Apple TV closes a dialog before it asks.
  if (modal && !device.isAndroid) modals.pop()
  if (modal) modal.props.onRequestClose?.({} as never)
  else if (device.isAndroid) DeviceEventEmitter.emit('hardwareBackPress')
  else pressAppleBack()
}

/** On Apple TV the program hears nothing while a modal route is open. */
const hasKeys = (): boolean => device.isAndroid || !screensInFront().some(isModalRoute)

const pressFocusedView = (): void => {
  const view = findFocused()
  view?.props.onPressIn({ nativeEvent: {} })
  view?.props.onPressOut({ nativeEvent: {} })
}

/** What has just come to the front hears OK only a moment later. */
const waitUntilOkIsHeard = () =>
  waitFor(() => {
    if (!focusRegistry.isOkHeard()) throw new Error('OK is still kept from what has come to the front')
  })

const pressKey = async (key: Exclude<RemoteKey, 'back'>): Promise<void> => {
  if (key === 'ok') await waitUntilOkIsHeard()
  const code = typeof key === 'number' ? key : key === 'ok' ? ANDROID_OK : ARROWS[key].code
  // The platform moves the focus without waiting for the application's key handlers.
  if (typeof key === 'string' && key !== 'ok') movePlatformFocus(key)
  const isHeard = hasKeys()
  if (device.isAndroid && isHeard) keyRouter.send({ key: code, action: 0 })
  await settle()

  if (!device.isAndroid && typeof key === 'number') throw new Error('Apple TV has no key codes: use sendAppleEvent')
  if (device.isAndroid && isHeard) keyRouter.send({ key: code, action: 1 })
  else if (typeof key === 'string' && isHeard) sendAppleEvent(key === 'ok' ? 'select' : key)
  if (key === 'ok') pressFocusedView()
}

/** Presses keys one after the other. Android phones have `back`, too. */
export const press = async (...keys: RemoteKey[]): Promise<void> => {
  for (const key of keys) {
    if (key === 'back') pressBack()
    else await pressKey(key)
    await settle()
  }
}
