/*
 * Draws one focusable track row of the television settings. The row keeps its own focus state,
 * which picks the colour of the label and the check mark, while the selection is derived from the
 * ids on every render and doesn't depend on the focus.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { FocusableView } from '@/focus/FocusableView'
import { dip } from '@/platform/device'
import type { Track } from '@/player/tracks/Track'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { LEAST_TEXT_SIZE } from '@/ui/textScales'
import { getLegibleColor } from '@/ui/theme/shades'

/** From a row's left edge to its label. */
export const TRACK_LABEL_INSET = dip(56)

interface TrackViewProps {
  track: Track
  index: number
  focusableGroup: string
  /** Fills the row that has the focus. */
  selectedColor: string | undefined
  /** The column asks for the first focus; it goes to the selected track. */
  requestFocus: boolean
  selectedTrackId: string | undefined
  /**
   * Makes the row its own neighbour below, so pressing down leaves the focus where it is.
   */
  isLast: boolean
  onTrackPress(index: number): void
}

export const TrackView = ({ track, index, ...props }: TrackViewProps) => {
  // The id is just the position, so it is unique only within its group; two columns sharing a
  // group would clash at row 0.
  const focusableId = { group: props.focusableGroup, id: String(index) }
  const isSelected = track.id === props.selectedTrackId
  const [isFocused, setIsFocused] = useState(false)
  // A focused row is filled with selectedColor, so the text colour is worked out against that
  // fill. Without the focus there is no fill, and undefined is passed.
  const color = getLegibleColor(COLORS.grayscale6, isFocused ? props.selectedColor : undefined)
  return (
    <FocusableView
      focusableId={focusableId}
      requestFocus={props.requestFocus && isSelected}
      nextFocusDown={props.isLast ? focusableId : undefined}
      onPress={() => props.onTrackPress(index)}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      style={styles.row}
      focusedStyle={{ backgroundColor: props.selectedColor }}
    >
      <View style={styles.check}>{isSelected ? <Icon name="checkSettings" style={{ tintColor: color }} /> : null}</View>
      <FastText style={[styles.label, { color }]} numberOfLines={1}>
        {track.label}
      </FastText>
    </FocusableView>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: dip(300), height: dip(52), borderRadius: dip(4) },
  check: { width: TRACK_LABEL_INSET, alignItems: 'center' },
  label: { ...font400(LEAST_TEXT_SIZE), flexShrink: 1 },
})
