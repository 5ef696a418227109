import type { Program } from '@integration'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { getShownTitle, getTimeSpan } from '@/guide/programLabels'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import { FastView } from '@/ui/port/FastView'
import { TEXT_SHADOW, ZAPPER_PROGRAM_HEIGHT, ZAPPER_SIDE_INSET } from '../constants'
import { EarlierLaterNow } from '../EarlierLaterNow'

/** Twelve-hour times are longer, and get a smaller font. */
const SHORT_TIME_LENGTH = 12

interface ZapperPrevNextProgramProps {
  program: Program | undefined
  type: 'previous' | 'next'
}

export const ZapperPrevNextProgram = observer(({ program, type }: ZapperPrevNextProgramProps) => {
  if (!program) return <FastView style={styles.column} />
  const time = getTimeSpan(program)
  return (
    <FastView style={[styles.column, styles[type]]} testID={`zapper-${type}`}>
      <EarlierLaterNow program={program} style={styles.label} />
      <FastText
        numberOfLines={1}
        ellipsizeMode="clip"
        style={time.length > SHORT_TIME_LENGTH ? styles.longTime : styles.time}
      >
        {time}
      </FastText>
      <FastText numberOfLines={1} style={styles.title}>
        {getShownTitle(program)}
      </FastText>
    </FastView>
  )
})

const styles = StyleSheet.create({
  column: { width: ZAPPER_SIDE_INSET, height: ZAPPER_PROGRAM_HEIGHT, justifyContent: 'center' },
  previous: { alignItems: 'flex-end', paddingLeft: dip(2), paddingRight: dip(20) },
  next: { alignItems: 'flex-start', paddingLeft: dip(20), paddingRight: dip(2) },
  label: TEXT_SHADOW,
  time: { ...font400(26, COLORS.grayscale6), ...TEXT_SHADOW },
  // Narrow enough for "10:00 AM-10:30 AM".
  longTime: { ...font400(20, COLORS.grayscale6), ...TEXT_SHADOW, letterSpacing: -dip(0.9) },
  title: { ...font700(26, COLORS.grayscale6), ...TEXT_SHADOW },
})
