/*
 * Decides what a press on an episode card does: open its details, start the player, or nothing.
 * The card is first looked up with getEpisodeAt, which lets only an Episode or a Program through.
 */
import { Episode, Program, type SeriesAdditionalRailStoreV2 } from '@integration'
import { navigateToPlayerFromDetails } from '@/details/detailsStore'
import { goToDetailsScreen } from '@/details/entry/goToDetailsScreen'
import { checkProviderOpeningFlow } from '@/details/providers/checkProviderOpeningFlow'
import { isPlayableAsset } from '@/programmes/assetPredicates'
import { opensEpisodeDetails } from '@/widgets/rails/press/opensEpisodeDetails'

/** Undefined for a card that is still loading. */
export const getEpisodeAt = (rail: SeriesAdditionalRailStoreV2 | undefined, index: number) => {
  const item = rail?.items[index]
  return item instanceof Episode || item instanceof Program ? item : undefined
}

/** Plays an episode of the rail, or opens its details. */
export const openEpisode = (rail: SeriesAdditionalRailStoreV2 | undefined, index: number): void => {
  const asset = getEpisodeAt(rail, index)
  if (!rail || !asset) return
  // Details are asked first, so they win even for an asset that could also be played.
  if (opensEpisodeDetails(asset, rail)) {
    goToDetailsScreen({ initialAsset: asset, context: rail.subtype, pushToStack: true, isSameTitle: true })
  } else if (isPlayableAsset(asset, rail.subtype)) {
    // Starting the player is handed over as a callback, to be run by the provider check and not
    // here.
    const openAssetFallback = () => navigateToPlayerFromDetails({ asset, startPosition: { type: 'BOOKMARK' } })
    checkProviderOpeningFlow({ asset, openAssetFallback })
  }
}
