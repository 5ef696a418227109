import { afterAll, expect, it } from 'vitest'
import { findText } from '../elements'
import { startApplication, waitFor } from '../harness'
import { assets, startWatching, type Watching } from '../playerScreen/watching'
import { countPayments } from '../purchase/payments'
import { clickKeys } from '../signIn/steps'

const application = await startApplication()
afterAll(application.close)

/** The document's focus follows a moment after the arrow. */
const moveFocus = async ({ page, press }: Watching, arrow: string) => {
  const from = await page.evaluateHandle(() => document.activeElement)
  await press(arrow)
  await page.waitForFunction(from => document.activeElement !== from, from)
}

const findArrowTo = ({ page }: Watching, testId: string) =>
  page.getByTestId(testId).evaluate(key => {
    if (!document.activeElement || key === document.activeElement) return undefined
    const [to, from] = [key.getBoundingClientRect(), document.activeElement.getBoundingClientRect()]
    if (Math.abs(to.y - from.y) > to.height / 2) return to.y > from.y ? 'down' : 'up'
    return to.x > from.x ? 'right' : 'left'
  })

const typeSearchText = async (tv: Watching, text: string) => {
  for (const letter of text) {
    const findArrow = () => findArrowTo(tv, `searchKey-${letter}`)
    for (let arrow = await findArrow(); arrow; arrow = await findArrow()) await moveFocus(tv, arrow)
    await tv.press('ok')
  }
}

/** For ways whose length depends on what is on the screen. */
const pressUntil = (tv: Watching, key: string, isThere: () => Promise<boolean>) =>
  waitFor(async () => {
    if (!(await isThere())) await tv.press(key)
    expect(await isThere()).toBe(true)
  })

it('follows a viewer from the sign-in to the sign-out on a television', async () => {
  const tv = await startWatching(application, 'tv', { account: undefined, screen: 'AuthenticateScreen' })
  const { page, press } = tv

  // Sign-in
  await tv.expectFocusOn('signInButton')
  await press('ok')
  await tv.expectFocusOn('t')
  await clickKeys(tv, [...'alex', '@lumo.example', 'signInNextButton', ...'demo', 'signInNextButton'])

  // Home and a channel
  await tv.expectFocusOn('Show me around')
  await press('down', 'ok')
  await tv.expectFocusOn('maxiPlay')
  await press('ok')
  await tv.expectScreen('PlayerScreen')
  await tv.expectPlaying('LIVE', { channel: 1, title: assets.running.name })

  // Zapper
  await pressUntil(tv, 'up', () => page.getByTestId('zapper').isVisible())
  await tv.expectFocusOn('zapper')
  await press('down')
  await page.getByTestId('zapper-next').waitFor()
  await press('ok')
  await tv.expectPlaying('LIVE', { channel: 2 })

  // Guide and catch-up
  await press('g')
  await tv.expectScreen('EPGScreen')
  const selected = page.getByTestId('epgSelectedProgram')
  await press('up')
  await selected.getByText(assets.running.name).waitFor()
  await press('left', 'ok')
  await tv.expectScreen('DetailsScreen')
  await page.locator('[data-testid^=detailsScreen-watch]:focus').waitFor()
  await press('ok')
  await tv.expectPlaying('CATCHUP')

  // Recording
  await press('g')
  await tv.expectScreen('EPGScreen')
  await pressUntil(tv, 'right', () => selected.getByText(assets.following.name).isVisible())
  const countRecordings = () => application.service.requests.filter(({ action }) => action === 'recording/add').length
  await press('r')
  await waitFor(() => expect(countRecordings()).toBe(1))

  // Search, details and renting
  await press('s')
  await tv.expectFocusOn('searchKey-g')
  await typeSearchText(tv, 'glass')
  // The results for the first letters come before.
  await page.getByTestId('gridCard').first().filter({ hasText: 'The Glass Harbour' }).waitFor()
  await pressUntil(tv, 'right', () => page.getByTestId('focusedGridCard').isVisible())
  await press('ok')
  await tv.expectFocusOn('detailsScreen-rent')
  expect(await page.getByTestId('detailsScreenTitle').textContent()).toBe('The Glass Harbour')
  await press('ok')
  await tv.expectFocusOn('detailsScreen-3.99€ for 48 hours')
  await press('ok')
  await tv.expectFocusOn('numeric_5')
  await press(...'4321')
  await tv.expectPlaying('VOD', { title: 'The Glass Harbour' })
  expect(countPayments(application)).toBe(1)

  // Settings and the sign-out
  await pressUntil(tv, 'back', () => page.evaluate(() => lumo.navigationServices.getCurrentScreen() === 'BaseScreen'))
  await tv.expectFocusOn('maxiPlay')
  await press('up')
  await tv.expectFocusOn('topMenu')
  await pressUntil(tv, 'right', () => page.locator('[aria-selected=true][data-testid*=rofile]').isVisible())
  await press('ok')
  await tv.expectScreen('ProfileScreen')
  await tv.expectFocusOn('plan-0')
  await press('left', 'down', 'down', 'down', 'down', 'down', 'ok')
  await tv.expectFocusOn('As sharp as possible')
  await press('down', 'down', 'down', 'down', 'ok')
  await tv.expectFocusOn('SD')
  await page.waitForFunction(() => lumo.appStore.userStore.userBitrate)
  await press('left', 'down', 'down', 'down')
  await tv.expectFocusOn('Sign out')
  await press('ok')
  await tv.expectFocusOn('Stay')
  await press('right', 'ok')
  await tv.expectScreen('AuthenticateScreen')
  await findText(tv, 'Sign in')
  expect(tv.errors).toEqual([])
})
