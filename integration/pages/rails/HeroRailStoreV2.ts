import { action, computed, type IReactionDisposer, reaction } from 'mobx'
import { getNow } from '../../../service-client/core/serviceTime'
import { RevudaRuleType } from '../../../service-client/types/rules'
import type { NormalizedProgram } from '../../catalogue/assets/assetToProgram'
import type { Entity } from '../../catalogue/entities/Entity'
import { Linear } from '../../catalogue/entities/Linear'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import { UIDAPresentationTypeEnum } from '../../foundation/constants/categoryTree'
import { HOUR_MS } from '../../foundation/constants/durations'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { Age } from '../../foundation/loads/Age'
import { nameLoad } from '../../foundation/loads/nameLoad'
import { getShownTime } from '../../foundation/utils/shownTime'
import { addCurrentProgramToLinear, mapLinearsToCurrentQelPrograms } from '../../viewing/assembly/currentPrograms'
import { isMosaicSupported } from '../../viewing/assembly/mosaicEvents'
import { getChannelsOfPlans, getShownChannels, toChannelList } from '../../viewing/channels/channelList'
import { epgArgsToWsql } from '../../viewing/liveTv/epgQueries'
import { loadPrograms } from '../../viewing/liveTv/loadPrograms'
import type { RailData } from './PagedRailStore'
import { RailStoreV2 } from './RailStoreV2'
import { inBackground, LOW_PRIORITY_LOAD } from './railFailures'

/** How long after a programme's end the next one is requested. */
const PROGRAM_END_DELAY_MS = 5000
/** Most programmes end at once on all devices, so only the first card's next one is requested without a further wait. */
const LONGEST_SPREAD_MS = 25_000

const GUIDE_MS = 8 * HOUR_MS
/** Eight hours of a dozen channels. */
const GUIDE_PAGE_SIZE = 250

const addCurrentPrograms = async (linears: Linear[], fillGaps = false) => {
  if (linears.length === 0) return
  await addCurrentProgramToLinear(linears, getNow(), fillGaps, isMosaicSupported(), true)
}

/** Live channels with their current programmes; the channel last watched from this rail comes first. */
export class HeroRailStoreV2 extends RailStoreV2 {
  static override moduleName = 'HeroRailStoreV2'
  /** Set at start from the flag of the same name. */
  static PERFORMANCE_LAST_WATCHED = true

  override subtype: string = UIDAPresentationTypeEnum.hero
  override _removeInvisible = false
  /** The programmes keep themselves current, and a reset would interrupt the inline player. */
  protected override readonly age = new Age(Number.POSITIVE_INFINITY)
  presentCurrentPrograms =
    this.categoryTree.railProperty.presentCurrentPrograms !== false &&
    Boolean(this.categoryTree.railProperty.programRefreshFrequency)
  /** Seconds. */
  programRefreshFrequency = this.presentCurrentPrograms ? this.categoryTree.railProperty.programRefreshFrequency : 0
  orderBatches = this.categoryTree.epgProperty.orderBatches?.length
    ? this.categoryTree.epgProperty.orderBatches
    : ['lcn']
  channelPresentationImageType = this.categoryTree.railProperty.channelPresentationImageType || '16x9'
  mostWatchedParams = this.categoryTree.mostWatched

  interval: ReturnType<typeof setInterval> | undefined
  followFirstProgramTimer: ReturnType<typeof setTimeout> | undefined
  followFirstProgramDisposer: IReactionDisposer | undefined

  private readonly programsLoadName = nameLoad(`programmes of rail "${this.name}"`)
  private readonly spreadMs = Math.floor(Math.random() * LONGEST_SPREAD_MS)
  /** The ends after which the next programme was requested. If it still shows then, the service has nothing newer. */
  private readonly followedEnds = new WeakMap<Linear, number>()

  get lastWatchedLinear() {
    return stores.lastWatchedLinearStore
  }

  get transactionStore() {
    return stores.transactionStore
  }

  @computed override get items(): Linear[] {
    const linears = this.shownItems.filter(item => item instanceof Linear)
    if (!HeroRailStoreV2.PERFORMANCE_LAST_WATCHED) return linears
    if (!this.lastWatchedLinear.isReady || linears.length === 0) return []
    const last = this.lastWatched?.linear
    if (!last?.isPurchased || last.getRuleByType(RevudaRuleType.geo)) return linears
    return [last, ...linears.filter(({ id }) => id !== last.id)]
  }

  /** With the flag off, the last-watched store never becomes ready. */
  override get isReady() {
    return this._isReady && (!HeroRailStoreV2.PERFORMANCE_LAST_WATCHED || this.lastWatchedLinear.isReady)
  }

  get lastWatchedSubLinearExternalId() {
    return this.lastWatched?.subLinearExternalId
  }

  get lastWatchedSubProgramExternalId() {
    return this.lastWatched?.subProgramExternalId
  }

  get channelImageType() {
    return this.channelPresentationImageType
  }

  private get lastWatched() {
    return this.lastWatchedLinear.getLastLinear(this.id)
  }

  async updatePrograms() {
    await addCurrentPrograms(this.items)
  }

  /** With `skipFollow`, for preloading, the rail doesn't become the current one and starts no timers. */
  @errorHandling(LOW_PRIORITY_LOAD)
  override async init(skipFollow = false) {
    if (!skipFollow) {
      this.lastWatchedLinear.setCurrentHeroRail(this.id)
      this.followPrograms()
    }
    await super.init()
  }

