/*
 * Drives the television layout with remote-control keys and checks where the focus lands. The
 * first group walks through the home page, its menu, the PIN-protected page and the launcher
 * variant; the second holds back or breaks answers of the local service to see that start-up still
 * ends. The helpers poll, since focus and scrolling settle some time after a key press. Keys act
 * on whatever has the focus, so the order of presses and the checks between them matter.
 */
import { describe, expect, it } from 'vitest'
import { type Viewer, waitFor } from '../harness'
import { setUpSignedIn } from '../setUpApplication'
import { expectPage, expectPlayer, setVisibility } from './home'

const { open, service } = await setUpSignedIn()

const focusedCard = ({ page }: Viewer) => page.getByTestId('baseScreen').getByTestId('focusedCard').last()

/** Waits until the focused card is whole on the screen, and gives its text. */
const readCard = async (viewer: Viewer) => {
  await waitFor(async () => {
    // A card that is missing or not displayed has no box. The defaults of -1 then fail the check
    // below, so the wait goes on instead of throwing on null.
    const { y = -1, height = 0, x = -1, width = 0 } = (await focusedCard(viewer).boundingBox()) ?? {}
    // The screen measures 1280 by 720. A card at y 600 with a height of 150 would end at 750 and
    // count as still scrolling in.
    expect(y >= 0 && y + height <= 720 && x >= 0 && x + width <= 1280).toBe(true)
  })
  return (await focusedCard(viewer).textContent()) ?? ''
}

/**
 * Reading already waits for a card that is whole on the screen, but that may still be the previous
 * one. The outer wait reads again until the text matches.
 */
const expectCard = (viewer: Viewer, text: string) => waitFor(async () => expect(await readCard(viewer)).toBe(text))

/**
 * Moves along the top menu to an item, given by its text or its test ID. An attempt presses right
 * at most once and then fails on the names read before the press, so the next attempt reads the
 * new item. It never presses left: the item must be reachable by going right.
 */
const highlight = async (viewer: Viewer, item: string) => {
  const highlighted = viewer.page.locator('[aria-selected=true]')
  await viewer.expectFocusOn('topMenu')
  await waitFor(async () => {
    const names = [await highlighted.textContent(), await highlighted.getAttribute('data-testid')]
    if (!names.includes(item)) await viewer.press('right')
    expect(names).toContain(item)
  })
}

