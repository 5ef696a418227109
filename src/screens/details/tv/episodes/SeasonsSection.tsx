/*
 * Draws the row of season tabs and slides it to keep the focused one in sight. The focused index
 * and the ids of the neighbours come from useSeasonsSectionFocus, which also gets the onFocus prop
 * that picks a season. Without a choice of seasons a single tab remains, titled as the episodes.
 */
import type { Season } from '@integration'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip, SCREEN_WIDTH_TV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { styleHelpers } from '@/ui/styleHelpers'
import type { Theme } from '@/ui/theme/Theme'
import { clamp } from '@/utils/numbers'
import { RAIL_SLIDE_DURATION, SEASON_CARD_SIZE, SIDE_INSET } from '../layout'
import { SlidingView } from '../SlidingView'
import { episodesRailFocusableId } from './episodesFocusables'
import { SeasonCard } from './SeasonCard'
import { FAKE_SEASON_NUMBER } from './useEpisodesRail'
import type { EpisodesSectionFocusHandlers } from './useEpisodesSectionFocus'
import { useSeasonsSectionFocus } from './useSeasonsSectionFocus'

/**
 * Only whole cards count. If 1700 were free between the insets and a card were 300 wide, this
 * would give 5.
 */
const CARDS_IN_VIEW = Math.floor((SCREEN_WIDTH_TV - 2 * SIDE_INSET) / SEASON_CARD_SIZE.width)

interface SeasonsSectionProps {
  seasonsList: Season[]
  /**
   * The season picked in the tabs. It can run ahead of the season that the rail has loaded.
   */
  currentSeasonNumber: string | undefined
  theme: Theme
  /**
   * While this is false, down from a tab points to the tab itself, so the focus stays in the row.
   */
  seasonReady: boolean
  isFocused: boolean
  onFocus: (index: number) => void
  episodesSectionFocusHandlers: EpisodesSectionFocusHandlers
}

export const SeasonsSection = (props: SeasonsSectionProps) => {
  const { seasonsList } = props
  // A single real season is no choice either, so it is shown like a series without seasons.
  const hasSeasons = seasonsList.length > 1 && seasonsList[0]?.seasonNumber !== FAKE_SEASON_NUMBER
  const tabs = hasSeasons ? seasonsList : seasonsList.slice(0, 1)
  const focus = useSeasonsSectionFocus(props.episodesSectionFocusHandlers, props.onFocus, tabs.length)
  // With more seasons than fit, one card stays in view after the focused one.
  const hiddenCards = clamp(focus.focusedSeasonIndex + 2 - CARDS_IN_VIEW, 0, Math.max(0, tabs.length - CARDS_IN_VIEW))

  // With 8 tabs and 5 in view, index 3 hides no card, index 4 hides one, and index 7 would hide 4
  // but is held to 3, so no gap opens after the last card.
  return (
    <View style={styles.tabs}>
      <SlidingView
        x={-hiddenCards * SEASON_CARD_SIZE.width}
        durationMs={RAIL_SLIDE_DURATION}
        style={styleHelpers.inlineCentered}
      >
        {tabs.map(({ seasonNumber }, index) => (
          <SeasonCard
            key={seasonNumber}
            title={
              hasSeasons
                ? `${i18n.t('page.ProgramDetails.season') ?? ''} ${seasonNumber}`
                : i18n.t('page.ProgramDetails.episodes')
            }
            theme={props.theme}
            isFocused={props.isFocused && index === focus.focusedSeasonIndex}
            isActive={seasonNumber === props.currentSeasonNumber}
            focusableId={focus.getFocusableId(index)}
            nextFocusLeft={focus.getNextFocusLeft(index)}
            nextFocusRight={focus.getNextFocusRight(index)}
            nextFocusDown={props.seasonReady ? episodesRailFocusableId : focus.getFocusableId(index)}
            onFocus={() => focus.onFocus(index)}
          />
        ))}
      </SlidingView>
    </View>
  )
}

const styles = StyleSheet.create({
  tabs: { marginBottom: dip(70), borderBottomWidth: 2, borderBottomColor: COLORS.light70, overflow: 'hidden' },
})
