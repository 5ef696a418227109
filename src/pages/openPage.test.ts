/*
 * Opens pages by link on a test navigator and checks the resulting screen, its parameters and the
 * adult permission. The navigator is replaced before each test, so each starts at PromotionScreen.
 */
import { appStore } from '@integration'
import { beforeEach, expect, it, vi } from 'vitest'
import { navigationServices } from '@/navigation/navigationServices'
import { createTestNavigator } from '@/navigation/testing/createTestNavigator'
import { ACCESS_LEVEL_ADULT } from '@/parental/pinConstants'
import { sessionStore } from '@/parental/sessionStore'
import { withPlayer } from '@/player/testing/withPlayer'
import { runState } from '@/stores/runState'
import { getPageStoreData } from './getPageStoreData'
import { profilePageLink } from './getPageStores'
import { openPage } from './openPage'

const player = withPlayer()

beforeEach(() => {
  navigationServices.setNavigator(
    createTestNavigator([
      'PromotionScreen',
      'BaseScreen',
      'EPGScreen',
      'ProfileScreen',
      'RecordingsScreen',
      'EnterPinPopup',
    ]),
  )
})

it('opens each kind of page on its screen, from the top menu as the only one', () => {
  // profilePageLink is set only while getPageStores fills the map, so that must have happened
  // before this array is built.
  const links = [runState.homePageLink, 'epg_page', profilePageLink, appStore.rootStore?.recordingsPage?.referenceId]
  const screens = links.map(link => {
    openPage({ link })
    return navigationServices.getCurrentScreen()
  })
  expect(screens).toEqual(['BaseScreen', 'EPGScreen', 'ProfileScreen', 'RecordingsScreen'])

  // As a top menu page it resets the main stack to a single route, which leaves nothing to go back
  // to.
  openPage({ link: 'films_page', isTopMenu: true })
  expect(navigationServices.getCurrentRoute()?.params).toEqual({ link: 'films_page' })
  expect(navigationServices.canGoBack()).toBe(false)
})

it.each(['', 'nowhere'])('reports the link "%s" and opens nothing', link => {
  const onFail = vi.fn()
  // Passing onFail replaces the default error report, so the one counted call is the whole
  // reaction to a missing page.
  openPage({ link, onFail })
  expect([onFail.mock.calls.length, navigationServices.getCurrentScreen()]).toEqual([1, 'PromotionScreen'])
  expect(() => getPageStoreData(link)).toThrow(`No page store found, link - ${link}`)
})

it('opens a protected page after the PIN, and ends the permission on the next page', async () => {
  const onSuccess = vi.fn()
  openPage({ link: 'late_page', onSuccess })
  // The page waits for the parental check, and onSuccess runs only once that has ended without
  // failure.
  expect(onSuccess).not.toHaveBeenCalled()
  await player.enterPin()
  expect(onSuccess).toHaveBeenCalledOnce()
  expect(navigationServices.getCurrentRoute()?.params).toEqual({ link: 'late_page' })
  expect(sessionStore.ageRestrictionLevel).toBe(ACCESS_LEVEL_ADULT)

  // This page needs no PIN, so the check ends as NotNeeded and the adult permission is removed
  // before the page is shown.
  openPage({ link: 'films_page' })
  expect(sessionStore.ageRestrictionLevel).toBeLessThan(ACCESS_LEVEL_ADULT)
})
