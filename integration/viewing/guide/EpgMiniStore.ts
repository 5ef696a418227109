import { action, computed, observable, observableRef, runInAction } from 'mobx'
import { getNow } from '../../../service-client/core/serviceTime'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import { CategoryStore, type TreeStore } from '../../catalogue/categories/CategoryStore'
import type { Linear } from '../../catalogue/entities/Linear'
import type { Program } from '../../catalogue/entities/Program'
import { firstValue } from '../../foundation/client/firstValue'
import {
  PREDEFIENED_REFERENCES,
  UIDAPresentationTypeEnum,
  UIDAStructureTypeEnum,
} from '../../foundation/constants/categoryTree'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { maskSecrets } from '../../foundation/privacy/mask'
import { LatestCall } from '../../foundation/utils/LatestCall'
import { startOfDay } from '../../foundation/utils/time'
import { addBookmarkToPlayable } from '../assembly/bookmarks'
import { getShownChannels, type MostWatchedParams, toChannelList } from '../channels/channelList'
import { getChannelRailV2 } from '../channels/getChannelRailV2'
import { toOrderBatches } from '../channels/sortByOrderBatches'
import type { EpgRequest } from '../liveTv/EpgRequest'
import { ChannelDays } from './ChannelDays'
import type { EpgFilter } from './EpgStore'
import { findNeighbours } from './findNeighbours'
import { toDayWindow } from './loadChannelDay'

export interface EpgMiniOptions {
  currentFilter?: EpgFilter
  /** A moment of the day to load, in milliseconds since 1970. */
  timestamp?: number
  currentTvChannelId?: number
}

const countUpTo = (length: number) => Array.from({ length }, (_, index) => index + 1)

/** The compact guide page: the channel list, and the programmes of one selected channel. */
export class EpgMiniStore extends CategoryStore {
  static moduleName = 'EpgMiniStore'

  override type = UIDAStructureTypeEnum.page
  override subtype = UIDAPresentationTypeEnum.epg
  readonly link = `/page/${PREDEFIENED_REFERENCES.epg}`
  /** Days; today counts among those forward. */
  readonly maxEpgDateBackward: number
  readonly maxEpgDateForward: number
  readonly orderBatches: readonly string[]
  readonly imageType: number | undefined
  readonly mostWatchedParams: MostWatchedParams

  @observableRef accessor filters: EpgFilter[] = []
  @observableRef accessor currentFilter: EpgFilter | undefined
  @observableRef private accessor listedChannels: Linear[] = []
  /** The selected channel's, earliest first. */
  @observableRef accessor programs: Program[] = []
  @observable accessor currentTvChannelId: number | undefined
  @observable accessor isReadyTvChannel = false

  readonly #days: ChannelDays = new ChannelDays(this)
  readonly #channelLoads = new LatestCall()

  constructor(node: CategoryNode, parent?: CategoryNode, children: TreeStore[] = []) {
    super(node, parent)
    const { epgProperty } = node
    this.children = children
    this.filters = epgProperty.filters
    this.currentFilter = this.filters[0]
    this.maxEpgDateBackward = epgProperty.maxEpgDateBackward
    this.maxEpgDateForward = epgProperty.maxEpgDateForward
    this.orderBatches = toOrderBatches(epgProperty.orderBatches)
    this.imageType = epgProperty.assetPresentationImageType
    this.mostWatchedParams = node.mostWatched
  }

  get days() {
    return this.#days.loaded
  }

  get loadingDays() {
    return this.#days.loading
  }

  get backgroundDownloadSubject() {
    return this.#days.cancelSignal
  }

  @computed get tvChannels() {
    return getShownChannels(this.listedChannels)
  }

  @computed get isReadyPrograms() {
    return this.programs.length > 0
  }

  @computed get loadingEarlyPrograms() {
    return this.loadingDays.length > 0 && Math.min(...this.loadingDays) <= Math.min(...this.days)
  }

  @computed get loadingLatePrograms() {
    return this.loadingDays.length > 0 && Math.max(...this.loadingDays) >= Math.max(...this.days)
  }

