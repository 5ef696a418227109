import { action, computed, observable, observableRef, runInAction } from 'mobx'
import { lowerPinClearance } from '../../account/pins/lowerPinClearance'
import { loadViewerData } from '../../account/session/viewerData'
import type { Entity } from '../../catalogue/entities/Entity'
import { Linear } from '../../catalogue/entities/Linear'
import { Program } from '../../catalogue/entities/Program'
import { VodAsset } from '../../catalogue/entities/VodAsset'
import { type Stores, stores } from '../../container'
import { zoneDecorator } from '../../foundation/client/debugNetwork'
import { HOUR_MS } from '../../foundation/constants/durations'
import { MediaType } from '../../foundation/dms/vocabulary'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { Age, FEW_MINUTES_MS } from '../../foundation/loads/Age'
import { awaitBriefly } from '../../foundation/loads/awaitBriefly'
import { LatestCall } from '../../foundation/utils/LatestCall'
import { getShownTime } from '../../foundation/utils/shownTime'
import type { RecordAdditionalRailStoreV2 } from '../rails/RecordAdditionalRailStoreV2'
import type { SeriesAdditionalRailStoreV2, SeriesEpisode } from '../rails/SeriesAdditionalRailStoreV2'
import type { RootStore } from '../tree/RootStore'
import type { AssetDetailsPage, AssetDetailsPageStore } from './AssetDetailsPageStore'
import type { AssetLookup, DetailsRequest } from './DetailsRequest'
import { getMainImage, getSizedImage, isLandscapePage } from './detailsImage'
import { addProgramBookmark, enrichDetailsAsset } from './enrichDetailsAsset'
import { findDetailsAsset, findMosaicAsset } from './findDetailsAsset'
import { findStartEpisode, loadStartEpisode } from './findStartEpisode'
import { loadSeriesRails, type SeriesRails } from './loadSeriesRails'

interface SavedDetails extends SeriesRails {
  asset?: Entity
  startEpisode?: SeriesEpisode
  assetDetailsPage?: AssetDetailsPage
}

const MAX_SAVED_PER_KEY = 3
const REFRESH = 'open details'
/** After so long a title can be watched without its price, which may still come: the service checks the right itself. */
const PRICE_PATIENCE_MS = 5000

const endRails = ({ seriesAdditionalRail, scheduledRecordingSeriesRail }: SeriesRails) => {
  seriesAdditionalRail?.dispose()
  scheduledRecordingSeriesRail?.dispose()
}

/** The asset whose details are open, with its prices, bookmark and series rails. Each root store has its own. */
export class DetailsStore {
  static moduleName = 'DetailsStore'
  static transient = true

  /** Undefined while loading and when nothing was found. */
  @observableRef accessor asset: Entity | undefined
  /** Only loaded with `loadMosaicAsset`. */
  @observableRef accessor mosaicAsset: Entity | undefined
  /** Both rails are there, with their first page, once `init` has resolved. */
  @observableRef accessor seriesAdditionalRail: SeriesAdditionalRailStoreV2 | undefined
  @observableRef accessor scheduledRecordingSeriesRail: RecordAdditionalRailStoreV2 | undefined
  /** What a series offers to play in place of its first episode: see `findStartEpisode`. */
  @observableRef accessor startEpisode: SeriesEpisode | undefined
  /** The rails are there, and `startEpisode` isn't known yet. */
  @observable accessor isStartEpisodeLoading = false
  @observableRef accessor assetDetailsPage: AssetDetailsPage | undefined
  /** `asset` is final, but may still lack prices and its bookmark. */
  @observable accessor isAssetDataReady = false
  @observable accessor isAdditionalDataReady = false
  /** The asset is shown without its prices and offers, which may still come. */
  @observable accessor areOffersMissing = false
  @observable accessor externalPortalUrl: string | undefined
  /** States to restore when the viewer comes back, by series or asset id, oldest first. */
  readonly cache = new Map<string, SavedDetails[]>()
  assetDetailsPageStore: AssetDetailsPageStore | undefined

