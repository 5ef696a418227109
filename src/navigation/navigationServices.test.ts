/*
 * Runs navigationServices against two in-memory stacks and compares the open routes after each
 * action. The services are one shared object, so each test gets a fresh navigator beforehand and
 * null afterwards, which keeps routes from leaking into the next test. Every test starts with
 * InitialScreen and AppMainStack in the root stack and PromotionScreen alone in the main one.
 */
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native'
import { afterEach, beforeEach, describe, expect, it } from 'vitest'
import { keyRouting } from '@/platform/nativeModules/keyRouting'
import { navigationServices } from './navigationServices'
import { createTestNavigator } from './testing/createTestNavigator'

const createNavigator = () =>
  createTestNavigator(['PromotionScreen', 'BaseScreen', 'DetailsScreen', 'PlayerScreen', 'DialogPopup'])

let navigator: NavigationContainerRef<ParamListBase>

/** The route names of the focused stack, bottom first. */
const openScreens = () => {
  // Only the route of the main stack carries a nested state. When AuthenticationStack is on top
  // there is none, and the names come from the root stack itself.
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
    // Both are called detached from the object, so they must also work without `this`.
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
    // No key is given, so the open player is found although externalId differs. Its parameters are
    // replaced, and the two routes above it are closed.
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
    // A loose match, because navigate also stores the key '1-vod' among the parameters.
    expect(navigationServices.getCurrentRoute()?.params).toMatchObject({ externalId: '1' })
  })

  it('pushes a second screen of one name and never pops the first screen of a stack', () => {
    navigationServices.push('BaseScreen')
    navigationServices.push('BaseScreen')
    expect(openScreens()).toEqual(['PromotionScreen', 'BaseScreen', 'BaseScreen'])
    // Only two routes lie above the first, so a count of 5 stops there. The next pop finds nothing
    // to close, and its target keeps it from reaching the root stack, where it would close the
    // whole main stack.
    navigationServices.pop(5)
    navigationServices.pop()
    expect(openScreens()).toEqual(['PromotionScreen'])
  })

  it('resets the stack that knows the route', () => {
    navigationServices.navigate('DetailsScreen')
    // The main stack knows BaseScreen and resets itself, so InitialScreen stays below it in the
    // root stack. It doesn't know AuthenticationStack, so that reset passes to the root stack and
    // leaves nothing below.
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
    // Forgets what the first navigation reported, so that only the next one is counted.
    screens.length = 0
    keyRouting.isVerticalForApp = true
    // The screen keeps its name and only its parameters change, yet the listener is called and the
    // arrow keys are taken back.
    navigationServices.navigate('BaseScreen', { link: 'home' })
    expect(screens).toEqual(['BaseScreen'])
    expect(keyRouting.isVerticalForApp).toBe(false)

    stop?.()
    // This still changes the state, so an unchanged length proves that the listener is gone.
    navigationServices.goBack()
    expect(screens).toHaveLength(1)
  })
})