  /** Selects a channel and a day, and starts what has to load for them. */
  @action init({ currentFilter = this.filters[0], timestamp = getNow(), currentTvChannelId }: EpgMiniOptions = {}) {
    const isNewFilter = currentFilter?.id !== this.currentFilter?.id
    if (isNewFilter) {
      this.currentFilter = currentFilter
      this.isReadyTvChannel = false
      this.listedChannels = []
    }
    const day = startOfDay(timestamp)
    if (isNewFilter || currentTvChannelId !== this.currentTvChannelId || !this.#days.has(day)) {
      this.#days.reset()
      this.programs = []
      this.currentTvChannelId = currentTvChannelId ?? this.tvChannels[0]?.id
    }
    // After a failure the list is still not ready, so the next `init` tries again.
    if (!this.isReadyTvChannel)
      this.loadTvChannels(day, this.currentFilter).catch(error => console.warn(maskSecrets(error)))
    else if (!this.isReadyPrograms) this.#loadCurrentChannel(day)
  }

  /** Loads the neighbouring day when the programme is near either end of the list. */
  setProgramVisible({ id, data }: Program) {
    const position = this.programs.findIndex(program => program.id === id)
    if (position < 0) return
    const margin = featureEnabler.variation('EPG_MINI_MARGIN_FOR_PROGRAMS')
    if (position < margin) this.#loadCurrentChannel(startOfDay(data.endDate, -1))
    if (position > this.programs.length - margin)
      this.#loadCurrentChannel(this.#days.withoutHole(startOfDay(data.endDate, 1)))
  }

  /** Loaded days stay until the selection changes. */
  setProgramInvisible(_program: Program) {}

  async loadTvChannels(day: number, filter: EpgFilter | undefined) {
    const isLatest = this.#channelLoads.begin()
    const rail = await firstValue(getChannelRailV2({ channelId: assertPresence(filter).id, wSql: this.aggregatedWSQL }))
    if (!isLatest()) return
    runInAction(() => {
      this.listedChannels = toChannelList(rail?.items ?? [], this)
      this.isReadyTvChannel = true
    })
    this.#loadCurrentChannel(day)
  }

  /** `day` is local midnight. Never fails. */
  async loadPrograms(day: number, channelId: number) {
    const request = { ...toDayWindow(day), linearIdList: [channelId] }
    const isAnswered = await this.#days.load(request, { enrich: programs => addBookmarkToPlayable(programs) })
    if (isAnswered) this.startDownloadBackground(channelId, request)
  }

  /** Fills the day cache with the days and channels around a loaded day, as far as the flags ask for. */
  startDownloadBackground(channelId: number, request: EpgRequest) {
    const range = featureEnabler.variation('EPG_MINI_BACKGROUND_DOWNLOAD_CHANNELS_RANGE')
    const neighbours = findNeighbours(this.tvChannels, channelId, range)
    if (!neighbours) return
    const dayOffsets = [
      ...countUpTo(featureEnabler.variation('EPG_MINI_BACKGROUND_DOWNLOAD_DAYS_FUTURE')),
      ...countUpTo(featureEnabler.variation('EPG_MINI_BACKGROUND_DOWNLOAD_DAYS_PAST')).map(days => -days),
    ]
    const toExtraDays = (base: EpgRequest) =>
      dayOffsets.map(offset => ({ ...base, ...toDayWindow(startOfDay(base.startTime, offset)) }))
    const ofNeighbours = neighbours
      .map(({ id }) => ({ ...request, linearIdList: [id] }))
      .flatMap(sameDay => [sameDay, ...toExtraDays(sameDay)])
    this.#days.downloadInBackground(
      [...toExtraDays(request), ...ofNeighbours],
      featureEnabler.variation('EPG_MINI_BACKGROUND_DOWNLOAD_CONCURRENT'),
    )
  }

  @action resetStore() {
    this.#channelLoads.dropPending()
    this.#days.reset()
    this.isReadyTvChannel = false
    this.programs = []
    this.listedChannels = []
    this.currentTvChannelId = undefined
  }

  override dispose() {
    this.resetStore()
    super.dispose()
  }

  #loadCurrentChannel(day: number) {
    if (this.currentTvChannelId !== undefined) this.loadPrograms(day, this.currentTvChannelId)
  }
}
