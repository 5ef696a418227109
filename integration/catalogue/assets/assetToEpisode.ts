/*
 * Turns an episode asset into a plain record by extending the movie conversion with the metas that
 * describe an episode.
 */
import type { RevudaAsset } from '../../../service-client/types/assets'
import { assetToMovie, type NormalizedMovie } from './assetToMovie'
import type { AssetNormalizeOptions } from './assetToProgram'
import { type EpisodeMetas, getEpisodeMetas } from './getEpisodeMetas'

/** A VOD episode. */
export interface NormalizedEpisode extends NormalizedMovie, EpisodeMetas {
  /** Its card represents the whole series. */
  isGroupedSeries: boolean
}

export const assetToEpisode = (
  asset: RevudaAsset,
  { isGroupedGrid = false }: AssetNormalizeOptions = {},
): NormalizedEpisode => {
  const fields = assetToMovie(asset)
  // The episode metas are spread after the movie's fields, so they win where both have a field of
  // the same name.
  return { ...fields, ...getEpisodeMetas(fields.metas), isGroupedSeries: isGroupedGrid }
}
