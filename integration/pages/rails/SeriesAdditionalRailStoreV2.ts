import { action, observable, observableRef, runInAction } from 'mobx'
import { getNow } from '../../../service-client/core/serviceTime'
import { RevudaAssetType } from '../../../service-client/types/assets'
import type { EpisodeMetas } from '../../catalogue/assets/getEpisodeMetas'
import { getSeasonsList, type Season } from '../../catalogue/assets/seriesGroups'
import type { Entity } from '../../catalogue/entities/Entity'
import { Episode } from '../../catalogue/entities/Episode'
import { Program } from '../../catalogue/entities/Program'
import { firstValue } from '../../foundation/client/firstValue'
import { PresentationAdditionalTypeEnum } from '../../foundation/constants/categoryTree'
import { AdditionalMediaType, MediaType } from '../../foundation/dms/vocabulary'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { LatestCall } from '../../foundation/utils/LatestCall'
import { addBookmarkToPlayable, addBookmarkToRecords } from '../../viewing/assembly/bookmarks'
import { addPurchasableAttribute } from '../../viewing/assembly/forcedAttributes'
import { addRentPossibilitiesToPlayable, addSubscriptionPossibilitiesToPlayable } from '../../viewing/assembly/offers'
import { addPurchaseStatusToPlayable } from '../../viewing/assembly/prices'
import { FINISHED_ONLY, getSeriesListV2 } from './getSeriesListV2'
import { DEFAULT_PAGE_SIZE } from './paging'
import type { RailItem } from './RailItem'
import { RailStoreV2 } from './RailStoreV2'
import { RECORDINGS_ONLY } from './RecordsStoreV2'

export type SeriesEpisode = Episode | Program

const isEpisode = (item: RailItem): item is SeriesEpisode => item instanceof Episode || item instanceof Program

/** Episodes without a number go by their id. */
const positionOf = ({ id, seasonNumber, episodeNumber }: EpisodeMetas & { id: number }) => ({
  season: seasonNumber ?? Number.MAX_SAFE_INTEGER,
  episode: episodeNumber ?? id,
})

/** The highest is the latest broadcast that can be watched, then the next to come, and last what is gone. */
const rankBroadcast = (episode: SeriesEpisode) => {
  if (!(episode instanceof Program)) return 0
  const { startDate } = episode.data
  const now = getNow()
  if (startDate > now) return -startDate
  const isAvailable = episode.isRecorded || (episode.catchupExpirationTime ?? Number.POSITIVE_INFINITY) > now
  return isAvailable ? startDate : Number.NEGATIVE_INFINITY
}

/** One entity for each episode, in order. */
const toDistinctEpisodes = (episodes: SeriesEpisode[]) => {
  // A later entry of a map replaces an earlier one.
  const positioned = episodes
    .map(entity => ({ entity, rank: rankBroadcast(entity), ...positionOf(entity.data) }))
    .sort((a, b) => (a.rank === b.rank ? 0 : a.rank - b.rank))
  return [...new Map(positioned.map(item => [`${item.season}/${item.episode}`, item])).values()]
    .sort((a, b) => a.season - b.season || a.episode - b.episode)
    .map(({ entity }) => entity)
}

/** The seasons of a series and the episodes of one of them: VOD, catch-up or recorded. */
export class SeriesAdditionalRailStoreV2 extends RailStoreV2 {
  override subtype: string = PresentationAdditionalTypeEnum.series_additional_rail

  @observableRef accessor seasonsList: Season[] = []
  /** The list is empty because the service didn't give it. */
  @observable accessor hasSeasonListFailed = false
  /** 0 shows the episodes of all seasons. */
  @observable accessor seasonNumber = 0
  /** Belongs to the first season shown, with its price and offers; it stays when the season changes. */
  @observableRef accessor firstEpisode: SeriesEpisode | undefined
  /** False again once `firstEpisode` is there, or its load has failed. */
  @observable accessor isFirstEpisodeLoading = false
  /** Only for a series without seasons. */
  @observable accessor totalNumberOfEpisodes: number | undefined
  startSeasonNumber = 0
  seriesId = ''
  /** "Episode", "Program" or "recording". */
  assetType: string | undefined
  /** The first episode is not purchased; all episodes are marked the same. */
  purchasableAttribute: boolean | undefined

