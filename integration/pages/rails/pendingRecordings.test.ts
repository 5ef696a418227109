import { expect, it, vi } from 'vitest'
import { Program } from '../../catalogue/entities/Program'
import { stores } from '../../container'
import { categoryNode } from '../../testing/categoryNode'
import { programme } from '../../testing/demoTitles'
import { withDemoViewer } from '../../testing/demoViewer'
import { RecordAdditionalRailStoreV2 } from './RecordAdditionalRailStoreV2'

// What is live differs by the hour. Hoisted, because the catalogue is built on import.
vi.hoisted(() => vi.setSystemTime(new Date(2026, 2, 11, 15, 10)))

const demo = withDemoViewer()

it('lists what is being recorded, and the coming episodes of a series that was just set to record', async () => {
  const load = async ({ id, type }: ReturnType<typeof programme>) => {
    await demo.root.detailsStore.init({ id, type })
    const { asset } = demo.root.detailsStore
    if (!(asset instanceof Program)) throw new Error('Expected a programme')
    return asset
  }
  const running = await load(programme('live'))
  const episode = await load(programme('future', { isEpisode: true }))
  expect([await running.addRecord(), await episode.addRecord(episode.seriesId)]).toEqual([undefined, undefined])
  expect(stores.recordRepository.getSeriesRecord(episode.seriesId)).toBeDefined()

  const rail = new RecordAdditionalRailStoreV2(categoryNode())
  await rail.init()
  const listed = rail.items.filter(item => item instanceof Program)
  expect(listed[0]).toMatchObject({ id: running.id, isProgramRecord: false })
  expect(listed.map(({ id }) => id)).toContain(episode.id)
})
