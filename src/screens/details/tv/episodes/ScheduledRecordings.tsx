/*
 * Draws the rail of scheduled recordings with its title, in a block that slides with the focused
 * region. When the rail gets the focus it reports its region upwards, and the new focusedItem
 * comes back as a prop, which sets the offset and makes the rail active. No state is kept here.
 */
import type { RecordAdditionalRailStoreV2 } from '@integration'
import { StyleSheet } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import type { Theme } from '@/ui/theme/Theme'
import { SHOW_METADATA_ANIMATION_DURATION } from '@/widgets/rails/model/constants'
import { RailRecordingScheduledContainer } from '@/widgets/rails/tv/containers/RailRecordingScheduledContainer'
import {
  EPISODES_METADATA_VISIBLE_FUTURE_EPISODES_OFFSET,
  INITIAL_FUTURE_EPISODES_OFFSET,
  sectionFrame,
} from '../layout'
import { SlidingView } from '../SlidingView'
import { DetailsScreenFocusedItems, type FocusedRegion } from '../useDetailsScreenFocus'
import { episodesRailFocusableId, scheduledRecordingsFocusableId } from './episodesFocusables'
import { useReturnToScheduled } from './useReturnToEpisode'

/** The block moves down for the focused episode's texts, and stays there while it has the focus itself. */
export const useScheduledRecordingsLayout = (focusedItem: DetailsScreenFocusedItems) => {
  // For the other regions, the seasons among them, the initial offset applies. Going from the
  // seasons to the episodes lowers the block, and going on to the recordings changes nothing, so
  // the rail does not move under the arriving focus.
  const { episodesRail, futureEpisodesRail } = DetailsScreenFocusedItems
  const isLowered = focusedItem === episodesRail || focusedItem === futureEpisodesRail
  return { yOffset: isLowered ? EPISODES_METADATA_VISIBLE_FUTURE_EPISODES_OFFSET : INITIAL_FUTURE_EPISODES_OFFSET }
}

/**
 * Down points to the rail itself, so the focus stays there instead of leaving at the bottom. Up
 * leads back to the episodes.
 */
export const useScheduledRecordingsRailFocus = (onFocusedItemChange: FocusedRegion['onFocusedItemChange']) => ({
  onFocus: () => onFocusedItemChange(DetailsScreenFocusedItems.futureEpisodesRail),
  nextFocusUp: episodesRailFocusableId,
  nextFocusDown: scheduledRecordingsFocusableId,
})

interface ScheduledRecordingsProps extends FocusedRegion {
  scheduledRecordingsRail: RecordAdditionalRailStoreV2
  theme: Theme
  translationXDuration: number
}

export const ScheduledRecordings = (props: ScheduledRecordingsProps) => {
  const { yOffset } = useScheduledRecordingsLayout(props.focusedItem)
  const focus = useScheduledRecordingsRailFocus(props.onFocusedItemChange)
  // The offset and this flag come from the same focusedItem, so the block cannot be active and
  // still stand at its initial place.
  const isFocused = props.focusedItem === DetailsScreenFocusedItems.futureEpisodesRail
  useReturnToScheduled(isFocused)
  return (
    <SlidingView y={yOffset} durationMs={SHOW_METADATA_ANIMATION_DURATION} style={styles.block}>
      <FastText style={styles.title}>{i18n.t('rail.scheduledRecordings.title')}</FastText>
      <RailRecordingScheduledContainer
        {...focus}
        railStore={props.scheduledRecordingsRail}
        theme={props.theme}
        focusableId={scheduledRecordingsFocusableId}
        active={isFocused}
        translationXDuration={props.translationXDuration}
      />
    </SlidingView>
  )
}

/**
 * The block takes the same frame as the section around it, and yOffset then moves it within that
 * section.
 */
const styles = StyleSheet.create({
  block: sectionFrame,
  title: { ...font600(39, COLORS.grayscale6), marginBottom: dip(40) },
})