  private readonly seasonListCall = new LatestCall()
  private firstEpisodeLoad: Promise<void> | undefined

  get seasonsCount() {
    return this.seasonsList.length
  }

  /** Every season switch resets the rail, which cancels the requests of the season being left. */
  get episodesCancelSubject() {
    return this.resetSignal
  }

  private get isRecords() {
    return this.assetType === AdditionalMediaType.Recording
  }

  /** `assetType` is the operator's number for episodes, "epg" or "recording". */
  async loadSeasonList(seriesId: string | undefined, assetType?: number | string) {
    if (!seriesId) return
    const isLatest = this.seasonListCall.begin()
    // A season that is only scheduled to be recorded has nothing to show yet.
    const condition = assetType === AdditionalMediaType.Recording ? FINISHED_ONLY : undefined
    // A time-out gives no seasons, like any other failure of this request.
    let hasFailed = false
    const list = await firstValue(getSeasonsList(seriesId, assetType, condition)).catch(() => {
      hasFailed = true
      return undefined
    })
    const seasons = list ?? []
    if (!isLatest()) return
    runInAction(() => {
      this.hasSeasonListFailed = hasFailed
      this.seasonsList = seasons
      this.startSeasonNumber = Number(seasons[0]?.seasonNumber) || 0
      this.seriesId = seriesId
    })
  }

  hasSeason(seasonNumber: number) {
    return this.seasonsList.some(season => Number(season.seasonNumber) === seasonNumber)
  }

  /** Without a number, or with 0, shows the first season. */
  @action async setupSeasonNumber(seasonNumber?: number) {
    this.resetStore()
    this.seasonNumber = seasonNumber || this.startSeasonNumber
    await this.init()
  }

  async setupAssetType(assetType: string) {
    this.assetType = assetType
  }

  async getData(pageIndex: number) {
    const page = getSeriesListV2({
      seriesId: this.seriesId,
      seasonNumber: this.seasonNumber,
      pageIndex,
      pageSize: DEFAULT_PAGE_SIZE,
      assetType: assertPresence(this.assetType),
      isRecords: this.isRecords,
      cancelSubject: this.episodesCancelSubject,
    })
    const data = await this.appendPage(page, assets => toDistinctEpisodes(this.toEntities(assets).filter(isEpisode)))
    runInAction(() => {
      if (data && this.seasonsCount === 0) this.totalNumberOfEpisodes = data.totalCount
    })
    return data
  }

  @action override async getAdditionData(items: Entity[]) {
    // Read before the wait: the viewer may switch seasons meanwhile.
    const first = this.items.find(isEpisode)
    this.isFirstEpisodeLoading = Boolean(first) && !this.firstEpisode
    try {
      await Promise.all([this.addBookmarks(items.filter(isEpisode)), first && this.setupFirstEpisode(first)])
    } finally {
      runInAction(() => {
        this.isFirstEpisodeLoading = false
      })
    }
    if (this.purchasableAttribute !== undefined) addPurchasableAttribute(items, this.purchasableAttribute)
  }

  override getRestoreDataWsql() {
    return this.isRecords ? RECORDINGS_ONLY : undefined
  }

  private async addBookmarks(episodes: SeriesEpisode[]) {
    if (episodes.length === 0) return
    const kind = this.assetType === MediaType.Episode ? RevudaAssetType.media : RevudaAssetType.epg
    if (this.isRecords) await addBookmarkToRecords(episodes.filter(episode => episode instanceof Program))
    else await addBookmarkToPlayable(episodes, kind)
  }

  /** Once per rail; after a failure the next page's additional data tries again. */
  private setupFirstEpisode(episode: SeriesEpisode) {
    this.firstEpisodeLoad ??= this.loadFirstEpisode(episode).catch(error => {
      this.firstEpisodeLoad = undefined
      throw error
    })
    return this.firstEpisodeLoad
  }

  private async loadFirstEpisode(episode: SeriesEpisode) {
    await addPurchaseStatusToPlayable([episode])
    this.purchasableAttribute = !episode.isPurchased
    if (this.purchasableAttribute) {
      await Promise.all([
        addSubscriptionPossibilitiesToPlayable(episode, episode.price),
        episode instanceof Episode && addRentPossibilitiesToPlayable([episode]),
      ])
    }
    runInAction(() => {
      this.firstEpisode = episode
    })
  }
}