  /** Loads all channels at once. */
  async getData(): Promise<RailData | undefined> {
    const isCurrent = this.untilReset()
    const { aggregatedWSQL: wSql, channels, groupBy } = this
    const page = await this.request(getChannelsOfPlans({ channelId: channels[0], wSql, groupBy }))
    if (!page || !isCurrent()) return undefined

    const linears = this.setChannels(page.items)
    const usesLastWatched = HeroRailStoreV2.PERFORMANCE_LAST_WATCHED && this.lastWatchedLinear.isReady
    const last = usesLastWatched && this.lastWatched?.linear
    if (last) await addCurrentProgramToLinear([last], getNow(), false, isMosaicSupported())
    return { items: this.items, totalCount: linears.length, newItems: linears }
  }

  override async getAdditionData(items: Entity[]) {
    await addCurrentPrograms(items.filter(item => item instanceof Linear))
  }

  override async restoreAdditionData() {}

  /** Sets the timer anew with each minute, because it stands still during a standby, and with each new programme. */
  followFirstProgram() {
    if (!featureEnabler.variation('PERFORMANCE_FOLLOW_FIRST_PROGRAM_HERO')) return
    this.disposeFollowFirstProgramReaction()
    this.followFirstProgramDisposer = reaction(
      () => [getShownTime(), ...this.items.map(({ currentProgram }) => currentProgram?.data.endDate)].join(),
      () => this.scheduleNextProgram(),
    )
  }

  unFollowFirstProgram() {
    clearTimeout(this.followFirstProgramTimer)
    this.followFirstProgramTimer = undefined
  }

  disposeFollowFirstProgramReaction() {
    this.followFirstProgramDisposer?.()
    this.followFirstProgramDisposer = undefined
  }

  followPrograms() {
    this.unFollowPrograms()
    if (!this.programRefreshFrequency || !this.presentCurrentPrograms) return
    this.interval = setInterval(() => inBackground(this.updatePrograms()), this.programRefreshFrequency * 1000)
    this.followFirstProgram()
    this.scheduleNextProgram()
  }

  /**
   * For a box that nobody touches: the guide of the coming hours, in one request, stands in for one every few minutes and
   * one at each programme's end. `followPrograms` ends it.
   */
  followGuide() {
    this.unFollowPrograms()
    const linears = [...this.items]
    if (!this.presentCurrentPrograms || linears.length === 0) return
    let programs: NormalizedProgram[] = []
    const age = new Age(GUIDE_MS)
    const show = () => {
      const now = getNow()
      const onAir = programs.filter(({ startDate, endDate }) => startDate <= now && now < endDate)
      if (programs.length > 0) mapLinearsToCurrentQelPrograms(linears, onAir)
    }
    const load = async () => {
      const startTime = getNow()
      const request = { startTime, endTime: startTime + GUIDE_MS, linearIdList: linears.map(({ id }) => id) }
      programs = (await firstValue(loadPrograms(epgArgsToWsql(request), request, GUIDE_PAGE_SIZE))) ?? []
      show()
    }
    const ask = () => {
      age.begin()
      void stores.missingLoads.keep(this.programsLoadName, load)
    }
    ask()
    this.followFirstProgramDisposer = reaction(getShownTime, () => (age.isOver ? ask() : show()))
  }

  unFollowPrograms() {
    clearInterval(this.interval)
    this.interval = undefined
    this.unFollowFirstProgram()
    this.disposeFollowFirstProgramReaction()
    stores.missingLoads.drop(this.programsLoadName)
  }

  /** Restarts the timers that `onInvisible` has stopped, and catches up on the programmes. */
  override onVisible() {
    if (this.interval !== undefined || !this.presentCurrentPrograms) return
    this.followPrograms()
    inBackground(this.updatePrograms())
  }

  override onInvisible() {
    super.onInvisible()
    this.unFollowPrograms()
  }

  override dispose() {
    this.unFollowPrograms()
    super.dispose()
  }

  @action private setChannels(items: readonly { id?: number }[]) {
    const linears = getShownChannels(toChannelList(items, this)).slice(0, this.variableItemsLimit)
    this.innerItems = linears
    return linears
  }

  /** When the programme after the one on the card is to be requested. */
  private getNextProgramTime(linear: Linear) {
    const endDate = linear.currentProgram?.data.endDate
    if (!endDate || this.followedEnds.get(linear) === endDate) return Number.POSITIVE_INFINITY
    return endDate + PROGRAM_END_DELAY_MS + (linear === this.items[0] ? 0 : this.spreadMs)
  }

  private scheduleNextProgram() {
    this.unFollowFirstProgram()
    const time = Math.min(...this.items.map(linear => this.getNextProgramTime(linear)))
    if (!Number.isFinite(time)) return
    this.followFirstProgramTimer = setTimeout(() => this.loadNextPrograms(), Math.max(0, time - getNow()))
  }

  private loadNextPrograms() {
    const [first] = this.items
    const ended = this.items.filter(linear => this.getNextProgramTime(linear) <= getNow())
    for (const linear of ended) this.followedEnds.set(linear, linear.currentProgram?.data.endDate ?? 0)
    void stores.missingLoads.keep(this.programsLoadName, () =>
      Promise.all([
        addCurrentPrograms(
          ended.filter(linear => linear === first),
          true,
        ),
        addCurrentPrograms(ended.filter(linear => linear !== first)),
      ]),
    )
  }
}
