import { RevudaAssetType } from '../../../service-client/types/assets'
import { RevudaBookmarkActionType, RevudaBookmarkPlayerData } from '../../../service-client/types/viewer'
import { addBookmark } from '../../catalogue/assets/bookmarks'
import { getAssetHistoryNextEpisode } from '../../catalogue/assets/getAssetHistoryNextEpisode'
import type { PlayableAsset } from '../../catalogue/entities/PlayableAsset'
import { firstValue } from '../../foundation/client/firstValue'
import type { DmsRecord } from '../../foundation/dms/toDmsRecord'
import { maskSecrets } from '../../foundation/privacy/mask'

export interface BingeOptions {
  /** A countdown is running. */
  timerInProgress?: boolean
  /** The viewer asked for the next episode now. */
  watchNow?: boolean
  /** The viewer chose to watch the credits. */
  watchCredits?: boolean
}

type WithCredits = Pick<PlayableAsset, 'creditStartOffset'>

/** The credits offset of a title that the series page follows. */
const NO_NEXT_EPISODE = -1

/** The operator's rules for going on to the next episode. Positions and durations are seconds. */
export class BingeWatchingRepository {
  readonly bingeWatching: DmsRecord['bingeWatching']

  constructor({ bingeWatching }: Pick<DmsRecord, 'bingeWatching'>) {
    this.bingeWatching = bingeWatching
  }

  get showNextButtonDuration() {
    return this.bingeWatching.nextEpisodeMaxCountdownTime
  }

  /** A button shows from the start of the credits. */
  smartNextEpisode({ creditStartOffset = 0 }: WithCredits) {
    return this.bingeWatching.enableBingeWatchingUi && creditStartOffset > 0
  }

  /** A countdown shows shortly before the end. */
  autoNextEpisode({ creditStartOffset }: WithCredits) {
    const { enableBingeWatchingUi, enableAutomaticNextEpisode } = this.bingeWatching
    return enableBingeWatchingUi && enableAutomaticNextEpisode && !creditStartOffset
  }

  /** The next episode starts at the end, without an offer. */
  silentNextEpisode({ creditStartOffset }: WithCredits) {
    const { enableBingeWatchingUi, enableAutomaticNextEpisode } = this.bingeWatching
    return enableBingeWatchingUi
      ? !enableAutomaticNextEpisode && !creditStartOffset
      : creditStartOffset !== NO_NEXT_EPISODE
  }

  returnSeriesPage({ creditStartOffset }: WithCredits) {
    return creditStartOffset === NO_NEXT_EPISODE || !this.bingeWatching.enableNextEpisode
  }

  /** The position from which the button shows. */
  showNextButtonTime(asset: WithCredits, duration: number) {
    if (this.smartNextEpisode(asset)) return asset.creditStartOffset
    return this.autoNextEpisode(asset) ? duration - this.bingeWatching.automaticNextEpisodeStartTime : undefined
  }

  /** Whether the next episode starts now. */
  startTime(asset: WithCredits, position: number, duration: number, { watchNow, watchCredits }: BingeOptions = {}) {
    const isSmart = this.smartNextEpisode(asset)
    if (watchNow && (isSmart || this.autoNextEpisode(asset))) return true
    return position >= duration && (this.silentNextEpisode(asset) || (isSmart && Boolean(watchCredits)))
  }

  /** Marks the episode as finished, and gives the id of the one that follows it; 0 when there is none. */
  async getNextEpisode(asset: PlayableAsset, position: number) {
    const playerData = new RevudaBookmarkPlayerData({
      action: RevudaBookmarkActionType.finish,
      fileId: asset.mediaFileId,
    })
    await firstValue(addBookmark(String(asset.id), position, playerData, RevudaAssetType.media)).catch(error =>
      console.error(maskSecrets(error)),
    )
    return getAssetHistoryNextEpisode(String(asset.data.metas.SeriesID))
  }
}
