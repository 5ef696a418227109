import { action, computed, observable, observableRef, runInAction, when } from 'mobx'
import { Subject } from 'rxjs'
import { getNow } from '../../../service-client/core/serviceTime'
import { EPG_DAY_LIFE_MS } from '../../catalogue/caches/epgCache'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import { CategoryStore, type TreeStore } from '../../catalogue/categories/CategoryStore'
import { createEmptyNode } from '../../catalogue/categories/createEmptyNode'
import type { Linear } from '../../catalogue/entities/Linear'
import { Program } from '../../catalogue/entities/Program'
import { ProgramPlaceholder } from '../../catalogue/entities/ProgramPlaceholder'
import { stores } from '../../container'
import { zoneDecorator } from '../../foundation/client/debugNetwork'
import { firstValue } from '../../foundation/client/firstValue'
import { UIDAPresentationTypeEnum, UIDAStructureTypeEnum } from '../../foundation/constants/categoryTree'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { getRatioByType } from '../../foundation/images/imageTypes'
import { Age, FEW_MINUTES_MS } from '../../foundation/loads/Age'
import { nameLoad } from '../../foundation/loads/nameLoad'
import { startOfDay } from '../../foundation/utils/time'
import { isMosaicSupported } from '../assembly/mosaicEvents'
import {
  getChannelsOfPlans,
  getShownChannels,
  type MostWatchedParams,
  requireChannels,
  toChannelList,
} from '../channels/channelList'
import { toOrderBatches } from '../channels/sortByOrderBatches'
import { fireCancelSignal } from './cancelSignal'
import {
  createPlaceholderSlices,
  type DaySlices,
  type EpgItem,
  findDayOf,
  joinSlices,
  keepUnchanged,
  withLoadedDay,
} from './daySlices'
import { loadChannelDay, toDayWindow } from './loadChannelDay'
import { createPlaceholderChannels } from './placeholderChannels'

/** A collection of channels that a guide page offers. */
export type EpgFilter = CategoryNode['epgProperty']['filters'][number]

/**
 * The data of one guide page. Placeholders show at once; a channel's day loads when one of its placeholders becomes
 * visible, and stops loading when the row leaves the screen. Views read each channel's `programs`.
 */
export class EpgStore extends CategoryStore {
  static moduleName = 'EpgStore'
  static transient = true
  /** The flag "EPG_HOURS_DOWNLOAD". It has no effect on loading: a slice is always a whole local day. */
  static hoursDownload = 24
  /** How many rows `preloadPrograms` loads. */
  static epgScreenLength: number | undefined
  /** The prime time of the page built last. */
  static primeTime: number | undefined

  override type = UIDAStructureTypeEnum.page
  override subtype = UIDAPresentationTypeEnum.epg
  readonly link: string
  readonly filters: EpgFilter[]
  /** Days; today counts among those forward. */
  readonly maxEpgDateBackward: number
  readonly maxEpgDateForward: number
  readonly orderBatches: readonly string[]
  /** Hour of the day. */
  readonly primeTime: number
  readonly presentFavoriteIndicator: boolean
  readonly imageRatio: string
  readonly imageOptions: { type: number; ratio?: string } | undefined
  readonly mostWatchedParams: MostWatchedParams

  @observableRef accessor currentFilter: EpgFilter | undefined
  /** When any channel's programmes last changed, in milliseconds since 1970. */
  @observable accessor lastUpdateTime = getNow()
  /** As the operator lists them, or placeholders. */
  @observableRef accessor innerTvChannels: Linear[] = []
  /** False once the channel list has loaded or failed, or the store was disposed. */
  @observable accessor expectsChannels = true

  /** By channel id. */
  readonly innerEpgData = new Map<number, DaySlices>()
  /** By channel id: the days that are loading or loaded, and how old they are. */
  readonly loadMap = new Map<number, Map<number, Age>>()
  /** By channel id and day: the cancel signals of the loads under way. */
  programsLoadSubject: Record<number, Record<number, Subject<void>>> = {}
  tvChannelsLoadSubject = new Subject<void>()
  #preloading: Promise<void> | undefined

  readonly #listName = nameLoad('channels of the guide')

