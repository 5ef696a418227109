import { describe, expect, it, jest } from '@jest/globals'
import { renderAsync, screen, waitFor } from '@testing-library/react-native'
import { createRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { rcu } from '../../src/focus/keys/rcu'
import { FocusHost } from '../../src/focus/port/FocusHost'
import { setArrowForwarding } from '../../src/platform/nativeModules/arrowForwarding'
import { getRootTheme } from '../../src/ui/theme/screenThemes'
import { PopupContainer } from '../../src/widgets/popups/PopupContainer'
import { device } from '../harness/device'
import { moveFocusTo, press, readFocus, sendAppleEvent, waitForFocus } from '../harness/remote'
import { navigate, renderApplication, renderView, settle, waitForScreen } from '../harness/renderApplication'
import { keyRouter } from '../harness/standIns/androidModules'
import { system } from '../harness/standIns/system'

const openTools = async () => {
  await renderApplication()
  await navigate('DevtoolsScreen')
  await waitForFocus('Switch environment')
}

const openDemoList = async () => {
  await openTools()
  await moveFocusTo('Focus management')
  await press('ok')
  await waitForFocus('Navigate to ScreenWithFocus')
  await press('ok')
  await waitForFocus("I'm the default")
  await press('up', 'up')
}

const readHighlightedItem = () =>
  screen
    .UNSAFE_getAllByType(View)
    .filter(({ props }) => StyleSheet.flatten(props.style)?.width === 100)
    .findIndex(({ props }) => StyleSheet.flatten(props.style).borderWidth)

it('opens a tool, and returns with Back', async () => {
  await openTools()
  await press('down', 'ok')
  await waitForFocus('02:00:5E:10:00:01')
  await press('back')
  await waitForFocus('Switch environment')
  expect(screen.queryByText('02:00:5E:10:00:01')).toBeNull()
  expect(system.hasLeftApplication).toBe(false)
})

it('leaves the application with Back on its first screen', async () => {
  await renderApplication()
  // Apple TV learns only from the first press that the application has no use for it.
  await press(...(device.isAndroid ? (['back'] as const) : (['back', 'back'] as const)))
  expect(system.hasLeftApplication).toBe(true)
})

it('steps through a list without leaving it, and leaves it across', async () => {
  await openDemoList()
  await press('right', 'right', 'left')
  expect(readHighlightedItem()).toBe(1)
  await press('down')
  expect([readFocus(), readHighlightedItem()]).toEqual(['Disable button 2', -1])
  await press('right')
  expect(readFocus()).toBe("I'm the default")
})

it('ignores the focus events that bubble up from a view inside', async () => {
  const handlers = { onFocus: jest.fn(), onBlur: jest.fn(), onPress: jest.fn() }
  await renderView(<FocusHost ref={createRef()} testID="outer" {...handlers} />)
  const outer = screen.getByTestId('outer')
  const bubbled = { target: {}, currentTarget: outer, nativeEvent: {} }
  outer.props.onFocus(bubbled)
  outer.props.onBlur(bubbled)
  await moveFocusTo('outer')
  expect([handlers.onFocus.mock.calls.length, handlers.onBlur.mock.calls.length]).toEqual([1, 0])
})

if (device.name === 'android-tv') {
  it('leaves the arrows to a modal, whose window takes no focus from the list below, and hears the other keys', async () => {
    const heard = jest.fn()
    for (const key of [rcu.RCU_RIGHT_KEY, rcu.RCU_EPG_KEY]) rcu.addEventListenerUp(key, ({ key }) => heard(key))
    await renderApplication()
    setArrowForwarding('horizontal', true)
    const modal = await renderAsync(<PopupContainer theme={getRootTheme()} />)
    await press('right', rcu.RCU_EPG_KEY)
    expect(heard.mock.calls).toEqual([[rcu.RCU_EPG_KEY]])
    expect(keyRouter.isForwarded.horizontal).toBe(false)

    await modal.unmountAsync()
    await press('right')
    expect(heard).toHaveBeenLastCalledWith(rcu.RCU_RIGHT_KEY)
    expect(keyRouter.isForwarded.horizontal).toBe(true)
  })
}

if (device.name === 'apple-tv') {
  describe('the Apple TV remote', () => {
    it('repeats a held arrow until it is released', async () => {
      await openDemoList()
      sendAppleEvent('longRight', 0)
      await waitFor(() => expect(readHighlightedItem()).toBeGreaterThan(2))
      sendAppleEvent('longRight', 1)
      await settle()
      const last = readHighlightedItem()
      // Longer than two repetitions. A busy machine can't make this fail.
      await new Promise(resolve => setTimeout(resolve, 300))
      expect(readHighlightedItem()).toBe(last)
    })

    it('takes Back again once the viewer goes on', async () => {
      await renderApplication()
      await waitFor(() => expect(readFocus()).toBeDefined())
      await press('back')
      expect(system.isMenuKeyEnabled).toBe(false)
      await press('ok')
      await waitForScreen('SignInEmailPasswordScreen')
      await waitFor(() => expect(readFocus()).toBeDefined())
      await press('back')
      await waitForScreen('AuthenticateScreen')
      expect(system.hasLeftApplication).toBe(false)
    })
  })
}
