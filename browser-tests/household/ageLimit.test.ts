/*
 * Changes the age limit directly in the service's data, as another device would, and lets time
 * pass on an idle television until its store has the new value.
 */
import { expect, it } from 'vitest'
import { waitFor } from '../harness'
import { passTo, switchOn } from '../longUse/leftOn'
import { setUpApplication } from '../setUpApplication'

const MINUTE_S = 60

const application = await setUpApplication()

it('reaches a television within minutes from another device, although nobody opens a page there', async () => {
  const viewer = await switchOn(application)
  await passTo(application, viewer, 10 * MINUTE_S)
  const household = [...application.service.state.users.values()].find(({ username }) => username === 'alex')
  household?.dynamicData.set('age_threshold', '7')
  // The times are totals, not steps: from 660 to 900 seconds, one minute at a time.
  for (let minutes = 11; minutes <= 15; minutes++) await passTo(application, viewer, minutes * MINUTE_S)
  await waitFor(async () =>
    expect(await viewer.page.evaluate(() => lumo.appStore.parentalPinStore.ageThreshold)).toBe(7),
  )
})
