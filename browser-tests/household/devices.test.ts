/*
 * Checks that a change made on one device shows on another of the same household. A table
 * describes the changes; one test per device type walks through it with two viewers, the one that
 * looks and the other that acts. A change is made while the first viewer is hidden and must show
 * on its return. Where it can be undone, it is undone while that viewer is on the home page, and
 * must show when the page is opened again. The clocks move on between change and check.
 */
import { expect, it } from 'vitest'
import { assertPresence, type ParentalControlStore } from '../../integration'
import { type DemoTitle, film, programme } from '../../integration/testing/demoTitles'
import { buildCatalogue } from '../../local-service/catalogue/buildCatalogue'
import { shiftDate } from '../../scripts/testClock'
import { openDetails } from '../details/openDetails'
import { tapId } from '../elements'
import { type Device, type Viewer, waitFor } from '../harness'
import { expectPlayer, setVisibility } from '../home/home'
import { openSection } from '../profile/profile'
import { setUpSignedIn } from '../setUpApplication'

const { service, open } = await setUpSignedIn()

/** Nothing is asked for twice in three minutes. */
const PAUSE_S = 240

const upcoming = programme('future')
const episode = programme('future', { isEpisode: true })
const rental = film('The Glass Harbour')
const unseen = film('Harbour Lights')

/**
 * The channel is looked up by name because its ID is needed to set the star. A catalogue without
 * it fails here rather than later in a browser.
 */
const channel = assertPresence(buildCatalogue(new Date()).channels.find(({ name }) => name === 'Lumo Two'))
/**
 * Text, because the settings page takes the age as a string. The check turns it into a number.
 */
const NO_AGE_LIMIT = '1000'
const RECORDED = 'The Spare Juror'

/** The programme may have begun meanwhile. */
const NOT_RECORDED = expect.stringMatching(/^Record$/m)
/**
 * Both labels mean that a recording is set, before and after the programme's start. With the m
 * flag a label may be any whole line in the text of several buttons.
 */
const TO_BE_RECORDED = expect.stringMatching(/^(Don’t record|Stop recording)$/m)

const readButtons = ({ page }: Viewer) => page.getByTestId('detailsButtons').last().innerText()
const readRail =
  (name: string) =>
  ({ page }: Viewer) =>
    page.getByTestId('rail').filter({ hasText: name }).first().innerText()

/**
 * One row of the table. The values are compared with toEqual, so they may be plain values or
 * matchers such as stringMatching.
 */
interface Change {
  what: string
  /** The page that tells, if it isn't the home page. */
  openPage?: (viewer: Viewer, device: Device) => Promise<unknown>
  read: (viewer: Viewer) => Promise<unknown>
  before: unknown
  after: unknown
  /** A rail of the home page that gets a card of this title. */
  card?: { rail: string; title: string }
  /** On the other device. */
  make: (other: Viewer) => Promise<unknown>
  /**
   * Without this the change stays in force for the rows that follow, and the second half of the
   * check is skipped.
   */
  undo?: (other: Viewer) => Promise<unknown>
}

/**
 * Replacing the root, instead of going back, works the same from any depth of screens.
 */
const goHome = async (viewer: Viewer) => {
  await viewer.page.evaluate(() => lumo.navigationServices.replaceRoot('BaseScreen', { link: 'homepage' }))
  await viewer.expectScreen('BaseScreen')
}

const setAgeLimit =
  (age: string) =>
  ({ page }: Viewer) =>
    page.evaluate(async age => {
      // The subpage is recognised by having the setter, so neither its position nor its name
      // matters.
      const settings = lumo.appStore.rootStore?.settingsPage?.subpages.find(page => 'setAgeThresholdValue' in page)
      await (settings as ParentalControlStore | undefined)?.setAgeThresholdValue(age)
    }, age)

const setRecording =
  (title: DemoTitle, isOn: boolean, isSeries = false) =>
  ({ page }: Viewer) =>
    page.evaluate(
      async ({ title, isOn, isSeries }) => {
        const { recordRepository, rootStore } = lumo.appStore
        // The details are loaded first because the series ID is read from them. For a single
        // recording the ID is left out of the target altogether.
        await rootStore?.detailsStore?.init(title)
        const data = rootStore?.detailsStore?.asset?.data
        const seriesId = isSeries && data && 'seriesId' in data ? data.seriesId : undefined
        const target = { assetId: title.id, ...(seriesId && { seriesId }) }
        if (isOn) await recordRepository.addRecord(target)
        else await recordRepository.removeRecord(target, isSeries ? 'SERIES' : 'SINGLE')
      },
      { title, isOn, isSeries },
    )

const setStar =
  (isStarred: boolean) =>
  ({ page }: Viewer) =>
    page.evaluate(({ id, isStarred }) => lumo.appStore.favoriteRepository.setFavorite(isStarred, id), {
      id: channel.id,
      isStarred,
    })

/**
 * The rows run in this order against the same service and the same two viewers.
 */
