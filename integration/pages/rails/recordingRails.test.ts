import { runInAction } from 'mobx'
import { describe, expect, it } from 'vitest'
import { wireObject } from '../../../local-service/server/wireObject'
import type { WireObject } from '../../../local-service/wire'
import { Record } from '../../catalogue/entities/Record'
import { stores } from '../../container'
import { categoryNode } from '../../testing/categoryNode'
import { idsOf, range, setFlags, setUpRailTests, startRailService } from '../../testing/railService'
import { RecordAdditionalRailStoreV2 } from './RecordAdditionalRailStoreV2'
import { RecordsStoreV2 } from './RecordsStoreV2'
import { TotalRecordsRailStore } from './TotalRecordsRailStore'

setUpRailTests()

const FAR_FUTURE = 9_000_000_000
const recording = (id: number, endDate = 2000) =>
  wireObject('RevudaRecordingAsset', { id, recordingId: `${id}0`, type: 0, name: 'News', startDate: 1000, endDate })
const scheduled = (id: number) => wireObject('RevudaProgramAsset', { id, type: 0, name: 'News' })

const start = (recordings: WireObject[], planned: WireObject[] = []) =>
  startRailService({
    'asset/list': ({ filter }) => {
      if (filter.recordingTypeEqual) return planned
      const isForRunning = filter.wSql?.includes('end_date >')
      return isForRunning ? recordings.filter(({ endDate }) => endDate === FAR_FUTURE) : recordings
    },
  })

describe('the finished recordings', () => {
  it.each([
    { opened: 26, count: 40 },
    { opened: 21, count: 20 },
    { opened: 99, count: 20 },
  ])('come back with $count items after recording $opened was opened', async ({ opened, count }) => {
    start(range(1, 70).map(id => recording(id)))
    const rail = new RecordsStoreV2(categoryNode())
    await rail.init()
    await rail.loadData(2)
    stores.recordRepository.saveCurrentAssetId(opened)
    rail.resetStore()
    await rail.init()
    expect(rail.items).toHaveLength(count)
  })

  it.each([false, true])('are grouped by series only with NEW_NPVR (%s)', async NEW_NPVR => {
    await setFlags({ NEW_NPVR })
    const service = start([])
    await new RecordsStoreV2(categoryNode()).init()
    expect(service.filters()[0]?.groupingOptionEqual).toBe(NEW_NPVR ? 'Include' : undefined)
  })
})

describe('the recordings page', () => {
  const createRail = () =>
    new TotalRecordsRailStore(categoryNode(), undefined, [], new RecordAdditionalRailStoreV2(categoryNode()))

  it('adds what is being recorded and what is scheduled once the finished are on screen', async () => {
    start([recording(1), recording(2, FAR_FUTURE), recording(3)], [scheduled(8), scheduled(9)])
    const rail = createRail()
    await rail.init()
    await rail.setVisibleIndex(0)
    expect([rail.isReady, idsOf(rail)]).toEqual([true, [1, 3]])
    await rail.setVisibleIndex(1)
    await rail.setVisibleIndex(2)
    expect(idsOf(rail)).toEqual([1, 3, 2, 8, 9])
    expect([...(rail.additionalRail?.visibleItemsIndexes ?? [])]).toEqual([0])
    rail.resetStore()
    expect([rail.isReady, rail.items]).toEqual([false, []])
  })

  it('has a finished recording that was running when the household’s recordings were listed', async () => {
    start([recording(1)])
    const listed = new Record({ id: 10, assetId: 1, status: 'RECORDING' })
    runInAction(() => stores.recordRepository.records.set('1', listed))
    const rail = createRail()
    await rail.init()
    expect(idsOf(rail)).toEqual([1])
  })

  it('without finished recordings waits for the scheduled ones, also in a second init', async () => {
    start([], [scheduled(8)])
    const rail = createRail()
    void rail.init()
    await rail.init()
    expect([rail.isReady, idsOf(rail)]).toEqual([true, [8]])
  })

  it('is ready and empty without recordings and without a scheduled rail', async () => {
    start([])
    const rail = new TotalRecordsRailStore(categoryNode())
    await rail.init()
    expect(rail.isRailEmpty).toBe(true)
  })
})
