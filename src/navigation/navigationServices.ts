import { CommonActions, type NavigationState, type PartialState, StackActions } from '@react-navigation/native'
import { dispatch, getRootState, runningNavigation } from '@/stores/runningNavigation'
import { ROUTE_KEY } from './getRouteId'
import type { RouteParams } from './RouteParams'
import type { ScreenName } from './Screens'

type AnyState = NavigationState | PartialState<NavigationState>

const getFocusedStack = (state: AnyState | undefined): AnyState | undefined => {
  const nested = state?.routes[state.index ?? state.routes.length - 1]?.state
  return nested ? getFocusedStack(nested) : state
}

const hasRoute = (state: AnyState | undefined, name: string): boolean =>
  state?.routes.some(route => route.key?.startsWith(`${name}-`) || hasRoute(route.state, name)) ?? false

interface Target {
  name: ScreenName
  params?: object | undefined
}

/** The single place that sees the parameters of every `navigate` and `replace`. */
export const actionSerializableCheck = (_target: Target, action: () => void): void => action()

/** All navigation goes through here, from views and from stores. */
export const navigationServices = {
  ...runningNavigation,

  /**
   * Goes back to an open route of that name, closing what lies above it, or else opens one. With a key it looks
   * for the route that was opened under the same key.
   */
  navigate<Name extends ScreenName>(name: Name, params?: RouteParams<Name>, key?: string): void {
    const allParams = key === undefined ? params : { ...params, [ROUTE_KEY]: key }
    actionSerializableCheck({ name, params }, () => dispatch(CommonActions.navigate(name, allParams, { pop: true })))
  },

  /** Closes what lies above an open route and keeps its parameters. Does nothing when the route isn't open. */
  returnTo(name: ScreenName): void {
    if (navigationServices.isInHistory(name) && navigationServices.getCurrentScreen() !== name)
      dispatch(CommonActions.navigate(name, undefined, { pop: true, merge: true }))
  },

  getCurrentScreen: (): string => runningNavigation.getCurrentRoute()?.name ?? '',

  /** The first such route from the front, in the stack of the current one. */
  findInFront: (
    isWanted: (route: { name: string }) => boolean,
  ): { name: string; key?: string; params?: object } | undefined =>
    getFocusedStack(getRootState())?.routes.findLast(isWanted),

  /** Whether a screen of that name is open anywhere, in front or below others. */
  isInHistory: (name: ScreenName): boolean => hasRoute(getRootState(), name),

  push: <Name extends ScreenName>(name: Name, params?: RouteParams<Name>): void =>
    dispatch(StackActions.push(name, params)),

  pop(count = 1): void {
    // Targets this stack: otherwise the action would bubble up and close the whole stack.
    const target = getFocusedStack(getRootState())?.key
    if (target) dispatch({ ...StackActions.pop(count), target })
  },

  replace: <Name extends ScreenName>(name: Name, params?: RouteParams<Name>): void =>
    actionSerializableCheck({ name, params }, () => dispatch(StackActions.replace(name, params))),

  /** Resets the stack that knows the route to this route alone. */
  replaceRoot: <Name extends ScreenName>(name: Name, params?: RouteParams<Name>): void =>
    actionSerializableCheck({ name, params }, () =>
      dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] })),
    ),

  /** The route below the top one in the root stack. Nested stacks are ignored. */
  getPreviousScreen: (): string => getRootState()?.routes.at(-2)?.name ?? '',

  /** The route below the current one in its own stack, such as the screen that a popup covers. */
  getCoveredScreen: (): string => getFocusedStack(getRootState())?.routes.at(-2)?.name ?? '',
}

/** Silently ignores actions for routes that this build doesn't have. */
export const onUnhandledAction = (): void => {}
