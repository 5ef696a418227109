import { action, actionBound, computed, observable, observableRef } from 'mobx'
import { getNow } from '../../../service-client/core/serviceTime'
import { RevudaAssetReferenceType, RevudaAssetType } from '../../../service-client/types/assets'
import { lowerPinClearance } from '../../account/pins/lowerPinClearance'
import type { NormalizedAsset } from '../../catalogue/assets/assetToType'
import { getMediaAsset } from '../../catalogue/assets/getAssetById'
import type { Playable } from '../../catalogue/entities/Entity'
import { Linear } from '../../catalogue/entities/Linear'
import { Movie } from '../../catalogue/entities/Movie'
import { Program } from '../../catalogue/entities/Program'
import { stores } from '../../container'
import { zoneDecorator } from '../../foundation/client/debugNetwork'
import { firstValue } from '../../foundation/client/firstValue'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { awaitBriefly } from '../../foundation/loads/awaitBriefly'
import { maskSecrets } from '../../foundation/privacy/mask'
import { LatestCall } from '../../foundation/utils/LatestCall'
import { isMosaicSupported } from '../assembly/mosaicEvents'
import { getRecordingProgram } from '../recordings/recordingAssets'
import { loadPlayingDay } from './loadPlayingDay'
import { TIME_TO_NEXT_PROGRAM } from './MosaicSwitcher'
import { isMulticastChannel } from './multicast'
import { type PlayoutParams, PlayoutStoreV2Type } from './PlayoutParams'
import {
  addDataToPlayoutLinear,
  addDataToPlayoutProgram,
  addDataToPlayoutVod,
  findPlayableByExternalId,
  isMosaicProgram,
  toPlayable,
  ZAP_PATIENCE_MS,
} from './playoutData'
import { choosesPicture, resolveLinearMosaic, resolveProgramMosaic, type Streams } from './resolveMosaic'

/** With no more than this left of a programme, the guide's next day is preloaded at once. */
const PRELOAD_AT_ONCE_MS = 60_000
/** A longer delay overflows `setTimeout` and fires at once; a gap in the guide can be that long. */
const MAX_TIMEOUT_MS = 2 ** 31 - 1
const NEXT_PROGRAMS = 'next programmes'

/** What plays now, with everything that the player reads of it. */
export class PlayoutStoreV2 {
  static moduleName = 'PlayoutStoreV2'

  /** During a mosaic event: the mosaic's channel or programme. */
  @observableRef accessor currentAsset: Playable | undefined
  /** The picture of the mosaic that plays. */
  @observableRef accessor subAsset: Playable | undefined
  @observable accessor type: PlayoutStoreV2Type | undefined
  @observable accessor autoplayNextProgram = false

  isMaxiPlayer = false
  initiatedIdOrExternalId: number | string | undefined
  loadingNextProgramTimer: ReturnType<typeof setTimeout> | undefined
  /** The latest `init` is still loading. */
  isOpening = false

  /** Every `init`, but not `advance`: what was prepared for an earlier playout no longer applies. */
  private readonly playouts = new LatestCall()
  private readonly requests = new LatestCall()

  @computed get isStartOver() {
    return this.type === PlayoutStoreV2Type.START_OVER
  }

  @computed get FFEnabled(): boolean {
    const asset = this.currentAsset
    if (!(asset instanceof Linear || asset instanceof Program)) return true
    const linear = asset instanceof Linear ? asset : asset.linear
    return Boolean(this.getCurrentProgram()?.data.enableTrickPlay && linear && this.checkLinearFFEnabled(linear))
  }

  get isMosaicEnabled() {
    return isMosaicSupported()
  }

  /** Opens an asset. When nothing is found, or a newer call has begun, the previous asset stays. */
  @actionBound
  @errorHandling({ type: ErrorPriority.high, reads: true })
  @zoneDecorator(() => 'playoutStore.init')
  init(params: PlayoutParams): Promise<void> {
    return this.start(params)
  }

  /** `init` for those who deal with a failure themselves. */
  @action async start(params: PlayoutParams): Promise<void> {
    const isLatest = this.playouts.begin()
    this.isOpening = true
    try {
      await this.open(params, false)
    } finally {
      if (isLatest()) this.isOpening = false
    }
  }

  /** `init` for a channel that moves on to its next programme. The picture keeps running, so a failure is only thrown. */
  advance(params: PlayoutParams) {
    return this.open(params, true)
  }

  /** The returned function is true until `init` opens something else, or the household leaves. */
  watchPlayout() {
    return this.playouts.watch()
  }

