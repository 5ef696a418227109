import { afterAll, beforeAll, describe, expect, it } from 'vitest'
import { MEDIA_TYPES } from '../../../local-service/catalogue/mediaTypes'
import { type LocalService, startLocalService } from '../../../local-service/startLocalService'
import { Logo } from '../../catalogue/entities/Logo'
import { stores } from '../../container'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { categoryNode } from '../../testing/categoryNode'
import { eventually, idsOf, range } from '../../testing/railService'
import { signIn, startTestApplication } from '../../testing/testApplication'
import { PageStore } from '../tree/PageStore'
import { HeroRailStoreV2 } from './HeroRailStoreV2'
import { LauncherRailStore } from './LauncherRailStore'
import { isEntity } from './RailItem'
import { RailStoreV2 } from './RailStoreV2'
import { SeriesAdditionalRailStoreV2 } from './SeriesAdditionalRailStoreV2'

let service: LocalService
beforeAll(async () => {
  service = await startLocalService({ port: 0 })
})
afterAll(async () => {
  stores.appStore.rootStore?.dispose()
  await service.close()
})

const startAs = async (username: string) => {
  await startTestApplication(service.url, { udid: username, flags: { NUMBER_OF_SAVED_PAGES_IN_RAIL: 1 } })
  await signIn(username)
  await eventually(() => expect(stores.lastWatchedLinearStore.isReady).toBe(true))
}

const allRails = () =>
  assertPresence(stores.appStore.rootStore)
    .childrenOf(PageStore)
    .flatMap(page => page.childrenOf(RailStoreV2))

const loadRail = async (name: string) => {
  const rail = assertPresence(allRails().find(rail => rail.name === name))
  await rail.init()
  await rail.whenInitialized()
  return rail
}

/** Moves a window of one card over the rail, as far as it loads. */
const scrollToEnd = async (rail: RailStoreV2) => {
  for (let index = 0; index < rail.items.length; index++) {
    rail.setVisibleIndex(index)
    rail.setInvisibleIndex(index - 1)
    await eventually(() => expect(rail.isLoadingState).toBe(false))
  }
}

describe('the demo household', () => {
  beforeAll(() => startAs('alex'))

  it('can scroll every rail to its end', async () => {
    const rails = allRails().filter(rail => !(rail instanceof LauncherRailStore))
    for (const rail of rails) {
      await rail.init()
      await rail.whenInitialized()
      await scrollToEnd(rail)
      const { name, items, totalItemsCount, opcItemsLimit } = rail
      expect.soft(items.length, name).toBeGreaterThan(0)
      expect.soft(new Set(idsOf(rail)).size, name).toBe(items.length)
      // Recommendations drop what the viewer has started.
      if (rail.subtype !== 'suggested') expect.soft(items.length, name).toBe(Math.min(totalItemsCount, opcItemsLimit))
      const withoutPicture = items.filter(isEntity).filter(({ data }) => !rail.itemImage(data).imageUrl)
      expect.soft(idsOf({ items: withoutPicture }), name).toEqual([])
    }
    expect(rails.filter(({ presentShowMore }) => presentShowMore)).not.toEqual([])
    expect(stores.errorStore.apiError).toBeNull()
  })

  it('gets evicted pages back when it scrolls back', async () => {
    const rail = await loadRail('Missed last night?')
    await scrollToEnd(rail)
    expect(rail.items.slice(0, 20).some(isEntity)).toBe(false)
    rail.setVisibleIndex(0)
    await eventually(() => expect(rail.items.slice(0, 20).every(isEntity)).toBe(true))
  })

  it('sees a logo on the premium page', async () => {
    const rail = await loadRail('Premium')
    expect(rail.items).toEqual([expect.any(Logo)])
    const { imageUrl = '', width, height } = rail.itemImage(rail.items[0]?.data)
    expect([width / height, (await fetch(imageUrl)).status]).toEqual([6, 200])
  })

  it('pages through a season of more than 20 episodes', async () => {
    const rail = new SeriesAdditionalRailStoreV2(categoryNode())
    await rail.loadSeasonList('a-year-in-small-things', MEDIA_TYPES.Episode)
    await rail.setupAssetType('Episode')
    await rail.setupSeasonNumber()
    expect([rail.seasonsList, rail.items.length]).toEqual([[{ seasonNumber: '1', episodesCount: 24 }], 20])
    await rail.loadWithAdditionalData(2)
    expect(rail.items).toMatchObject(range(1, 24).map(episodeNumber => ({ data: { episodeNumber } })))
    await eventually(() => expect(rail.firstEpisode?.isPurchased).toBe(true))
  })
})

it.each([
  { username: 'alex', adultChannels: 0 },
  { username: 'nightowl', adultChannels: 1 },
])('shows adult channels in the hero rail only with the add-on: $username', async ({ username, adultChannels }) => {
  service.reset()
  await startAs(username)
  await loadRail('On now')
  const hero = assertPresence(allRails().find(rail => rail instanceof HeroRailStoreV2))
  expect(hero.items.filter(({ isAdult }) => isAdult)).toHaveLength(adultChannels)
  await eventually(() => expect(hero.items.filter(({ currentProgram }) => !currentProgram)).toEqual([]))
})