  constructor(node: CategoryNode = createEmptyNode(), parent?: CategoryNode, children: TreeStore[] = []) {
    super(node, parent)
    const { epgProperty } = node
    const imageType = epgProperty.assetPresentationImageType
    this.children = children
    this.link = `/page/${this.referenceId}`
    this.filters = epgProperty.filters
    this.maxEpgDateBackward = epgProperty.maxEpgDateBackward
    this.maxEpgDateForward = epgProperty.maxEpgDateForward
    this.orderBatches = toOrderBatches(epgProperty.orderBatches)
    this.primeTime = epgProperty.primeTime
    this.presentFavoriteIndicator = node.railProperty.presentFavoriteIndicator
    this.imageRatio = epgProperty.presentationRatio
    this.imageOptions = imageType ? { type: imageType, ratio: getRatioByType(imageType) } : undefined
    this.mostWatchedParams = node.mostWatched
    EpgStore.primeTime = this.primeTime
  }

  get lastWatchedLinear() {
    return stores.lastWatchedLinearStore
  }

  get transactionStore() {
    return stores.transactionStore
  }

  /** In display order; a flag moves the channel watched last to the top. */
  @computed get tvChannels(): Linear[] {
    const channels = this.shownChannels
    const { lastWatchedLinear } = this
    if (!this.isReadyTvChannel || !lastWatchedLinear.isReady) return channels
    if (!featureEnabler.variation('PIN_LAST_WATCHED_CHANNEL_TO_THE_TOP_OF_EPG')) return channels
    const last = lastWatchedLinear.getLastLinear(lastWatchedLinear.mainHeroRail?.id)?.linear
    if (!last?.isPurchased || last.isGeoBlocked) return channels
    // The list's own entity, since loaded programmes are written to that one.
    const pinned = channels.find(({ id }) => id === last.id)
    return pinned ? [pinned, ...channels.filter(channel => channel !== pinned)] : channels
  }

  @computed get isReadyTvChannel() {
    const [first] = this.shownChannels
    return first !== undefined && !first.data.isPlaceholder
  }

  @computed private get shownChannels() {
    const channels = this.innerTvChannels
    return channels[0]?.data.isPlaceholder ? channels : getShownChannels(channels)
  }

  /** Loads the channels of the filter, unless they are shown already. */
  @action
  @errorHandling({ type: ErrorPriority.high, reads: true })
  @zoneDecorator(() => 'epg.init')
  async init({ currentFilter = this.filters[0] }: { currentFilter?: EpgFilter } = {}) {
    stores.parentalPinStore.setLastPageLink(this.referenceId)
    this.lastWatchedLinear.clearCurrentHeroRail()
    if (this.currentFilter && this.currentFilter.id === currentFilter?.id) await this.#preloading
    await this.loadFilter(currentFilter)
  }

  /** Before anybody opens the guide. A failure is told to nobody: the guide loads again when it opens. */
  async preload() {
    const loading = this.loadFilter(this.filters[0])
    this.#preloading = loading.catch(() => {})
    await loading
  }

  @action private async loadFilter(currentFilter: EpgFilter | undefined) {
    if (this.currentFilter && this.currentFilter.id === currentFilter?.id) return
    this.resetStore()
    this.currentFilter = currentFilter
    this.generatePlaceholderLinear()
    const signal = this.tvChannelsLoadSubject
    const isLatest = () => signal === this.tvChannelsLoadSubject
    try {
      await this.loadTvChannels(assertPresence(currentFilter))
    } catch (error) {
      runInAction(() => {
        if (isLatest()) this.currentFilter = undefined
      })
      throw error
    } finally {
      runInAction(() => {
        if (isLatest()) this.expectsChannels = false
      })
    }
  }

  @action generatePlaceholderLinear() {
    this.innerTvChannels = createPlaceholderChannels()
    for (const channel of this.innerTvChannels) this.setVisibleTvChannel(channel)
  }

  /** An empty collection leaves the placeholders; one without a usable channel fails. */
  async loadTvChannels(filter: EpgFilter) {
    const cancelSubject = this.tvChannelsLoadSubject
    const query = { channelId: filter.id, wSql: this.aggregatedWSQL, cancelSubject }
    const rail = await firstValue(getChannelsOfPlans(query))
    if (!rail?.items.length || cancelSubject !== this.tvChannelsLoadSubject) return
    const channels = toChannelList(rail.items, this)
    runInAction(() => {
      // A real channel may have the id of a placeholder row, and must not pass for having slices already.
      for (const { id, data } of this.innerTvChannels)
        if (data.isPlaceholder && channels.some(channel => channel.id === id)) this.innerEpgData.delete(id)
      this.innerTvChannels = channels
    })
    requireChannels(this.shownChannels)
  }

