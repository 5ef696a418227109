import type { Entity } from '../../catalogue/entities/Entity'
import type { MediaType } from '../../foundation/dms/vocabulary'

/** What to look up at the service. */
export interface AssetLookup {
  id?: number | string
  externalId?: string
  type?: `${MediaType}`
  /** Shows the series instead of the asset with `id`. */
  seriesId?: string
  /** The asset is a recording. */
  isRecord?: boolean
  /** The screen shows a whole series, with its seasons. */
  isDetailsSeries?: boolean
  loadMosaicAsset?: boolean
}

/** Needs `fromPlayoutStore`, `asset`, `seriesId`, or a `type` with `id` or `externalId`. */
export interface DetailsRequest extends AssetLookup {
  /** Shown as it is, without a lookup. */
  asset?: Entity
  /** Shows what is playing. */
  fromPlayoutStore?: boolean
  /** The episode that the viewer has pressed, when the details show its series. Of the given `type`. */
  episodeId?: number
  /** The season to show first. Without it, or when the series hasn't got it, the first. */
  seasonNumber?: number
  /** Restores the state that was saved for the same series or asset; if there is none, loads and saves it. */
  useCache?: boolean
}
