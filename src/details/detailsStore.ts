import {
  appStore,
  type Entity,
  LatestCall,
  MediaType,
  type Playable,
  Program,
  type RecordAdditionalRailStoreV2,
  type SeriesAdditionalRailStoreV2,
  type SeriesEpisode,
} from '@integration'
import { actionBound, computed, observable, observableRef, runInAction } from 'mobx'
import { logger } from '@/logging/logger'
import { openFromHere } from '@/parental/openedScreens'
import { isMobile, isTV } from '@/platform/device'
import { closePlayerOverlays } from '@/player/closePlayerOverlays'
import { backToLive, replay, resumePlaying } from '@/player/control/playbackControls'
import { goToMosaicScreen } from '@/player/goToMosaicScreen'
import { navigateToPlayerScreen, type PlayerScreenRequest } from '@/player/navigateToPlayerScreen'
import { playerStore } from '@/player/PlayerStore'
import { isPurchasedAsset } from '@/programmes/assetPredicates'
import { getExternalId, isProgramLiveMosaic } from '@/programmes/mosaic'
import { isLiveProgram } from '@/programmes/programState'
import type { ButtonsData } from './buttons/DetailsButton'
import { normalizeButtonsData } from './buttons/normalizeButtonsData'
import {
  type DetailsContext,
  DetailsContexts,
  type DetailsRouteParams,
  DetailsScreenType,
  type NormalizedInitialAsset,
} from './DetailsRoute'
import { getLeftDetails, keepLeftDetails } from './leftDetails'
import type { DetailsMetadata } from './metadata/DetailsMetadata'
import { getPosterSize, normalizeDynamicMetadata } from './metadata/normalizeDynamicMetadata'
import { getAirData, getAvailableData, normalizeStaticMetadata } from './metadata/normalizeStaticMetadata'

export interface EpisodesSectionData {
  seriesRail?: SeriesAdditionalRailStoreV2
  scheduledRecordingsRail?: RecordAdditionalRailStoreV2
  firstEpisode?: SeriesEpisode
  numberOfSeasons?: number
}

export const shouldInitStoreWithSeriesId = (
  context: DetailsContext | undefined,
  type: DetailsScreenType | undefined,
  initialAsset: NormalizedInitialAsset | undefined,
): boolean =>
  context === DetailsContexts.allEpisodesButton
    ? initialAsset?.mediaType === MediaType.Episode
    : type === DetailsScreenType.series && Boolean(initialAsset?.isRecord)

/** The details route in front, and what its screen draws. The integration layer's store does the loading. */
export class DetailsStore {
  @observable accessor isInitializing = false
  /** Set by the description, so that the buttons know where "up" leads. */
  @observable accessor isMoreButtonVisible = false
  @observableRef accessor initialAsset: NormalizedInitialAsset | undefined
  @observable accessor type: DetailsScreenType | undefined
  @observable accessor context: DetailsContext | undefined
  @observable accessor externalId: string | undefined
  /** Undefined until `init` has finished, and when it has failed. */
  @observableRef accessor asset: Entity | undefined
  @observable private accessor hasInitFailed = false

  private readonly loads = new LatestCall()

  private get loader() {
    return appStore.rootStore?.detailsStore
  }

  get isRecord() {
    return this.initialAsset?.isRecord
  }

  get isMosaic() {
    return this.initialAsset?.isMosaic
  }

  get isAssetReady() {
    return Boolean(this.loader?.isAssetDataReady)
  }

  get isAdditionalDataReady() {
    return Boolean(this.loader?.isAdditionalDataReady)
  }

  /** That part of the service gives no answer. */
  get areOffersMissing() {
    return Boolean(this.loader?.areOffersMissing)
  }

  private get isLoaded() {
    return this.isAdditionalDataReady && !this.isInitializing
  }

  @computed get seriesRail() {
    return this.isLoaded ? this.loader?.seriesAdditionalRail : undefined
  }

