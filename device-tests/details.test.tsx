/*
 * Walks through the details screen against the local service: from an episode to its series and
 * back, and through the rental of a film up to the player. The helpers hide how a device is
 * operated, by focus and remote control on a television and by touch elsewhere, so both kinds
 * share one course of steps.
 */
import { expect, it } from '@jest/globals'
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { episode, film } from '../integration/testing/demoTitles'
import { device, service } from './harness/device'
import { openDetails } from './harness/openDetails'
import { moveFocusTo, press, waitForFocus } from './harness/remote'
import { getApplication, renderApplication, settle, waitForScreen } from './harness/renderApplication'
import { getVideoView } from './harness/videoView'

/**
 * OK goes to whatever has the focus, so on a television the focus has to reach the element first.
 */
const choose = async (testID: string) => {
  if (device.isTV) {
    await moveFocusTo(testID)
    await press('ok')
  } else fireEvent.press(await screen.findByTestId(testID))
  await settle()
}

/**
 * A television gets one key per digit, a phone the whole text at once. No confirmation follows:
 * the complete PIN is expected to submit itself.
 */
const enterPin = async (pin: string) => {
  if (device.isTV) for (const digit of pin) await choose(`numeric_${digit}`)
  else fireEvent.changeText(screen.getByTestId('pinField'), pin)
}

it('opens an episode, leads to its series and back', async () => {
  await renderApplication({ account: 'alex' })
  await openDetails(episode('The Other Suitcase'))
  await screen.findByText('Resume S1:E2')
  if (device.isTV) await waitForFocus('detailsScreen-resume s1:e2')

  await choose('detailsScreen-episodes')
  await waitForScreen('DetailsScreenOverlay')
  await screen.findByText('Season 1')
  await screen.findByText('Resume S1:E2')
  // Both screens offer "Resume S1:E2", so the title is what tells the series from the episode.
  expect(screen.getByTestId('detailsScreenTitle')).toHaveTextContent('The Ferry to Sandholm')

  getApplication().navigationServices.goBack()
  await screen.findByText('Resume S1:E2')
})

it('rents a film with the purchase PIN, pays once and plays it', async () => {
  const title = film('The Glass Harbour')
  await renderApplication({ account: 'alex' })
  await openDetails(title)
  await choose('detailsScreen-rent')
  if (device.isTV) await choose('detailsScreen-5.99€ for 7 days')
  else fireEvent.press(await screen.findByText('5.99€ for 7 days'))
  await waitForScreen('PurchasePinScreen')
  await screen.findByText('5.99€')
  if (device.isTV) await waitForFocus('numeric_5')

  await enterPin('1111')
  await screen.findByText('That’s not the right PIN.')
  await settle()
  await enterPin('4321')
  await waitForScreen('PlayerScreen')
  await waitFor(() => expect(getVideoView().props.src.uri).toContain(`/vod/${title.id}/`))
  // Counts over both attempts: a payment sent for the wrong PIN, or a second one for the right
  // PIN, would make it two.
  expect(service.requests.filter(({ action }) => action.includes('/payment-router/'))).toHaveLength(1)

  getApplication().navigationServices.goBack()
  await screen.findByTestId('detailsScreen-watch')
})
