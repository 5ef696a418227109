import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect } from 'react'
import { Pressable, StyleSheet, type TextStyle } from 'react-native'
import { type EpgItem, Program, ProgramPlaceholder } from '../../../../integration'
import { isProgramMosaicEvent } from '../../../details/predicates/mosaic'
import { epgStore } from '../../../guide/EpgStore'
import { EPG_CHANNEL_HEIGHT } from '../../../guide/geometry'
import { getRecordIcon, getShownTitle } from '../../../guide/programLabels'
import { formatDateTime } from '../../../localization/formatDateTime'
import { dip, isTV } from '../../../platform/device'
import { COLORS } from '../../../ui/colors'
import { FastText } from '../../../ui/FastText'
import { font400, font600 } from '../../../ui/fonts'
import { MosaicBadge } from '../../../ui/icons/MosaicBadge'
import { FastView } from '../../../ui/port/FastView'
import { EPG_PROGRAM_TIME_SCALE, EPG_PROGRAM_TITLE_SCALE } from '../../../ui/textScales'
import type { Theme } from '../../../ui/theme/Theme'
import { RecordingIconEPG } from './RecordingIconEPG'

export const TEXT_INSET = dip(15)
const RECORD_ICON_MIN_WIDTH = dip(70)
/** Less room than this would show nothing but a part of a letter. */
const TEXT_MIN_WIDTH = TEXT_INSET + (isTV ? dip(40) : 28)

interface EPGProgramProps {
  theme: Theme
  program: EpgItem
  future: boolean
  onPress?: ((program: Program) => void) | undefined
  viewWidth: number
  leftOffset: number
  /** How much of the cell lies behind the channel column. The texts start after it. */
  coveredWidth?: number
}

const textStyles = new Map<number, Record<'title' | 'time', TextStyle>>()

/** Registered styles, which cost a cell less than inline ones. */
const getTextStyles = ({ btnFontSize }: Theme) => {
  const found =
    textStyles.get(btnFontSize) ??
    StyleSheet.create({
      title: (isTV ? font400 : font600)(btnFontSize * EPG_PROGRAM_TITLE_SCALE, COLORS.grayscale6),
      time: { ...font400(btnFontSize * EPG_PROGRAM_TIME_SCALE, COLORS.light70), flexShrink: 1 },
    })
  textStyles.set(btnFontSize, found)
  return found
}

const renderSecondLine = (program: EpgItem, theme: Theme, viewWidth: number): ReactNode => {
  const icon = program instanceof Program && viewWidth > RECORD_ICON_MIN_WIDTH ? getRecordIcon(program) : undefined
  if (isTV) {
    if (icon) return <RecordingIconEPG recordingIconName={icon} style={styles.markBelow} />
    return isProgramMosaicEvent(program) ? <MosaicBadge style={styles.markBelow} /> : null
  }
  return (
    <FastView style={styles.timeLine}>
      <FastText numberOfLines={1} style={getTextStyles(theme).time}>
        {formatDateTime(program.data.startDate, 'hoursMinutes')}
      </FastText>
      {icon ? <RecordingIconEPG recordingIconName={icon} /> : null}
    </FastView>
  )
}

export const EPGProgram = observer((props: EPGProgramProps) => {
  const { theme, program, future, onPress, viewWidth, leftOffset, coveredWidth = 0 } = props

  useEffect(() => {
    if (!(program instanceof ProgramPlaceholder)) return
    epgStore.setProgramVisibility(program, true)
    return () => epgStore.setProgramVisibility(program, false)
  }, [program])

  const isLoaded = program instanceof Program
  const hasRoom = viewWidth - coveredWidth >= TEXT_MIN_WIDTH
  const backgroundColor = future ? epgStore.futureProgramBackgroundColor : epgStore.livePastProgramBackgroundColor
  const place = { left: leftOffset, width: viewWidth, paddingLeft: hasRoom ? coveredWidth + TEXT_INSET : 0 }
  const cell = {
    testID: isLoaded ? 'epgProgram' : 'epgProgramPlaceholder',
    style: [styles.cell, hasRoom && styles.withText, { ...place, backgroundColor }],
    children: hasRoom && (
      <>
        {isLoaded && (
          <FastText numberOfLines={1} style={getTextStyles(theme).title}>
            {getShownTitle(program)}
          </FastText>
        )}
        {renderSecondLine(program, theme, viewWidth)}
      </>
    ),
  }
  return isLoaded && onPress ? <Pressable {...cell} onPress={() => onPress(program)} /> : <FastView {...cell} />
})

const styles = StyleSheet.create({
  cell: { position: 'absolute', top: 0, height: EPG_CHANNEL_HEIGHT, justifyContent: 'center', overflow: 'hidden' },
  withText: { paddingRight: isTV ? dip(10) : 4 },
  markBelow: { marginTop: dip(11) },
  timeLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
})
