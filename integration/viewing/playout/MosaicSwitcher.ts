import { action, observableRef, runInAction } from 'mobx'
import type { Playable } from '../../catalogue/entities/Entity'
import { Linear } from '../../catalogue/entities/Linear'
import type { Program } from '../../catalogue/entities/Program'
import { type Stores, stores } from '../../container'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { RetryPause } from '../../foundation/loads/RetryPause'
import { maskSecrets } from '../../foundation/privacy/mask'
import { isMosaicSupported } from '../assembly/mosaicEvents'
import { loadPlayingDay } from './loadPlayingDay'
import { PlayoutStoreV2Type } from './PlayoutParams'
import {
  addDataToPlayoutLinear,
  addDataToPlayoutProgram,
  findPlayableByExternalId,
  findProgramByExternalId,
  getFutureProgram,
} from './playoutData'

/** How long after a programme's end the following one is looked up, in milliseconds. */
export const TIME_TO_NEXT_PROGRAM = 60_000

interface NextAssetData {
  currentAsset: Playable
  subAsset: Playable
}

export const isRegularProgram = ({ data }: Program) => data.mosaicInfo.isMosaicEvent === '0'

/** Undefined for a programme that is no mosaic. Throws for a mosaic without pictures. */
export const getFirstPicture = ({ data }: Program) => {
  const pictures = data.mosaicInfo.mosaicChannelsInfo
  return pictures && assertPresence(pictures[0], 'PlayoutStoreV2 loadNextProgramDataForSwitch - no mosaic channels')
}

/** The regular channel that a mosaic event stands in for. */
export const findSourceLinearId = async ({ data }: Program) =>
  (await findProgramByExternalId(data.mosaicInfo.sourceProgramExternalId))?.linearId

/** The programme's channel, as a copy: the repository's own entity shows in rails and in the guide. */
const channelShowing = (program: Program) => {
  const channel = program.linear?.copy()
  if (channel) channel.currentProgram = program
  return channel
}

/**
 * The part of the time watcher that moves a live channel into and out of a mosaic event: it loads the next programme,
 * prepares the other stream, and switches. Random delays keep all viewers from asking in the same second.
 */
export class MosaicSwitcher {
  /** Milliseconds, as is the switch time. */
  nextProgramMosaicLoadTime = 0
  nextProgramSwitchTime = 0
  nextProgramLoadPromise: Promise<void> | undefined
  @observableRef accessor nextProgramWithMosaicReplacement: Program | undefined
  /** The regular programme under the current mosaic event, shortly before its end. */
  currentPermanentProgram: Program | undefined
  /** Exactly one of the current and the next programme is a mosaic event. */
  isNeedToSwitchStream = false
  /** Stays set after a successful preparation, until the switch. */
  nextProgramDataLoadForSwitchPromise: Promise<void> | undefined
  nextAssetData: NextAssetData | undefined

  /** After a failure, until a later tick may ask again for what follows the current programme. */
  protected readonly retryPause = new RetryPause({ firstMs: 1000 })

  /** Whether the playout that the fields above were loaded for still runs. */
  private isPreparationValid = () => true

  get playoutStore(): Stores['playoutStore'] {
    return stores.playoutStore
  }

  get dms() {
    return stores.dmsStore.dms
  }

  get isMosaicEnabled() {
    return isMosaicSupported()
  }

  setNextProgramMosaicLoadTime() {
    if (this.isMosaicEnabled) this.nextProgramMosaicLoadTime = this.drawDelayMs()
  }

  setNextProgramSwitchTime() {
    if (this.isMosaicEnabled) this.nextProgramSwitchTime = this.drawDelayMs()
  }

  startNextProgramLoad(program: Program | undefined) {
    if (!this.isMosaicEnabled || !program || this.nextProgramWithMosaicReplacement || this.nextProgramLoadPromise)
      return
    const load = this.loadNextProgramWithMosaicReplacement(program)
      .catch(error => console.warn(maskSecrets(error)))
      .finally(() => {
        if (this.nextProgramLoadPromise !== load) return
        this.nextProgramLoadPromise = undefined
        if (this.nextProgramWithMosaicReplacement) this.retryPause.reset()
        else this.retryPause.begin()
      })
    this.nextProgramLoadPromise = load
  }

