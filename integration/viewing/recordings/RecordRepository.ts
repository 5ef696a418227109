import { action, observable, observableRef, runInAction } from 'mobx'
import { getNow } from '../../../service-client/core/serviceTime'
import { RevudaAssetType } from '../../../service-client/types/assets'
import { RevudaRecordingStatus, RevudaRecordingType } from '../../../service-client/types/recordings'
import { getBookmarks } from '../../catalogue/assets/bookmarks'
import type { NormalizedRecord } from '../../catalogue/assets/recordings'
import { Record as RecordEntity } from '../../catalogue/entities/Record'
import { SeriesRecord } from '../../catalogue/entities/SeriesRecord'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import { RecordsErrorCodeEnum } from '../../foundation/constants/errorCodes'
import type { QuotaStatusEnum } from '../../foundation/constants/household'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { codeOf } from '../../foundation/errors/codeOf'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { Age, SOME_HOURS_MS } from '../../foundation/loads/Age'
import { maskSecrets } from '../../foundation/privacy/mask'
import { LatestCall } from '../../foundation/utils/LatestCall'
import { RequestOrder } from '../../foundation/utils/RequestOrder'
import { quote } from '../../foundation/wsql/quote'
import { addRecordingV2, addSeriesRecordingV2 } from './addRecording'
import {
  getBeginningOfRecordLists,
  getRecordingById,
  getRecordingsRecursively,
  getSingleAndSeriesRecordListV2,
  type RecordLists,
} from './getRecordings'
import { normalizingSeriesRecord } from './normalizingSeriesRecord'
import { getSingleRecordsAssetsV2 } from './recordingAssets'
import { getRecordingSpace, NO_RECORDING_SPACE, type RecordingSpace } from './recordingSpace'
import { cancelRecording, cancelSeriesRecording, deleteRecording, deleteRecordsList } from './removeRecordings'

export enum DeleteRecordsTypesEnum {
  deleteAll = 'DELETE_ALL',
  deleteAllViewed = 'DELETE_ALL_VIEWED',
  deleteAllOlderTheOneWeek = 'DELETE_OLDER_THAN_ONE_WEEK',
}

export interface RecordTarget {
  /** The programme's id. */
  assetId: number
  seriesId?: string
}

export interface QuotaExceeded {
  error: RecordsErrorCodeEnum.ExceededQuota
  message?: string
}

interface RailMemory {
  /** Ids of the loaded items. */
  records?: readonly number[]
  /** Position of the item opened last. */
  lastIndex?: number
}

type RecordKind = `${RevudaRecordingType}`
type Id = number | string | undefined

const WEEK_MS = 604_800_000
const { recorded, scheduled, recording } = RevudaRecordingStatus
/** What is there, or will be. */
const KEPT = [recorded, scheduled, recording]

const toEntries = (singles: readonly NormalizedRecord[]) =>
  singles.flatMap((data): [string, RecordEntity][] =>
    data.assetId ? [[String(data.assetId), new RecordEntity(data)]] : [],
  )

const describe = (recordings: { data: object }[]) =>
  recordings
    .map(({ data }) => JSON.stringify(data))
    .sort()
    .join()

/** The household's network recordings and its quota. */
export class RecordRepository {
  static moduleName = 'RecordRepository'

  /** Single recordings by the programme's asset id. */
  readonly records = observable.map<string, RecordEntity>(undefined, { deep: false })
  /** Series recordings by series id. */
  readonly seriesRecords = observable.map<string, SeriesRecord>(undefined, { deep: false })
  /** The bulk deletions that would remove something. */
  @observableRef accessor deleteRecordsOptions: DeleteRecordsTypesEnum[] = []
  @observable accessor space: RecordingSpace = { ...NO_RECORDING_SPACE }
  /** The recordings rail that was initialised last. */
  @observable accessor currentRecordRailId: number | undefined
  /** By rail id. */
  readonly recordRailsMap = observable.map<number, RailMemory>(undefined, { deep: false })

  #isListed = false
  /** Of the latest list, until this device changes something. */
  #beginning: string | undefined
  readonly #listAge = new Age(SOME_HOURS_MS)
  readonly #household = new LatestCall()
  /** Ends with each accepted change. */
  readonly #unchanged = new LatestCall()
  readonly #lists = new RequestOrder()
  readonly #quotas = new RequestOrder()
  readonly #options = new LatestCall()

  get recordingPageSize() {
    return stores.appParamsStore.isSmartTv ? 25 : 100
  }

