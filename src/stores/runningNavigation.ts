import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type Route,
} from '@react-navigation/native'
import { createAtom } from 'mobx'
import { setArrowForwarding } from '@/platform/nativeModules/arrowForwarding'

export type Navigator = NavigationContainerRef<ParamListBase>
export type ScreenChangeListener = (screen: string) => void

let navigator: Navigator | null = null
let lastRoute: Route<string> | undefined
const navigatorWaiters: (() => void)[] = []
const screenChangeListeners = new Set<ScreenChangeListener>()
const screenChanges = createAtom('screen')

export const getRootState = () => navigator?.getRootState()

/** The action goes to the innermost focused navigator and bubbles up to the first one that knows the route. */
export const dispatch = (action: NavigationAction): void => {
  if (navigator?.isReady()) navigator.dispatch(action)
}

/** The half of `navigationServices` that knows no routes: the focus needs it, and stands below them. */
export const runningNavigation = {
  setNavigator(next: Navigator | null): Navigator | null {
    navigator = next
    if (next) for (const callback of navigatorWaiters.splice(0)) callback()
    return next
  },

  /** Calls back once, as soon as there is a navigator. */
  whenNavigatorSet(callback: () => void): void {
    if (navigator) callback()
    else navigatorWaiters.push(callback)
  },

  getCurrentRoute: (): Route<string> | undefined => navigator?.getCurrentRoute(),

  goBack: (): void => dispatch(CommonActions.goBack()),

  canGoBack: (): boolean => navigator?.canGoBack() ?? false,

  onStateChange(state: NavigationState | undefined): void {
    if (!state) return
    setArrowForwarding('horizontal', false)
    setArrowForwarding('vertical', false)
    const route = runningNavigation.getCurrentRoute()
    if (route && lastRoute) for (const listener of [...screenChangeListeners]) listener(route.name)
    lastRoute = route
    screenChanges.reportChanged()
  },

  /** Returns the function that removes the listener, or nothing while there is no navigator. */
  onScreenChange(listener: ScreenChangeListener): (() => void) | undefined {
    if (!navigator) return undefined
    const ownListener: ScreenChangeListener = screen => listener(screen)
    screenChangeListeners.add(ownListener)
    return () => void screenChangeListeners.delete(ownListener)
  },

  /** Lets the calling observer run again at each change of the screen. */
  observeScreen: (): void => void screenChanges.reportObserved(),
}
