/*
 * Prints the numbers behind a live bar as text, one to a line. The caller supplies both the
 * positions computed for the bar and the values taken directly from playerStore, so the two sets
 * can be compared. Lines that come out falsy are left out before joining.
 */
import { getNow } from '@integration'
import { StyleSheet, View } from 'react-native'
import { dip } from '@/platform/device'
import type { TimeRange } from '@/platform/player/events'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font700 } from '@/ui/fonts'
import type { ProgramTimes } from '../SeekBarProps'

interface SeekBarDebugProps extends ProgramTimes {
  playerDuration: number
  /** Percent. */
  playerProgress: number
  playerProgressMS: number
  liveProgress: number | undefined
  storeDuration: number
  storeProgress: number
  storeTimeRanges: TimeRange[]
  isCurrentProgramInLiveVicinity: boolean
}

/**
 * A time of 0 or NaN is returned as it is and later filtered out, so it never reaches toISOString,
 * which throws on an invalid date.
 */
const timeLine = (name: string, time: number) => time && `${name}: ${new Date(time).toISOString()}`

/** The raw values behind a live bar, for developers. */
export const SeekBarDebug = (props: SeekBarDebugProps) => {
  // The line for Now appears only when currentProgramTime is set. getNow is read during the
  // render, so the printed time stands still until the next one.
  const lines = [
    'isLive: true',
    `Duration: ${props.playerDuration} ms`,
    `Progress: ${props.playerProgress} %`,
    `Progress: ${props.playerProgressMS} ms`,
    `Live progress: ${props.liveProgress} %`,
    props.currentProgramTime && timeLine('Now', getNow()),
    timeLine('CurrentProgramTime', props.currentProgramTime),
    timeLine('StartDate', props.startDate),
    timeLine('EndDate', props.endDate),
    `Store duration: ${props.storeDuration} ms`,
    `Store progress: ${props.storeProgress} ms`,
    `Store timeRanges: ${JSON.stringify(props.storeTimeRanges)}`,
    `Store isCurrentProgramInLiveVicinity: ${props.isCurrentProgramInLiveVicinity}`,
  ]
  return (
    <View style={styles.box}>
      <FastText style={styles.text}>{lines.filter(Boolean).join('\n')}</FastText>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: dip(340),
    paddingHorizontal: dip(120),
    backgroundColor: COLORS.dark50,
  },
  text: font700(28, COLORS.grayscale6),
})
