import {
  type NavigationAction,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  StackRouter,
} from '@react-navigation/native'
import { afterEach, beforeEach, describe, expect, it } from 'vitest'
import { keyRouting } from '../platform/nativeModules/keyRouting'
import { getRouteId } from './getRouteId'
import { navigationServices } from './navigationServices'
import type { ScreenName } from './Screens'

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
      if (action.target && action.target !== state.key) return false
      const next = router.getStateForAction(state as never, action as never, options)
      if (next) state = router.getRehydratedState(next as never, options) as NavigationState
      return Boolean(next)
    },
  }
}

/** The main stack inside the root stack, moved by the library's own router. */
const createNavigator = () => {
  const root = createStack(['InitialScreen', 'AppMainStack', 'AuthenticationStack'])
  const main = createStack(['PromotionScreen', 'BaseScreen', 'DetailsScreen', 'PlayerScreen', 'DialogPopup'])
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

let navigator: NavigationContainerRef<ParamListBase>

/** The route names of the focused stack, bottom first. */
const openScreens = () => {
  const state = navigator.getRootState()
  return (state?.routes.at(-1)?.state ?? state)?.routes.map(route => route.name)
}

describe('navigationServices', () => {
  beforeEach(() => {
    navigator = createNavigator()
    navigationServices.setNavigator(navigator)
  })
  afterEach(() => {
    navigationServices.setNavigator(null)
  })

  it('does nothing without a navigator', () => {
    navigationServices.setNavigator(null)
    for (const act of [navigationServices.goBack, navigationServices.pop]) expect(() => act()).not.toThrow()
    navigationServices.navigate('BaseScreen')
    navigationServices.replaceRoot('BaseScreen')
    expect(navigationServices.getCurrentScreen()).toBe('')
    expect(navigationServices.canGoBack()).toBe(false)
    expect(navigationServices.isInHistory('BaseScreen')).toBe(false)
    expect(navigationServices.getPreviousScreen()).toBe('')
    expect(navigationServices.onScreenChange(() => {})).toBeUndefined()
  })

  it('returns to an open screen with new parameters and closes what lies above it', () => {
    navigationServices.navigate('PlayerScreen', { externalId: '1' })
    navigationServices.navigate('DetailsScreen')
    navigationServices.navigate('DialogPopup')
    expect(navigationServices.isInHistory('PlayerScreen')).toBe(true)
    navigationServices.navigate('PlayerScreen', { externalId: '2' })
    expect(openScreens()).toEqual(['PromotionScreen', 'PlayerScreen'])
    expect(navigationServices.getCurrentRoute()?.params).toEqual({ externalId: '2' })
    expect(navigationServices.isInHistory('DetailsScreen')).toBe(false)
  })

  it('opens details over details, and finds each again by its key', () => {
    navigationServices.navigate('DetailsScreen', { externalId: '1' }, '1-vod')
    navigationServices.navigate('DetailsScreen', { externalId: '2' }, '2-vod')
    navigationServices.navigate('DialogPopup')
    expect(openScreens()).toEqual(['PromotionScreen', 'DetailsScreen', 'DetailsScreen', 'DialogPopup'])
    navigationServices.navigate('DetailsScreen', { externalId: '1' }, '1-vod')
    expect(openScreens()).toEqual(['PromotionScreen', 'DetailsScreen'])
    expect(navigationServices.getCurrentRoute()?.params).toMatchObject({ externalId: '1' })
  })

  it('pushes a second screen of one name and never pops the first screen of a stack', () => {
    navigationServices.push('BaseScreen')
    navigationServices.push('BaseScreen')
    expect(openScreens()).toEqual(['PromotionScreen', 'BaseScreen', 'BaseScreen'])
    navigationServices.pop(5)
    navigationServices.pop()
    expect(openScreens()).toEqual(['PromotionScreen'])
  })

  it('resets the stack that knows the route', () => {
    navigationServices.navigate('DetailsScreen')
    navigationServices.replaceRoot('BaseScreen', { link: 'home' })
    expect(openScreens()).toEqual(['BaseScreen'])
    expect(navigationServices.getPreviousScreen()).toBe('InitialScreen')
    navigationServices.replaceRoot('AuthenticationStack')
    expect(openScreens()).toEqual(['AuthenticationStack'])
    expect(navigationServices.getPreviousScreen()).toBe('')
  })

  it('drops an action towards a screen that no stack has', () => {
    navigationServices.navigate('ProfileHBOMobile')
    expect(openScreens()).toEqual(['PromotionScreen'])
  })

  it('tells of every change of the state after the first, and takes the arrow keys from the screen', () => {
    const screens: string[] = []
    const stop = navigationServices.onScreenChange(screen => screens.push(screen))
    navigationServices.navigate('BaseScreen')
    screens.length = 0
    keyRouting.isVerticalForApp = true
    navigationServices.navigate('BaseScreen', { link: 'home' })
    expect(screens).toEqual(['BaseScreen'])
    expect(keyRouting.isVerticalForApp).toBe(false)

    stop?.()
    navigationServices.goBack()
    expect(screens).toHaveLength(1)
  })
})
