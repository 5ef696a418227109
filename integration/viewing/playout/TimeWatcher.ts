import { action, actionBound, observable, runInAction } from 'mobx'
import { getNow } from '../../../service-client/core/serviceTime'
import type { Playable } from '../../catalogue/entities/Entity'
import { Linear } from '../../catalogue/entities/Linear'
import { Program } from '../../catalogue/entities/Program'
import { ProgramStateV2 } from '../../catalogue/entities/ProgramStateV2'
import { type Stores, stores } from '../../container'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { insist } from '../../foundation/loads/insist'
import { isDateNumber } from '../../foundation/utils/time'
import { type BingeOptions, BingeWatchingRepository } from './BingeWatchingRepository'
import { isEqualByKeys } from './isEqualByKeys'
import { loadPlayingDay } from './loadPlayingDay'
import {
  findSourceLinearId,
  getFirstPicture,
  isRegularProgram,
  MosaicSwitcher,
  TIME_TO_NEXT_PROGRAM,
} from './MosaicSwitcher'
import { type PlayoutParams, PlayoutStoreV2Type } from './PlayoutParams'
import {
  addDataToPlayoutLinear,
  findProgramByExternalId,
  getFutureProgram,
  getLinear,
  isMosaicProgram,
} from './playoutData'

/** By how many seconds the last reported position may fall short of a catch-up programme's length. */
export const PLAYER_INTERVAL = 0.1

const BOUNDARY_KEYS = ['type', 'autoplayNextProgram', 'saveLastWatched', 'liveTimestamp', 'loadMosaic'] as const

const isSameBoundary = (known: PlayoutParams | undefined, params: PlayoutParams) =>
  known !== undefined &&
  known.externalId === params.externalId &&
  known.playableAsset === params.playableAsset &&
  isEqualByKeys(known, params, BOUNDARY_KEYS)

/** The programme that plays after a catch-up programme: of a mosaic its first picture, after one the source channel's. */
const findFollowingProgram = async (current: Program, moment: number, keepMosaicProgram: boolean) => {
  let next = await getFutureProgram(current.linearId, moment, keepMosaicProgram, true)
  const picture = next && getFirstPicture(next)
  if (picture) next = await findProgramByExternalId(picture.programExternalId)
  const sourceLinearId = !next || isRegularProgram(next) ? await findSourceLinearId(current) : undefined
  return sourceLinearId ? getFutureProgram(sourceLinearId, moment, false, true) : next
}

/** A position this far past the programme's end means that the device has slept, or that its clock was set. */
const CLOCK_JUMP_MS = 60_000

/** How long a running channel keeps its last programme while the guide fails. Then nobody knows what it shows. */
const GUIDE_PATIENCE_MS = 60_000

/** After a jump of the clock the channel goes straight to the present, not through every programme in between. */
const getMomentAfter = ({ data: { startDate, endDate } }: Program, position: number) => {
  const watched = Math.min(startDate + position * 1000, getNow())
  return watched - endDate > CLOCK_JUMP_MS ? watched : endDate + TIME_TO_NEXT_PROGRAM
}

const hasCatchUp = ({ data, catchupAvailableTime = Number.POSITIVE_INFINITY }: Program) =>
  data.enableCatchUp && catchupAvailableTime >= getNow()

/** Follows the player's position and moves the playout on to the next programme or episode. Positions are seconds. */
export class TimeWatcher extends MosaicSwitcher {
  static moduleName = 'TimeWatcher'

  /** A next programme or episode is being started. */
  @observable accessor loadingNextProgram = false
  /** The series page follows the episode instead of a next one. */
  @observable accessor showSeriesPage = false
  @observable accessor smartNextEpisode = false
  @observable accessor autoNextEpisode = false
  /** The position from which the next-episode button shows. */
  @observable accessor showNextButtonTime: number | undefined
  @observable accessor showNextButtonDuration: number | undefined

  bingeWatchingRepository: BingeWatchingRepository | undefined
  nextEpisode: number | undefined
  /** The parameters of the last programme boundary that was crossed successfully. */
  lastPlayoutParams: PlayoutParams | undefined

  private isCrossingBoundary = false

