/*
 * Runs the settings sections against the demo viewer's tree, stores and service. The favourites
 * and video sections are taken from the demo settings page by class, while the self-service
 * section is built by hand from its own node, as the demo page does not show one.
 */
import { describe, expect, it } from 'vitest'
import { COLLECTIONS } from '../../../local-service/catalogue/collections'
import { SubpageStore } from '../../catalogue/categories/SubpageStore'
import { stores } from '../../container'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { category, toNode } from '../../testing/categoryNode'
import { withDemoViewer } from '../../testing/demoViewer'
import { pendingFailure } from '../../testing/railService'
import { FavoritesStore } from './FavoritesStore'
import { SelfServiceStore } from './SelfServiceStore'
import { VideoStore } from './VideoStore'

const demo = withDemoViewer()
/**
 * A function, so that `demo.root` is read inside a running test and not while the module loads.
 */
const favorites = () => assertPresence(demo.root.settingsPage?.childOf(FavoritesStore))

describe('settings sections', () => {
  it('leave out those that are hidden from the signed-in customer', () => {
    expect(demo.root.settingsPage?.subpages.map(({ subtype }) => subtype)).toEqual([
      'subscription',
      'parental_control',
      'favorites',
      'devices',
      'language',
      'preferred_video_quality',
    ])
  })

  it('take the image of their type as icon, or else the first', () => {
    const images = [
      { url: 'first', imageTypeId: 1 },
      { url: 'second', imageTypeId: 2 },
    ]
    // Type 2 matches the second image. Type 3 matches neither, so the first image is used.
    const iconFor = (type: number) =>
      new SubpageStore(toNode(category('subpage/language', { images, metas: { asset_presentation_image_type: type } })))
        .image
    expect([iconFor(2), iconFor(3)]).toEqual(['second', 'first'])
  })
})

describe('FavoritesStore', () => {
  it('lists the favourites first, then the other channels by number, and no adult ones', async () => {
    const store = favorites()
    await store.init()
    // With the favourites in front, the index of the first other channel equals their number: 4
    // means that positions 0 to 3 are favourites. The check on `others` then proves that no
    // favourite follows later.
    const firstOther = store.channelList.findIndex(channel => !channel.isFavorite)
    const others = store.channelList.slice(firstOther)
    const numbers = others.map(channel => Number(channel.channelNumber))
    expect(firstOther).toBe(4)
    expect(others.filter(channel => channel.isFavorite || channel.isAdult)).toEqual([])
    // Sorts a copy, because `sort` works in place and would otherwise compare the array with
    // itself.
    expect(numbers).toEqual([...numbers].sort((a, b) => a - b))
  })

  it('stays empty when it is closed while it loads', async () => {
    // Not awaited, so that the reset happens while the load is under way. Awaiting it afterwards
    // gives the late answer its chance to write before the fields are checked.
    const load = favorites().init()
    favorites().resetStore()
    await load
    expect([favorites().isReady, favorites().channelList]).toEqual([false, []])
  })
})

describe('SelfServiceStore', () => {
  it('loads purchases and links when a failed load is retried', async () => {
    const store = new SelfServiceStore(toNode(category('subpage/link_list', { channels: [COLLECTIONS.selfService] })))
    demo.failOnce('transactionhistory/list')
    // Awaited only after the retry, because the failure has to be picked up first. Until then the
    // store must not be ready.
    const load = store.init()
    const entry = await pendingFailure()
    expect([entry.actionName, store.isReady]).toEqual(['SelfServiceStore.init', false])
    await entry.onRetry()
    await load
    expect(store.isReady).toBe(true)
    expect(store.purchaseHistory.length).toBeGreaterThan(0)
    expect(store.links[0]?.link).toMatch(/^https:/)
  })
})

describe('VideoStore', () => {
  it('offers "Auto" in place of the best quality', () => {
    const bitrates = demo.root.settingsPage?.childOf(VideoStore)?.bitrateLimits.map(({ bitrate }) => bitrate)
    // Skips the first, best quality, whose place "Auto" takes with bitrate 0.
    const [, ...lower] = stores.dmsStore.sortedVideoQualitySettings.map(([, quality]) => quality.top_range_bitrate)
    // Guards against an empty comparison: with a single quality, the next check would pass with
    // just `[0]`.
    expect(lower.length).toBeGreaterThan(0)
    expect(bitrates).toEqual([0, ...lower])
  })
})
