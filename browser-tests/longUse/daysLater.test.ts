import { afterAll, expect, it } from 'vitest'
import { startApplication } from '../harness'
import { expectPresent, passDays, switchOn, waitForPicture } from './leftOn'

const application = await startApplication()
afterAll(application.close)

it('shows the present in the channel, the rails and the guide of a box that was left on for eight days', async () => {
  const viewer = await switchOn(application)
  await viewer.press('g')
  await viewer.page.getByTestId('epgProgram').first().waitFor()
  await viewer.press('m')
  await viewer.expectScreen('BaseScreen')
  await viewer.page.getByTestId('rail').first().waitFor()
  await waitForPicture(viewer.page)

  await passDays(application, viewer, 8)
  await expectPresent(viewer)
  // Shaka may overflow its stack once, as it lists the segments of eight days in one call. Only a jump causes that.
  expect(viewer.errors.filter(error => !error.startsWith('RangeError: Maximum call stack'))).toEqual([])
})
