import {
  appStore,
  assertPresence,
  assetToProgram,
  firstValue,
  getAssetRecordingList,
  Program,
  Series,
  stores,
} from '@integration'
import { autorun, when } from 'mobx'
import { describe, expect, it } from 'vitest'
import { navigationServices } from '@/navigation/navigationServices'
import { episode, film, programme, series } from '../../integration/testing/demoTitles'
import { programRecord } from '../../integration/testing/entityRecords'
import { holdReply } from '../../integration/testing/holdReply'
import { detailsStore } from './detailsStore'
import { goToDetailsScreen } from './entry/goToDetailsScreen'
import { withDetails } from './testing/withDetails'

const { demo, press, open } = withDetails()

describe('the way in', () => {
  it.each([
    { title: film('Below the Ice'), context: 'collection', type: 'single' },
    { title: series('The Ferry'), context: 'collection', type: 'series' },
    { title: episode('Low Water'), context: 'series_catch_up', type: 'episode' },
    { title: episode('Low Water'), context: 'allEpisodesButton', type: 'series' },
    { title: programme('past'), context: 'epg', type: 'single' },
    { title: programme('past', { isEpisode: true }), context: 'epg', type: 'episode' },
    { title: programme('past', { isEpisode: true }), context: 'series_catch_up', type: 'series' },
  ])('opens a $title.type from $context as $type', async ({ title, context, type }) => {
    expect(await press(title, context)).toMatchObject({ type, routeKey: `${title.id}-${context}-${type}` })
  })

  it.each([
    { what: 'a channel', getAsset: () => stores.linearRepository.linears[0] },
    { what: 'a gap in the guide', getAsset: () => new Program(programRecord({ notFound: true })) },
  ])('opens nothing for $what', ({ getAsset }) => {
    goToDetailsScreen({ initialAsset: getAsset(), context: 'hero' })
    expect(navigationServices.getCurrentScreen()).toBe('BaseScreen')
  })

  it('leads from an episode to its season of the series', async () => {
    await open(episode('Winter Timetable'), 'allEpisodesButton')
    expect(detailsStore.seriesRail?.seasonNumber).toBe(2)
    expect(detailsStore.asset).toBeInstanceOf(Series)
    expect(detailsStore.metadata).toMatchObject({
      title: { title: 'The Ferry to Sandholm' },
      description: undefined,
      info: { info: { numberOfSeasons: '3 Seasons' } },
    })
  })

  it('shows the whole metadata of a programme that is known only by its external id', async () => {
    await open(programme('past'))
    const { data } = assertPresence(detailsStore.asset instanceof Program ? detailsStore.asset : undefined)
    goToDetailsScreen({ context: 'mosaicProgram', externalId: data.externalId, pushToStack: true })
    await detailsStore.init(assertPresence(navigationServices.getCurrentRoute()?.params))
    expect(detailsStore.metadata).toMatchObject({
      description: { description: data.description },
      air: { text: 'Shown' },
    })
  })
})