  get lastWatchedLinear(): Stores['lastWatchedLinearStore'] {
    return stores.lastWatchedLinearStore
  }

  async init() {
    this.bingeWatchingRepository = new BingeWatchingRepository(assertPresence(this.dms))
    this.setNextProgramMosaicLoadTime()
    this.retryPause.reset()
    await this.initBingeWatching()
    this.nextEpisode = undefined
  }

  /** Call at every tick of the player. On a channel, position and duration are those of its current programme. */
  @actionBound
  async setCurrentTime(position: number, duration: number, options?: BingeOptions): Promise<void> {
    const { type, autoplayNextProgram, isMaxiPlayer, isOpening } = this.playoutStore
    // The position belongs to the asset that is being left; moving that one on would replace the viewer's request.
    if (isOpening) return
    this.dropOutdatedSwitch()
    if (type === PlayoutStoreV2Type.LIVE) await this.followLive(position, duration)
    else if (type === PlayoutStoreV2Type.CATCHUP && autoplayNextProgram) await this.followCatchUp(position, duration)
    else if (type === PlayoutStoreV2Type.START_OVER) await this.followStartOver(position)
    else if (type === PlayoutStoreV2Type.VOD && !isMaxiPlayer)
      await this.startNextBingeWatching(position, duration, options)
  }

  /**
   * Plays what the channel showed at the moment (milliseconds since 1970), after a catch-up or start-over programme.
   * The picture has ended, so a failed request is repeated at once.
   */
  @errorHandling({ type: ErrorPriority.high, reads: true })
  async startNextProgram(moment: number, linearId: number | undefined): Promise<void> {
    const store = this.playoutStore
    const current = store.currentAsset
    if (this.loadingNextProgram || !linearId || !(current instanceof Program)) return
    const isSamePlayout = this.followPlayout()
    await this.whileLoadingNext(async () => {
      const next = await insist(() => findFollowingProgram(current, moment, this.isMosaicEnabled))
      if (!isSamePlayout()) return
      const isNextOver = next?.programState === ProgramStateV2.PAST
      const isNextOnlyLive = !isNextOver && next?.data.enableStartOver === false && hasCatchUp(next)
      if (next && hasCatchUp(next) && !isNextOnlyLive)
        await this.openNext({
          id: next.id,
          type: isNextOver ? PlayoutStoreV2Type.CATCHUP : PlayoutStoreV2Type.START_OVER,
          autoplayNextProgram: store.autoplayNextProgram,
          saveLastWatched: false,
          loadMosaic: !this.isNeedToSwitchStream,
        })
      else if (isNextOnlyLive || store.isStartOver || store.isMaxiPlayer)
        await this.openNext({
          id: linearId,
          type: PlayoutStoreV2Type.LIVE,
          autoplayNextProgram: false,
          saveLastWatched: false,
        })
      else this.goBack()
    })
  }

  /** In the inline player a channel follows a recording or a film. */
  async onStreamEnd(): Promise<void> {
    const id = this.playoutStore.isMaxiPlayer ? this.getFollowingLinearId() : undefined
    if (id) await this.playoutStore.init({ id, type: PlayoutStoreV2Type.LIVE, mosaic: { loadFirstSubStream: true } })
  }

  /** On a channel this is the playing channel itself, whose `currentProgram` becomes the next programme. */
  async getNextAssetToPlay(): Promise<Playable | null> {
    const { type, currentAsset: asset } = this.playoutStore
    const end = this.playoutStore.getCurrentProgram()?.data.endDate
    const afterEnd = end ? end + TIME_TO_NEXT_PROGRAM : getNow()
    if (type === PlayoutStoreV2Type.LIVE && asset instanceof Linear)
      return addDataToPlayoutLinear(asset, afterEnd, this.isMosaicEnabled)
    if ((type === PlayoutStoreV2Type.CATCHUP || type === PlayoutStoreV2Type.START_OVER) && asset instanceof Program)
      return (await getFutureProgram(asset.linearId, afterEnd)) ?? null
    const linearId = this.getFollowingLinearId()
    return linearId ? getLinear(linearId, this.isMosaicEnabled) : null
  }

