import { renderAsync, screen, waitFor } from '@testing-library/react-native'
import { runInAction } from 'mobx'
import type { ReactElement } from 'react'
import type { Flags } from '../../integration'
import type { RouteParams } from '../../src/navigation/RouteParams'
import type { ScreenName } from '../../src/navigation/Screens'
import { addressChoices } from '../../src/platform/addressChoices'
import type { DebugHandle } from '../../src/shell/start/debugHandle'
import { AppStoreState } from '../../src/stores/AppStoreState'
import { hasPendingEvents } from './standIns/nativeEvents'
import { system } from './standIns/system'

/** React needs a turn of the event loop to render, and another to run the effects. */
const QUIET_TURNS = 5

/** On a busy machine React spreads its work over any number of turns. Its scheduler runs an idle task after all of it. */
const waitForReact = () => {
  const { unstable_scheduleCallback, unstable_IdlePriority } = require('scheduler')
  return new Promise(resolve => unstable_scheduleCallback(unstable_IdlePriority, () => resolve(undefined)))
}

/** Waits until no layout or focus event is on its way and React has rendered. Requests and timers aren't awaited. */
export const settle = async (): Promise<void> => {
  for (let quiet = 0; quiet < QUIET_TURNS; quiet = hasPendingEvents() ? 0 : quiet + 1) {
    await new Promise(resolve => setImmediate(resolve))
    await waitForReact()
  }
}

/** Renders a view on the device. It is unmounted after the test. */
export const renderView = async (view: ReactElement): Promise<void> => {
  // Updates come from the network and from native events, as on a device, so they can't be wrapped in act().
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false })
  await renderAsync(view)
  await settle()
}

/** The running application's stores and navigation. */
export const getApplication = (): DebugHandle => Reflect.get(globalThis, 'lumo')

/** Waits until this screen is in front and the splash has gone. */
export const waitForScreen = async (name: ScreenName): Promise<void> => {
  await waitFor(() => {
    const current = screen.queryByTestId('Splash') ? 'Splash' : getApplication().navigationServices.getCurrentScreen()
    if (current !== name) throw new Error(`"${current}" is in front, not "${name}"`)
  })
  await settle()
}

/** Opens a route directly and waits for it. */
export const navigate = async <Name extends ScreenName>(name: Name, params?: RouteParams<Name>): Promise<void> => {
  getApplication().navigationServices.navigate(name, params)
  await waitForScreen(name)
}

export interface ApplicationOptions {
  /** Signs this demo account in, such as `alex`, without going through the sign-in screens. */
  account?: string
  /** Feature flags on top of the local ones. */
  flags?: Partial<Flags>
  /** Waits for this screen. By default the home page with an account, and the welcome screen without. */
  screen?: ScreenName | false
}

const signIn = async (username: string) => {
  await waitFor(() => {
    if (getApplication()?.store.appStoreState !== 'LOADED') throw new Error('The application has not started')
  })
  const { appStore, localStorage, navigationServices } = getApplication()
  localStorage.setItem('qel/persistedString/welcome_popup_appeared', 'shown')
  await appStore.loginStore.userLogin({ form: { username, password: 'demo' } })
  navigationServices.replaceRoot('InitialScreen')
}

/** Puts a program that an earlier test has started back to before its first start. */
const forgetEarlierStart = () => {
  const application = getApplication()
  if (!application) return
  application.localStorage.clear()
  runInAction(() => {
    application.appStore.isReady = false
    application.store.appStoreState = AppStoreState.NOT_INITIALIZED
  })
}

/** Starts the application from its entry file, with empty storage. Its stores last until the end of the test file. */
export const renderApplication = async (options: ApplicationOptions = {}): Promise<void> => {
  const { account, flags = {}, screen: firstScreen = account ? 'BaseScreen' : 'AuthenticateScreen' } = options
  require('../../index')
  const { rootView: RootView } = system
  if (!RootView) throw new Error('index.ts has registered no root view')
  system.hasLeftApplication = false
  forgetEarlierStart()
  for (const name of Object.keys(addressChoices)) delete addressChoices[name]
  for (const [name, value] of Object.entries(flags)) addressChoices[`flag.${name}`] = JSON.stringify(value)

  await renderView(<RootView />)
  if (account) await signIn(account)
  if (firstScreen) await waitForScreen(firstScreen)
}

/** Ends the activity with all its views and opens another one, while the program runs on, as Android can do. */
export const recreateActivity = async (): Promise<void> => {
  const { rootView: RootView } = system
  await screen.unmountAsync()
  if (RootView) await renderView(<RootView />)
}
