/*
 * Joins the season tabs and the episode rail to one state, which useEpisodesRail holds. A focused
 * tab picks the season there, the store loads it, and the rail draws the new items. Focus and
 * presses of the cards run through the same hook. The whole block fades out while the scheduled
 * recordings have the focus.
 */
import { observer } from 'mobx-react-lite'
import { FadeInOutView } from '@/ui/FadeInOutView'
import type { Theme } from '@/ui/theme/Theme'
import { RailSeriesEpisodesContainer } from '@/widgets/rails/tv/containers/RailSeriesEpisodesContainer'
import { FUTURE_EPISODES_ANIMATION_DURATION } from '../layout'
import { DetailsScreenFocusedItems } from '../useDetailsScreenFocus'
import { episodesRailFocusableId } from './episodesFocusables'
import { SeasonsSection } from './SeasonsSection'
import { type EpisodesRailProps, useEpisodesRail } from './useEpisodesRail'

interface EpisodesTopSectionProps extends EpisodesRailProps {
  theme: Theme
  translationXDuration: number
}

/** The season tabs and the episodes of the current season. */
export const EpisodesTopSection = observer((props: EpisodesTopSectionProps) => {
  const { seriesRail, focusedItem, theme } = props
  const rail = useEpisodesRail(props)
  // The neighbours for up and down go to the container as props of their own. The other focus
  // events join the focused card's index in railFocusManager.
  const { nextFocusUp, nextFocusDown, ...focusEvents } = rail.focus
  // The current season is undefined when its index lies outside the list, and then no tab is
  // marked as active.
  return (
    <FadeInOutView
      isVisible={focusedItem !== DetailsScreenFocusedItems.futureEpisodesRail}
      fadeInDuration={FUTURE_EPISODES_ANIMATION_DURATION}
      fadeOutDuration={FUTURE_EPISODES_ANIMATION_DURATION}
    >
      <SeasonsSection
        seasonsList={rail.seasonsList}
        currentSeasonNumber={rail.currentSeason?.seasonNumber}
        theme={theme}
        seasonReady={rail.seasonReady}
        isFocused={focusedItem === DetailsScreenFocusedItems.seasons}
        onFocus={rail.onSeasonFocus}
        episodesSectionFocusHandlers={props.episodesSectionFocusHandlers}
      />
      <RailSeriesEpisodesContainer
        railStore={seriesRail}
        theme={theme}
        focusableId={episodesRailFocusableId}
        nextFocusUp={nextFocusUp}
        nextFocusDown={nextFocusDown}
        translationXDuration={props.translationXDuration}
        onPress={rail.onItemPressed}
        railFocusManager={{
          ...focusEvents,
          isFocused: rail.isFocused,
          focusedItemIndex: rail.focusedCardIndex,
          onFocusedItemIndex: rail.setFocusedCardIndex,
        }}
      />
    </FadeInOutView>
  )
})
