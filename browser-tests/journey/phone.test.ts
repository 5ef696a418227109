/*
 * Plays a whole visit on a phone in one test, from sign-in through a channel, catch-up, recording,
 * search and rental to sign-out. The parts share one application and one page, so each starts on
 * the screen where the part before it ended. The helpers leave a screen by retrying until it has
 * really closed.
 */
import { afterAll, expect, it } from 'vitest'
import { assertPresence } from '../../integration'
import { tapId, tapText } from '../elements'
import { startApplication, waitFor } from '../harness'
import { assets, startWatching, type Watching } from '../playerScreen/watching'
import { countPayments } from '../purchase/payments'
import { submitForm } from '../signIn/steps'

const application = await startApplication()
afterAll(application.close)

/** A tap can come too soon after the one before, or only bring the player's faded controls back. */
const leave = (phone: Watching, screen: string, backArrow: string) =>
  waitFor(async () => {
    const isOpen = () => phone.page.evaluate(name => lumo.navigationServices.getCurrentScreen() === name, screen)
    // The screen is checked before the tap. A retry after a late success therefore doesn't tap
    // Back again and leave the next screen too.
    if (await isOpen()) await tapId(phone, backArrow)
    expect(await isOpen()).toBe(false)
  })

const leavePlayer = (phone: Watching) => leave(phone, 'PlayerScreen', 'player-back')
const leaveDetails = (phone: Watching) => leave(phone, 'DetailsScreen', 'headerBack')

/** Taps the part of the cell that shows beside the channels. */
const tapProgramme = async ({ page }: Watching, title: string | undefined) => {
  const cell = await page.getByTestId('epgProgram').filter({ hasText: title }).first().boundingBox()
  const { x, y, width, height } = assertPresence(cell)
  // Aims 10 pixels inside the right edge, at half height. A cell that starts at x -300 and is 500
  // wide is tapped at 190, though its left part lies off the screen.
  await page.touchscreen.tap(x + width - 10, y + height / 2)
}

it('follows a viewer from the sign-in to the sign-out on a phone', async () => {
  const phone = await startWatching(application, 'phone', { account: undefined, screen: 'AuthenticateScreen' })
  const { page } = phone

  // Sign-in, home and a channel
  await tapText(phone, 'Sign in')
  await submitForm(phone, 'alex')
  await phone.expectScreen('BaseScreen')
  await tapId(phone, 'maxiPlay')
  await phone.expectScreen('PlayerScreen')
  await phone.expectPlaying('LIVE', { channel: 1, title: assets.running.name })
  await leavePlayer(phone)

  // Guide and catch-up
  await tapId(phone, 'BottomMenu_Guide')
  await tapProgramme(phone, assets.preceding.name)
  await phone.expectScreen('DetailsScreen')
  await tapId(phone, /^detailsScreen-watch/)
  await phone.expectPlaying('CATCHUP', { title: assets.preceding.name })
  // Closing the player uncovers the details of the same programme, whose record button comes next.
  await leavePlayer(phone)

  // Recording
  await tapId(phone, 'detailsScreen-record')
  const chooser = page.getByTestId('recordButton-episode')
  // The choice between episode and series may appear late or not at all, so it is tapped if
  // visible. The wait ends once the service has received exactly one request to record.
  await waitFor(async () => {
    if (await chooser.isVisible()) await chooser.tap()
    expect(application.service.requests.filter(({ action }) => action === 'recording/add')).toHaveLength(1)
  })
  await phone.expectScreen('DetailsScreen')
  await leaveDetails(phone)

  // Search, details and renting
  await tapId(phone, 'BottomMenu_Search')
  await page.getByTestId('searchField').fill('glass')
  await page.getByTestId('grid').getByText('The Glass Harbour').first().tap()
  await tapId(phone, 'detailsScreen-rent')
  await tapText(phone, '3.99€ for 48 hours')
  await page.getByTestId('pinField').pressSequentially('4321')
  await phone.expectPlaying('VOD', { title: 'The Glass Harbour' })
  // Playback has started by now, so the payment is complete. A count of one also rules out a
  // double charge.
  expect(countPayments(application)).toBe(1)
  await leavePlayer(phone)
  await leaveDetails(phone)

  // Settings and the sign-out
  await tapId(phone, 'BottomMenu_Home')
  await tapId(phone, 'headerProfile')
  await tapId(phone, 'dataSaving')
  // The switch must have reached the store before the sign-out takes the page away.
  await page.waitForFunction(() => lumo.appStore.userStore.dataSavingMode)
  await tapText(phone, 'Sign out')
  await phone.expectScreen('DialogPopup')
  // The same words appear again in the dialog, and this second tap confirms.
  await tapText(phone, 'Sign out')
  await phone.expectScreen('AuthenticateScreen')
  expect(phone.errors).toEqual([])
})
