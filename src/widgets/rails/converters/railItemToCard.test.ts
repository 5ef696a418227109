import { Episode, Linear, Movie, Program } from '@integration'
import { afterEach, describe, expect, it, vi } from 'vitest'
import { withDemoViewer } from '../../../../integration/testing/demoViewer'
import { linearRecord, programRecord, vodRecord } from '../../../../integration/testing/entityRecords'
import { hasPurchaseBadge } from '../../Card/CardData'
import { getAirTime, getEpisodeString } from './cardFields'
import {
  railItemToCardCollection,
  railItemToCardContinueWatching,
  railItemToCardHero,
  railItemToCardRecording,
  railItemToCardSeriesEpisodes,
} from './railItemToCard'

withDemoViewer()
afterEach(() => {
  vi.useRealTimers()
})

const rail = {
  itemImage: () => ({ imageUrl: 'rail.jpg', width: 320, height: 180 }),
  railHeight: 180,
  presentFavoriteIndicator: true,
}

const programAt = (time: string, fields = {}) => {
  vi.useFakeTimers({ now: new Date('2026-03-02T12:00'), toFake: ['Date'] })
  const startDate = new Date(time).getTime()
  return new Program(programRecord({ startDate, endDate: startDate + 3_600_000, ...fields }))
}

it.each([
  { purchaseStatus: 'for_purchase', hasCart: true },
  { purchaseStatus: 'ppv_purchased', hasCart: false },
  { purchaseStatus: 'subscription_purchased', hasCart: false },
] as const)('a film on sale wears the cart until the household has it: $purchaseStatus', status => {
  const { purchaseStatus, hasCart } = status
  const film = new Movie(vodRecord({ tags: { BillingId: ['offer;01/01/2000 00:00:00;01/01/2100 00:00:00'] } }))
  film.price = { purchaseStatus, price: {} }
  expect(hasPurchaseBadge(railItemToCardCollection(film, rail))).toBe(hasCart)
})

describe('the fields of a programme', () => {
  it.each([
    { fields: { seasonNumber: 2, episodeNumber: 5, episodeName: 'Pilot' }, text: 'S2:E5 Pilot' },
    { fields: { episodeName: 'Pilot' }, text: 'Pilot' },
    { fields: { episodeNumber: 5 }, text: undefined },
    { fields: { seasonNumber: 2, isGroupedSeries: true }, text: undefined },
  ])('has the episode text $text', ({ fields, text }) => {
    expect(getEpisodeString(new Program(programRecord(fields)))).toBe(text)
  })

  it.each([
    { start: '2026-03-02T11:30', lines: undefined },
    { start: '2026-03-02T20:15', lines: { firstLine: 'Today', secondLine: expect.stringMatching(/^8:15/) } },
    { start: '2026-03-03T20:15', lines: { firstLine: 'Tomorrow', secondLine: '3/3' } },
    { start: '2026-03-05T20:15', lines: { firstLine: 'Thursday', secondLine: '3/5' } },
  ])('has a future label by its start at $start', ({ start, lines }) => {
    expect(getAirTime(programAt(start))?.futureLabel).toEqual(lines)
  })
})

describe('the converters', () => {
  it('give a film its first rating and its lock, and count it as purchased without a price', () => {
    const film = new Movie(vodRecord({ adult: true, metas: { star_rating: 4.5 } }))
    expect(railItemToCardCollection(film, rail)).toMatchObject({
      locked: true,
      isPurchased: true,
      airTime: undefined,
      rating: {
        rating: '4.5',
        imageAspectRatio: '1x1',
        imageUrl: expect.stringMatching(/rating-provider\/star\.png$/),
      },
    })
  })

  it('show a channel alone, then with its programme, which may be locked', () => {
    const channel = new Linear(linearRecord({ title: 'One' }))
    const alone = railItemToCardHero(channel, rail)
    expect(alone).toMatchObject({ type: 'HERO_CHANNEL', title: 'One', isLive: false })
    expect(alone.imageUrl).toBeUndefined()

    channel.currentProgram = programAt('2026-03-02T11:30', { title: 'News', adult: true })
    expect(railItemToCardHero(channel, rail)).toMatchObject({
      type: 'HERO_CHANNEL_AND_PROGRAM',
      title: 'News',
      isLive: true,
      locked: true,
    })
  })

  it('name an episode that was begun by its series, and show how far it was watched', () => {
    const episode = new Episode(
      vodRecord({
        title: 'The Other Suitcase',
        episodeName: 'The Other Suitcase',
        seasonNumber: 1,
        episodeNumber: 2,
        tags: { SeriesName: ['The Ferry to Sandholm'] },
      }),
    )
    episode.bookmark = { position: 30, duration: 120 }
    expect(railItemToCardContinueWatching(episode, rail)).toMatchObject({
      title: { text: 'The Ferry to Sandholm' },
      episode: 'S1:E2 The Other Suitcase',
      watchedPercentage: 25,
    })
  })

  it('ask for a scheduled recording’s wide picture at twice the rail’s height', () => {
    const images = { '16x9': { url: 'https://images.example/1' } }
    expect(railItemToCardRecording(programAt('2026-03-03T20:15', { images }), rail).imageUrl).toContain('/height/360/')
    expect(railItemToCardRecording(programAt('2026-03-01T20:15', { images }), rail).imageUrl).toBe('rail.jpg')
  })

  it.each([
    { numbers: { seasonNumber: 2, episodeNumber: 5 }, seasons: 1, title: 'Episode 5' },
    { numbers: { seasonNumber: 2, episodeNumber: 5 }, seasons: 3, title: 'S2:E5' },
    { numbers: { episodeNumber: 5 }, seasons: 3, title: 'Episode 5' },
    { numbers: {}, seasons: 3, title: 'Asset 1' },
  ])('call an episode $title in a series of $seasons seasons', ({ numbers, seasons, title }) => {
    expect(railItemToCardSeriesEpisodes(new Episode(vodRecord(numbers)), rail, seasons).title).toBe(title)
  })
})