  #request: DetailsRequest | undefined
  readonly #loads = new LatestCall()
  readonly #age = new Age(FEW_MINUTES_MS)

  get playoutStore(): Stores['playoutStore'] {
    return stores.playoutStore
  }

  get dmsStore(): Stores['dmsStore'] {
    return stores.dmsStore
  }

  @computed get isLandscape() {
    return this.assetDetailsPage && isLandscapePage(this.assetDetailsPage)
  }

  @computed get mainImageProperty() {
    return this.asset && this.assetDetailsPage && getMainImage(this.assetDetailsPage, this.asset.data.images)
  }

  @computed get firstEpisode() {
    return this.seriesAdditionalRail?.firstEpisode
  }

  /** Milliseconds left on a rental, once that is less than the template's `rentalBadgeBoundary`. */
  @computed get expirationTime() {
    const { asset } = this
    if (!asset || !('price' in asset) || (asset instanceof VodAsset && !asset.isRented)) return undefined
    const endS = asset.price?.endDate
    const boundaryHours = this.assetDetailsPage?.properties.rentalBadgeBoundary
    if (!endS || !boundaryHours) return undefined
    const leftMs = endS * 1000 - getShownTime()
    return leftMs !== 0 && leftMs < boundaryHours * HOUR_MS ? leftMs : undefined
  }

  detailImage(width: number, height: number) {
    return this.assetDetailsPage && getSizedImage(this.assetDetailsPage, this.asset?.data.images, width, height)
  }

