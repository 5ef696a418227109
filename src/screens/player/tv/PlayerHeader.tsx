/*
 * Draws the top of the television player: channel number and name, schedule, title, episode line
 * and clock, with an optional zapper hint. The texts come from getHeaderTexts, the asset and the
 * badges from the store, and as an observer the header follows the store values read during its
 * render. Its own text sizes are the root theme's font size times a scale for each kind of text.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { dip } from '@/platform/device'
import { playerStore } from '@/player/PlayerStore'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { MosaicBadge } from '@/ui/icons/MosaicBadge'
import {
  CLOCK_SCALE,
  PLAYER_CHANNEL_NUMBER_SCALE,
  PLAYER_CHANNEL_SCALE,
  PLAYER_SCHEDULE_SCALE,
  PLAYER_SERIES_SCALE,
  PLAYER_TITLE_SCALE,
} from '@/ui/textScales'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { ensureTwoDigits } from '@/utils/numbers'
import { Clock } from '@/widgets/Clock'
import { getHeaderTexts } from '../getHeaderTexts'
import { getMosaicOrderString } from './getMosaicOrderString'
import { ZapperHint } from './ZapperHint'

const WHITE = COLORS.grayscale6

export const PlayerHeader = observer(({ isZapperHintVisible }: { isZapperHintVisible?: boolean }) => {
  const { fontSize } = getRootTheme()
  // The record type serves twice: it names the icon and picks the style with the same key, so
  // every value it can take needs an entry in the styles below. Without one set, no icon is drawn.
  const { asset, isMosaic, recordType } = playerStore
  // Number, name and schedule are drawn only when they have a value, and a channel number of 0
  // counts as none. The title is joined to the mosaic order string with a space and then trimmed,
  // so an empty order string leaves no trailing space.
  const { channelNumber, channelName, schedule, title, episode } = getHeaderTexts()
  return (
    <>
      <View style={[styles.block, isZapperHintVisible && styles.besideHint]} testID="playerHeader">
        <View style={[styles.row, styles.wrapping]}>
          <View style={styles.row}>
            {channelNumber ? (
              <View style={styles.number}>
                <FastText
                  style={font700(fontSize * PLAYER_CHANNEL_NUMBER_SCALE, COLORS.grayscale1)}
                  testID="channelNumber"
                >
                  {ensureTwoDigits(String(channelNumber))}
                </FastText>
              </View>
            ) : null}
            {channelName ? (
              <FastText style={[font700(fontSize * PLAYER_CHANNEL_SCALE, WHITE), styles.shrinking]} numberOfLines={1}>
                {channelName}
              </FastText>
            ) : null}
          </View>
          {schedule ? <FastText style={font400(fontSize * PLAYER_SCHEDULE_SCALE, WHITE)}>{schedule}</FastText> : null}
        </View>
        <View style={styles.row}>
          <FastText style={[font700(fontSize * PLAYER_TITLE_SCALE, WHITE), styles.shrinking]} numberOfLines={2}>
            {`${title} ${getMosaicOrderString(asset)}`.trim()}
          </FastText>
          {isMosaic ? <MosaicBadge /> : null}
          {recordType ? <Icon name={recordType} style={styles[recordType]} /> : null}
        </View>
        <FastText style={[font400(fontSize * PLAYER_SERIES_SCALE, WHITE), styles.episode]} numberOfLines={1}>
          {episode}
        </FastText>
      </View>
      {isZapperHintVisible ? <ZapperHint /> : null}
      <Clock style={[font700(fontSize * CLOCK_SCALE, WHITE), styles.clock]} />
    </>
  )
})

/**
 * The block starts at 120 and is 1360 wide, so it ends at 1480; beside the hint it is cut to 730
 * and ends at 850. That works because besideHint follows block in the style array, where the later
 * width wins. The shrinking style lets a long name or title give way to the number or badges next
 * to it.
 */
const styles = StyleSheet.create({
  block: { position: 'absolute', top: dip(60), left: dip(120), width: dip(1360), gap: dip(8) },
  besideHint: { width: dip(730) },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: dip(16), maxWidth: '100%' },
  /** Beside a long channel name there is no room for the schedule. */
  wrapping: { flexWrap: 'wrap', rowGap: dip(4) },
  number: { paddingHorizontal: dip(10), borderRadius: dip(6), backgroundColor: '#bdbbc2' },
  shrinking: { flexShrink: 1 },
  record: { width: dip(32), height: dip(32), tintColor: COLORS.recordRed },
  recordSeries: { width: dip(60), height: dip(32), tintColor: COLORS.recordRed },
  episode: { opacity: 0.8 },
  clock: { position: 'absolute', top: dip(60), right: dip(120) },
})
