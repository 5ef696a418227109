import type { NavigationContainerRef, NavigationState, ParamListBase, Route } from '@react-navigation/native'
import type { ScreenName } from './Screens'

type Navigator = NavigationContainerRef<ParamListBase>
type Params = object
export type ScreenChangeListener = (screen: ScreenName) => void

let navigator: Navigator | null = null

export const navigationServices = {
  navigate(_name: ScreenName, _params?: Params, _key?: string): void {},
  getCurrentRoute: (): Route<string> | undefined => navigator?.getCurrentRoute(),
  getCurrentScreen: (): string => navigationServices.getCurrentRoute()?.name ?? '',
  isInHistory: (_name: ScreenName): boolean => false,
  goBack(): void {},
  canGoBack: (): boolean => navigator?.canGoBack() ?? false,
  push(_name: ScreenName, _params?: Params): void {},
  pop(_count = 1): void {},
  replace(_name: ScreenName, _params?: Params): void {},
  replaceRoot(_name: ScreenName, _params?: Params): void {},
  setNavigator(next: Navigator | null): Navigator | null {
    navigator = next
    return next
  },
  onStateChange(_state: NavigationState | undefined): void {},
  /** Returns the function that removes the listener, or nothing while there is no navigator. */
  onScreenChange: (_listener: ScreenChangeListener): (() => void) | undefined => undefined,
  getPreviousScreen: (): string => '',
}
