/*
 * Renders one settings column for touch: a title, then a scrolling list of tracks with a check
 * mark at the selected one, or the column's own message when there are no tracks. Text sizes scale
 * with the theme's font size, and a tap hands the whole track to onSelect.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { PLAYER_SETTINGS_TEXT_SCALE, PLAYER_SETTINGS_TITLE_SCALE } from '@/ui/textScales'
import { CustomizableButtonMobile } from '../mobile/CustomizableButtonMobile'
import { getSelectedFirst, type SettingsColumnProps } from './settingsColumns'

/**
 * Shared by the check cell and the heading's left margin, so the title and the empty message line
 * up with the labels. Unselected rows keep the empty cell for the same reason.
 */
const CHECK_WIDTH = 30

export const SettingsColumn = (props: SettingsColumnProps) => {
  const { fontSize } = props.theme
  const textFont = font400(fontSize * PLAYER_SETTINGS_TEXT_SCALE, COLORS.light90)
  // The order depends on selectedTrackId, so the rows stay in place for as long as that prop does.
  const tracks = getSelectedFirst(props)
  return (
    <View style={styles.column}>
      <FastText style={[font700(fontSize * PLAYER_SETTINGS_TITLE_SCALE, COLORS.light90), styles.heading]}>
        {props.title}
      </FastText>
      {tracks.length > 0 ? (
        <ScrollView>
          {tracks.map(track => (
            <CustomizableButtonMobile key={track.id} style={styles.row} onPress={() => props.onSelect(track)}>
              <View style={styles.check}>
                {track.id === props.selectedTrackId ? <Icon name="checkSettings" style={styles.checkIcon} /> : null}
              </View>
              <FastText style={[textFont, styles.label]}>{track.label}</FastText>
            </CustomizableButtonMobile>
          ))}
        </ScrollView>
      ) : (
        <FastText style={[textFont, styles.heading]}>{props.noItemsText}</FastText>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { width: '40%' },
  heading: { marginLeft: CHECK_WIDTH, marginBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  check: { width: CHECK_WIDTH },
  checkIcon: { width: 20, height: 20 },
  label: { flexShrink: 1 },
})