  async getPlayableAsset(type: PlayoutStoreV2Type, id: number | string): Promise<NormalizedAsset | undefined> {
    if (type === PlayoutStoreV2Type.NPVR) {
      const isNewNpvr = featureEnabler.variation('NEW_NPVR')
      return firstValue(getRecordingProgram([String(id)], RevudaAssetType.epg, false, isNewNpvr))
    }
    const isProgram = type === PlayoutStoreV2Type.CATCHUP || type === PlayoutStoreV2Type.START_OVER
    const record = firstValue(
      getMediaAsset(id, isProgram ? RevudaAssetReferenceType.epgInternal : RevudaAssetReferenceType.media),
    )
    const channel = isProgram ? undefined : stores.linearRepository.getLinearById(Number(id))
    return channel ? awaitBriefly(record, ZAP_PATIENCE_MS, channel.data) : record
  }

  /** @param isLatest False once a newer request has begun: the channel then is neither counted nor preloaded. */
  async setupLinear(linear: Linear, liveTimestamp = getNow(), keepMosaicProgram = false, isLatest = () => true) {
    const playing = this.currentAsset?.id === linear.id ? this.currentAsset : undefined
    if (playing) {
      // They are not loaded again, and `linear` may be a new entity.
      linear.rules = playing.rules ?? linear.rules
      linear.setPrice(linear.price ?? playing.price)
    }
    await addDataToPlayoutLinear(linear, liveTimestamp, keepMosaicProgram, playing !== undefined)
    if (!isLatest()) return linear
    this.loadNextPrograms(linear)
    const userId = stores.userStore.userData?.id
    if (!playing && userId) stores.appStore.channelStats?.saveChannelStats(linear.id, userId)
    return linear
  }

  /** Preloads the guide's day on which the current programme ends, at a random moment to spread the viewers' requests. */
  loadNextPrograms(linear: Linear, _liveTimestamp?: number) {
    if (!linear.currentProgram) return
    this.cancelNextPrograms()
    const remainingMs = linear.currentProgram.data.endDate - getNow()
    const delayMs = remainingMs > PRELOAD_AT_ONCE_MS ? Math.floor(Math.random() * remainingMs) + 1 : 0
    const preload = () => {
      const end = linear.currentProgram?.data.endDate
      if (!end) return
      void stores.missingLoads.keep(NEXT_PROGRAMS, () => loadPlayingDay(linear.id, end + TIME_TO_NEXT_PROGRAM, true))
    }
    this.loadingNextProgramTimer = setTimeout(preload, Math.min(delayMs, MAX_TIMEOUT_MS))
  }

  @action
  async setNewAsset(asset: Playable, type: PlayoutStoreV2Type, autoplayNextProgram = false, subAsset?: Playable) {
    if (!subAsset && !this.isCurrentAsset(asset)) return
    this.currentAsset = asset
    lowerPinClearance(asset)
    this.subAsset = subAsset
    this.type = type
    this.autoplayNextProgram = autoplayNextProgram
  }

  /** Whether the latest request asked for this asset. */
  isCurrentAsset({ id, data }: Playable) {
    const requested = this.initiatedIdOrExternalId
    if (requested === undefined) return false
    return String(id) === String(requested) || ('externalId' in data && data.externalId === requested)
  }

  async isMulticastPlayback(): Promise<boolean> {
    return this.currentAsset instanceof Linear && isMulticastChannel(this.currentAsset)
  }

  checkLinearFFEnabled(linear: Linear): boolean {
    return linear.data.blockFastForward ? stores.transactionStore.isUserEntitledToFF : true
  }

  @actionBound
  @errorHandling()
  stopPlayback(): void {
    stores.appStore.resetBookmarkDependentWidgets()
  }

  /** The next channel wasn't chosen from a hero rail. */
  @actionBound
  @errorHandling()
  openByDigitWizard(): void {
    stores.lastWatchedLinearStore.clearCurrentHeroRail()
  }

  @actionBound
  reset() {
    this.currentAsset = undefined
    this.type = undefined
    this.subAsset = undefined
  }

  @action
  forgetHousehold() {
    this.requests.dropPending()
    this.cancelNextPrograms()
    this.reset()
    this.playouts.dropPending()
    this.isOpening = false
    this.initiatedIdOrExternalId = undefined
    this.autoplayNextProgram = false
  }

  getCurrentProgram(): Program | undefined {
    const asset = this.currentAsset
    if (asset instanceof Linear) return asset.currentProgram
    return asset instanceof Program ? asset : undefined
  }

  getCurrentPermanentProgram() {
    return this.getCurrentProgram()?.data.permanentProgram
  }

