/*
 * Shows the episodes of a series as a vertical list whose presses go straight to the caller's
 * onPress. The hook takes cards, dimensions and visibility handler from the rail store, and the
 * view lays an overlay over each card's image.
 */
import type { SeriesAdditionalRailStoreV2 } from '@integration'
import { isTablet } from '@/platform/device'
import { SERIES_EPISODE_POSTER_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import { CardSeriesEpisodes } from '../../../Card/mobile/CardSeriesEpisodes'
import { CardSeriesEpisodesOverlay } from '../../../Card/parts/CardSeriesEpisodesOverlay'
import { useStore } from '../../cardLists/seriesEpisodes'
import { getRailSize, useRailDimensions } from '../../model/geometry'
import { RailLayoutComponent } from '../../model/railLayout'
import { useRailItemVisibilityChange } from '../../useRailItemVisibilityChange'
import { createRailView } from '../RailGeneric'

const POSTER_SCALE = isTablet ? SERIES_EPISODE_POSTER_SCALE : 1

interface EpisodesRailProps {
  railStore: SeriesAdditionalRailStoreV2
  theme: Theme
  onPress: (index: number) => void
}

export const useSeriesEpisodes = ({ railStore }: Pick<EpisodesRailProps, 'railStore'>) => {
  // Both sides are multiplied by the same factor, so the poster keeps its proportions: at a scale
  // of 1.5, 200 by 100 would become 300 by 150.
  const { itemWidth, railHeight } = getRailSize(railStore)
  return {
    rail: useStore(railStore),
    railDimensions: useRailDimensions(itemWidth * POSTER_SCALE, railHeight * POSTER_SCALE, 0),
    onItemVisibilityChange: useRailItemVisibilityChange(railStore),
  }
}

/**
 * Wraps the card because the overlay needs the card and theme of the same item, which are known
 * only when that item is drawn.
 */
export const RailSeriesEpisodes = createRailView(props => (
  <CardSeriesEpisodes
    {...props}
    childrenImageOverlay={<CardSeriesEpisodesOverlay card={props.card} theme={props.theme} />}
  />
))

export const RailSeriesEpisodesContainer = ({ railStore, theme, onPress }: EpisodesRailProps) => {
  const { rail, ...view } = useSeriesEpisodes({ railStore })
  return (
    <RailLayoutComponent>
      <RailSeriesEpisodes {...view} vertical cards={rail.cards} theme={theme} onItemClicked={onPress} />
    </RailLayoutComponent>
  )
}
