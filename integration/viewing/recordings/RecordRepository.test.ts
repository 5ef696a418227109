import { describe, expect, it, vi } from 'vitest'
import { wireObject } from '../../../local-service/server/wireObject'
import { stores } from '../../container'
import { QuotaStatusEnum } from '../../foundation/constants/household'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { holdReply } from '../../testing/holdReply'
import { setUpRailTests, startRailService } from '../../testing/railService'
import { refuse, type Script } from '../../testing/scriptedService'
import { DeleteRecordsTypesEnum } from './RecordRepository'

setUpRailTests()

const DAY_S = 86_400

/** Its programme has the id plus 100. */
const recording = (id: number, fields: object = {}) =>
  wireObject('RevudaRecording', { id, assetId: id + 100, type: 'SINGLE', status: 'RECORDED', ...fields })

const quota = (availableQuota: number) => wireObject('RevudaHouseholdQuota', { totalQuota: 5, availableQuota })

/** Recording 1 is viewed, 2 is old, 3 is neither. */
const start = async (script: Script = {}) => {
  const now = Date.now() / 1000
  const stored = new Map([
    [1, recording(1, { createDate: Math.round(now - 6 * DAY_S) })],
    [2, recording(2, { createDate: Math.round(now - 8 * DAY_S) })],
    [3, recording(3)],
  ])
  const undeletable = new Set<number>()
  const service = startRailService({
    'recording/list': () => [...stored.values()],
    'recording/delete': ({ id }) => (!undeletable.has(id) && stored.delete(id) ? recording(id) : refuse()),
    'recording/cancel': ({ id }) => recording(id),
    'bookmark/list': [wireObject('RevudaBookmark', { id: '1', finishedWatching: true })],
    'householdquota/get': quota(1),
    ...script,
  })
  const repository = stores.recordRepository
  await repository.getAllRecordList()
  service.requests.length = 0
  return { service, repository, undeletable, kept: () => [...repository.records.keys()] }
}

/** Dismisses the call's error entry, as a viewer would. */
const expectFailure = async (call: Promise<unknown>) => {
  const entry = await vi.waitFor(() => assertPresence([...(stores.errorStore.apiError?.values() ?? [])][0]))
  entry.onCancel()
  await expect(call).rejects.toBeUndefined()
}

it.each([
  { answer: quota(15_778_476), status: QuotaStatusEnum.NpvrLimitedQuota },
  { answer: quota(15_778_477), status: QuotaStatusEnum.NpvrUnlimitedQuota },
  { answer: refuse('3033'), status: QuotaStatusEnum.NpvrServiceNotAllowed },
  { answer: refuse('500'), status: QuotaStatusEnum.NpvrUnlimitedQuota },
])('has the quota status $status after answer %#', async ({ answer, status }) => {
  const { repository } = await start({ 'householdquota/get': answer })
  repository.setQuotaStatus(QuotaStatusEnum.NpvrUnlimitedQuota)
  await repository.getAvailableSpace()
  expect(repository.space.status).toBe(status)
})

it('gives a full recorder as a result', async () => {
  const { repository, kept } = await start({ 'recording/add': refuse('3042') })
  expect(await repository.addRecord({ assetId: 104 })).toEqual({ error: '3042', message: 'The service refuses' })
  expect(kept()).toHaveLength(3)
})

it('counts as recorded when only the answer got lost', async () => {
  const stored = [recording(1)]
  const { repository, kept } = await start({
    'recording/list': () => stored,
    'recording/add': () => {
      stored.push(recording(4))
      return refuse('500')
    },
  })
  expect(await repository.addRecord({ assetId: 104 })).toBeUndefined()
  expect(kept()).toEqual(['101', '104'])
})

describe('removing a recording', () => {
  it.each([
    { status: 'RECORDED', sent: ['recording/delete'] },
    { status: 'SCHEDULED', sent: ['recording/cancel'] },
    { status: 'RECORDING', sent: ['recording/cancel'] },
    { status: 'CANCELED', sent: [] },
  ])('that is $status by now sends $sent', async ({ status, sent }) => {
    const { service, repository, kept } = await start({ 'recording/get': recording(1, { status }) })
    await repository.removeRecord({ assetId: 101 }, 'SINGLE')
    expect([service.actions().slice(1), kept()]).toEqual([sent, ['102', '103']])
  })

  it('counts as done when another device has done it before', async () => {
    const stored = [recording(1), recording(2)]
    const { repository, kept } = await start({ 'recording/get': refuse('3039'), 'recording/list': () => stored })
    expect(kept()).toEqual(['101', '102'])
    stored.shift()
    await repository.removeRecord({ assetId: 101 }, 'SINGLE')
    expect(kept()).toEqual(['102'])
  })

  it('fails and keeps the entry when the lookup fails', async () => {
    const { repository, kept } = await start({ 'recording/get': refuse() })
    await expectFailure(repository.removeRecord({ assetId: 101 }, 'SINGLE'))
    expect(kept()).toContain('101')
  })

  it('of a series drops its scheduled episodes, and keeps the finished ones and other series', async () => {
    const episode = (id: number, status: string) => recording(id, { status, type: 'SERIES' })
    const next = episode(2, 'SCHEDULED')
    const all = [episode(1, 'RECORDED'), next, episode(3, 'SCHEDULED')]
    const series = wireObject('RevudaSeriesRecording', { id: 9, seriesId: 's' })
    const { repository, kept } = await start({
      'recording/list': ({ filter }) => (filter.wSql === "(and SeriesId='s')" ? [next] : all),
      'seriesrecording/list': [series],
      'seriesrecording/cancel': series,
    })
    await repository.removeRecord({ seriesId: 's' }, 'SERIES')
    expect([kept(), repository.seriesRecords.size]).toEqual([['101', '103'], 0])
  })
})

