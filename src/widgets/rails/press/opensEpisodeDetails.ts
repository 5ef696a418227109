import { AdditionalMediaType, type Entity, type SeriesAdditionalRailStoreV2 } from '@integration'
import { isFutureAsset } from '@/programmes/assetPredicates'
import { isGone } from '@/programmes/programState'

/**
 * Whether a press on a card of the rail opens the episode's details in place of playing it: those of one that can't be
 * watched yet or any more, and of a recorded one, as only they can delete it.
 */
export const opensEpisodeDetails = (episode: Entity, { assetType }: SeriesAdditionalRailStoreV2): boolean =>
  isFutureAsset(episode) || isGone(episode) || assetType === AdditionalMediaType.Recording
