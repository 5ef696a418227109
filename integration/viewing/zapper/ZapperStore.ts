import { action, computed, observable, observableRef, runInAction } from 'mobx'
import { getNow } from '../../../service-client/core/serviceTime'
import { getAssetByIdOrExternalId } from '../../catalogue/assets/getAssetById'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import type { UiDesignElements } from '../../catalogue/categories/designElements'
import { Linear } from '../../catalogue/entities/Linear'
import { Program } from '../../catalogue/entities/Program'
import { VodAsset } from '../../catalogue/entities/VodAsset'
import { stores } from '../../container'
import { zoneDecorator } from '../../foundation/client/debugNetwork'
import { firstValue } from '../../foundation/client/firstValue'
import { UIDAPresentationTypeEnum, UIDAStructureTypeEnum } from '../../foundation/constants/categoryTree'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { nameLoad } from '../../foundation/loads/nameLoad'
import { LatestCall } from '../../foundation/utils/LatestCall'
import { getMidday, startOfDay } from '../../foundation/utils/time'
import { isMosaicSupported } from '../assembly/mosaicEvents'
import {
  getChannelsOfPlans,
  getShownChannels,
  type MostWatchedParams,
  requireChannels,
  toChannelList,
} from '../channels/channelList'
import { toOrderBatches } from '../channels/sortByOrderBatches'
import { ChannelDays } from '../guide/ChannelDays'
import { findNeighbours } from '../guide/findNeighbours'
import { toDayWindow } from '../guide/loadChannelDay'
import type { EpgRequest } from '../liveTv/EpgRequest'
import { PlayoutStoreV2Type } from '../playout/PlayoutParams'

export interface ZapperOptions {
  /** A moment of the day to load, in milliseconds since 1970. */
  timestamp?: number
  currentTvChannelId?: number
  /** Selects the programme's channel. */
  currentProgram?: Program
  /** False loads the channel list only. */
  shouldLoadPrograms?: boolean
}

/** Attaches the programme that a mosaic stands for as `permanentProgram`, and gives the id of its channel. */
const findSourceChannelId = async (mosaic: Program, externalId: string) => {
  const asset = await firstValue(getAssetByIdOrExternalId({ externalId }))
  const source = asset && 'mosaicInfo' in asset ? asset : undefined
  mosaic.data.permanentProgram = source
  return source?.linearAssetId
}

/** 0 when nothing with a channel number plays. */
const getPlayingChannelNumber = () => {
  const asset = stores.playoutStore.currentAsset
  if (asset instanceof Linear) return asset.data.channelNumber || 0
  if (asset instanceof Program) return asset.linear?.data.channelNumber || 0
  return (asset instanceof VodAsset && stores.lastWatchedLinearStore.lastLinear?.data.channelNumber) || 0
}

const playChannel = (channel: Linear) =>
  stores.playoutStore.init({
    playableAsset: channel,
    type: PlayoutStoreV2Type.LIVE,
    saveLastWatched: true,
    autoplayNextProgram: true,
    mosaic: { loadFirstSubStream: true },
  })

/** The channels to zap through and the programmes of the selected one. Also switches the playout between them. */
export class ZapperStore {
  static moduleName = 'ZapperStore'

  readonly type = UIDAStructureTypeEnum.widget
  readonly subtype = UIDAPresentationTypeEnum.zapper
  readonly collectionId: number | undefined
  readonly aggregatedWSQL: string
  readonly uiDesignElements: UiDesignElements
  readonly imageRatio: string
  /** Days; today counts among those forward. */
  readonly maxEpgDateBackward: number
  readonly maxEpgDateForward: number
  readonly orderBatches: readonly string[]
  readonly mostWatchedParams: MostWatchedParams

  /** As the operator lists them. */
  @observableRef private accessor listedChannels: Linear[] = []
  /** Earliest first. While `isReadyPrograms` is false they are still those of the previous selection. */
  @observableRef accessor programs: Program[] = []
  @observable accessor currentTvChannelId: number | undefined
  /** The channel list is loaded and has not expired. */
  @observable accessor isReadyTvChannel = false
  /** The list has been loaded, and the household may watch nothing of it. */
  @observable accessor hasNoChannels = false
  @observable accessor isReadyPrograms = false
  @observable accessor shouldLoadPrograms = true
  /** When the channel list was loaded, in milliseconds since 1970. */
  lastUpdateTime: number | undefined

