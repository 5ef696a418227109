import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  type Route,
  StackActions,
} from '@react-navigation/native'
import { setArrowForwarding } from '../platform/nativeModules/arrowForwarding'
import { ROUTE_KEY } from './getRouteId'
import type { ScreenName } from './Screens'

type Navigator = NavigationContainerRef<ParamListBase>
type AnyState = NavigationState | PartialState<NavigationState>
export type RouteParams = Readonly<Record<string, unknown>>
export type ScreenChangeListener = (screen: string) => void

let navigator: Navigator | null = null
let lastRoute: Route<string> | undefined
const screenChangeListeners = new Set<ScreenChangeListener>()

/** Goes to the innermost navigator in front and from there outwards, to the first one that knows the route. */
const dispatch = (action: NavigationAction): void => {
  if (navigator?.isReady()) navigator.dispatch(action)
}

const getFocusedStack = (state: AnyState | undefined): AnyState | undefined => {
  const nested = state?.routes[state.index ?? state.routes.length - 1]?.state
  return nested ? getFocusedStack(nested) : state
}

const hasRoute = (state: AnyState | undefined, name: string): boolean =>
  state?.routes.some(route => route.key?.startsWith(`${name}-`) || hasRoute(route.state, name)) ?? false

interface Target {
  name: ScreenName
  params?: RouteParams | undefined
}

/** Each screen that is opened or put in another's place passes here with its parameters. */
export const actionSerializableCheck = (_target: Target, action: () => void): void => action()

/** The one way from screen to screen, for views and for everything that is none. */
export const navigationServices = {
  /**
   * Goes back to an open route of that name, closing what lies above it, or else opens one. With a key it looks
   * for the route that was opened under the same key.
   */
  navigate(name: ScreenName, params?: RouteParams, key?: string): void {
    const allParams = key === undefined ? params : { ...params, [ROUTE_KEY]: key }
    actionSerializableCheck({ name, params }, () => dispatch(CommonActions.navigate(name, allParams, { pop: true })))
  },

  getCurrentRoute: (): Route<string> | undefined => navigator?.getCurrentRoute(),

  getCurrentScreen: (): string => navigationServices.getCurrentRoute()?.name ?? '',

  /** Whether a screen of that name is open anywhere, in front or below others. */
  isInHistory: (name: ScreenName): boolean => hasRoute(navigator?.getRootState(), name),

  goBack: (): void => dispatch(CommonActions.goBack()),

  canGoBack: (): boolean => navigator?.canGoBack() ?? false,

  push: (name: ScreenName, params?: RouteParams): void => dispatch(StackActions.push(name, params)),

  pop(count = 1): void {
    // Only this stack: the outer one would close it as a whole.
    const target = getFocusedStack(navigator?.getRootState())?.key
    if (target) dispatch({ ...StackActions.pop(count), target })
  },

  replace: (name: ScreenName, params?: RouteParams): void =>
    actionSerializableCheck({ name, params }, () => dispatch(StackActions.replace(name, params))),

  /** Leaves this one route in the stack that knows it. */
  replaceRoot: (name: ScreenName, params?: RouteParams): void =>
    actionSerializableCheck({ name, params }, () =>
      dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] })),
    ),

  setNavigator(next: Navigator | null): Navigator | null {
    navigator = next
    return next
  },

  onStateChange(state: NavigationState | undefined): void {
    if (!state) return
    setArrowForwarding('horizontal', false)
    setArrowForwarding('vertical', false)
    const route = navigationServices.getCurrentRoute()
    if (route && lastRoute) for (const listener of [...screenChangeListeners]) listener(route.name)
    lastRoute = route
  },

  /** Returns the function that removes the listener, or nothing while there is no navigator. */
  onScreenChange(listener: ScreenChangeListener): (() => void) | undefined {
    if (!navigator) return undefined
    const ownListener: ScreenChangeListener = screen => listener(screen)
    screenChangeListeners.add(ownListener)
    return () => void screenChangeListeners.delete(ownListener)
  },

  /** Below the top route of the outermost stack; what is open inside its routes doesn't count. */
  getPreviousScreen: (): string => navigator?.getRootState()?.routes.at(-2)?.name ?? '',
}

/** An action towards a route that this build doesn't have is dropped without a word. */
export const onUnhandledAction = (): void => {}