describe('deleting in bulk', () => {
  const { deleteAll, deleteAllViewed, deleteAllOlderTheOneWeek } = DeleteRecordsTypesEnum

  it.each([
    { option: deleteAll, left: [], options: [] },
    { option: deleteAllViewed, left: ['102', '103'], options: [deleteAll, deleteAllOlderTheOneWeek] },
    { option: deleteAllOlderTheOneWeek, left: ['101', '103'], options: [deleteAll, deleteAllViewed] },
  ])('by $option leaves $left', async ({ option, left, options }) => {
    const { repository, kept } = await start()
    await repository.deleteRecords(option)
    expect([kept(), repository.deleteRecordsOptions, repository.space.availableQuota]).toEqual([left, options, 1])
  })

  it('sends nothing for an unknown option', async () => {
    const { service, repository } = await start()
    // @ts-expect-error: options come from texts at run time.
    await expectFailure(repository.deleteRecords('DELETE_SOME'))
    expect(service.requests).toEqual([])
  })

  it('deletes what it can, lists what is left, and then fails', async () => {
    const { repository, undeletable, kept } = await start()
    undeletable.add(1)
    await expectFailure(repository.deleteRecords(deleteAll))
    expect(kept()).toEqual(['101'])
  })
})

it('asks again for lists that a change has overtaken', async () => {
  const series = wireObject('RevudaSeriesRecording', { id: 9, seriesId: 's' })
  const ordered: (typeof series)[] = []
  const { repository, kept } = await start({
    'seriesrecording/list': () => ordered,
    'seriesrecording/add': () => {
      ordered.push(series)
      return series
    },
  })
  const late = holdReply('seriesrecording/action/list')
  const loaded = repository.getAllRecordList()
  await late.isHeld
  await repository.addRecord({ assetId: 101, seriesId: 's' })
  late.release()
  await loaded
  expect([kept(), [...repository.seriesRecords.keys()]]).toEqual([['101', '102', '103'], ['s']])
})

it('reads a long list again only after a change, or some hours later', async () => {
  const stored = Array.from({ length: 450 }, (_, index) => recording(index + 1))
  const { service, repository } = await start({ 'recording/list': () => stored })
  const countPages = async () => {
    service.requests.length = 0
    await repository.getAllRecordList()
    return service.actions().filter(action => action === 'recording/list').length
  }
  expect(await countPages()).toBe(1)
  stored.pop()
  expect([await countPages(), repository.records.size]).toEqual([6, 449])
  expect(await countPages()).toBe(1)
  const now = Date.now()
  vi.setSystemTime(now + DAY_S * 1000)
  expect(await countPages()).toBe(5)
  vi.setSystemTime(now)
})

it('keeps nothing after sign-out, and deletes nothing for the next household', async () => {
  const { service, repository, kept } = await start({ 'recording/add': recording(4) })
  const calls = [
    repository.getAllRecordList(),
    repository.getAvailableSpace(),
    repository.addRecord({ assetId: 104 }),
    repository.deleteRecords('DELETE_ALL'),
  ]
  repository.forgetHousehold()
  await Promise.all(calls)
  expect([kept(), repository.space.status]).toEqual([[], QuotaStatusEnum.NpvrServiceNotAllowed])
  expect(service.actions()).not.toContain('recording/delete')
})

it('remembers the position opened in the current rail, once', () => {
  const repository = stores.recordRepository
  repository.saveRailItems([7, 8], 1)
  repository.saveCurrentRecordRailId(1)
  repository.saveCurrentAssetId(8)
  repository.saveCurrentAssetId(7)
  repository.saveRailItems([7, 8, 9], 1)
  expect(repository.getLastIndexByRailId(1)).toBe(1)
  repository.saveCurrentRecordRailId(1)
  repository.saveCurrentAssetId(5)
  expect(repository.getLastIndexByRailId(1)).toBe(-1)
})
