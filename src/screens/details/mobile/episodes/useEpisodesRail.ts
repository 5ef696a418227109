/*
 * Binds a rail to openEpisode, so a card press needs only its index.
 */
import type { SeriesAdditionalRailStoreV2 } from '@integration'
import { openEpisode } from '../../openEpisode'

export const useEpisodesRail = (seriesRail: SeriesAdditionalRailStoreV2 | undefined) => ({
  onItemClicked: (index: number) => openEpisode(seriesRail, index),
})