const changes: Change[] = [
  {
    what: 'the recording of a series',
    openPage: viewer => openDetails(viewer, episode),
    read: readButtons,
    before: NOT_RECORDED,
    after: TO_BE_RECORDED,
    make: setRecording(episode, true, true),
    undo: setRecording(episode, false, true),
  },
  {
    what: 'a recording',
    openPage: viewer => openDetails(viewer, upcoming),
    read: readButtons,
    before: NOT_RECORDED,
    after: TO_BE_RECORDED,
    make: setRecording(upcoming, true),
    undo: setRecording(upcoming, false),
  },
  {
    what: 'a deleted recording',
    read: readRail('Recorded for you'),
    before: expect.stringContaining(RECORDED),
    after: expect.not.stringContaining(RECORDED),
    make: ({ page }) =>
      page.evaluate(async title => {
        // The list has to be loaded before it can be searched. The title leads to the entry, and
        // the entry's record holds the asset ID that the removal needs.
        const recordings = lumo.appStore.rootStore?.recordingsPage
        await recordings?.initRecordsPage()
        const item = recordings?.totalRecordsRail?.items.find(({ data }) => 'title' in data && data.title === title)
        const assetId = item && 'record' in item ? item.record?.data.assetId : undefined
        await lumo.appStore.recordRepository.removeRecord({ assetId }, 'SINGLE')
      }, RECORDED),
  },
  {
    what: 'a star',
    openPage: (viewer, device) =>
      device === 'tv' ? openSection(viewer, 'favorites') : viewer.navigate('FavoritesScreenMobile'),
    // Counts visible stars, as other screens may keep hidden ones in the document.
    read: ({ page }) => page.getByTestId('favoriteChannel').locator('visible=true').count(),
    before: 4,
    after: 5,
    make: setStar(true),
    undo: setStar(false),
  },
  {
    what: 'the age limit',
    openPage: viewer => viewer.navigate('SearchScreen'),
    // A missing limit reads as 1000, the same number that the undo sets, so both forms of "no
    // limit" compare equal.
    read: ({ page }) => page.evaluate(() => lumo.appStore.parentalPinStore.ageThreshold ?? 1000),
    before: Number(NO_AGE_LIMIT),
    after: 7,
    make: setAgeLimit('7'),
    undo: setAgeLimit(NO_AGE_LIMIT),
  },
  {
    what: 'a rental',
    openPage: viewer => openDetails(viewer, rental),
    read: readButtons,
    before: 'Rent',
    // The other device goes on to play it.
    after: expect.stringMatching(/^(Watch|Resume)/),
    card: { rail: 'Your rentals', title: 'The Glass Harbour' },
    make: async other => {
      await openDetails(other, rental)
      await tapId(other, 'detailsScreen-rent')
      await other.page.getByText('5.99€ for 7 days').tap()
      await other.page.getByTestId('pinField').pressSequentially('4321')
      await other.expectScreen('PlayerScreen')
      await expectPlayer(other, { isPlaying: true })
      await goHome(other)
    },
  },
  {
    what: 'a film begun',
    openPage: viewer => openDetails(viewer, unseen),
    read: readButtons,
    before: 'Watch',
    after: expect.stringMatching(/^Resume/),
    card: { rail: 'Continue watching', title: 'Harbour Lights' },
    make: async other => {
      await openDetails(other, unseen)
      await tapId(other, 'detailsScreen-watch')
      await other.expectScreen('PlayerScreen')
      await expectPlayer(other, { isPlaying: true })
      await other.page.evaluate(() => {
        // Jumps to 1200 seconds, which is 20 minutes into the film.
        for (const video of document.querySelectorAll('video')) video.currentTime = 1200
      })
      // The store counts in milliseconds, so 1,200,000 is the point of the jump. Going beyond it
      // shows that the film has played on from there.
      await other.page.waitForFunction(() => lumo.store.player.progress > 1_200_000)
      await goHome(other)
    },
  },
]

it.each(['tv', 'phone', 'tablet'] as const)('a %s shows what another device has changed', async device => {
  const [viewer, other] = await Promise.all([open(device), open('phone')])
  let passedS = 0
  // The service takes the total shift, while a page's clock is moved by the step. After two calls
  // the service stands at 480 seconds, and the pages have moved twice by 240.
  const passTime = async () => {
    passedS += PAUSE_S
    service.shiftClock(passedS)
    for (const { page } of [viewer, other]) await page.evaluate(shiftDate(PAUSE_S))
    // The application learns the service's time from each answer.
    for (const { page } of [viewer, other])
      await page.evaluate(() => lumo.appStore.recordRepository.getAvailableSpace())
  }

  for (const { what, openPage, read, before, after, card, make, undo } of changes) {
    // The name of the change and the stage are part of both objects, so a failure tells which row
    // broke and when.
    const expectShown = (value: unknown, when: string) =>
      waitFor(async () => expect({ what, when, shown: await read(viewer) }).toEqual({ what, when, shown: value }))

    await openPage?.(viewer, device)
    await expectShown(before, 'at first')
    // Hidden before the other device acts, so that the news has to arrive through the return to
    // the front.
    await setVisibility(viewer, 'hidden')
    await make(other)
    await passTime()
    await setVisibility(viewer, 'visible')
    await expectShown(after, 'after the return to the front')

    await goHome(viewer)
    // The rail is checked without a reload, on the home page that has just been opened anew.
    if (card) await waitFor(async () => expect(await readRail(card.rail)(viewer)).toContain(card.title))
    if (!undo) continue
    // This time the viewer stays visible, so what is tested is the opening of the page, not the
    // return to the front.
    await undo(other)
    await passTime()
    await openPage?.(viewer, device)
    await expectShown(before, 'on opening the page')
    await goHome(viewer)
  }
})