  /** Ends the playout, which makes the player leave. */
  @actionBound
  goBack() {
    this.playoutStore.reset()
  }

  /** Sets the next-episode flags for the current asset. */
  @action
  async initBingeWatching() {
    const rules = assertPresence(this.bingeWatchingRepository)
    const asset = this.playoutStore.currentAsset
    if (!asset) return
    this.showSeriesPage = rules.returnSeriesPage(asset)
    if (this.showSeriesPage) return
    this.smartNextEpisode = rules.smartNextEpisode(asset)
    this.autoNextEpisode = rules.autoNextEpisode(asset)
    this.showNextButtonDuration = rules.showNextButtonDuration
  }

  @action
  async startNextBingeWatching(position: number, duration: number, options: BingeOptions = {}) {
    const rules = assertPresence(this.bingeWatchingRepository)
    const asset = this.playoutStore.currentAsset
    if (!asset?.data.metas.SeriesID || options.timerInProgress || this.loadingNextProgram || this.showSeriesPage) return
    this.showNextButtonTime = rules.showNextButtonTime(asset, duration)
    if (!rules.startTime(asset, position, duration, options)) return
    const isSamePlayout = this.followPlayout()
    await this.whileLoadingNext(async () => {
      const id = this.nextEpisode ?? (await rules.getNextEpisode(asset, duration))
      if (!isSamePlayout()) return
      if (id && id !== asset.id) {
        this.nextEpisode = id
        await this.openNext({ id, type: PlayoutStoreV2Type.VOD, autoplayNextProgram: true })
        await this.initBingeWatching()
      } else {
        runInAction(() => {
          this.showSeriesPage = true
        })
      }
      this.nextEpisode = undefined
    })
  }

  @action
  forgetHousehold() {
    this.dropSwitch()
    this.lastPlayoutParams = undefined
    this.nextEpisode = undefined
    this.showSeriesPage = false
    this.smartNextEpisode = false
    this.autoNextEpisode = false
    this.showNextButtonTime = undefined
    this.showNextButtonDuration = undefined
  }

  private async followLive(position: number, duration: number) {
    const isSamePlayout = this.followPlayout()
    const program = this.playoutStore.getCurrentProgram()
    if (!program) return
    // After a jump of the clock the player may once more report its position in the programme from before.
    if ((position - duration) * 1000 > CLOCK_JUMP_MS && getNow() < program.data.endDate) return
    // The clock was ahead and has been set right, so the programme is still to come.
    if (program.data.startDate - getNow() > CLOCK_JUMP_MS) {
      if (!this.retryPause.isOn) await this.moveTo(getNow(), program)
      return
    }
    const expectedEnd = program.data.endDate + (duration - position) * 1000
    // Without a regular programme to switch to, a mosaic ends like any other programme.
    const isLeavingMosaic = () =>
      this.isNeedToSwitchStream && this.currentPermanentProgram !== undefined && isMosaicProgram(program.data)

    if (getNow() >= expectedEnd - this.nextProgramMosaicLoadTime) {
      if (this.retryPause.isOn) return
      const isOver = getNow() >= expectedEnd
      this.startNextProgramLoad(program)
      if (isOver || isLeavingMosaic()) await this.scheduleNextProgramSwitch()
      // An earlier tick, or the viewer, may have moved on meanwhile.
      if (!isSamePlayout() || this.playoutStore.getCurrentProgram() !== program) return
      if (isOver && !isLeavingMosaic() && !(await this.moveTo(getMomentAfter(program, position), program))) return
    }

    const current = this.playoutStore.getCurrentProgram()?.data
    if (!current?.startDate || !isSamePlayout()) return
    const switchAt = isLeavingMosaic()
      ? current.endDate - this.nextProgramSwitchTime
      : current.startDate + this.nextProgramSwitchTime
    if (getNow() >= switchAt) await this.switchToNextProgram()
  }

