import { StyleSheet, View } from 'react-native'
import { FocusableView } from '../../../focus/FocusableView'
import { dip } from '../../../platform/device'
import type { Track } from '../../../player/tracks/Track'
import { COLORS } from '../../../ui/colors'
import { FastText } from '../../../ui/FastText'
import { font400 } from '../../../ui/fonts'
import { Icon } from '../../../ui/icons/Icon'

/** From a row's left edge to its label. */
export const TRACK_LABEL_INSET = dip(56)

interface TrackViewProps {
  track: Track
  index: number
  focusableGroup: string
  selectedColor: string | undefined
  /** The column asks for the first focus; it goes to the selected track. */
  requestFocus: boolean
  selectedTrackId: string | undefined
  isLast: boolean
  onTrackPress(index: number): void
}

export const TrackView = ({ track, index, ...props }: TrackViewProps) => {
  const focusableId = { group: props.focusableGroup, id: String(index) }
  const isSelected = track.id === props.selectedTrackId
  return (
    <FocusableView
      focusableId={focusableId}
      requestFocus={props.requestFocus && isSelected}
      nextFocusDown={props.isLast ? focusableId : undefined}
      onPress={() => props.onTrackPress(index)}
      style={styles.row}
      focusedStyle={{ backgroundColor: props.selectedColor }}
    >
      <View style={styles.check}>{isSelected ? <Icon name="checkSettings" /> : null}</View>
      <FastText style={styles.label} numberOfLines={1}>
        {track.label}
      </FastText>
    </FocusableView>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: dip(300), height: dip(52), borderRadius: dip(4) },
  check: { width: TRACK_LABEL_INSET, alignItems: 'center' },
  label: { ...font400(18, COLORS.grayscale6), flexShrink: 1 },
})