  getCurrentPermanentLinearAssetId() {
    return this.getCurrentPermanentProgram()?.linearAssetId
  }

  isMosaicPlayback() {
    return this.getCurrentProgram()?.data.mosaicInfo.type === 'mosaic'
  }

  getCurrentProgramId() {
    return this.getCurrentProgram()?.id
  }

  /** Not awaited, and its failure is only logged: the picture needs none of the offers. */
  private refreshOffers() {
    stores.transactionStore.checkFFSubscriptions().catch(error => console.warn(maskSecrets(error)))
  }

  private cancelNextPrograms() {
    clearTimeout(this.loadingNextProgramTimer)
    this.loadingNextProgramTimer = undefined
    stores.missingLoads.drop(NEXT_PROGRAMS)
  }

  private async open(params: PlayoutParams, isAdvance: boolean) {
    this.cancelNextPrograms()
    const { type, id, externalId, playableAsset } = params
    if (!type) throw new Error('PlayoutStoreV2 - type is undefined')
    if (!id && !externalId && !playableAsset)
      throw new Error('PlayoutStoreV2 - id or externalId, or playableAsset are undefined')
    const isLatestRequest = this.requests.begin()
    // A move to the next programme must not bring back a playout that was reset meanwhile.
    const isLatest = () => isLatestRequest() && (!isAdvance || this.currentAsset !== undefined)
    this.isMaxiPlayer = params.isMaxiPlayer ?? false
    this.initiatedIdOrExternalId = playableAsset?.id ?? (id || externalId)
    try {
      const requested = await this.findAsset(params)
      const streams = requested && isLatest() ? await this.prepare(requested, params, isLatest) : undefined
      if (!streams || !isLatest()) return
      const { asset, subAsset } = streams
      // The guide reports its failures as "no programme". A channel without one would never reach another boundary.
      if (isAdvance && asset instanceof Linear && !asset.currentProgram)
        throw new Error(`PlayoutStoreV2 - no programme for channel ${asset.id}`)
      if ((asset instanceof Linear || asset instanceof Program) && asset.id !== this.currentAsset?.id)
        this.refreshOffers()
      if (isLatest()) await this.setNewAsset(asset, type, params.autoplayNextProgram, subAsset)
    } catch (error) {
      // The failure of a replaced request must not cover what plays by now.
      if (isLatest()) throw error
    }
  }

  private async findAsset({ type, playableAsset, id, externalId }: PlayoutParams) {
    if (playableAsset) return playableAsset.copy()
    return id ? toPlayable(await this.getPlayableAsset(type, id)) : findPlayableByExternalId(externalId)
  }

  private async prepare(asset: Playable, params: PlayoutParams, isLatest: () => boolean): Promise<Streams | undefined> {
    const { type, mosaic, loadMosaic = true } = params
    if (asset instanceof Linear) return this.prepareLinear(asset, params, isLatest)
    if (asset instanceof Program) {
      const streams = loadMosaic ? await resolveProgramMosaic(asset, mosaic, type) : { asset }
      await addDataToPlayoutProgram(streams.asset, type)
      return streams
    }
    if (!(asset instanceof Movie && type === PlayoutStoreV2Type.WELCOME_POPUP)) await addDataToPlayoutVod(asset, type)
    return { asset }
  }

  private async prepareLinear(linear: Linear, params: PlayoutParams, isLatest: () => boolean) {
    const { liveTimestamp = getNow(), mosaic, loadMosaic = true, saveLastWatched } = params
    const setup = (channel: Linear, keepMosaicProgram: boolean) =>
      this.setupLinear(channel, liveTimestamp, keepMosaicProgram, isLatest)
    const known = linear.currentProgram?.data
    await setup(linear, (!known || known.mosaicInfo.type === 'mosaic') && choosesPicture(mosaic))
    const streams = loadMosaic ? await resolveLinearMosaic(linear, mosaic, setup) : { asset: linear }
    if (streams && saveLastWatched && isLatest()) await this.saveLastWatched(streams)
    return streams
  }

  private async saveLastWatched({ asset, subAsset }: Streams<Linear>) {
    if (!asset.isPlayable || !asset.id || asset.rules?.length) return
    const picture = asset.currentProgram && isMosaicProgram(asset.currentProgram.data) ? subAsset : undefined
    try {
      await stores.lastWatchedLinearStore.saveLastWatched({
        linearAssetOrId: asset,
        ...(picture && {
          subLinearExternalId: picture.data.externalId,
          subProgramExternalId: picture.currentProgram?.data.externalId,
        }),
      })
    } catch (error) {
      // No reason to keep the channel from playing.
      console.error(maskSecrets(error))
    }
  }
}
