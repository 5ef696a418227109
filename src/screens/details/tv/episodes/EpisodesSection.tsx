/*
 * Chooses what the lower part shows: nothing without section data, a placeholder while the store
 * initialises without a series rail, and otherwise a sliding block with episodes and scheduled
 * recordings. The focus handlers are made here and handed to EpisodesTopSection.
 */
import { observer } from 'mobx-react-lite'
import { detailsStore } from '@/details/detailsStore'
import type { Theme } from '@/ui/theme/Theme'
import {
  EPISODES_SECTION_ANIMATION_DURATION,
  INITIAL_EPISODES_SECTION_OFFSET,
  RAIL_SLIDE_DURATION,
  sectionFrame,
} from '../layout'
import { SlidingView } from '../SlidingView'
import type { FocusedRegion } from '../useDetailsScreenFocus'
import { EpisodesTopSection } from './EpisodesTopSection'
import { ScheduledRecordings } from './ScheduledRecordings'
import { TopRailPlaceholder } from './TopRailPlaceholder'
import type { EpisodesRailProps } from './useEpisodesRail'
import { useEpisodesSectionFocus } from './useEpisodesSectionFocus'

/**
 * The focused region, its change callback and the theme go to both rails through the shared props.
 * The offset and setCurrentAsset are taken out first.
 */
interface EpisodesSectionProps extends FocusedRegion, Pick<EpisodesRailProps, 'setCurrentAsset'> {
  /** The section slides to it. */
  animatedOffset: number
  theme: Theme
}

/** The lower part of a series' details. */
export const EpisodesSection = observer(({ animatedOffset, setCurrentAsset, ...shared }: EpisodesSectionProps) => {
  const focusHandlers = useEpisodesSectionFocus()
  const data = detailsStore.episodesSectionData
  if (!data) return null
  const { seriesRail, scheduledRecordingsRail } = data
  if (!seriesRail) {
    // The placeholder does not slide, so it takes the initial offset as its top.
    const style = [sectionFrame, { top: INITIAL_EPISODES_SECTION_OFFSET }]
    return detailsStore.isInitializing ? <TopRailPlaceholder style={style} /> : null
  }

  // Only a count of exactly 0 hides the season tabs and the rail. The recordings need at least one
  // item, and the null keeps a length of 0 from being rendered.
  return (
    <SlidingView y={animatedOffset} durationMs={EPISODES_SECTION_ANIMATION_DURATION} style={sectionFrame}>
      {seriesRail.totalItemsCount !== 0 && (
        <EpisodesTopSection
          {...shared}
          seriesRail={seriesRail}
          setCurrentAsset={setCurrentAsset}
          episodesSectionFocusHandlers={focusHandlers}
          translationXDuration={RAIL_SLIDE_DURATION}
        />
      )}
      {scheduledRecordingsRail?.items.length ? (
        <ScheduledRecordings
          {...shared}
          scheduledRecordingsRail={scheduledRecordingsRail}
          translationXDuration={RAIL_SLIDE_DURATION}
        />
      ) : null}
    </SlidingView>
  )
})