describe('the home page on television', () => {
  it('greets once, runs a channel, and leads Back from a card to the question whether to leave', async () => {
    const viewer = await open('tv', { stored: {} })
    await viewer.page.getByText('Welcome, Alex Winter').waitFor()
    await viewer.expectFocusOn('Show me around')
    await viewer.press('back', 'down', 'ok')
    await viewer.expectFocusOn('maxiPlay')
    await expectPlayer(viewer, { isPlaying: true, isPlayerVisible: true, hasSound: true })

    // Four steps down take the focus far enough into the rails that the player is no longer
    // visible. One Back then returns to the top, a second goes to the menu, and a third asks
    // whether to leave.
    await viewer.press('down', 'down', 'down', 'down')
    await expectPlayer(viewer, { isPlayerVisible: false })
    await viewer.press('back')
    await viewer.expectFocusOn('maxiPlay')
    await expectPlayer(viewer, { isPlayerVisible: true })
    await viewer.press('back')
    await viewer.expectFocusOn('topMenu')
    await viewer.press('back')
    await viewer.expectScreen('ExitPopup')
    await viewer.expectFocusOn('Back')
    await viewer.press('ok')
    await viewer.expectFocusOn('topMenu')

    // With the greeting already seen, the focus goes straight to the player's button instead of to
    // "Show me around".
    await viewer.page.reload()
    await viewer.expectFocusOn('maxiPlay')
    expect(viewer.errors).toEqual([])
  })

  it('returns to the card that the viewer left: from details, after a reload of the rails, and on a new page', async () => {
    const viewer = await open('tv')
    await viewer.expectFocusOn('maxiPlay')
    await viewer.press('down', 'down', 'down', 'down', 'down', 'right', 'right', 'right')
    // The card's text serves as its identity for the rest of this test, through three different
    // ways of leaving and returning.
    const card = await readCard(viewer)

    await viewer.press('ok')
    await viewer.expectScreen('DetailsScreen')
    await viewer.press('back')
    await viewer.expectScreen('BaseScreen')
    await expectCard(viewer, card)

    // As after a purchase.
    await viewer.press('ok')
    await viewer.expectScreen('DetailsScreen')
    // The reset happens while the details are in front, so the place has to be found again among
    // reloaded rails once Back shows the base screen.
    await viewer.page.evaluate(() => lumo.appStore.resetWidgets())
    await viewer.press('back')
    await viewer.expectScreen('BaseScreen')
    await expectCard(viewer, card)

    // As the guide key does, and Back from the guide.
    await viewer.page.evaluate(() => lumo.navigationServices.replaceRoot('DevtoolsScreen'))
    // Without this wait the old base screen could still be in the document, and the check of the
    // card would pass on it rather than on the newly built one.
    await viewer.page.getByTestId('baseScreen').waitFor({ state: 'detached' })
    await viewer.page.evaluate(() => lumo.navigationServices.replaceRoot('BaseScreen', { link: 'homepage' }))
    await expectCard(viewer, card)
  })

  it('opens pages from the menu, the protected one behind its PIN, which the background asks for again', async () => {
    const viewer = await open('tv')
    await viewer.expectFocusOn('maxiPlay')
    await viewer.press('up')
    await highlight(viewer, 'Premium')

    // While the rails are late, the menu has the focus. Removing the route lets the held requests go.
    await viewer.page.route('**/api_v3/**', () => {})
    await viewer.press('ok')
    // The route's handler neither answers nor continues a request, so the calls hang. The page
    // link changes all the same, which lets the menu be tested before any content of the new page
    // arrives.
    await expectPage(viewer, 'premium_page')
    await highlight(viewer, 'Kids')
    await viewer.page.unroute('**/api_v3/**')
    await viewer.page.getByTestId('pageLogo').waitFor()
    // The rails that come now leave the viewer there.
    await viewer.page.getByTestId('rail').first().waitFor()
    await viewer.expectFocusOn('topMenu')
    await viewer.press('down')
    const first = await readCard(viewer)
    await viewer.press('up')
    await highlight(viewer, 'Kids')
    // Back from the menu returns to the page's card. From a card further right it goes to the
    // first one, and from the first one to the menu, as the next steps show.
    await viewer.press('back')
    await expectCard(viewer, first)
    await viewer.press('right', 'right', 'back')
    await expectCard(viewer, first)

    await viewer.press('back')
    await highlight(viewer, 'After midnight')
    await viewer.press('ok')
    await viewer.expectScreen('EnterPinPopup')
    // Giving up at the PIN keeps the menu on the same item, and the next OK has to ask for the PIN
    // again.
    await viewer.press('back')
    await highlight(viewer, 'After midnight')
    await viewer.press('ok')
    await viewer.expectScreen('EnterPinPopup')
    await viewer.press(...'1234')
    await expectPage(viewer, 'late_page')
    await readCard(viewer)

    // The question must already be there while the page is hidden, so that the protected content
    // can't show for a moment on return.
    await setVisibility(viewer, 'hidden')
    await viewer.expectScreen('EnterPinPopup')
    await setVisibility(viewer, 'visible')
    // The rails are gone from the document here, not just covered by the question.
    expect(await viewer.page.getByTestId('rail').count()).toBe(0)
    await viewer.press(...'1234')
    await viewer.expectScreen('BaseScreen')
    await readCard(viewer)

    // Another screen in front closes what the PIN has opened.
    const isUnlocked = () => viewer.page.evaluate(() => lumo.store.session.ageRestrictionLevel > 1000)
    expect(await isUnlocked()).toBe(true)
    await viewer.press('s')
    await viewer.expectScreen('SearchScreen')
    // The search screen can be in front before the level has dropped, hence the wait. The check
    // before leaving was immediate because the page was already open.
    await waitFor(async () => expect(await isUnlocked()).toBe(false))
    await viewer.page.evaluate(() => lumo.navigationServices.goBack())
    await viewer.expectScreen('EnterPinPopup')
    // Unlike after the return from the background, rails may remain in the document here, so this
    // counts the visible ones.
    expect(await viewer.page.getByTestId('rail').locator('visible=true').count()).toBe(0)
    await viewer.press(...'1234')
    await expectPage(viewer, 'late_page')
    await readCard(viewer)

    await viewer.press('back')
    await highlight(viewer, 'After midnight')
    // From the menu of a page other than home, Back leads to the home page rather than to the
    // question whether to leave.
    await viewer.press('back')
    await expectPage(viewer, 'homepage')
    await expectPlayer(viewer, { isPlaying: true })
  })

  it('leads home from an unknown page', async () => {
    const viewer = await open('tv')
    await viewer.navigate('BaseScreen', { link: 'gone' })
    await viewer.page.getByText('This page isn’t available right now.').waitFor()
    await viewer.expectFocusOn('maxiPlay')
  })

  it('gives the launcher its badge and its applications, and no way out', async () => {
    const viewer = await open('tv', { query: { launcher: '1' } })
    await viewer.page.getByTestId('notificationBadge').waitFor()
    await viewer.expectFocusOn('maxiPlay')
    await viewer.press('back')
    await viewer.expectFocusOn('topMenu')
    // In an ordinary start this press would open the exit question. In the launcher it puts the
    // focus back on the player's button.
    await viewer.press('back')
    await viewer.expectFocusOn('maxiPlay')
    await viewer.press('up')
    await highlight(viewer, 'menu-Notification')
    await viewer.press('ok', 'right', 'ok')
    await viewer.expectScreen('AppGameRailScreen')
    const card = viewer.page.getByTestId('focusedCard')
    await card.getByText('Weather').waitFor()
    expect(await viewer.page.getByTestId('notificationBadge').textContent()).toBe('1')

    // Two rows down, the first Back returns to the top card and stays on this screen. The second
    // leaves it.
    await viewer.press('down', 'down', 'back')
    await card.getByText('Weather').waitFor()
    await viewer.press('back')
    await viewer.expectFocusOn('topMenu')
  })
})