  @computed get scheduledRecordingsRail() {
    const isRecordedSeries = this.isRecord && this.asset instanceof Program && this.asset.seriesRecord
    return isRecordedSeries ? this.loader?.scheduledRecordingSeriesRail : undefined
  }

  @computed get episodesSectionData(): EpisodesSectionData | undefined {
    if (this.type !== DetailsScreenType.series || !this.isAssetReady) return undefined
    const { seriesRail, scheduledRecordingsRail } = this
    return {
      seriesRail,
      scheduledRecordingsRail,
      firstEpisode: seriesRail?.firstEpisode,
      numberOfSeasons: seriesRail?.seasonsList.length,
    }
  }

  /** What the buttons act on: the asset, or the episode that its series starts with. */
  @computed get subject(): Entity | undefined {
    if (this.type !== DetailsScreenType.series) return this.asset
    if (this.loader?.isStartEpisodeLoading) return undefined
    return (this.isLoaded && this.loader?.startEpisode) || this.episodesSectionData?.firstEpisode
  }

  @computed get isPurchased() {
    return isPurchasedAsset(this.subject)
  }

  @computed get metadata(): DetailsMetadata | undefined {
    const { asset, type } = this
    const staticMetadata = this.initialAsset?.staticMetadata
    if (!asset || !type || !this.isAdditionalDataReady) return staticMetadata
    const loaded = { isPurchased: this.isPurchased, numberOfSeasons: this.episodesSectionData?.numberOfSeasons }
    return {
      // A route with only an external id brings none.
      ...(staticMetadata ?? normalizeStaticMetadata(asset, type)),
      ...normalizeDynamicMetadata(asset, type, loaded),
      // These two change with the clock.
      air: getAirData(asset, type === DetailsScreenType.series),
      available: type === DetailsScreenType.series ? undefined : getAvailableData(asset),
    }
  }

  /** The poster's shape is known before the asset, so the screen keeps its place free. */
  @computed get posterFrame() {
    return this.metadata?.poster ?? getPosterSize(this.loader?.assetDetailsPage?.properties.presentationRatio)
  }

  @computed get buttonsData(): ButtonsData | undefined {
    return this.isLoaded && this.subject ? normalizeButtonsData(this.subject, this) : undefined
  }

  /** A series gets its buttons after `init`, with the price of its first episode. */
  @computed get areButtonsLoading() {
    return this.isInitializing || Boolean(this.loader?.isStartEpisodeLoading || this.seriesRail?.isFirstEpisodeLoading)
  }

  /** Something is missing that the buttons depend on: the asset, its prices, or the episode that a series starts with. */
  @computed get hasFailed() {
    if (this.areButtonsLoading) return false
    const { seriesRail, subject } = this
    const lacksEpisode = seriesRail && !subject && (seriesRail.items.length > 0 || seriesRail.hasSeasonListFailed)
    return this.hasInitFailed || Boolean(lacksEpisode)
  }

  reload = (): Promise<void> => {
    const { context, type, initialAsset, externalId } = this
    this.loader?.clearCache()
    return this.init({ context, type, initialAsset, externalId } as DetailsRouteParams)
  }

  /** Takes over the route at once and loads its asset. Never rejects. */
  @actionBound async init({ context, type, initialAsset, externalId }: DetailsRouteParams): Promise<void> {
    const isLatest = this.loads.begin()
    this.isInitializing = true
    this.hasInitFailed = false
    this.isMoreButtonVisible = false
    this.asset = undefined
    this.initialAsset = initialAsset
    this.type = type
    this.context = context
    this.externalId = externalId

    const { loader } = this
    const isSeries = type === DetailsScreenType.series
    let asset: Entity | undefined
    let hasFailed = false
    try {
      await loader?.init({
        id: externalId ? undefined : initialAsset?.id,
        type: externalId ? MediaType.Program : initialAsset?.mediaType,
        externalId,
        seriesId: shouldInitStoreWithSeriesId(context, type, initialAsset) ? initialAsset?.seriesId : undefined,
        isRecord: initialAsset?.isRecord,
        seasonNumber:
          getLeftDetails(initialAsset).season ??
          (context === DetailsContexts.allEpisodesButton ? initialAsset?.seasonNumber : undefined),
        isDetailsSeries: isSeries,
        episodeId: isSeries && initialAsset?.isEpisode ? initialAsset.id : undefined,
        // A recording may be deleted from the details above.
        useCache: isSeries && !initialAsset?.isRecord,
      })
      asset = loader?.asset
    } catch {
      // The screen keeps the metadata that came with the route, and offers to try again.
      hasFailed = true
      logger.log(`Unable to load the details of ${externalId ?? initialAsset?.id}`, { category: 'DETAILS_SCREEN' })
    }
    if (!isLatest()) return
    runInAction(() => {
      this.asset = asset
      this.hasInitFailed = hasFailed
      this.isInitializing = false
    })
  }

