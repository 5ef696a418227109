import { renderAsync } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { hasPendingEvents } from './standIns/hostViews'
import { system } from './standIns/system'

/** React needs a turn of the event loop to render, and another to run the effects. */
const QUIET_TURNS = 5

/** Waits until no layout or focus event is on its way and React has rendered. Requests and timers aren't awaited. */
export const settle = async (): Promise<void> => {
  for (let quiet = 0; quiet < QUIET_TURNS; quiet = hasPendingEvents() ? 0 : quiet + 1) {
    await new Promise(resolve => setImmediate(resolve))
  }
}

/** Renders a view on the device. It is unmounted after the test. */
export const renderView = async (view: ReactElement): Promise<void> => {
  // Updates come from the network and from native events, as on a device, so they can't be wrapped in act().
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false })
  await renderAsync(view)
  await settle()
}

/** Starts the application from its entry file. Stores and storage last until the end of the test file. */
export const renderApplication = async (): Promise<void> => {
  require('../../index')
  const { rootView: RootView } = system
  if (!RootView) throw new Error('index.ts has registered no root view')
  system.hasLeftApplication = false
  await renderView(<RootView />)
}
