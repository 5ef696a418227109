/*
 * Runs the reaction against the demo viewer: a limit is set, the user data loaded again, and the
 * resulting session level read.
 */
import { ageThresholdValueUpdate, appStore } from '@integration'
import { afterEach, expect, it } from 'vitest'
import { withDemoViewer } from '../../integration/testing/demoViewer'
import { followAgeThreshold } from './followAgeThreshold'
import { ACCESS_LEVEL_NOT_RESTRICTED } from './pinConstants'
import { sessionStore } from './sessionStore'

withDemoViewer()
afterEach(() => {
  sessionStore.ageRestrictionLevel = ACCESS_LEVEL_NOT_RESTRICTED
})

it("applies the household's age limit as soon as it is known, and keeps what a PIN has unlocked", async () => {
  const stopFollowing = followAgeThreshold()
  await ageThresholdValueUpdate('12')
  await appStore.userStore.loadUserData()
  expect(sessionStore.ageRestrictionLevel).toBe(12)
  await ageThresholdValueUpdate('7')
  await appStore.userStore.loadUserData()
  expect(sessionStore.ageRestrictionLevel).toBe(7)

  // The raise to 18 outlasts the new limit of 16, which changes only the level beneath it. Taking
  // the raise back therefore gives 16, not the 7 that held before.
  sessionStore.raiseAgeRestrictionLevel(18)
  await ageThresholdValueUpdate('16')
  await appStore.userStore.loadUserData()
  expect(sessionStore.ageRestrictionLevel).toBe(18)
  sessionStore.decreaseToPrevAgeRestriction()
  expect(sessionStore.ageRestrictionLevel).toBe(16)
  stopFollowing()
})
