/*
 * Drives the details screen with the keys of a television: long texts, renting, seasons,
 * recording, deleting and a partner's titles. A test signs in first, which puts a new viewer into
 * the shared variable that the helpers read, then opens a title and follows the focus. The focus
 * is checked between keys because a key acts on whatever holds it. Faults added to the service
 * stand for slow or refused answers.
 */
import { describe, expect, it } from 'vitest'
import { episode, film, programme, series } from '../../integration/testing/demoTitles'
import { expectText } from '../elements'
import { type Viewer, waitFor } from '../harness'
import { setUpApplication } from '../setUpApplication'
import { openDetails, openRecording } from './openDetails'

const application = await setUpApplication()
/**
 * Set by `signIn`, which has to run before the helpers below are used.
 */
let viewer: Viewer

const signIn = async (account: string) => {
  viewer = await application.open('tv', { account, flags: { QEL_MOSAIC_ENABLED: true } })
}
/**
 * A button's test id ends in its title, so a test also checks the wording, down to the price in
 * "3.99€ for 48 hours".
 */
const expectButton = (title: string) => viewer.expectFocusOn(`detailsScreen-${title}`)
const readPlayingTitle = () => viewer.page.evaluate(() => lumo.store.player.asset?.data.title)

describe('details on television', () => {
  it('shows a long text, offers the rent options, and survives a failing load', async () => {
    await signIn('alex')
    await openDetails(viewer, film('Everything Is Under Control'))
    await expectButton('watch')
    const description = viewer.page.getByTestId('detailsDescription')
    await viewer.page.getByTestId('detailsMore').waitFor()
    // The shortened text ends in three dots. After OK it has to end in its own last words.
    expect(await description.textContent()).toMatch(/\.\.\.$/)
    await viewer.press('up', 'ok')
    await expectText(viewer, 'Less')
    expect(await description.textContent()).toMatch(/on Sundays\.$/)
    // OK folds the text again, and Down returns to the buttons.
    await viewer.press('ok', 'down')
    await expectButton('watch')
    await viewer.press('back')
    await viewer.expectScreen('BaseScreen')

    await openDetails(viewer, film('The Glass Harbour'))
    await expectButton('rent')
    await viewer.press('ok')
    await expectButton('3.99€ for 48 hours')
    await viewer.press('down')
    await expectButton('5.99€ for 7 days')
    await viewer.press('back')
    await viewer.expectScreen('BaseScreen')
    expect(viewer.errors).toEqual([])

    // The fault is added once the card's asset is there, so it hits the load that the screen
    // itself makes. Title and poster still come from the card.
    await openDetails(viewer, film('Below the Ice'), 'collection', () =>
      application.service.addFault({ action: 'asset/*', code: '4711' }),
    )
    await viewer.page.getByTestId('detailsPoster').locator('img').waitFor()
    expect(await viewer.page.getByTestId('detailsScreenTitle').textContent()).toBe('Below the Ice')
    // The failure belongs to this screen, which offers another try, and must not show up as an
    // error of the whole application.
    expect(await viewer.page.evaluate(() => lumo.appStore.apiError)).toBeNull()
    await expectButton('try again')
    await viewer.press('back')
    await viewer.expectScreen('BaseScreen')
  })

  it('has a button for the focus while a payment is pending', async () => {
    await signIn('alex')
    await openDetails(viewer, film('Meridian'))
    // With nothing to rent or watch yet, the focus needs another place, or the keys would have
    // nothing to act on.
    await expectButton('back')
  })

  it('shows "Rent" grey while none of the options has a price', async () => {
    await signIn('alex')
    await openDetails(viewer, film('The Glass Harbour'))
    await expectButton('rent')
    // Empties the prices in the store while the screen is open, so the buttons have to follow
    // without a new load.
    await viewer.page.evaluate(() => {
      const asset = lumo.appStore.rootStore?.detailsStore.asset
      if (!asset || !('rents' in asset)) throw new Error('The film has no rent options')
      for (const option of asset.rents) option.data = { ...option.data, price: {} }
    })
    // The focus leaves "rent" for "back", yet the button itself has to stay on the screen.
    await expectButton('back')
    await viewer.page.getByTestId('detailsScreen-rent').waitFor()
  })

  it('goes from an episode to its series, switches seasons, plays an episode and comes back', async () => {
    await signIn('alex')
    await openDetails(viewer, episode('The Other Suitcase'))
    await expectButton('resume s1:e2')
    // The second button to the right leads to the series. It opens at season 3, the episode's own,
    // while the first button still resumes s1:e2.
    await viewer.press('right', 'right', 'ok')
    await expectText(viewer, 'Season 3')
    await expectButton('resume s1:e2')
    await viewer.press('down', 'right', 'right', 'right')
    await viewer.expectFocusOn('Season 3')
    await expectText(viewer, 'S3:E2')
    await viewer.press('down')
    await expectText(viewer, 'On opening day the first car')
    // Up from the episodes has to return to the chosen season, not to the first one.
    await viewer.press('up')
    await viewer.expectFocusOn('Season 3')
    await viewer.press('down', 'right', 'ok')
    await viewer.expectScreen('PlayerScreen')
    await waitFor(async () => expect(await readPlayingTitle()).toBe('Strangers in August'))

    // The viewer returns to the episode, whose season has to load again.
    await viewer.page.evaluate(() => lumo.navigationServices.goBack())
    await expectText(viewer, 'The island has tourists now')
    await viewer.page.getByTestId('focusedCard').waitFor()
    await viewer.press('up')
    await viewer.expectFocusOn('Season 3')
    await viewer.press('up')
    await expectButton('resume s1:e2')
    // Back among the episodes leads up to the buttons first. The title below proves that the
    // series is still open.
    await viewer.press('down', 'down', 'back')
    await expectButton('resume s1:e2')
    expect(await viewer.page.getByTestId('detailsScreenTitle').textContent()).toBe('The Ferry to Sandholm')

    await viewer.press('back')
    // A viewer who is quicker than the buttons stays where they are.
    application.service.addFault({ action: 'bookmark/list', delayMs: 2000 })
    // The delayed bookmarks hold the buttons back for two seconds, while the episodes are already
    // there to be reached.
    await openDetails(viewer, series('A Year in Small Things'))
    await expectText(viewer, 'Episodes')
    await viewer.press('down')
    await viewer.page.getByTestId('detailsButtons').waitFor()
    // The buttons have arrived by now and must not pull the focus away from the row.
    await viewer.expectFocusOn('Episodes')
    await viewer.press('up')
    await expectButton('watch s1:e1')
    await expectText(viewer, 'Episode 2')
    await viewer.press('down')
    await viewer.expectFocusOn('Episodes')
    await viewer.press('down')
    await viewer.page.getByTestId('focusedCard').waitFor()
    // The key is part of what is repeated, so the focus moves on to the right until Episode 23 has
    // been loaded.
    await waitFor(async () => {
      await viewer.press('right')
      expect(await viewer.page.getByText('Episode 23').count()).toBeGreaterThan(0)
    })
    expect(viewer.errors).toEqual([])
  })

  it('records a series through the choice, and reports a full recorder', async () => {
    await signIn('declined')
    await openDetails(viewer, programme('future', { isEpisode: true }))
    await expectButton('record')
    // Play has nothing to do before the broadcast.
    await viewer.press('Space')
    await viewer.expectScreen('DetailsScreen')
    await viewer.press('ok')
    await expectButton('record episode')
    // Down passes "record episode" for the choice below it, which takes the series.
    await viewer.press('down', 'ok')
    await waitFor(async () => expect(await viewer.page.locator(':focus').textContent()).toMatch(/^Don’t record/))
    // Closed here because the next sign-in overwrites the variable.
    await viewer.close()

    await signIn('hoarder')
    await openDetails(viewer, programme('future'))
    await expectButton('record')
    await viewer.press('ok')
    await waitFor(async () =>
      expect(await viewer.page.evaluate(() => lumo.errorStore.lastVisibleError?.type)).toBe('RecordingError'),
    )
    // The refused recording must leave the button as it was.
    await expectButton('record')
  })

  it('records the running episode from the chooser over the player, after a refusal', async () => {
    await signIn('declined')
    await openDetails(viewer, programme('live', { isEpisode: true }))
    await expectButton('watch live')
    await viewer.press('ok')
    await viewer.expectScreen('PlayerScreen')
    await viewer.page.waitForFunction(() => lumo.store.player.isPlaying && !lumo.store.player.isLoading)
    // `meanwhile` runs while the chooser is open, between the focus on its button and the OK.
    const recordEpisode = async (meanwhile?: () => Promise<void>) => {
      await viewer.press('r')
      await viewer.expectFocusOn('recordButton-episode')
      await meanwhile?.()
      await viewer.press('ok')
      await viewer.expectScreen('PlayerScreen')
    }
    // Refuses one request, so the second attempt below goes through.
    application.service.addFault({ action: 'recording/add', code: '3034', times: 1 })
    await recordEpisode()
    await expectText(viewer, 'The recording couldn’t be set.')
    /** As at the end of a programme. */
    const changeProgramme = (by: number) =>
      viewer.page.evaluate(by => {
        const { asset } = lumo.store.player
        if (!asset || !('currentProgram' in asset)) throw new Error('Expected a channel')
        // Works on a copy with new data, so that the programme object the chooser may still hold
        // keeps its id.
        const next = asset.currentProgram?.copy()
        if (next) next.data = { ...next.data, id: next.id + by }
        asset.currentProgram = next
      }, by)
    // The programme changes from id n to n + 1 while the chooser is open, and OK must still record
    // n. Going back to n afterwards lets the details show whether it did.
    await recordEpisode(() => changeProgramme(1))
    await changeProgramme(-1)
    await viewer.press('i')
    await viewer.expectScreen('DetailsScreenOverlay')
    await expectText(viewer, 'Stop recording episode')
    await expectButton('watch live')
    // The button beside "watch live" plays the programme from its beginning, which the play mode
    // below confirms.
    await viewer.press('right', 'ok')
    await viewer.expectScreen('PlayerScreen')
    await viewer.page.waitForFunction(
      () => lumo.store.player.isPlaying && lumo.store.player.currentPlayMode === 'STARTOVER',
    )
  })

  it("reaches a recorded series' scheduled episodes and a mosaic's streams", async () => {
    await signIn('alex')
    await openRecording(viewer, 'isSeriesRecord')
    await expectText(viewer, 'Still to come')
    await expectButton('watch s3:e10')
    await viewer.press('down', 'down', 'down', 'ok')
    await viewer.expectScreen('DetailsScreenOverlay')
    await expectText(viewer, 'Coming up')
    await viewer.press('back')
    const focusedCard = viewer.page.getByTestId('focusedCard')
    // The next broadcast may fall on either day, so both words pass. The focus has to be back on
    // the card that opened the overlay.
    await focusedCard.getByText('Tomorrow').or(focusedCard.getByText('Today')).waitFor()
    await viewer.press('back')

    await openDetails(viewer, programme('past', { isMosaic: true }))
    // A mosaic starts on its pictures, not on its buttons, and Down has to return to the same
    // picture.
    await viewer.expectFocusOn('Main picture (Picture 1/4)')
    await viewer.press('up')
    await expectButton('episodes')
    await viewer.press('down')
    await viewer.expectFocusOn('Main picture (Picture 1/4)')
    expect(viewer.errors).toEqual([])
  })

  it('deletes a recorded episode of a series, after a question that leads back to its button', async () => {
    await signIn('alex')
    await openRecording(viewer, 'isSeriesRecord')
    await viewer.page.getByTestId('detailsButtons').waitFor()
    await viewer.press('down', 'down')
    await viewer.page.getByTestId('focusedCard').waitFor()
    await viewer.press('ok')
    await viewer.expectScreen('DetailsScreenOverlay')
    // Takes the last match, because a locator that finds several elements would throw here.
    await viewer.page.getByTestId('detailsScreen-delete recording').last().waitFor()
    await viewer.press('right')
    // Asks twice: the first answer declines, and the next pass begins by checking that the focus
    // is back on "delete recording". The second answer deletes.
    for (const answer of ['declineQuestion', 'confirmQuestion']) {
      await expectButton('delete recording')
      await viewer.press('ok')
      await expectButton('delete episode')
      await viewer.press('ok')
      // The focus rests on the answer that deletes nothing, so a hasty OK does no harm.
      await viewer.expectFocusOn('declineQuestion')
      await viewer.page.getByTestId(answer).click()
    }
    await expectButton('change recording')
  })

  it('leads back to the button whose question the viewer has declined', async () => {
    await signIn('alex')
    await openRecording(viewer, 'isSingleRecord')
    await expectButton('watch')
    // A single recording has no choice between episode and series, so the question comes at once.
    await viewer.press('right', 'ok')
    await viewer.expectFocusOn('declineQuestion')
    await viewer.press('ok')
    await expectButton('delete recording')
  })

  it("hands a partner's episode to the partner, also with the Play key", async () => {
    await signIn('alex')
    await openDetails(viewer, series('The Pilot Boat'))
    await expectButton('watch s1:e1')
    await viewer.press('down', 'down')
    await viewer.page.getByTestId('focusedCard').waitFor()
    // Play on the focused episode must open the partner's activation instead of the player.
    await viewer.press('Space')
    await viewer.expectScreen('ActivationModal')
  })
})
