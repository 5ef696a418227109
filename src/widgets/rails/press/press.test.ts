/*
 * Tests where a press leads by running the real handlers against a test navigator and reading its
 * current screen or route. The session, the feature flags and the navigator are shared by the
 * whole module, so `beforeEach` sets them anew and no test starts from another's navigation.
 */
import { ContinueRailStoreV2, Linear, Movie, Program } from '@integration'
import { beforeEach, describe, expect, it } from 'vitest'
import { callbackManager } from '@/navigation/callbackManager'
import { navigationServices } from '@/navigation/navigationServices'
import { createTestNavigator } from '@/navigation/testing/createTestNavigator'
import { EnterPinPopupCallbackId } from '@/parental/pinConstants'
import { sessionStore } from '@/parental/sessionStore'
import { configStore } from '@/stores/configStore'
import { categoryNode } from '../../../../integration/testing/categoryNode'
import { withDemoViewer } from '../../../../integration/testing/demoViewer'
import { linearRecord, programRecord, vodRecord } from '../../../../integration/testing/entityRecords'
import { openGridItem } from '../../grid/openGridItem'
import { onItemPressedAction as pressWatched } from './continueWatching'
import { onItemPressedAction as pressHero } from './hero'

withDemoViewer()
beforeEach(() => {
  // Far above the rating of 16 used below; the test of the grid card lowers it to 12 to bring up
  // the PIN.
  sessionStore.ageRestrictionLevel = 1000
  sessionStore.pinCheckInProgress = false
  configStore.setFeatureFlags({ QEL_MOSAIC_ENABLED: true })
  navigationServices.setNavigator(
    createTestNavigator(['BaseScreen', 'DetailsScreen', 'PlayerScreen', 'MosaicScreen', 'EnterPinPopup']),
  )
})

describe('a press on a hero card', () => {
  // A live mosaic wins over the player although the channel is purchased. Without a purchase the
  // programme decides: its details open, an adult one asks for the PIN first, and with no
  // programme the viewer stays on the base screen.
  it.each([
    { isPurchased: true, program: {}, screen: 'PlayerScreen' },
    {
      isPurchased: true,
      program: { mosaicInfo: { isMosaicEvent: '1', type: 'mosaic' as const } },
      screen: 'MosaicScreen',
    },
    { isPurchased: false, program: {}, screen: 'DetailsScreen' },
    { isPurchased: false, program: { adult: true }, screen: 'EnterPinPopup' },
    { isPurchased: false, program: undefined, screen: 'BaseScreen' },
  ])('leads to $screen', ({ isPurchased, program, screen }) => {
    const item = new Linear(linearRecord())
    // From the epoch to the far future, so the programme is on air whenever the test runs.
    const onAir = { startDate: 0, endDate: Number.MAX_SAFE_INTEGER / 2 }
    if (program) item.currentProgram = new Program(programRecord({ ...onAir, ...program }))
    pressHero({ item, card: { id: item.id, isPurchased } })
    expect(navigationServices.getCurrentScreen()).toBe(screen)
  })
})

it('a press on a grid card or search result shows a restricted title only after the PIN', () => {
  sessionStore.ageRestrictionLevel = 12
  openGridItem(new Movie(vodRecord({ parentalRating: 16 })), 'vod')
  expect(navigationServices.getCurrentScreen()).toBe('EnterPinPopup')
  // Closes the popup before the confirmation is sent, so the screen checked last is the one that
  // the callback opened.
  navigationServices.goBack()
  callbackManager.propagate(EnterPinPopupCallbackId.confirm)
  expect(navigationServices.getCurrentScreen()).toBe('DetailsScreen')
})

describe('a press on a continue-watching card', () => {
  it.each([
    { useSuppress: false, route: { name: 'PlayerScreen', params: { startPosition: { type: 'BOOKMARK' } } } },
    { useSuppress: true, route: { name: 'DetailsScreen', params: { context: 'cw' } } },
  ])('leads to $route.name', ({ useSuppress, route }) => {
    // `useSuppress` is set on the instance, so each row picks its own branch of the handler.
    const railStore = Object.assign(new ContinueRailStoreV2(categoryNode()), { useSuppress })
    pressWatched({ item: new Movie(vodRecord()), card: { id: 1 }, railStore })
    expect(navigationServices.getCurrentRoute()).toMatchObject(route)
  })
})
