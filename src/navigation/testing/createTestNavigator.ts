/*
 * Imitates a navigation container without rendering: two library routers hold the root and main
 * stacks, and a small object offers the container methods that the tests need. An action goes to
 * the main stack while that is in front, then to the root stack if it was not handled. Each
 * handled action is reported to navigationServices with the joined state.
 */
import {
  type NavigationAction,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  StackRouter,
} from '@react-navigation/native'
import { getRouteId } from '../getRouteId'
import { navigationServices } from '../navigationServices'
import type { ScreenName } from '../Screens'

const createStack = (routeNames: ScreenName[]) => {
  const router = StackRouter({})
  const options = {
    routeNames,
    routeParamList: {},
    routeGetIdList: Object.fromEntries(routeNames.map(name => [name, getRouteId])),
  }
  let state = router.getInitialState(options) as NavigationState
  return {
    get state() {
      return state
    },
    handle(action: NavigationAction): boolean {
      // An action aimed at another stack is refused, as pop relies on.
      if (action.target && action.target !== state.key) return false
      const next = router.getStateForAction(state as never, action as never, options)
      // A reset can yield a partial state without keys; rehydrating completes it before the next
      // action reads it.
      if (next) state = router.getRehydratedState(next as never, options) as NavigationState
      return Boolean(next)
    },
  }
}

/** The main stack inside the root stack, moved by the library's own router. */
export const createTestNavigator = (mainScreens: ScreenName[]) => {
  const root = createStack(['InitialScreen', 'AppMainStack', 'AuthenticationStack'])
  const main = createStack(mainScreens)
  // Puts the main stack above InitialScreen, so the root stack starts with two routes.
  root.handle({ type: 'NAVIGATE', payload: { name: 'AppMainStack' } })
  const isMainInFront = () => root.state.routes.at(-1)?.name === 'AppMainStack'
  const getRootState = () => ({
    ...root.state,
    routes: root.state.routes.map(route => (route.name === 'AppMainStack' ? { ...route, state: main.state } : route)),
  })
  const navigator = {
    isReady: () => true,
    getRootState,
    getCurrentRoute: () => (isMainInFront() ? main : root).state.routes.at(-1),
    canGoBack: () => main.state.routes.length > 1,
    dispatch: (action: NavigationAction) => {
      if ((isMainInFront() && main.handle(action)) || root.handle(action)) {
        navigationServices.onStateChange(getRootState() as NavigationState)
      }
    },
  }
  return navigator as unknown as NavigationContainerRef<ParamListBase>
}