describe('one title never shows under the name of another', () => {
  it('when a slow first load answers after the second', async () => {
    const [first, second] = [await press(film('Meridian')), await press(film('Below the Ice'))]
    const reply = holdReply('asset/action/')
    const slowLoad = detailsStore.init(first)
    await reply.isHeld
    await detailsStore.init(second)
    reply.release()
    await slowLoad
    expect(detailsStore.metadata?.title.title).toBe('Below the Ice')
    expect([detailsStore.holdsRoute(first), detailsStore.holdsRoute(second)]).toEqual([false, true])
  })

  it('while a series loads over a film', async () => {
    const next = await press(series('The Ferry'))
    await open(film('Meridian'))
    const load = detailsStore.init(next)
    const shown = new Set<string | undefined>()
    const stop = autorun(() => shown.add(detailsStore.metadata?.title.title))
    await load
    stop()
    expect([...shown]).toEqual(['The Ferry to Sandholm'])
  })

  it('when the viewer leaves while it loads', async () => {
    const load = detailsStore.init(await press(film('Meridian')))
    detailsStore.reset()
    await load
    expect([detailsStore.asset, detailsStore.buttonsData]).toEqual([undefined, undefined])
  })

  it('when the load fails: the static metadata stays, and the viewer can try again', async () => {
    const route = await press(film('Below the Ice'))
    await open(film('Meridian'))
    demo.failOnce('asset/*')
    const load = detailsStore.init(route)
    await when(() => appStore.apiError !== null)
    for (const error of appStore.apiError?.values() ?? []) error.onCancel()
    await load
    expect([detailsStore.isInitializing, detailsStore.buttonsData]).toEqual([false, undefined])
    expect(detailsStore.metadata).toBe(route.initialAsset?.staticMetadata)
    expect(detailsStore.hasFailed).toBe(true)

    await detailsStore.reload()
    expect(detailsStore.hasFailed).toBe(false)
    expect(detailsStore.buttonsData?.watch?.title).toBe('Watch')
  })
})

describe('the buttons of a series', () => {
  it.each([
    { offer: 'the first episode', title: series('Station Kepra'), text: 'Watch S1:E1' },
    { offer: 'the episode that the viewer is in', title: series('The Ferry'), text: 'Resume S1:E2' },
    { offer: 'the pressed episode', title: episode('Winter Timetable'), text: 'Watch S2:E1' },
  ])('offer $offer', async ({ title, text }) => {
    await open(title, title.type === 'Episode' ? 'allEpisodesButton' : 'collection')
    expect(detailsStore.type).toBe('series')
    expect(detailsStore.buttonsData?.watch?.title).toBe(text)
  })

  it('offer the recording that was pressed, although others of its series come first', async () => {
    const recording = assertPresence(
      (await firstValue(getAssetRecordingList()))?.objects
        .map(asset => assetToProgram(asset))
        .findLast(({ seriesId, episodeNumber = 0 }) => seriesId && episodeNumber > 1),
    )
    const asset = new Program(recording)
    goToDetailsScreen({ initialAsset: asset, context: 'npvr' })
    await detailsStore.init(assertPresence(navigationServices.getCurrentRoute()?.params))
    await when(() => !detailsStore.areButtonsLoading)
    expect(detailsStore.subject?.id).toBe(recording.id)
    expect(detailsStore.seriesRail?.items[0]?.id).not.toBe(recording.id)
  })

  it.each([
    { when: 'arrives', fails: false },
    { when: 'fails', fails: true },
  ])("count as loading until the first episode's price $when", async ({ fails }) => {
    const route = await press(series('Station Kepra'))
    if (fails) demo.failOnce('productprice/list')
    await detailsStore.init(route)
    expect(detailsStore.areButtonsLoading).toBe(true)
    await when(() => !detailsStore.areButtonsLoading)
    expect(detailsStore.buttonsData?.watch?.title).toBe(fails ? undefined : 'Watch S1:E1')
    expect(detailsStore.hasFailed).toBe(fails)
  })
})

describe('metadata', () => {
  it('has the poster at twice its size, and the time left of a rental', async () => {
    await open(film('The Floor Below'))
    const { poster, purchase, info, tags } = assertPresence(detailsStore.metadata)
    expect(poster).toMatchObject({ isLandscape: false, isDefault: false })
    expect(poster?.url).toContain(`/height/${Math.ceil(2 * Number(poster?.size.height))}/width/`)
    expect(info).toMatchObject({ isRented: true, info: { genre: 'Science Fiction, Thriller', duration: '112m' } })
    expect([tags?.parentalRating, Math.round(Number(purchase?.expirationTime) / 3_600_000)]).toEqual(['16+', 8])
  })

  it('falls back to the default poster', async () => {
    await open(film('Untitled Home Reel'))
    expect(detailsStore.metadata?.poster).toMatchObject({
      isDefault: true,
      url: expect.stringMatching(/default-image-landscape\.png$/),
    })
  })
})
