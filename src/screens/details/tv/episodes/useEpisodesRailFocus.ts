import { useCallback, useState } from 'react'
import { detailsStore } from '@/details/detailsStore'
import { useFocusedState } from '@/ui/buttons/useFocusedState'
import {
  episodesRailFocusableId,
  scheduledRecordingsFocusableId,
  seasonsTabDefaultFocusableId,
  seasonsTabFocusableId,
} from './episodesFocusables'
import type { EpisodesSectionFocusHandlers } from './useEpisodesSectionFocus'

export const useEpisodesRailFocus = ({ getLastFocusedId }: EpisodesSectionFocusHandlers, onFocus: () => void) => {
  const { isFocused, handleFocus, handleBlur } = useFocusedState({ onFocus })
  const [focusedCardIndex, setFocusedCardIndex] = useState(0)
  // False while a season loads: there is no rail that could take the focus.
  const [seasonReady, onSeasonReady] = useState(true)
  const resetFocusedCardIndex = useCallback(() => setFocusedCardIndex(0), [])
  const hasScheduledRecordings = Boolean(detailsStore.scheduledRecordingsRail?.items.length)

  return {
    focus: {
      nextFocusUp: getLastFocusedId(seasonsTabFocusableId) ?? seasonsTabDefaultFocusableId,
      nextFocusDown: hasScheduledRecordings ? scheduledRecordingsFocusableId : episodesRailFocusableId,
      onFocus: handleFocus,
      onBlur: handleBlur,
    },
    isFocused,
    seasonReady,
    onSeasonReady,
    focusedCardIndex,
    setFocusedCardIndex,
    resetFocusedCardIndex,
  }
}
