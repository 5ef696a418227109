/*
 * Fills the grid's area with rows of blank cells until the channels are there, or with a message
 * once the store knows that there are none. The cells are worked out once from a fixed pattern,
 * and take the store's colours for past and future programmes.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { epgStore } from '@/guide/EpgStore'
import { EPG_CHANNEL_HEIGHT, EPG_CHANNEL_WIDTH, EPG_GRID_GAP } from '@/guide/geometry'
import { i18n } from '@/localization/i18n'
import { isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { FastView } from '@/ui/port/FastView'
import { gridStyles } from './ChannelRows'

/** Widths in percent of the screen. */
const PATTERN = [
  { earlier: [15, 24, 22], later: [30, 10] },
  { earlier: [18, 26, 24], later: [20, 15] },
  { earlier: [13, 19, 24], later: [30, 15] },
  { earlier: [16, 6, 14, 24], later: [15, 14, 15] },
  { earlier: [25, 16, 24], later: [30, 15] },
  { earlier: [30, 22, 6], later: [39, 10] },
]
/**
 * Flattens both halves of a pattern and remembers which side a cell came from. The first row
 * becomes five cells: 0 to 2 are earlier, 3 and 4 are later. Outside television the six patterns
 * are used twice, for twelve rows. Each row adds up to more than 100 percent, so its end is
 * clipped by the area.
 */
const ROWS = (isTV ? PATTERN : [...PATTERN, ...PATTERN]).map(({ earlier, later }, row) => ({
  key: row,
  cells: [...earlier, ...later].map((percent, cell) => ({ key: cell, percent, isLater: cell >= earlier.length })),
}))

/** Stands for the grid while the channels load, and says so if there are none. */
export const EPGGridPlaceholder = observer(() => {
  if (epgStore.hasNoChannels)
    return (
      <FastView style={[gridStyles.area, styles.empty]}>
        <FastText style={styles.message}>{i18n.t('page.Epg.noChannels')}</FastText>
      </FastView>
    )

  // The names match the pattern's halves: `later` is the colour of what is still to come.
  const { futureProgramBackgroundColor: later, livePastProgramBackgroundColor: earlier } = epgStore
  return (
    <FastView testID="epgGridPlaceholder" style={gridStyles.area}>
      {ROWS.map(row => (
        <FastView key={row.key} style={styles.row}>
          {row.cells.map(({ key, percent, isLater }) => (
            <FastView key={key} style={{ width: `${percent}%`, backgroundColor: isLater ? later : earlier }} />
          ))}
        </FastView>
      ))}
    </FastView>
  )
})

/**
 * The left padding of `empty` equals the channel column, so the message is centred in the room
 * beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: EPG_CHANNEL_HEIGHT, gap: EPG_GRID_GAP, marginBottom: EPG_GRID_GAP },
  empty: { alignItems: 'center', justifyContent: 'center', paddingLeft: EPG_CHANNEL_WIDTH },
  message: { ...font400(isTV ? 30 : 15, COLORS.light80), textAlign: 'center' },
})
