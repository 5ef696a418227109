import {
  FOCUSED_EPISODES_SECTION_OFFSET,
  FOCUSED_FUTURE_EPISODES_OFFSET,
  INITIAL_EPISODES_SECTION_OFFSET,
} from './layout'
import type { DetailsScreenFocusedItems } from './useDetailsScreenFocus'

const OFFSETS: Record<DetailsScreenFocusedItems, number> = {
  buttons: INITIAL_EPISODES_SECTION_OFFSET,
  mosaicVerticalList: INITIAL_EPISODES_SECTION_OFFSET,
  seasons: FOCUSED_EPISODES_SECTION_OFFSET,
  episodesRail: FOCUSED_EPISODES_SECTION_OFFSET,
  futureEpisodesRail: FOCUSED_FUTURE_EPISODES_OFFSET,
}

/** Where the episodes section slides to. */
export const useEpisodesSectionLayout = (focusedItem: DetailsScreenFocusedItems) => ({
  episodesSectionOffset: OFFSETS[focusedItem],
})