  @errorHandling({ type: ErrorPriority.medium })
  getRecord(kind: RecordKind | undefined, assetId?: Id, seriesId?: Id) {
    if (kind === RevudaRecordingType.single) return this.getSingleRecord(assetId)
    return kind === RevudaRecordingType.series ? this.getSeriesRecord(seriesId) : undefined
  }

  getSingleRecord(assetId: Id) {
    return assetId ? this.records.get(String(assetId)) : undefined
  }

  getSeriesRecord(seriesId: Id) {
    return seriesId ? this.seriesRecords.get(String(seriesId)) : undefined
  }

  @errorHandling({ type: ErrorPriority.low })
  async getAvailableSpace() {
    const isCurrent = this.#quotas.begin()
    const space = await getRecordingSpace()
    runInAction(() => {
      if (isCurrent()) this.space = space
    })
  }

  @action setQuotaStatus(status: QuotaStatusEnum) {
    this.space.status = status
  }

  @errorHandling({ type: ErrorPriority.low })
  getAllRecordList() {
    return this.loadRecords()
  }

  /** `getAllRecordList` for those who ask again after a failure. */
  async loadRecords(): Promise<void> {
    const isCurrent = this.#lists.begin()
    const isUnchanged = this.#unchanged.watch()
    if (await this.#isLongListAsBefore()) return
    const lists = await this.#getLists(KEPT)
    if (!isCurrent()) return
    // The lists come in several requests. A change between them may be missing from their sum, and would be undone.
    if (!isUnchanged()) return this.loadRecords()
    const { singles, series } = lists
    this.#beginning = this.#describeBeginning(lists)
    const records = new Map(toEntries(singles))
    const seriesRecords = new Map(series.map(data => [String(data.seriesId), new SeriesRecord(data)]))
    const isRefresh = this.#isListed
    this.#isListed = true
    const before = describe([...this.records.values(), ...this.seriesRecords.values()])
    if (isRefresh && before === describe([...records.values(), ...seriesRecords.values()])) return
    runInAction(() => {
      // The list doesn't tell how far they were watched.
      for (const [id, record] of records) {
        const known = this.records.get(id)
        if (known?.data.id === record.data.id) record.bookmark = known?.bookmark
      }
      this.records.replace(records)
      this.seriesRecords.replace(seriesRecords)
    })
    // By another device, or by the recorder.
    if (isRefresh) void this.#refreshRails()
  }

  /** One page of the recorded programmes, as assets. */
  async getSingleRecordsAssets(query: Parameters<typeof getSingleRecordsAssetsV2>[0]) {
    return assertPresence(await firstValue(getSingleRecordsAssetsV2(query)))
  }

  /** Records the series when its id is given, else the programme. A full recorder is a result, not a failure. */
  @errorHandling({ isToldByScreen: true })
  async addRecord({ assetId, seriesId }: RecordTarget): Promise<QuotaExceeded | undefined> {
    const getAdded = () => (seriesId ? this.getSeriesRecord(seriesId) : this.getSingleRecord(assetId))
    const isSameHousehold = this.#household.watch()
    try {
      await (seriesId ? this.addSeriesRecord(assetId, seriesId) : this.addSingleRecord(assetId))
    } catch (error) {
      if (codeOf(error) === RecordsErrorCodeEnum.ExceededQuota)
        return {
          error: RecordsErrorCodeEnum.ExceededQuota,
          message: error instanceof Error ? error.message : undefined,
        }
      if (!(await this.#isDoneAnyway(isSameHousehold, () => getAdded() !== undefined))) throw error
    }
    this.#refreshRails()
    // The service has planned the series' coming episodes, and each can be left out.
    if (seriesId) void this.getAllRecordList()
    return undefined
  }

  async addSingleRecord(assetId: number) {
    const isSameHousehold = this.#household.watch()
    const added = assertPresence(await firstValue(addRecordingV2({ assetId })))
    if (isSameHousehold()) this.#applyChange(() => this.records.merge(toEntries([added])))
  }

  /** `epgId` is the episode that the series recording starts with. */
  async addSeriesRecord(epgId: number, seriesId: string) {
    const isSameHousehold = this.#household.watch()
    const request = addSeriesRecordingV2({ type: RevudaRecordingType.series, epgId, seriesId }, this.recordingPageSize)
    const { series, singles } = assertPresence(await firstValue(request))
    if (!isSameHousehold()) return
    this.#applyChange(() => {
      this.seriesRecords.set(String(series.seriesId), new SeriesRecord(normalizingSeriesRecord(series)))
      this.records.merge(toEntries(singles))
    })
  }

  @errorHandling({ isToldByScreen: true })
  async removeRecord({ assetId, seriesId }: Partial<RecordTarget>, kind: RecordKind | undefined) {
    const isSameHousehold = this.#household.watch()
    try {
      if (kind === RevudaRecordingType.series) await this.removeSeriesRecord(seriesId)
      if (kind === RevudaRecordingType.single) await this.removeSingleRecord(assetId)
    } catch (error) {
      if (!(await this.#isDoneAnyway(isSameHousehold, () => !this.getRecord(kind, assetId, seriesId)))) throw error
    }
    this.#refreshRails()
  }

  async removeSingleRecord(assetId: Id) {
    const id = this.getSingleRecord(assetId)?.data.id
    if (id === undefined) return
    const isSameHousehold = this.#household.watch()
    // The stored status may be out of date, and it decides between deleting and cancelling.
    const current = assertPresence(await firstValue(getRecordingById(id)))
    if (current instanceof Error) throw current
    if (!isSameHousehold()) return
    if (current.status === recorded) await firstValue(deleteRecording(current))
    else if (current.status === scheduled || current.status === recording) await firstValue(cancelRecording(current))
    else console.log(`Record (id:${current.id}) has been already ${current.status}`)
    if (isSameHousehold()) this.#applyChange(() => this.records.delete(String(assetId)))
  }

  async removeSeriesRecord(seriesId: Id) {
    const series = this.getSeriesRecord(seriesId)
    if (!series) return
    const isSameHousehold = this.#household.watch()
    const pendingIds = await this.#findPendingEpisodes(String(seriesId))
    await firstValue(cancelSeriesRecording(series.data))
    if (!isSameHousehold()) return
    this.#applyChange(() => {
      this.seriesRecords.delete(String(seriesId))
      for (const id of pendingIds) this.records.delete(id)
    })
  }

  /** Fails when the service doesn't tell. */
  async isSeriesBeingRecorded(seriesId: Id) {
    if (!seriesId) return false
    return (await this.#getSeriesEpisodes(String(seriesId), [recording])).length > 0
  }

  /** Deletes finished recordings in bulk. When some deletions fail, the others still count and the call fails. */
  @errorHandling({ type: ErrorPriority.medium })
  async deleteRecords(option: `${DeleteRecordsTypesEnum}`) {
    const select = this.#toSelector(option)
    const isSameHousehold = this.#household.watch()
    const { singles } = await this.#getLists([recorded])
    const chosen = await select(singles.map(data => new RecordEntity(data)))
    if (!isSameHousehold()) return

    // One call each: a joint call would abandon the remaining deletions at the first failure.
    const results = await Promise.allSettled(chosen.map(({ data }) => firstValue(deleteRecordsList([data]))))
    if (!isSameHousehold()) return
    this.#applyChange(() => {
      for (const [index, { data }] of chosen.entries())
        if (results[index]?.status === 'fulfilled') this.records.delete(String(data.assetId))
    })
    const failure = results.find(result => result.status === 'rejected')
    // A deletion that timed out may have happened all the same.
    if (failure) await this.getAllRecordList()
    this.#refreshRails()
    await this.getAvailableSpace()
    await this.definingDeleteOptions()
    if (failure) throw failure.reason
  }

