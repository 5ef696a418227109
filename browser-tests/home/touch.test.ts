/*
 * Runs one long visit on a phone and on a tablet, following the player's state and the scroll
 * position of the home page. The steps build on one another: sound is switched on, the list is
 * scrolled, details are opened and left, and two other pages are visited. It ends by checking that
 * the age level raised by the PIN falls back to its earlier value.
 */
import { expect, it } from 'vitest'
import { findText } from '../elements'
import { waitFor } from '../harness'
import { setUpSignedIn } from '../setUpApplication'
import { expectPage, expectPlayer } from './home'

const { open } = await setUpSignedIn()

it.each(['phone', 'tablet'] as const)('a %s runs the channel silently and keeps the viewer’s place', async device => {
  const viewer = await open(device)
  const { page } = viewer
  await expectPlayer(viewer, { isPlaying: true, isPlayerVisible: true, hasSound: false })
  await page.getByTestId('maxiMute').tap()
  await expectPlayer(viewer, { hasSound: true })

  await page.getByTestId('maxiPlayer').tap({ position: { x: 100, y: 100 } })
  await viewer.expectScreen('PlayerScreen')
  await page.goBack()
  await viewer.expectScreen('BaseScreen')

  const list = page.getByTestId('railsList').first()
  const rail = page.getByTestId('rail').filter({ hasText: 'For a rainy Sunday' })
  await rail.evaluate(element => element.scrollIntoView())
  // Scrolling the player out of view stops it and also takes back the sound that was switched on
  // above.
  await expectPlayer(viewer, { isPlaying: false, isPlayerVisible: false, hasSound: false })
  // Read after the player has reacted to the scrolling. The return from the details must restore
  // exactly this number of pixels.
  const place = await list.evaluate(element => element.scrollTop)

  await rail.getByTestId('card').first().tap()
  await viewer.expectScreen('DetailsScreen')
  await page.goBack()
  await viewer.expectScreen('BaseScreen')
  await waitFor(async () => expect(await list.evaluate(element => element.scrollTop)).toBe(place))

  // Tapping the tab that is already open scrolls its list to the top, where the channel starts
  // again without sound.
  await page.getByTestId('BottomMenu_Home').tap()
  await waitFor(async () => expect(await list.evaluate(element => element.scrollTop)).toBe(0))
  await expectPlayer(viewer, { isPlaying: true, isPlayerVisible: true, hasSound: false })

  await page.getByTestId('BottomMenu_Films').tap()
  await expectPage(viewer, 'films_page')
  await page.getByText('Praised by viewers').waitFor()
  await page.getByTestId('headerBack').last().tap()
  await expectPage(viewer, 'homepage')

  // What the PIN has opened locks again when Back leads to the home page.
  const readAgeLevel = () => page.evaluate(() => lumo.store.session.ageRestrictionLevel)
  // The level is taken before the PIN is entered, as both later comparisons need the locked value.
  const usualLevel = await readAgeLevel()
  await page.getByTestId('BottomMenu_More').tap()
  await page.getByText('After midnight').tap()
  await viewer.expectScreen('EnterPinPopup')
  await viewer.press(...'1234')
  await expectPage(viewer, 'late_page')
  await findText(viewer, 'After midnight')
  expect(await readAgeLevel()).toBeGreaterThan(usualLevel)
  await page.goBack()
  await viewer.expectScreen('MoreScreen')
  await page.goBack()
  await expectPage(viewer, 'homepage')
  // The page link can change before the level does, so this polls.
  await waitFor(async () => expect(await readAgeLevel()).toBe(usualLevel))
  expect(viewer.errors).toEqual([])
})