  /** What other devices may have changed meanwhile is read again, and what is there stays. */
  look(): void {
    if (!this.isInitializing) this.loader?.look(this.isRecord)
  }

  @actionBound reset() {
    const season = this.seriesRail?.seasonNumber
    // On television the focus leads back to it.
    if (!isTV && season) keepLeftDetails(this.initialAsset, { season })
    // A load that is still running must not write its asset or raise an error on another screen.
    this.loads.dropPending()
    if (this.isInitializing) this.loader?.resetStore()
    this.loader?.dispose()
    this.asset = undefined
    this.type = undefined
    this.context = undefined
    this.externalId = undefined
    this.isMoreButtonVisible = false
  }

  @actionBound showMoreButton() {
    this.isMoreButtonVisible = true
  }

  /** Also true for another asset with the same context and type; `holdsRoute` tells them apart. */
  isStoreUpdated(context?: DetailsContext, id?: number, type?: DetailsScreenType, externalId?: string): boolean {
    if (this.type !== type || this.context !== context) return false
    return (
      this.externalId === externalId ||
      this.initialAsset?.id === id ||
      (context === DetailsContexts.allEpisodesButton && this.asset !== undefined)
    )
  }

  holdsRoute({ context, type, initialAsset, externalId }: DetailsRouteParams): boolean {
    const id = initialAsset?.id
    return (
      this.isStoreUpdated(context, id, type, externalId) &&
      this.initialAsset?.id === id &&
      this.externalId === externalId
    )
  }

  navigateToPlayerFromDetails = (params: PlayerScreenRequest): void => {
    this.reset()
    openFromHere(() => navigateToPlayerScreen(params))
  }

  /** Asks the player screen for no asset: it would load that one over what the pressed button has started. */
  private returnToPlayer(): void {
    this.reset()
    closePlayerOverlays()
  }

  watchResumeFromDetails = (asset: Playable, context: DetailsContext | undefined): void => {
    const isLive = isLiveProgram(asset)
    const externalId = getExternalId(asset, isLive)
    const mosaicChannelId = asset instanceof Program && isProgramLiveMosaic(asset) ? asset.linearId : undefined
    if (context === DetailsContexts.player) {
      if (playerStore.isLive) backToLive()
      else resumePlaying()
      this.returnToPlayer()
    } else if (isMobile && externalId) {
      this.navigateToPlayerFromDetails({ externalId, isLive })
    } else if (isTV && mosaicChannelId !== undefined) {
      this.reset()
      openFromHere(() => goToMosaicScreen(mosaicChannelId))
    } else {
      this.navigateToPlayerFromDetails({ asset, startPosition: { type: 'BOOKMARK' } })
    }
  }

  startOverFromDetails = (asset: Playable, context: DetailsContext | undefined): void => {
    if (context === DetailsContexts.player) {
      this.returnToPlayer()
      replay()
    } else {
      this.navigateToPlayerFromDetails({ asset, startPosition: { type: 'BEGINNING' } })
    }
  }
}

export const detailsStore = new DetailsStore()

export const { navigateToPlayerFromDetails, watchResumeFromDetails, startOverFromDetails } = detailsStore
