/*
 * Moves a test navigator between screens and reads from the session store which age level still
 * holds. Each case first opens the details screen with a PIN, then takes its steps. What counts is
 * the way a screen is opened: plain navigation ends the permission, while the helpers for opening
 * from here can carry it along.
 */
import { stores } from '@integration'
import { runInAction } from 'mobx'
import { afterEach, beforeEach, expect, it } from 'vitest'
import { callbackManager } from '@/navigation/callbackManager'
import { navigationServices } from '@/navigation/navigationServices'
import type { ScreenName } from '@/navigation/Screens'
import { createTestNavigator } from '@/navigation/testing/createTestNavigator'
import { appStateStore } from '@/stores/appStateStore'
import { RevudaOTTUser, RevudaStringValue } from '../../service-client'
import { followOpenedScreens, openFromHere, openOtherTitle } from './openedScreens'
import { EnterPinPopupCallbackId } from './pinConstants'
import { runWithParentalCheck } from './runWithParentalCheck'
import { sessionStore } from './sessionStore'

const AGE_LIMIT = 12
const ADULT = 1001
const SCREENS: ScreenName[] = [
  'BaseScreen',
  'GridScreen',
  'DetailsScreen',
  'DetailsScreenOverlay',
  'PlayerScreen',
  'PlayerSettings',
  'DialogPopup',
  'EnterPinPopup',
]

let stop: () => void
beforeEach(() => {
  const dynamicData = { age_threshold: new RevudaStringValue({ value: String(AGE_LIMIT) }) }
  runInAction(() => {
    stores.userStore.userData = new RevudaOTTUser({ dynamicData })
  })
  navigationServices.setNavigator(createTestNavigator(SCREENS))
  sessionStore.ageRestrictionLevel = AGE_LIMIT
  // The standby case leaves the application in the background. Starting from active makes the next
  // switch to the background a change that the reaction notices.
  appStateStore.setAppState('active')
  stop = followOpenedScreens()
})
afterEach(() => stop())

/**
 * Returns the navigation as a function, so that the table of steps can be built before a navigator
 * is set.
 */
const go = (screen: ScreenName) => () => navigationServices.navigate(screen)
const { goBack } = navigationServices

const openDetailsWithPin = (ageRestriction: number) => {
  const data = { type: 'asset', ageRestriction, isAdult: ageRestriction === ADULT } as const
  runWithParentalCheck({
    runOnCondition: () => ({ checkRequired: true, data }),
    onParentalCheckEnd: go('DetailsScreen'),
  })
  // The popup is left before the confirmation is passed on, so the details screen opens from the
  // screen beneath it.
  goBack()
  callbackManager.propagate(EnterPinPopupCallbackId.confirm)
}

const play = () => openFromHere(go('PlayerScreen'))
const pressCard = () => openOtherTitle(go('DetailsScreenOverlay'))

// With play and goBack, the details screen and the player are both entered at 16, and going back
// finds the first of them. A player opened by plain navigation is not in the list, so the level
// falls to 12 at once.
it.each<{ what: string; steps: (() => void)[]; level: number }>([
  { what: 'opens the film, and no other', steps: [], level: 16 },
  { what: 'goes with the viewer into its player', steps: [play], level: 16 },
  { what: 'outlasts the player of that film', steps: [play, goBack], level: 16 },
  { what: 'outlasts dialogs', steps: [go('DialogPopup'), goBack, play, go('PlayerSettings')], level: 16 },
  { what: 'ends on the way back', steps: [goBack], level: AGE_LIMIT },
  { what: 'ends under a player that a key has opened', steps: [go('PlayerScreen'), goBack], level: AGE_LIMIT },
  { what: 'ends at another title', steps: [pressCard, goBack], level: AGE_LIMIT },
  { what: 'ends in standby', steps: [() => appStateStore.setAppState('background')], level: AGE_LIMIT },
])('a PIN for a film rated 16 $what', ({ steps, level }) => {
  openDetailsWithPin(16)
  for (const step of steps) step()
  expect(sessionStore).toMatchObject({ ageRestrictionLevel: level, levelForOtherTitles: AGE_LIMIT })
})

it('the adult PIN includes what the viewer goes on to, until another way leads there', () => {
  openDetailsWithPin(ADULT)
  // At the adult level another title is opened like a screen that belongs here, so details,
  // overlay and player all end up in the list.
  pressCard()
  play()
  sessionStore.removeAdultPermission()
  expect(sessionStore.ageRestrictionLevel).toBe(AGE_LIMIT)
  // Each opened screen keeps its own level: the permission removed in the player is still there on
  // the overlay.
  goBack()
  expect(sessionStore).toMatchObject({ ageRestrictionLevel: ADULT, levelForOtherTitles: ADULT })
  go('GridScreen')()
  expect(sessionStore.ageRestrictionLevel).toBe(AGE_LIMIT)
})
