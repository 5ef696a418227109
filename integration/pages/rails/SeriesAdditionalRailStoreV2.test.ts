import { expect, it } from 'vitest'
import { wireObject } from '../../../local-service/server/wireObject'
import { categoryNode } from '../../testing/categoryNode'
import { holdReply } from '../../testing/holdReply'
import { film, idsOf, range, setUpRailTests, startRailService, wireMetas } from '../../testing/railService'
import { refuse } from '../../testing/scriptedService'
import { SeriesAdditionalRailStoreV2 } from './SeriesAdditionalRailStoreV2'

setUpRailTests()

const episode = (id: number, SeasonNumber?: number, EpisodeNumber?: number) =>
  film(id, { type: 603, metas: wireMetas(SeasonNumber && EpisodeNumber ? { SeasonNumber, EpisodeNumber } : {}) })

const seasons = (...numbers: string[]) => {
  const objects = numbers.map(value => ({ objectType: 'RevudaAssetCount', value, count: 30 }))
  return wireObject('RevudaAssetCount', { subs: [{ objectType: 'RevudaAssetsCount', field: 'SeasonNumber', objects }] })
}

const openSeries = async (assetType = 'Episode') => {
  const rail = new SeriesAdditionalRailStoreV2(categoryNode())
  await rail.loadSeasonList('ferry', 603)
  await rail.setupAssetType(assetType)
  await rail.setupSeasonNumber()
  return rail
}

it('without seasons lists each episode of the series once, in order', async () => {
  const episodes = [episode(1, 2, 1), episode(2, 1, 1), episode(3), episode(4, 1, 4), episode(5, 1, 4)]
  const service = startRailService({ 'asset/count': refuse(), 'asset/list': episodes })
  const rail = await openSeries()
  expect(idsOf(rail)).toEqual([2, 5, 1, 3])
  expect(rail).toMatchObject({ seasonNumber: 0, seasonsCount: 0, totalNumberOfEpisodes: 5 })
  expect(service.filters()[0]?.wSql).not.toContain('SeasonNumber')
})

it('of several broadcasts shows the latest that can be watched, else the next', async () => {
  const now = Date.now() / 1000
  const broadcast = (id: number, EpisodeNumber: number, startHour: number, enableCatchUp = true) =>
    wireObject('RevudaProgramAsset', {
      id,
      type: 0,
      name: 'News',
      startDate: now + startHour * 3600,
      endDate: now + startHour * 3600 + 1800,
      enableCatchUp,
      metas: wireMetas({ SeasonNumber: 1, EpisodeNumber }),
    })
  const broadcasts = [
    ...[broadcast(1, 1, -48), broadcast(2, 1, -24), broadcast(3, 1, 5)],
    ...[broadcast(4, 2, -5, false), broadcast(5, 2, 5), broadcast(6, 2, 24)],
  ]
  startRailService({ 'asset/count': refuse(), 'asset/list': broadcasts })
  expect(idsOf(await openSeries('Program'))).toEqual([2, 5])
})

it('drops a page of the season that was left, and keeps its first episode', async () => {
  startRailService({
    'asset/count': seasons('3', '1', '2'),
    'asset/list': ({ filter }) => {
      const season = filter.wSql.includes("SeasonNumber='1'") ? 1 : 2
      return range(1, 30).map(number => episode(season * 100 + number, season, number))
    },
  })
  const rail = await openSeries()
  expect(rail.seasonNumber).toBe(1)
  const latePage = holdReply('"pageIndex":2')
  const load = rail.loadData(2)
  await latePage.isHeld
  await rail.setupSeasonNumber(2)
  latePage.release()
  expect(await load).toBeUndefined()
  await rail.loadAdditionalData(1)
  expect(idsOf(rail)).toEqual(range(201, 20))
  expect(rail.firstEpisode?.id).toBe(101)
  expect(rail.items[0]).toMatchObject({ isPurchasable: true })
})

it('ends ready and empty without an asset type', async () => {
  const service = startRailService()
  const rail = new SeriesAdditionalRailStoreV2(categoryNode())
  await rail.setupSeasonNumber(1)
  expect([rail.isRailEmpty, service.requests]).toEqual([true, []])
})
