/*
 * Television form of a settings column: a title in capitals above a scrolling list of focusable
 * rows, or a message for an empty list. The selected track comes first, and the index in that
 * order becomes the row's focus id within the column's group. The last row is marked so that it
 * can hold the focus when the viewer presses down.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import { LEAST_TEXT_SIZE } from '@/ui/textScales'
import { getSelectedFirst, type SettingsColumnProps } from './settingsColumns'
import { TRACK_LABEL_INSET, TrackView } from './TrackView'

interface SettingsColumnTVProps extends SettingsColumnProps {
  focusableGroup: string
  /**
   * Handed to every row alike; the row compares the ids and asks for the focus only if it is the
   * selected one.
   */
  requestFocus: boolean
}

export const SettingsColumnTV = (props: SettingsColumnTVProps) => {
  const tracks = getSelectedFirst(props)
  return (
    <View style={styles.column}>
      <FastText style={styles.title}>{props.title?.toUpperCase()}</FastText>
      {tracks.length > 0 ? (
        <ScrollView showsVerticalScrollIndicator={false}>
          {tracks.map((track, index) => (
            <TrackView
              key={track.id}
              track={track}
              index={index}
              focusableGroup={props.focusableGroup}
              selectedColor={props.theme.btnBackgroundColor}
              requestFocus={props.requestFocus}
              selectedTrackId={props.selectedTrackId}
              isLast={index === tracks.length - 1}
              onTrackPress={() => props.onSelect(track)}
            />
          ))}
        </ScrollView>
      ) : (
        <FastText style={styles.empty}>{props.noItemsText}</FastText>
      )}
    </View>
  )
}

/**
 * Same width as a row in TrackView and the same inset as its label, so the centred title stands
 * exactly above the labels.
 */
const heading = { width: dip(300), paddingLeft: TRACK_LABEL_INSET, marginBottom: dip(16) }

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center' },
  title: { ...font700(LEAST_TEXT_SIZE, COLORS.grayscale6), ...heading, letterSpacing: dip(1.5) },
  empty: { ...font400(LEAST_TEXT_SIZE, COLORS.grayscale6), ...heading },
})
