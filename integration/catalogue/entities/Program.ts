import { RevudaRecordingStatus, type RevudaRecordingType } from '../../../service-client/types/recordings'
import { stores } from '../../container'
import { MINUTE_MS } from '../../foundation/constants/durations'
import { DEFAULT_PLAYABLE_CATCHUP_BUFFER } from '../../foundation/dms/toDmsRecord'
import { getDaysBetweenTwoDate } from '../../foundation/utils/getDaysBetweenTwoDate'
import { getShownTime } from '../../foundation/utils/shownTime'
import type { NormalizedProgram } from '../assets/assetToProgram'
import type { Bookmark } from './AssetState'
import { RuleAssetType } from './ContentAsset'
import type { Linear } from './Linear'
import { PlayableAsset } from './PlayableAsset'
import { ProgramStateV2 } from './ProgramStateV2'
import { Record } from './Record'
import type { SeriesRecord } from './SeriesRecord'

/** The service lists a recording as an asset a quarter of an hour after its end. Only then can it be played. */
const RECORDING_DELAY_MS = 15 * MINUTE_MS

const RECORDING_STATUS = {
  [ProgramStateV2.FUTURE]: RevudaRecordingStatus.scheduled,
  [ProgramStateV2.LIVE]: RevudaRecordingStatus.recording,
  [ProgramStateV2.PAST]: RevudaRecordingStatus.recorded,
}

/**
 * A programme of the guide, or its recording. Times are milliseconds since 1970. What depends on the clock is
 * evaluated at each read, and observers run again with each minute.
 */
export class Program extends PlayableAsset<NormalizedProgram> {
  /** For a recording: built from the asset's own recording data, which the repository may not have loaded. */
  private ownRecord: Record | undefined
  /** The repository has listed the recording, so its absence there means that it was removed. */
  private wasRecordListed = false

  /** Makes the entity stand for the record. */
  init(data: NormalizedProgram) {
    this.data = data
    this.ownRecord = undefined
    this.wasRecordListed = false
    this.loadMeta(true)
  }

  get linearId() {
    return this.data.linearAssetId
  }

  /** Undefined until the household's channels have loaded. */
  get linear(): Linear | undefined {
    const { linearId } = this
    return linearId === undefined ? undefined : stores.linearRepository.getLinearById(linearId)
  }

  /** The mosaic that this programme is one picture of. */
  get mosaicProgram() {
    return this.read('mosaicProgram')
  }

  set mosaicProgram(program) {
    this.write('mosaicProgram', program)
  }

  get programState() {
    const now = getShownTime()
    if (now < this.data.startDate) return ProgramStateV2.FUTURE
    return now < this.data.endDate ? ProgramStateV2.LIVE : ProgramStateV2.PAST
  }

  get seriesId() {
    return this.data.seriesId
  }

  /** Its card stands for the whole series. */
  get isGroupedSeries() {
    return this.data.isGroupedSeries
  }

  /** The channel's: a programme is bought with its channel. */
  override get mediaFileId(): number | undefined {
    return this.linear?.mediaFileId
  }

  override get isPurchased(): boolean | undefined {
    return super.isPurchased ?? this.linear?.isPurchased ?? (this.isProgramRecord || undefined)
  }

  override get isAdult(): boolean {
    return this.data.adult || Boolean(this.linear?.isAdult)
  }

  override get isGeoBlocked(): boolean {
    return super.isGeoBlocked || Boolean(this.linear?.isGeoBlocked)
  }

  protected override get ruleAssetType() {
    return RuleAssetType.program
  }

  /** Until when its catch-up is offered. Undefined without catch-up, and for a popular programme, which has no limit. */
  get catchupAvailableTime(): number | undefined {
    const { enableCatchUp, isPopular, startDate, endDate } = this.data
    if (!enableCatchUp || isPopular) return undefined
    const defaultBufferMs = Number(stores.dmsStore.dms?.playableCatchupBuffer ?? DEFAULT_PLAYABLE_CATCHUP_BUFFER) * 1000
    return Math.max(endDate, startDate + (this.linear?.data.catchUpBuffer || defaultBufferMs))
  }

  /** After this it can't be watched any more: without catch-up that is its end. Undefined when there is no limit. */
  get catchupExpirationTime() {
    return this.data.enableCatchUp ? this.catchupAvailableTime : this.data.endDate
  }

  /** `specialLabel` completes the text key "page.RecordingsList.". */
  get catchUpAirDate(): { startDate: number; specialLabel?: 'today' } {
    const { startDate } = this.data
    return getDaysBetweenTwoDate(new Date(startDate)) === 0 ? { startDate, specialLabel: 'today' } : { startDate }
  }

  /** The entity stands for a recording. A programme of the guide doesn't, even when it has a `record`. */
  get isProgramRecord() {
    return Boolean(this.data.isRecordProgram)
  }

  get isRecordable() {
    return Boolean(this.data.recordable)
  }

  get record(): Record | undefined {
    const listed = stores.recordRepository.getSingleRecord(this.id)
    if (!this.isProgramRecord) return listed
    const { recordingId, recordingType, viewableUntilDate, totalRecordedEpisodes } = this.data.recordData ?? {}
    this.wasRecordListed ||= listed !== undefined
    // Removed meanwhile, and perhaps recorded again.
    if (this.wasRecordListed && listed?.data.id !== recordingId) return listed
    this.ownRecord ??= new Record({
      id: recordingId,
      type: recordingType,
      status: RECORDING_STATUS[this.programState],
      assetId: this.id,
      viewableUntilDate,
      ...listed?.data,
      totalRecordedEpisodes,
    })
    return this.ownRecord
  }

  /** Its recording can be watched. */
  get isRecorded() {
    if (!this.record) return false
    return this.isProgramRecord || getShownTime() > this.data.endDate + RECORDING_DELAY_MS
  }

  get seriesRecord(): SeriesRecord | undefined {
    return stores.recordRepository.getSeriesRecord(this.seriesId)
  }

  get recordBookmark(): Bookmark | undefined {
    return this.record?.bookmark
  }

  /** When its recording will be deleted. */
  get recordAvailableTime() {
    const seconds = this.record?.data.viewableUntilDate
    return seconds ? seconds * 1000 : undefined
  }

  /** Calendar days until then, 0 for today. Undefined while it is further away than the rail's boundary. */
  get recordingExpirationInDays() {
    const { recordAvailableTime } = this
    const boundary = this.data.recordingExpirationBoundary
    if (!recordAvailableTime || !boundary) return undefined
    const days = getDaysBetweenTwoDate(new Date(recordAvailableTime))
    return days >= 0 && days <= boundary ? days : undefined
  }

  /** A recorded episode that aired within the number of days that its rail sets. */
  get isNewEpisode() {
    const { newEpisodeBadgeDays, startDate } = this.data
    if (!this.isProgramRecord || !this.seriesId || !newEpisodeBadgeDays || startDate > getShownTime()) return false
    return getDaysBetweenTwoDate(undefined, new Date(startDate)) <= newEpisodeBadgeDays
  }

  /** Records the programme, or with a series id its whole series. A result with `error` is the service's refusal. */
  addRecord(seriesId?: string) {
    return stores.recordRepository.addRecord({ assetId: this.id, seriesId })
  }

  /** Whether an episode of its series is being recorded at this moment. Fails when the service doesn't tell. */
  isSeriesBeingRecorded() {
    return stores.recordRepository.isSeriesBeingRecorded(this.seriesId)
  }

  removeRecord(type: `${RevudaRecordingType}`) {
    return stores.recordRepository.removeRecord({ assetId: this.id, seriesId: this.seriesId }, type)
  }
}
