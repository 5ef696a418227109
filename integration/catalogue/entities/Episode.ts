/*
 * Reads the episode's own fields through `data`, so an observer of these getters notices when the
 * record is replaced, but not a change inside it.
 */
import type { NormalizedEpisode } from '../assets/assetToEpisode'
import { VodAsset } from './VodAsset'

export class Episode extends VodAsset<NormalizedEpisode> {
  static override moduleName = 'Episode'

  get seriesId() {
    return this.data.seriesId
  }

  get seasonNumber() {
    return this.data.seasonNumber
  }

  get episodeNumber() {
    return this.data.episodeNumber
  }

  get episodeName() {
    return this.data.episodeName
  }

  /** Its card stands for the whole series. */
  get isGroupedSeries() {
    return this.data.isGroupedSeries
  }
}