  /** Prepares the channel for what it shows at the moment. False when this tick didn't, so that a later one may. */
  private async moveTo(liveTimestamp: number, left: Program) {
    const { autoplayNextProgram, subAsset, currentAsset } = this.playoutStore
    const staysInMosaic = !this.isNeedToSwitchStream && isMosaicProgram(left.data)
    const picture = staysInMosaic ? left.data.mosaicInfo.mosaicChannelsInfo?.[0] : undefined
    const params: PlayoutParams = {
      type: PlayoutStoreV2Type.LIVE,
      autoplayNextProgram,
      saveLastWatched: false,
      liveTimestamp,
      loadMosaic: !this.isNeedToSwitchStream,
      ...(picture ? { externalId: picture.channelExternalId } : { playableAsset: subAsset ?? currentAsset }),
    }
    // The load for a mosaic has just failed, and this would ask for the same.
    const isWaiting = this.retryPause.isOn && this.retryPause.failingForMs < GUIDE_PATIENCE_MS
    if (this.isCrossingBoundary || isWaiting || isSameBoundary(this.lastPlayoutParams, params)) return false
    const isSamePlayout = this.followPlayout()
    const hasAdvanced = await this.advance(params)
    if (!isSamePlayout()) return false
    if (!hasAdvanced) {
      this.retryPause.begin()
      return false
    }

    this.retryPause.reset()
    this.lastPlayoutParams = params
    const next = this.nextProgramWithMosaicReplacement
    // Only a mosaic that is still to be switched to is needed any longer.
    if (next && (isRegularProgram(next) || !this.isNeedToSwitchStream)) this.forgetNextProgram()
    if (!this.isNeedToSwitchStream) this.setNextProgramMosaicLoadTime()
    return true
  }

  /** Low priority: the picture keeps running. Resolves with no value when it fails. */
  @errorHandling({ type: ErrorPriority.low })
  private async advance(params: PlayoutParams): Promise<true | undefined> {
    this.isCrossingBoundary = true
    try {
      await this.requireNextDay(params)
      await this.playoutStore.advance(params)
      return true
    } finally {
      this.isCrossingBoundary = false
    }
  }

  /**
   * One request, unless the day was loaded during the programme. It throws for as long as the channel may keep its
   * programme: without the guide a household with an age limit would lose the running picture to its PIN.
   */
  private async requireNextDay({ playableAsset, liveTimestamp }: PlayoutParams) {
    if (!playableAsset || !liveTimestamp) return
    await loadPlayingDay(playableAsset.id, liveTimestamp).catch(error => {
      if (this.retryPause.failingForMs < GUIDE_PATIENCE_MS) throw error
    })
  }

  private async followCatchUp(position: number, duration: number) {
    const program = this.playoutStore.getCurrentProgram()
    if (program?.linearId && !isDateNumber(position) && duration <= position + PLAYER_INTERVAL)
      await this.startNextProgram(program.data.endDate + TIME_TO_NEXT_PROGRAM, program.linearId)
  }

  private async followStartOver(position: number) {
    const program = this.playoutStore.getCurrentProgram()
    if (!program?.linearId || isDateNumber(position)) return
    const moment = program.data.startDate + position * 1000
    // At the very end the guide still answers with this programme, which would start again.
    if (moment >= program.data.endDate)
      await this.startNextProgram(Math.max(moment, program.data.endDate + 1), program.linearId)
  }

  /** The channel that plays after a recording or a film. */
  private getFollowingLinearId() {
    const { type, currentAsset } = this.playoutStore
    if (type === PlayoutStoreV2Type.NPVR && currentAsset instanceof Program) return currentAsset.linearId
    return type === PlayoutStoreV2Type.VOD ? this.lastWatchedLinear.lastLinear?.id : undefined
  }

  /** Opens what follows by itself. Once the viewer has chosen something else, a failed try is not repeated. */
  private async openNext(params: PlayoutParams) {
    let isWanted = () => true
    await insist(async () => {
      if (!isWanted()) return
      const opening = this.playoutStore.start(params)
      isWanted = this.followPlayout()
      await opening
    })
  }

  private async whileLoadingNext(start: () => Promise<void>) {
    this.setLoadingNext(true)
    try {
      await start()
    } finally {
      this.setLoadingNext(false)
    }
  }

  @action
  private setLoadingNext(isLoading: boolean) {
    this.loadingNextProgram = isLoading
  }
}