  /** A call that is overtaken by a newer one resolves without writing anything more. */
  @action
  @zoneDecorator(() => 'detailsStore.init')
  @errorHandling({ reads: true })
  async init(request: DetailsRequest): Promise<void> {
    const { id, externalId, type, seriesId, asset, fromPlayoutStore, useCache, isRecord, seasonNumber } = request
    this.resetStore()
    this.#request = request
    this.#age.begin()
    this.mosaicAsset = undefined
    const root: RootStore = assertPresence(stores.appStore.rootStore)
    this.assetDetailsPageStore = root.assetDetailsPages
    if (!(fromPlayoutStore || asset || ((id || externalId) && type) || seriesId))
      throw new Error('id, externalId or asset must be setup')
    const cacheKey = useCache ? seriesId || id || asset?.id : undefined

    await this.#loads.run(async isLatest => {
      if (cacheKey && this.restoreFromCache(cacheKey)) return this.loadAdditionalAssetData(isRecord, false, isLatest)
      if (fromPlayoutStore) return this.showPlayingAsset(isRecord, isLatest)
      const shown = this.showRequestedAsset(request, isLatest)
      const startFound = request.isDetailsSeries
        ? findStartEpisode(request, () => shown.then(() => this.asset))
        : undefined
      const findSeason = async () => seasonNumber ?? (await startFound)?.data.seasonNumber
      await shown
      if (!isLatest()) return
      const page = this.assetDetailsPage
      const rails: SeriesRails = request.isDetailsSeries
        ? await loadSeriesRails(this.asset, { root, page, isRecord, findSeason })
        : {}
      if (!isLatest()) return endRails(rails)
      const startLoad = startFound && loadStartEpisode(startFound, rails, isRecord)
      runInAction(() => {
        this.isStartEpisodeLoading = startLoad !== undefined
        this.externalPortalUrl = page?.properties.externalPortalUrl
        this.seriesAdditionalRail = rails.seriesAdditionalRail
        this.scheduledRecordingSeriesRail = rails.scheduledRecordingSeriesRail
      })
      // Lets the recordings rail return to this item.
      if (isRecord && this.asset) stores.recordRepository.saveCurrentAssetId(this.asset.id)
      const saved = cacheKey ? this.saveDataToCache(cacheKey) : undefined
      // Only the buttons wait for it.
      void startLoad?.then(startEpisode => {
        if (saved) saved.startEpisode = startEpisode
        if (!isLatest()) return
        runInAction(() => {
          this.startEpisode = startEpisode
          this.isStartEpisodeLoading = false
        })
      })
    })
  }

  /** Somebody looks at open details again: another device may have rented the title, or gone on with it. */
  look(isRecord = false) {
    if (!this.isAdditionalDataReady || !this.#age.isOver) return
    this.#age.begin()
    void this.refresh(isRecord)
  }

  /** Keeps `mosaicAsset`, `externalPortalUrl` and the cache. */
  @action resetStore() {
    const { seriesAdditionalRail, scheduledRecordingSeriesRail } = this
    this.#loads.dropPending()
    stores.missingLoads.drop(REFRESH)
    this.isAssetDataReady = false
    this.isAdditionalDataReady = false
    this.areOffersMissing = false
    this.asset = undefined
    this.assetDetailsPage = undefined
    this.seriesAdditionalRail = undefined
    this.scheduledRecordingSeriesRail = undefined
    this.endUnusedRails([{ seriesAdditionalRail, scheduledRecordingSeriesRail }])
    this.startEpisode = undefined
    this.isStartEpisodeLoading = false
  }

  clearCache() {
    const states = [...this.cache.values()].flat()
    this.cache.clear()
    this.endUnusedRails(states)
  }

  saveDataToCache(key: string | number) {
    const { asset, assetDetailsPage, seriesAdditionalRail, scheduledRecordingSeriesRail, startEpisode } = this
    const state: SavedDetails = {
      asset,
      assetDetailsPage,
      seriesAdditionalRail,
      scheduledRecordingSeriesRail,
      startEpisode,
    }
    const states = [...(this.cache.get(String(key)) ?? []), state]
    this.cache.set(String(key), states.slice(-MAX_SAVED_PER_KEY))
    this.endUnusedRails(states.slice(0, -MAX_SAVED_PER_KEY))
    return state
  }

  /** Looks the asset up at the service, shows it and enriches it. */
  async setInternalId(lookup: AssetLookup, isLatest = this.#loads.begin()): Promise<void> {
    const asset = await findDetailsAsset(lookup)
    const wantsMosaic = lookup.loadMosaicAsset && lookup.type !== MediaType.Linear && asset instanceof Program
    const mosaicAsset = wantsMosaic ? await this.getMosaicAsset(asset) : undefined
    if (!isLatest()) return
    runInAction(() => {
      this.asset = asset
      this.mosaicAsset = mosaicAsset
      lowerPinClearance(asset)
      this.isAssetDataReady = true
    })
    await this.loadAdditionalAssetData(lookup.isRecord, lookup.isDetailsSeries, isLatest)
  }

  async loadAdditionalAssetData(isRecord = false, isDetailsSeries = false, isLatest = () => true): Promise<void> {
    const { asset } = this
    const enriching = enrichDetailsAsset(asset, { isRecord, isDetailsSeries })
    const isRefresh = this.isAdditionalDataReady
    const hasPurchaseChanged = await (isRefresh ? enriching : awaitBriefly(enriching, PRICE_PATIENCE_MS, undefined))
    if (hasPurchaseChanged) {
      // It may have come with a plan that has channels, too.
      void loadViewerData('channels')
      await stores.appStore.resetWidgets()
    }
    if (!isLatest() || asset !== this.asset) return
    runInAction(() => {
      this.isAdditionalDataReady = true
      this.areOffersMissing = hasPurchaseChanged === undefined
    })
    if (this.areOffersMissing) void this.refresh(isRecord)
  }

  getMosaicAsset(program: Program) {
    return findMosaicAsset(program)
  }

  /** Starts loading the bookmark when the asset is a programme. */
  addBookmark(isRecord = false) {
    return this.asset instanceof Program ? [addProgramBookmark(this.asset, isRecord)] : []
  }

  @action forgetHousehold() {
    this.dispose()
    this.resetStore()
    this.mosaicAsset = undefined
  }

  /** Nothing loads any more; what a closing page still shows stays. */
  dispose() {
    this.#loads.dropPending()
    stores.missingLoads.drop(REFRESH)
    this.clearCache()
    endRails(this)
  }

  private refresh(isRecord: boolean) {
    return stores.missingLoads.keep(REFRESH, () =>
      Promise.all([this.loadAdditionalAssetData(isRecord), this.refreshStartEpisode(isRecord)]),
    )
  }

  /** The viewer may have gone on with the series on another device. */
  private async refreshStartEpisode(isRecord: boolean) {
    const { asset, startEpisode, seriesAdditionalRail } = this
    if (!seriesAdditionalRail || !this.#request || this.isStartEpisodeLoading) return
    const isLatest = this.#loads.watch()
    const found = await findStartEpisode(this.#request, async () => asset)
    if (!isLatest()) return
    const shown = startEpisode ?? seriesAdditionalRail.firstEpisode
    if (!found || found.id === shown?.id) {
      await enrichDetailsAsset(shown, { isRecord })
      return
    }
    await enrichDetailsAsset(found, { isRecord })
    if (!isLatest()) return
    runInAction(() => {
      this.startEpisode = found
    })
  }

  /** What failed to load would be asked for as long as the application runs. */
  private endUnusedRails(states: SeriesRails[]) {
    const used = [this, ...[...this.cache.values()].flat()].map(state => state.seriesAdditionalRail)
    for (const state of states) if (!used.includes(state.seriesAdditionalRail)) endRails(state)
  }

  private restoreFromCache(key: string | number) {
    const saved = this.cache.get(String(key))?.pop()
    if (!saved) return false
    this.asset = saved.asset
    this.startEpisode = saved.startEpisode
    this.assetDetailsPage = saved.assetDetailsPage
    this.seriesAdditionalRail = saved.seriesAdditionalRail
    this.scheduledRecordingSeriesRail = saved.scheduledRecordingSeriesRail
    this.isAssetDataReady = true
    return true
  }

  /** Shows a copy, so that the bookmark loaded here doesn't change the player's entity. */
  private async showPlayingAsset(isRecord: boolean | undefined, isLatest: () => boolean) {
    const playing = this.playoutStore.currentAsset
    const asset = playing instanceof Linear ? playing.currentProgram : playing
    if (playing) this.selectTemplate(playing instanceof Linear ? MediaType.Program : playing.data.mediaType)
    this.asset = asset?.copy()
    this.isAssetDataReady = true
    await Promise.all(this.addBookmark(isRecord))
    if (!isLatest()) return
    runInAction(() => {
      this.isAdditionalDataReady = true
    })
  }

  private async showRequestedAsset(request: DetailsRequest, isLatest: () => boolean) {
    const { asset, id, externalId, type, seriesId, isRecord } = request
    if (asset instanceof Linear) {
      this.selectTemplate(MediaType.Program)
      await this.setInternalId({ id: asset.id, type: MediaType.Linear, isRecord, externalId }, isLatest)
    } else if (asset && !seriesId) {
      await this.showGivenAsset(asset, request, isLatest)
    } else if ((id || externalId) && type) {
      this.selectTemplate(type)
      await this.setInternalId(request, isLatest)
    } else {
      this.assetDetailsPage = this.assetDetailsPageStore?.getDefault()
      this.isAssetDataReady = true
      this.isAdditionalDataReady = true
    }
  }

  private async showGivenAsset(asset: Entity, { isRecord, loadMosaicAsset }: DetailsRequest, isLatest: () => boolean) {
    this.asset = asset
    this.selectTemplate(asset.data.mediaType)
    this.isAssetDataReady = true
    await this.loadAdditionalAssetData(isRecord, false, isLatest)
    if (!loadMosaicAsset || !(asset instanceof Program)) return
    const mosaicAsset = await this.getMosaicAsset(asset)
    if (!isLatest()) return
    runInAction(() => {
      this.mosaicAsset = mosaicAsset
    })
  }

  private selectTemplate(assetType?: string) {
    this.assetDetailsPage = this.assetDetailsPageStore?.getByType(assetType)
  }
}
