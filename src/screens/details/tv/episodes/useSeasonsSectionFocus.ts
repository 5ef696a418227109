import { useState } from 'react'
import { generateCardFocusableId, SEASON_CARDS_GROUP } from './episodesFocusables'
import type { EpisodesSectionFocusHandlers } from './useEpisodesSectionFocus'

const getFocusableId = (index: number) => generateCardFocusableId(SEASON_CARDS_GROUP, index)

export const useSeasonsSectionFocus = (
  { updateFocusedCardIndex }: EpisodesSectionFocusHandlers,
  onSeasonFocus: (index: number) => void,
  numberOfSeasons: number,
) => {
  const [focusedSeasonIndex, setFocusedSeasonIndex] = useState(0)
  return {
    focusedSeasonIndex,
    getFocusableId,
    getNextFocusLeft: (index: number) => getFocusableId(Math.max(index - 1, 0)),
    getNextFocusRight: (index: number) => getFocusableId(Math.min(index + 1, numberOfSeasons - 1)),
    onFocus: (index: number) => {
      setFocusedSeasonIndex(index)
      updateFocusedCardIndex(SEASON_CARDS_GROUP, index)
      onSeasonFocus(index)
    },
  }
}
