import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { type EpgItem, Program } from '../../../../integration'
import { EPG_STEP_MS } from '../../../guide/animations'
import { epgStore } from '../../../guide/EpgStore'
import {
  durationToWidth,
  EPG_CENTER_X,
  EPG_CHANNEL_HEIGHT,
  EPG_CHANNEL_WIDTH,
  EPG_GRID_GAP,
  EPG_GRID_HEIGHT,
  EPG_GRID_TOP_PADDING,
  getEpgTimelineItemWidth,
} from '../../../guide/geometry'
import { dip, SCREEN_HEIGHT_TV } from '../../../platform/device'
import { transition } from '../../../ui/animation/transition'
import { FastText } from '../../../ui/FastText'
import { font400, font600 } from '../../../ui/fonts'
import { FastView } from '../../../ui/port/FastView'
import { MovingView } from '../../../ui/port/motion'
import { EPG_SELECTET_PROGRAM_TIME_SCALE, EPG_SELECTET_PROGRAM_TITLE_SCALE } from '../../../ui/textScales'
import type { Theme } from '../../../ui/theme/Theme'
import { TEXT_INSET } from '../grid/EPGProgram'
import { getShownTitle, getTimeSpan } from '../grid/programLabels'
import { ProgramMarks } from './ProgramMarks'

/** The highlight over the selected cell, which is always in the first row. It is at least half an hour wide. */
export const EPGSelectedProgram = observer(({ program, theme }: { program: EpgItem; theme: Theme }) => {
  const isLoaded = program instanceof Program
  if (isLoaded && epgStore.isDaysListFocused) return null

  const { startDate, endDate } = program.data
  const x = EPG_CENTER_X + durationToWidth(startDate - epgStore.anchorTime) + epgStore.horizontalOffset - EPG_GRID_GAP
  const place = {
    transform: [{ translateX: x }],
    width: Math.max(durationToWidth(endDate - startDate), getEpgTimelineItemWidth()) + EPG_GRID_GAP,
    paddingLeft: Math.max(EPG_CHANNEL_WIDTH - x, 0) + TEXT_INSET + EPG_GRID_GAP,
    backgroundColor: epgStore.selectedChannelOutlineColor,
  }
  const { btnFontSize, btnTextColor } = theme

  return (
    <MovingView testID="epgSelectedProgram" style={[styles.frame, place]}>
      {isLoaded && (
        <>
          <FastText numberOfLines={1} style={font600(btnFontSize * EPG_SELECTET_PROGRAM_TITLE_SCALE, btnTextColor)}>
            {getShownTitle(program)}
          </FastText>
          <FastView style={styles.times}>
            <FastText numberOfLines={1} style={font400(btnFontSize * EPG_SELECTET_PROGRAM_TIME_SCALE, btnTextColor)}>
              {getTimeSpan(program, ' - ')}
            </FastText>
            <ProgramMarks program={program} />
          </FastView>
        </>
      )}
    </MovingView>
  )
})

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    left: 0,
    top: SCREEN_HEIGHT_TV - EPG_GRID_HEIGHT + EPG_GRID_TOP_PADDING,
    height: EPG_CHANNEL_HEIGHT,
    paddingRight: dip(10),
    justifyContent: 'center',
    overflow: 'hidden',
    ...transition('all', EPG_STEP_MS),
  },
  times: { flexDirection: 'row', alignItems: 'center', marginTop: dip(6), gap: dip(12) },
})
