/*
 * Draws one programme, or the placeholder of one that isn't loaded, as a cell at a given offset
 * and width. The room beside the channel column decides first whether there is any text; then the
 * platform and the programme decide on a second line. A television cell without one is a single
 * text view, and other cells are a box around their lines. While a placeholder is mounted, the
 * store knows that it is visible.
 */
import { type EpgItem, Program, ProgramPlaceholder } from '@integration'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { epgStore } from '@/guide/EpgStore'
import { EPG_CHANNEL_HEIGHT } from '@/guide/geometry'
import { getRecordIcon, getShownTitle } from '@/guide/programLabels'
import { formatDateTime } from '@/localization/formatDateTime'
import { dip, isTV } from '@/platform/device'
import { isProgramMosaicEvent } from '@/programmes/mosaic'
import { COLORS } from '@/ui/colors'
import { createStyleCache } from '@/ui/createStyleCache'
import { FastText } from '@/ui/FastText'
import { font400, font600 } from '@/ui/fonts'
import { MosaicBadge } from '@/ui/icons/MosaicBadge'
import { FastView } from '@/ui/port/FastView'
import { EPG_PROGRAM_TIME_SCALE, EPG_PROGRAM_TITLE_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import { RecordingIconEPG } from './RecordingIconEPG'

export const TEXT_INSET = dip(15)
/**
 * A cell has to be wider than this to show a recording icon.
 */
const RECORD_ICON_MIN_WIDTH = dip(70)
/** Less room than this would show nothing but a part of a letter. */
const TEXT_MIN_WIDTH = TEXT_INSET + (isTV ? dip(40) : 28)

interface EPGProgramProps {
  theme: Theme
  program: EpgItem
  /**
   * Selects the background: one colour for programmes to come, another for live and past ones.
   */
  future: boolean
  onPress?: ((program: Program) => void) | undefined
  viewWidth: number
  leftOffset: number
  /** How much of the cell lies behind the channel column. The texts start after it. */
  coveredWidth?: number
}

const getTitleFont = ({ btnFontSize }: Theme) =>
  (isTV ? font400 : font600)(btnFontSize * EPG_PROGRAM_TITLE_SCALE, COLORS.grayscale6)

const getBackground = createStyleCache((backgroundColor: string) => ({ backgroundColor }))

/**
 * Centres a lone line by padding, as it has no parent box to do so: a line of 30 in a cell of 90
 * gets 30 above it. The inset depends on the line height, which counts as 0 if the font has none.
 */
const getCentring = createStyleCache((lineHeight: number = 0) => ({
  paddingTop: (EPG_CHANNEL_HEIGHT - lineHeight) / 2,
}))

/**
 * On television the second line is a recording icon or, failing that, a mosaic badge, and often
 * nothing. Elsewhere it is the start time with the icon beside it.
 */
const renderSecondLine = (program: EpgItem, theme: Theme, viewWidth: number): ReactNode => {
  const icon = program instanceof Program && viewWidth > RECORD_ICON_MIN_WIDTH ? getRecordIcon(program) : undefined
  if (isTV) {
    if (icon) return <RecordingIconEPG recordingIconName={icon} style={styles.markBelow} />
    return isProgramMosaicEvent(program) ? <MosaicBadge style={styles.markBelow} /> : null
  }
  // A placeholder's times are made up.
  if (!(program instanceof Program)) return null
  const font = font400(theme.btnFontSize * EPG_PROGRAM_TIME_SCALE, COLORS.light70)
  return (
    <FastView style={styles.timeLine}>
      <FastText numberOfLines={1} style={[font, styles.time]}>
        {formatDateTime(program.data.startDate, 'hoursMinutes')}
      </FastText>
      {icon ? <RecordingIconEPG recordingIconName={icon} /> : null}
    </FastView>
  )
}

export const EPGProgram = observer((props: EPGProgramProps) => {
  const { theme, program, future, onPress, viewWidth, leftOffset, coveredWidth = 0 } = props

  // Reports placeholders only, and takes the report back when the cell unmounts or receives
  // another programme, such as the loaded one.
  useEffect(() => {
    if (!(program instanceof ProgramPlaceholder)) return
    epgStore.setProgramVisibility(program, true)
    return () => epgStore.setProgramVisibility(program, false)
  }, [program])

  const isLoaded = program instanceof Program
  // Counts the visible part, not the whole cell. Away from television, a cell of 200 with 180
  // behind the column has 20 left, less than the 28 that the minimum includes, and so stays blank.
  const hasRoom = viewWidth - coveredWidth >= TEXT_MIN_WIDTH
  const color = future ? epgStore.futureProgramBackgroundColor : epgStore.livePastProgramBackgroundColor
  // The last object must follow `withText`, because its left padding replaces the plain inset:
  // with 120 covered, the text starts at 120 plus `TEXT_INSET`.
  const style = [
    styles.cell,
    getBackground(color),
    hasRoom && styles.withText,
    {
      left: leftOffset,
      width: viewWidth,
      ...(hasRoom && coveredWidth > 0 && { paddingLeft: coveredWidth + TEXT_INSET }),
    },
  ]
  const testID = isLoaded ? 'epgProgram' : 'epgProgramPlaceholder'
  const title = hasRoom ? getShownTitle(program) : undefined
  const font = getTitleFont(theme)
  // False without room, so on television a cell that is too narrow also takes the short way below,
  // with no title.
  const secondLine = hasRoom && renderSecondLine(program, theme, viewWidth)

  // Most cells on television are a title and nothing else, and one view costs half of two.
  if (isTV && !secondLine)
    return (
      <FastText testID={testID} numberOfLines={1} style={[font, getCentring(font.lineHeight), style, styles.bare]}>
        {title}
      </FastText>
    )

  const cell = {
    testID,
    style: [style, styles.lines],
    children: (
      <>
        {title ? (
          <FastText numberOfLines={1} style={[font, styles.title]}>
            {title}
          </FastText>
        ) : null}
        {secondLine}
      </>
    ),
  }
  // A placeholder can't be pressed, even if there is a handler: `onPress` takes a loaded
  // `Program`.
  return isLoaded && onPress ? <Pressable {...cell} onPress={() => onPress(program)} /> : <FastView {...cell} />
})

const styles = StyleSheet.create({
  cell: { position: 'absolute', top: 0, height: EPG_CHANNEL_HEIGHT },
  withText: { paddingLeft: TEXT_INSET, paddingRight: isTV ? dip(10) : 4 },
  // Arabic and Hebrew too: the right end of a long programme lies off the screen.
  title: { textAlign: 'left' },
  // The browser's text view is never wider than its parent, and a long programme is wider than its row.
  bare: { textAlign: 'left', maxWidth: Number.MAX_SAFE_INTEGER },
  lines: { justifyContent: 'center', overflow: 'hidden' },
  markBelow: { marginTop: dip(11) },
  timeLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  time: { flexShrink: 1 },
})