  async loadNextProgramWithMosaicReplacement(current: Program) {
    const { endDate, linearAssetId, mosaicInfo } = current.data
    if (!this.isMosaicEnabled || !endDate) return
    const isSamePlayout = this.followPlayout()
    this.isPreparationValid = this.playoutStore.watchPlayout()
    if (linearAssetId) await loadPlayingDay(linearAssetId, endDate + TIME_TO_NEXT_PROGRAM)
    let next = await getFutureProgram(linearAssetId, endDate + TIME_TO_NEXT_PROGRAM, true)
    let permanent: Program | undefined
    const sourceLinearId = !next || isRegularProgram(next) ? await findSourceLinearId(current) : undefined
    if (sourceLinearId) {
      next = await getFutureProgram(sourceLinearId, endDate + TIME_TO_NEXT_PROGRAM)
      permanent = await getFutureProgram(sourceLinearId, endDate - TIME_TO_NEXT_PROGRAM)
    }
    if (!next || !isSamePlayout()) return
    this.currentPermanentProgram = permanent
    this.isNeedToSwitchStream = next.data.mosaicInfo.isMosaicEvent !== mosaicInfo.isMosaicEvent
    runInAction(() => {
      this.nextProgramWithMosaicReplacement = next
    })
  }

  async scheduleNextProgramSwitch() {
    await this.nextProgramLoadPromise
    if (!this.isMosaicEnabled || !this.isNeedToSwitchStream || this.nextProgramDataLoadForSwitchPromise) return
    this.setNextProgramSwitchTime()
    const preparation = this.loadNextProgramDataForSwitch(this.nextProgramWithMosaicReplacement).catch(error => {
      console.warn(maskSecrets(error))
      if (this.nextProgramDataLoadForSwitchPromise !== preparation) return
      this.nextProgramDataLoadForSwitchPromise = undefined
      this.retryPause.begin()
    })
    this.nextProgramDataLoadForSwitchPromise = preparation
  }

  async loadNextProgramDataForSwitch(next: Program | undefined) {
    if (!this.isNeedToSwitchStream || !next) return
    const isSamePlayout = this.followPlayout()
    const prepared = isRegularProgram(next) ? await this.prepareRegularStream() : await this.prepareMosaicStream(next)
    if (prepared && isSamePlayout()) this.nextAssetData = prepared
  }

  async switchToNextProgram() {
    const preparation = this.nextProgramDataLoadForSwitchPromise
    const isSamePlayout = this.followPlayout()
    await preparation
    if (!isSamePlayout()) return
    if (this.nextProgramDataLoadForSwitchPromise === preparation) this.nextProgramDataLoadForSwitchPromise = undefined
    const prepared = this.nextAssetData
    if (!prepared) return
    runInAction(() => {
      this.playoutStore.subAsset = prepared.subAsset
      this.playoutStore.currentAsset = prepared.currentAsset
      this.forgetNextProgram()
    })
    this.setNextProgramMosaicLoadTime()
  }

  /** The returned function is true until the viewer opens something else or leaves; check it after every `await`. */
  protected followPlayout() {
    const store = this.playoutStore
    const { type } = store
    const isSamePlayout = store.watchPlayout()
    return () => isSamePlayout() && store.type === type
  }

  @action
  protected forgetNextProgram() {
    this.nextAssetData = undefined
    this.nextProgramWithMosaicReplacement = undefined
  }

  /** A switch that was prepared for one channel must not happen on the one that the viewer has zapped to. */
  protected dropOutdatedSwitch() {
    if (!this.isPreparationValid()) this.dropSwitch()
  }

  protected dropSwitch() {
    this.forgetNextProgram()
    this.isPreparationValid = () => true
    this.nextProgramLoadPromise = undefined
    this.nextProgramDataLoadForSwitchPromise = undefined
    this.currentPermanentProgram = undefined
    this.isNeedToSwitchStream = false
  }

  private drawDelayMs() {
    return Math.floor(Math.random() * (this.dms?.mosaicInfo.mosaicPlayerRandomSecondsTime ?? 0)) * 1000
  }

  private async prepareMosaicStream(mosaic: Program): Promise<NextAssetData | undefined> {
    const picture = getFirstPicture(mosaic)
    if (!picture) return undefined
    const isLive = this.playoutStore.type === PlayoutStoreV2Type.LIVE
    const channel = channelShowing(await addDataToPlayoutProgram(mosaic, PlayoutStoreV2Type.LIVE))
    if (!channel) return undefined
    const subAsset = assertPresence(
      await findPlayableByExternalId(isLive ? picture.channelExternalId : picture.programExternalId),
    )
    if (subAsset instanceof Linear) await addDataToPlayoutLinear(subAsset)
    return { currentAsset: isLive ? channel : mosaic, subAsset }
  }

  private async prepareRegularStream(): Promise<NextAssetData | undefined> {
    const program = this.currentPermanentProgram
    const isLive = this.playoutStore.type === PlayoutStoreV2Type.LIVE
    const channel = program && channelShowing(await addDataToPlayoutProgram(program, PlayoutStoreV2Type.LIVE))
    if (!program || !channel) return undefined
    const asset = isLive ? channel : program
    return { currentAsset: asset, subAsset: asset }
  }
}