  /**
   * The operator's list has changed. The one at hand stays until the new one is there, and if that fails. Without one, an
   * open guide starts over, unless its first list is on its way.
   */
  async reloadTvChannels() {
    const { currentFilter } = this
    if (currentFilter && this.expectsChannels) return
    if (!currentFilter || !this.isReadyTvChannel) this.resetStore()
    else await stores.missingLoads.keep(this.#listName, () => this.loadTvChannels(currentFilter))
  }

  /** Gives a row its placeholders: new ones, or those of the placeholder row `takeOverId`. */
  @action
  @errorHandling({ type: ErrorPriority.low })
  setVisibleTvChannel(channel: Linear | undefined, takeOverId = -1) {
    if (!channel || this.innerEpgData.has(channel.id)) return
    if (this.innerEpgData.has(takeOverId)) {
      this.changeLinearInProgramPlaceholder(channel, takeOverId)
      this.innerEpgData.delete(takeOverId)
    } else this.setInnerData(channel, createPlaceholderSlices(channel, this.maxEpgDateBackward, this.maxEpgDateForward))
  }

  /**
   * Moves the rows' days on after midnight, and in another time zone: new days get placeholders, and those out of reach
   * are dropped. They load again if they ever return.
   */
  @action followCalendar() {
    const { maxEpgDateBackward: backward, maxEpgDateForward: forward } = this
    const firstDay = startOfDay(getNow(), -backward)
    const lastDay = startOfDay(getNow(), forward - 1)
    for (const channel of this.innerTvChannels) {
      const slices = this.innerEpgData.get(channel.id)
      if (!slices || (slices[firstDay] && slices[lastDay])) continue
      const days = createPlaceholderSlices(channel, backward, forward, slices)
      this.#cancelLoads(channel.id, day => day in days)
      const loaded = this.loadMap.get(channel.id)
      for (const day of loaded?.keys() ?? []) if (!(day in days)) loaded?.delete(day)
      this.setInnerData(channel, days)
    }
  }

  @action setInvisibleTvChannel(channel: Linear | undefined) {
    if (!channel) return
    this.#cancelLoads(channel.id)
    if (!featureEnabler.variation('REMOVE_INVISIBLE_TV_CHANNELS')) return
    this.innerEpgData.delete(channel.id)
    this.loadMap.delete(channel.id)
    channel.programs = []
  }

  @action changeLinearInProgramPlaceholder(channel: Linear, otherId: number) {
    const slices = this.innerEpgData.get(otherId) ?? {}
    for (const item of joinSlices(slices))
      if (item instanceof ProgramPlaceholder) item.data = { ...item.data, linearAssetId: channel.id }
    this.setInnerData(channel, slices)
  }

  /** Loads the day of a placeholder. A failed preload is not reported, and the day stays loadable. */
  @errorHandling({ type: ErrorPriority.medium })
  async setVisibleProgram(item: EpgItem, isPreload = false) {
    if (!(item instanceof ProgramPlaceholder) || !this.isReadyTvChannel) return
    const channel = item.linear
    if (channel) await this.loadPrograms(findDayOf(item, this.innerEpgData.get(channel.id)), channel, !isPreload)
  }

  /** Loads are cancelled by row and by day, never by cell. */
  setInvisibleProgram(_item: EpgItem) {}

  /** Cancels the loads of all other days. */
  @errorHandling({ type: ErrorPriority.medium })
  onDayChange(date: Date | number) {
    const keptDay = startOfDay(date)
    for (const channelId of this.loadMap.keys()) this.#cancelLoads(channelId, day => day === keptDay)
  }

  /** Loads today for the rows of the first screen, one after another, once the channels are there. */
  async preloadPrograms() {
    await when(() => this.isReadyTvChannel || !this.expectsChannels)
    const signal = this.tvChannelsLoadSubject
    for (const channel of this.tvChannels.slice(0, EpgStore.epgScreenLength ?? 0)) {
      if (!this.isReadyTvChannel || signal !== this.tvChannelsLoadSubject) return
      this.setVisibleTvChannel(channel)
      const firstItem = this.innerEpgData.get(channel.id)?.[startOfDay()]?.[0]
      if (firstItem) await this.setVisibleProgram(firstItem, true)
    }
  }

  /**
   * Somebody looks at a row between two moments. The operator may have corrected or completed its days meanwhile: those
   * that are too old load again, and stay until then.
   */
  lookAtPrograms(channel: Linear, from: number, to: number) {
    for (let day = startOfDay(from); day <= to; day = startOfDay(day, 1)) {
      const isLoaded = this.innerEpgData.get(channel.id)?.[day]?.[0] instanceof Program
      const days = this.loadMap.get(channel.id)
      if (!isLoaded || days?.get(day)?.isOver === false) continue
      days?.delete(day)
      void this.loadPrograms(day, channel)
    }
  }

  /** `day` is local midnight. */
  async loadPrograms(day: number, channel: Linear, rethrow = false) {
    const { id } = channel
    const days = this.loadMap.get(id) ?? new Map<number, Age>()
    if (days.has(day)) return
    this.loadMap.set(id, days.set(day, new Age(EPG_DAY_LIFE_MS)))
    const signal = new Subject<void>()
    const signals = this.programsLoadSubject[id] ?? {}
    this.programsLoadSubject[id] = signals
    signals[day] = signal
    const isCancelled = () => signals[day] !== signal

    const loadMosaicPrograms = isMosaicSupported()
    try {
      const programs = await loadChannelDay(
        { ...toDayWindow(day), linearIdList: [id], loadMosaicPrograms },
        this,
        signal,
      )
      if (isCancelled()) return
      // Without slices there is nowhere to store the day, so it has to stay loadable.
      if (!programs || !this.innerEpgData.has(id)) days.delete(day)
      else if (programs.length) this.updateInnerEpgData(programs, day, channel)
    } catch (error) {
      if (isCancelled()) return
      // An earlier answer stays, and is asked for again after a while.
      if (this.innerEpgData.get(id)?.[day]?.[0] instanceof Program) days.set(day, new Age(FEW_MINUTES_MS))
      else this.failDay(day, channel)
      if (rethrow) throw error
    } finally {
      if (!isCancelled()) delete signals[day]
    }
  }

  @action failDay(day: number, { id }: Linear) {
    this.loadMap.get(id)?.delete(day)
    for (const item of this.innerEpgData.get(id)?.[day] ?? [])
      if (item instanceof ProgramPlaceholder) item.hasFailed = true
  }

  updateInnerEpgData(programs: Program[], day: number, channel: Linear) {
    const slices = this.innerEpgData.get(channel.id)
    if (!slices) return
    const updated = withLoadedDay(slices, day, keepUnchanged(programs, channel.programs), channel)
    const items = joinSlices(updated)
    const isAsBefore =
      items.length === channel.programs.length && items.every((item, i) => item === channel.programs[i])
    // Nothing is drawn again then.
    if (isAsBefore) this.innerEpgData.set(channel.id, updated)
    else this.setInnerData(channel, updated)
  }

  @action setInnerData(channel: Linear, slices: DaySlices) {
    this.innerEpgData.set(channel.id, { ...slices })
    channel.programs = this.getPrograms(channel)
    this.lastUpdateTime = getNow()
  }

  getPrograms(channel: Linear) {
    return joinSlices(this.innerEpgData.get(channel.id))
  }

  @action resetStore() {
    stores.missingLoads.drop(this.#listName)
    fireCancelSignal(this.tvChannelsLoadSubject)
    this.tvChannelsLoadSubject = new Subject()
    for (const channelId of this.loadMap.keys()) this.#cancelLoads(channelId)
    // The entities belong to the repository and outlive this store.
    for (const channel of this.innerTvChannels) if (this.innerEpgData.has(channel.id)) channel.programs = []
    this.programsLoadSubject = {}
    this.loadMap.clear()
    this.innerEpgData.clear()
    this.innerTvChannels = []
    this.currentFilter = undefined
    this.expectsChannels = true
  }

  override dispose() {
    runInAction(() => {
      this.resetStore()
      this.expectsChannels = false
    })
    super.dispose()
  }

  /** The cancelled days are loadable again at once. */
  #cancelLoads(channelId: number, isKept: (day: number) => boolean = () => false) {
    const signals = this.programsLoadSubject[channelId] ?? {}
    for (const [key, signal] of Object.entries(signals)) {
      const day = Number(key)
      if (isKept(day)) continue
      delete signals[day]
      this.loadMap.get(channelId)?.delete(day)
      fireCancelSignal(signal)
    }
  }
}