  readonly #days: ChannelDays = new ChannelDays(this)
  readonly #listName = nameLoad('channels to zap through')
  readonly #inits = new LatestCall()
  readonly #channelLoads = new LatestCall()

  constructor(node: CategoryNode) {
    const { epgProperty } = node
    this.collectionId = node.channels[0]
    this.aggregatedWSQL = node.aggregatedWSQL
    this.uiDesignElements = node.uiDesignElements
    this.imageRatio = epgProperty.presentationRatio
    this.maxEpgDateBackward = epgProperty.maxEpgDateBackward
    this.maxEpgDateForward = epgProperty.maxEpgDateForward
    this.orderBatches = toOrderBatches(epgProperty.orderBatches)
    this.mostWatchedParams = node.mostWatched
  }

  @computed get tvChannels(): Linear[] {
    return getShownChannels(this.listedChannels)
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

  /** Selects a channel (the first, when none is given) and a day. Does not wait for the loads that it starts. */
  @action
  @errorHandling({ type: ErrorPriority.medium })
  @zoneDecorator(() => 'zapper.init')
  async init(options: ZapperOptions = {}) {
    const { timestamp = getNow(), currentTvChannelId, currentProgram, shouldLoadPrograms = true } = options
    const isLatest = this.#inits.begin()
    this.shouldLoadPrograms = shouldLoadPrograms
    const sourceId = currentProgram?.data.mosaicInfo.sourceProgramExternalId
    const channelId = sourceId
      ? await findSourceChannelId(currentProgram, sourceId)
      : (currentTvChannelId ?? currentProgram?.data.linearAssetId)
    if (isLatest()) this.select(channelId, startOfDay(timestamp))
  }

  /** Loads the neighbouring day when the programme is near either end of the list. */
  @errorHandling({ type: ErrorPriority.low })
  setVisibleProgram({ id, data: { startDate, endDate } }: Program) {
    const position = this.programs.findIndex(program => program.id === id)
    // Until the selected day is there, the list is the previous selection's and says nothing about this one's ends.
    if (position < 0 || !this.isReadyPrograms) return
    const margin = featureEnabler.variation('ZAPPER_MARGIN_FOR_PROGRAMS')
    if (position < margin) this.#loadCurrentChannel(startOfDay(endDate, -1))
    if (position <= this.programs.length - margin) return
    // A programme that runs from the evening into the morning already ends on the day to load.
    const dayOffset = getMidday(startDate) === getMidday(endDate) ? 1 : 0
    this.#loadCurrentChannel(this.#days.withoutHole(startOfDay(endDate, dayOffset)))
  }

  /** Loaded days stay until the selection changes. */
  setInvisibleProgram(_program: Program) {}

  /** How many digits the highest channel number has; 0 without channels. */
  @computed get channelNumberLength(): number {
    const highest = Math.max(0, ...this.tvChannels.map(({ data }) => data.channelNumber ?? 0))
    return highest ? String(highest).length : 0
  }

  @errorHandling({ type: ErrorPriority.medium })
  findChannelByChannelNumber(channelNumber: number) {
    return this.tvChannels.find(({ data }) => data.channelNumber === channelNumber)
  }

  @errorHandling({ type: ErrorPriority.medium })
  async switchChannelByChannelNumber(channelNumber: number) {
    const channel = this.findChannelByChannelNumber(channelNumber)
    if (!channel) return
    stores.playoutStore.openByDigitWizard()
    await playChannel(channel)
  }

  /** Plays the next (+1) or previous (-1) channel and resolves with it. */
  @action
  @errorHandling({ type: ErrorPriority.medium })
  async switchChannel(step: number) {
    const channel = this.getNextPrevChannel(getPlayingChannelNumber(), step)
    if (!channel) return undefined
    if (channel.id !== this.currentTvChannelId) this.#resetSelection(channel.id)
    await playChannel(channel)
    return channel
  }

  /** Steps by channel number, over gaps in the numbering and around both ends. */
  getNextPrevChannel(channelNumber: number, step: number): Linear | undefined {
    const channels = this.tvChannels
    const target = channelNumber + step
    const [first] = channels
    const last = channels.at(-1)
    if (!last) return undefined
    if (step > 0)
      return target > last.data.channelNumber ? first : channels.find(({ data }) => data.channelNumber >= target)
    if (step < 0 && target === 0) return last
    const below = channels.filter(({ data }) => data.channelNumber <= target).at(-1)
    return below ?? (channels.some(({ data }) => data.channelNumber === channelNumber) ? last : first)
  }

  /** Then starts loading the current channel's `day`. */
  @errorHandling({ type: ErrorPriority.high })
  async loadTvChannels(day: number) {
    if (await this.#loadChannels()) this.#loadCurrentChannel(day)
  }

  /** The operator's list has changed. The one at hand stays until the new one is there, and if that fails. */
  async reloadTvChannels() {
    if (this.isReadyTvChannel) await stores.missingLoads.keep(this.#listName, () => this.#loadChannels())
  }

  /** `day` is local midnight. Never fails. */
  async loadPrograms(day: number, channelId: number) {
    if (!this.shouldLoadPrograms) return
    const loadMosaicPrograms = isMosaicSupported()
    const request = { ...toDayWindow(day), linearIdList: [channelId], loadMosaicPrograms }
    const onStored = () => {
      this.isReadyPrograms = true
    }
    if (await this.#days.load(request, { onStored })) this.startDownloadBackground(channelId, request)
  }

  /** Fills the day cache with the loaded day and today for neighbouring channels, as far as the flag asks for. */
  startDownloadBackground(channelId: number, request: EpgRequest) {
    const range = featureEnabler.variation('ZAPPER_BACKGROUND_DOWNLOAD_CHANNELS_RANGE')
    const today = startOfDay()
    const days = request.startTime === today ? [request] : [request, { ...request, ...toDayWindow(today) }]
    const neighbours = findNeighbours(this.tvChannels, channelId, range) ?? []
    this.#days.downloadInBackground(
      neighbours.flatMap(({ id }) => days.map(day => ({ ...day, linearIdList: [id] }))),
      featureEnabler.variation('ZAPPER_BACKGROUND_DOWNLOAD_CONCURRENT'),
    )
  }

  @action resetStore() {
    stores.missingLoads.drop(this.#listName)
    this.#inits.dropPending()
    this.#channelLoads.dropPending()
    this.#days.reset()
    this.isReadyTvChannel = false
    this.programs = []
    this.listedChannels = []
    this.currentTvChannelId = undefined
  }

  dispose() {
    this.resetStore()
  }

  @action private select(channelId: number | undefined, day: number) {
    stores.lastWatchedLinearStore.clearCurrentHeroRail()
    if (channelId === undefined || channelId !== this.currentTvChannelId || !this.#days.has(day) || this.#days.areOver)
      this.#resetSelection(channelId ?? this.tvChannels[0]?.id)
    const listLifeMs = featureEnabler.variation('persistCachingTtl')
    if (this.lastUpdateTime && getNow() > this.lastUpdateTime + listLifeMs) this.isReadyTvChannel = false
    // Without its list the channel keys do nothing.
    if (!this.isReadyTvChannel) void stores.missingLoads.keep(this.#listName, () => this.loadTvChannels(day))
    else if (!this.isReadyPrograms) this.#loadCurrentChannel(day)
  }

  /** False when a newer call has taken over. */
  async #loadChannels() {
    const isLatest = this.#channelLoads.begin()
    const query = { channelId: this.collectionId, wSql: this.aggregatedWSQL }
    const rail = await firstValue(getChannelsOfPlans(query)).catch(error => {
      if (isLatest()) throw error
    })
    if (!isLatest()) return false
    runInAction(() => {
      this.listedChannels = toChannelList(rail?.items ?? [], this)
      this.currentTvChannelId ??= this.tvChannels[0]?.id
      this.isReadyTvChannel = this.tvChannels.length > 0
      this.hasNoChannels = !this.isReadyTvChannel
    })
    requireChannels(this.tvChannels)
    this.lastUpdateTime = getNow()
    return true
  }

  #resetSelection(channelId: number | undefined) {
    this.#days.reset()
    this.isReadyPrograms = false
    this.currentTvChannelId = channelId
  }

  #loadCurrentChannel(day: number) {
    if (this.currentTvChannelId !== undefined) this.loadPrograms(day, this.currentTvChannelId)
  }
}