  async definingDeleteOptions() {
    const isLatest = this.#options.begin()
    const finished = [...this.records.values()].filter(({ data }) => data.status === recorded)
    const viewed = await this.getViewedRecords(finished)
    if (!isLatest()) return
    runInAction(() => {
      this.deleteRecordsOptions = [
        ...(finished.length ? [DeleteRecordsTypesEnum.deleteAll] : []),
        ...(viewed.length ? [DeleteRecordsTypesEnum.deleteAllViewed] : []),
        ...(this.getOlderThenOneWeekRecords(finished).length ? [DeleteRecordsTypesEnum.deleteAllOlderTheOneWeek] : []),
      ]
    })
  }

  getOlderThenOneWeekRecords(records: readonly RecordEntity[]) {
    return records.filter(({ data }) => data.createDate && getNow() - data.createDate * 1000 > WEEK_MS)
  }

  /** The recordings that were watched to the end. */
  async getViewedRecords(records: readonly RecordEntity[]) {
    const ids = records.map(({ data }) => data.id).join(',')
    const bookmarks = (await firstValue(getBookmarks(ids, RevudaAssetType.recording)))?.objects ?? []
    const viewedIds = new Set(bookmarks.filter(bookmark => bookmark.finishedWatching).map(({ id }) => Number(id)))
    return records.filter(({ data }) => viewedIds.has(Number(data.id)))
  }

