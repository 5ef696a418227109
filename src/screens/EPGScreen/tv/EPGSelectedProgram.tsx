import { type EpgItem, Program } from '@integration'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { EPG_STEP_MS } from '@/guide/animations'
import { epgStore } from '@/guide/EpgStore'
import {
  durationToWidth,
  EPG_CENTER_X,
  EPG_CHANNEL_HEIGHT,
  EPG_CHANNEL_WIDTH,
  EPG_GRID_GAP,
  EPG_GRID_HEIGHT,
  EPG_GRID_TOP_PADDING,
  getEpgTimelineItemWidth,
} from '@/guide/geometry'
import { getShownTitle, getTimeSpan } from '@/guide/programLabels'
import { dip, SCREEN_HEIGHT_TV } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { getSlideTransition, KEPT_LAYER, SlidingRow } from '@/ui/focusableList/SlidingRow'
import { font400, font600 } from '@/ui/fonts'
import { FastView } from '@/ui/port/FastView'
import { EPG_SELECTET_PROGRAM_TIME_SCALE, EPG_SELECTET_PROGRAM_TITLE_SCALE, LEAST_TEXT_SIZE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import { TEXT_INSET } from '../grid/EPGProgram'
import { ProgramMarks } from './ProgramMarks'

/** Before it is scaled to the programme's width. */
const BACKGROUND_WIDTH = 256
const GLIDE = getSlideTransition(EPG_STEP_MS)

/** The highlight over the selected cell, which is always in the first row. It is at least half an hour wide. */
export const EPGSelectedProgram = observer(({ program, theme }: { program: EpgItem; theme: Theme }) => {
  if (epgStore.isDaysListFocused) return null
  const title = getShownTitle(program)
  const { startDate, endDate } = program.data
  const x = EPG_CENTER_X + durationToWidth(startDate - epgStore.anchorTime) + epgStore.horizontalOffset - EPG_GRID_GAP
  const width = Math.max(durationToWidth(endDate - startDate), getEpgTimelineItemWidth()) + EPG_GRID_GAP
  const coveredWidth = Math.max(EPG_CHANNEL_WIDTH - x, 0)
  // Only transforms glide: a gliding width or padding would lay the screen out again in every frame.
  const background = {
    transform: [{ scaleX: width / BACKGROUND_WIDTH }],
    backgroundColor: epgStore.selectedChannelOutlineColor,
  }
  const inset = { transform: [{ translateX: coveredWidth }], width: Math.max(width - coveredWidth, 0) }
  const { btnFontSize, btnTextColor } = theme

  return (
    <SlidingRow style={[KEPT_LAYER, styles.frame, GLIDE, { transform: [{ translateX: x }] }]}>
      <SlidingRow style={[KEPT_LAYER, styles.background, GLIDE, background]} />
      <SlidingRow style={[KEPT_LAYER, GLIDE, inset]}>
        <FastView testID="epgSelectedProgram" style={styles.label}>
          {title ? (
            <FastText numberOfLines={1} style={font600(btnFontSize * EPG_SELECTET_PROGRAM_TITLE_SCALE, btnTextColor)}>
              {title}
            </FastText>
          ) : null}
          {program instanceof Program && (
            <FastView style={styles.times}>
              <FastText
                numberOfLines={1}
                style={font400(Math.max(btnFontSize * EPG_SELECTET_PROGRAM_TIME_SCALE, LEAST_TEXT_SIZE), btnTextColor)}
              >
                {getTimeSpan(program, ' - ')}
              </FastText>
              <ProgramMarks program={program} />
            </FastView>
          )}
        </FastView>
      </SlidingRow>
    </SlidingRow>
  )
})

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    left: 0,
    top: SCREEN_HEIGHT_TV - EPG_GRID_HEIGHT + EPG_GRID_TOP_PADDING,
  },
  background: { position: 'absolute', width: BACKGROUND_WIDTH, height: EPG_CHANNEL_HEIGHT, transformOrigin: 'left' },
  label: {
    height: EPG_CHANNEL_HEIGHT,
    paddingLeft: TEXT_INSET + EPG_GRID_GAP,
    paddingRight: dip(4),
    justifyContent: 'center',
    overflow: 'hidden',
  },
  // Half an hour has just room for "10:20 PM - 10:45 PM" and the record icon.
  times: { flexDirection: 'row', alignItems: 'center', marginTop: dip(2), gap: dip(6) },
})
