import { describe, expect, it, vi } from 'vitest'
import { searchAssets } from '../query/searchAssets'
import type { WireAsset } from '../wire'
import { buildCatalogue } from './buildCatalogue'
import { clockTime, startOfDay } from './calendar'
import { COLLECTIONS } from './collections'
import { MEDIA_TYPES } from './mediaTypes'
import { isTutorial } from './tutorial'

// The clocks go forward four days later, so the guide includes a day of 23 hours.
vi.hoisted(() => {
  process.env.TZ = 'Europe/Berlin'
})
const NOW = new Date(2026, 2, 25, 19, 40)
const catalogue = buildCatalogue(NOW)
const today = startOfDay(NOW)
const [FIRST, LAST] = [clockTime(startOfDay(today, -7), 0), clockTime(startOfDay(today, 8), 0)]

const channel = (number: number) =>
  catalogue.channels.find(({ metas }) => metas.ChannelNumber?.value === number) as WireAsset

const gapsOf = (programmes: WireAsset[]) =>
  programmes.flatMap(({ startDate = 0 }, i) => {
    const end = programmes[i - 1]?.endDate ?? startDate
    return startDate > end ? [{ from: new Date(end * 1000), minutes: (startDate - end) / 60 }] : []
  })

describe('the guide', () => {
  it('is the same at every start on the same day', () => {
    const again = buildCatalogue(new Date(2026, 2, 25, 6, 0))
    for (const number of [1, 20, 32, 70])
      expect(again.programmes(channel(number).id)).toEqual(catalogue.programmes(channel(number).id))
  })

  it('has one programme at a time, each under its own id', () => {
    for (const { id, name } of catalogue.channels) {
      const programmes = catalogue.programmes(id)
      const wrong = programmes.filter(
        ({ startDate = 0, endDate = 0 }, i) => endDate <= startDate || startDate < (programmes[i - 1]?.endDate ?? 0),
      )
      expect(wrong, name).toEqual([])
      expect(
        programmes.every(programme => catalogue.programme(programme.id) === programme),
        name,
      ).toBe(true)
    }
  })

  it('covers two weeks without a gap, midnights included', () => {
    const programmes = catalogue.programmes(channel(1).id)
    expect(gapsOf(programmes)).toEqual([])
    expect(programmes[0]?.startDate).toBeLessThanOrEqual(FIRST)
    expect(programmes.at(-1)?.endDate).toBeGreaterThanOrEqual(LAST)
    const midnight = clockTime(startOfDay(today, 1), 0)
    expect(programmes.some(({ startDate = 0, endDate = 0 }) => startDate < midnight && endDate > midnight)).toBe(true)
  })

  it.each([
    { gap: 'every night on the channel for the very small', number: 50, test: (from: Date) => from.getHours() === 20 },
    { gap: 'on Sundays on the business channel', number: 12, test: (from: Date) => from.getDay() === 0 },
    { gap: 'now and then on a regional channel', number: 70, test: (from: Date) => from.getHours() < 20 },
  ])('has gaps $gap', ({ number, test }) => {
    expect(gapsOf(catalogue.programmes(channel(number).id)).some(({ from }) => test(from))).toBe(true)
  })

  it('ties each multiview event to the channels that carry its pictures', () => {
    const event = catalogue.programmes(channel(32).id).find(({ metas }) => metas.IsMosaicEvent) as WireAsset
    const streams = event.tags.MosaicChannelsInfo?.objects as { value: string }[]
    expect(streams).toHaveLength(4)
    const all = catalogue.channels.flatMap(({ id }) => catalogue.programmes(id))
    for (const { value } of streams) {
      const { ChannelExternalId, ProgramExternalID } = Object.fromEntries(value.split(',').map(pair => pair.split('=')))
      const programme = all.find(({ externalId }) => externalId === ProgramExternalID)
      expect(programme).toMatchObject({ startDate: event.startDate, endDate: event.endDate })
      expect(catalogue.assets.get(programme?.linearAssetId as number)?.externalId).toBe(ChannelExternalId)
    }
  })
})

describe('the collections', () => {
  const context = {
    catalogue,
    now: Math.floor(NOW.getTime() / 1000),
    accessTo: () => 'free' as const,
    recordings: () => [],
  }

  it.each([...catalogue.collections.values()])('$id $name holds something', ({ assetIds, wsql }) => {
    const missing = assetIds?.filter(id => !(catalogue.assets.get(id) ?? catalogue.programme(id))) ?? []
    expect(missing).toEqual([])
    const found: unknown[] = assetIds ?? searchAssets({ wsql: [wsql] }, context)
    expect(found.length).toBeGreaterThan(0)
    expect(new Set(found).size).toBe(found.length)
  })
})

it('fills the line-up to a given size, with a guide for every channel', () => {
  const large = buildCatalogue(NOW, 200)
  const listed = (large.collections.get(COLLECTIONS.allChannels)?.assetIds ?? []).map(id => large.assets.get(id))
  expect(new Set(listed.map(asset => asset?.metas.ChannelNumber?.value)).size).toBe(200)
  const last = large.programmes(listed.at(-1)?.id ?? 0).at(-1)
  expect(last).toBeDefined()
  expect(large.programme(last?.id ?? 0)).toBe(last)
  expect(() => buildCatalogue(NOW, Number.NaN)).toThrow('whole number')
})

it('offers every way to have a film', () => {
  const films = [...catalogue.assets.values()].filter(({ id, type }) => type === MEDIA_TYPES.Movie && !isTutorial(id))
  expect(films).toHaveLength(120)
  const ways = films.map(({ id }) => {
    const { subscriptions = [], rentals = [] } = catalogue.offers?.get(id) ?? {}
    return `${subscriptions.length} plans, ${rentals.length} rentals`
  })
  expect(new Set(ways)).toEqual(
    new Set([
      '0 plans, 0 rentals',
      '2 plans, 0 rentals',
      '0 plans, 1 rentals',
      '0 plans, 2 rentals',
      '1 plans, 1 rentals',
    ]),
  )
})