  @action saveCurrentRecordRailId(railId: number) {
    this.currentRecordRailId = railId
  }

  @action saveRailItems(itemIds: readonly number[], railId: number) {
    this.recordRailsMap.set(railId, { ...this.recordRailsMap.get(railId), records: itemIds })
  }

  /** Remembers which item of the current rail was opened, so that the rail can load up to it on return. */
  @action saveCurrentAssetId(assetId: number | undefined) {
    const railId = this.currentRecordRailId
    this.currentRecordRailId = undefined
    if (railId === undefined || !assetId) return
    const rail = this.recordRailsMap.get(railId)
    this.recordRailsMap.set(railId, { ...rail, lastIndex: rail?.records?.indexOf(assetId) })
  }

  getLastIndexByRailId(railId: number) {
    return this.recordRailsMap.get(railId)?.lastIndex
  }

  @action forgetHousehold() {
    this.#household.dropPending()
    for (const calls of [this.#lists, this.#quotas, this.#options]) calls.dropPending()
    this.#isListed = false
    this.#beginning = undefined
    this.records.clear()
    this.seriesRecords.clear()
    this.recordRailsMap.clear()
    this.deleteRecordsOptions = []
    this.space = { ...NO_RECORDING_SPACE }
    this.currentRecordRailId = undefined
  }

  /** The programmes that the service cancels together with their series. The records here don't name their series. */
  async #findPendingEpisodes(seriesId: string) {
    const states: (string | undefined)[] = [scheduled, recording]
    const isPending = ({ data }: RecordEntity) =>
      data.type === RevudaRecordingType.series && states.includes(data.status)
    if (![...this.records.values()].some(isPending)) return []
    const episodes = await this.#getSeriesEpisodes(seriesId, [scheduled, recording]).catch(error =>
      console.warn(maskSecrets(error)),
    )
    return (episodes ?? []).map(({ assetId }) => String(assetId))
  }

  /** What the service records as part of the series. */
  async #getSeriesEpisodes(seriesId: string, states: RevudaRecordingStatus[]) {
    const query = { wSql: `(and SeriesId='${quote(seriesId)}')`, statusIn: states.join(', ') }
    const { objects } = assertPresence(await firstValue(getRecordingsRecursively(query, this.recordingPageSize)))
    return objects.filter(({ type }) => type === RevudaRecordingType.series)
  }

  /** Another device may have been faster with a change that has failed, or only its answer got lost: the list tells. */
  async #isDoneAnyway(isSameHousehold: () => boolean, isDone: () => boolean) {
    if (isSameHousehold()) await this.loadRecords().catch(() => {})
    return isSameHousehold() && isDone()
  }

  /** A list of many pages isn't read again as long as its first page and its length are the same, for some hours. */
  async #isLongListAsBefore() {
    const before = this.#beginning
    if (!before || this.records.size <= this.recordingPageSize || this.#listAge.isOver) {
      this.#listAge.begin()
      return false
    }
    const request = getBeginningOfRecordLists({ statusIn: KEPT.join(', ') }, this.recordingPageSize)
    return this.#describeBeginning(assertPresence(await firstValue(request))) === before
  }

  #describeBeginning({ singles, series, totalCount }: RecordLists) {
    return JSON.stringify([totalCount, series, singles.slice(0, this.recordingPageSize)])
  }

  /** Lists that were asked for before it no longer count. */
  #applyChange(change: () => void) {
    this.#unchanged.dropPending()
    this.#beginning = undefined
    runInAction(change)
  }

  async #getLists(states: RevudaRecordingStatus[]) {
    const request = getSingleAndSeriesRecordListV2({ statusIn: states.join(', ') }, this.recordingPageSize)
    return assertPresence(await firstValue(request))
  }

  #toSelector(option: string): (records: RecordEntity[]) => RecordEntity[] | Promise<RecordEntity[]> {
    switch (option) {
      case DeleteRecordsTypesEnum.deleteAll:
        return records => records
      case DeleteRecordsTypesEnum.deleteAllViewed:
        return records => this.getViewedRecords(records)
      case DeleteRecordsTypesEnum.deleteAllOlderTheOneWeek:
        return records => this.getOlderThenOneWeekRecords(records)
      default:
        throw new Error(`Unknown option for deleting recordings: ${option}`)
    }
  }

  /** A failed refresh must not fail the change itself: its retry would record or delete again. */
  async #refreshRails() {
    try {
      await stores.appStore.reInitRecordings()
    } catch (error) {
      console.warn(maskSecrets(error))
    }
  }
}