describe('the start-up page', () => {
  it('ends although the player never answers', async () => {
    // The manifest is held back for ten minutes, so start-up has to go on without it. The focus
    // arrives while the player isn't playing.
    service.addFault({ action: 'media/manifest', delayMs: 600_000 })
    const viewer = await open('tv')
    await viewer.expectFocusOn('maxiPlay')
    await expectPlayer(viewer, { isPlaying: false })
  })

  it('offers to try again while the service stays silent', async () => {
    const viewer = await open('phone', { flags: { PERFORMANCE_PRELOAD_AFTER_LOAD: false } })
    // Adding a fault returns the function that lifts it. The fault starts after the application
    // has opened, so it affects the page tapped next.
    const answer = service.addFault({ action: 'asset/list', delayMs: 600_000 })
    await viewer.page
      .getByTestId(/^BottomMenu_/)
      .nth(2)
      .tap()
    await viewer.page.getByTestId('retryPage').waitFor()
    await viewer.screenshot('page-slow')
    // The service has to answer again before the tap, or the second attempt would hang like the
    // first.
    answer()
    await viewer.page.getByTestId('retryPage').tap()
    await viewer.page.getByTestId('card').filter({ visible: true }).first().waitFor()
  })

  it('ends although every rail fails, on a page that can be loaded again', async () => {
    // Without the guide's preload, whose failure would block the application.
    const viewer = await open('tv', { flags: { PERFORMANCE_PRELOAD_AFTER_LOAD: false } })
    await viewer.navigate('DevtoolsScreen')
    // New rails: those that were there keep their cards when a refresh fails.
    await viewer.page.evaluate(() => lumo.appStore.reloadCategoryTree(true))
    // The fault comes after the category tree has been rebuilt. The new rails therefore exist but
    // have no cards to fall back on when their lists fail.
    const repair = service.addFault({ action: 'asset/list', code: '1' })
    await viewer.page.evaluate(() => lumo.navigationServices.replaceRoot('PromotionScreen'))
    await viewer.expectFocusOn('retryPage')
    await viewer.page.getByTestId('emptyPage').getByText('This couldn’t be loaded').waitFor()
    await viewer.screenshot('home-empty')

    // The repair precedes OK, which presses the focused retry button. The same page then fills and
    // the player starts.
    repair()
    await viewer.press('ok')
    await viewer.page.getByText('On now').waitFor()
    await viewer.expectFocusOn('maxiPlay')
    await expectPlayer(viewer, { isPlaying: true })
  })
})
