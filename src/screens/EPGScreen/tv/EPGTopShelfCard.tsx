import type { Program } from '@integration'
import { getShownTime } from '@integration'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { epgStore } from '@/guide/EpgStore'
import { EPG_CHANNEL_WIDTH, EPG_GRID_TOP_PADDING, EPG_INFO_CARD_HEIGHT } from '@/guide/geometry'
import { getShownTitle, getTimeSpan } from '@/guide/programLabels'
import { getProgramState } from '@/guide/programSearch'
import { shouldAssetBeLocked } from '@/parental/shouldAssetBeLocked'
import { dip } from '@/platform/device'
import { isProgramMosaicEvent } from '@/programmes/mosaic'
import { getProgramDescription, getProgramInfo } from '@/programmes/programTexts'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import { HORIZONTAL_PADDING_FOR_TV } from '@/ui/layout'
import { ProgressBar } from '@/ui/ProgressBar'
import { FastGradient } from '@/ui/port/FastGradient'
import { FastView } from '@/ui/port/FastView'
import { EarlierLaterNow } from '@/widgets/Zapper/EarlierLaterNow'
import { EPG_TOP_SHELF_CARD_POSTER_HEIGHT_DIP, EPGTopShelfCardPoster } from './EPGTopShelfCardPoster'
import { ProgramMarks } from './ProgramMarks'

const SHADOW_COLORS = ['#000000BB', '#00000000'] as const

const Description = observer(({ program }: { program: Program }) => {
  if (program.data.notFound || shouldAssetBeLocked(program)) return null
  const info = program.data.metas && !isProgramMosaicEvent(program) ? getProgramInfo(program) : ''
  return (
    <FastText numberOfLines={3} style={styles.description}>
      {info ? <FastText style={styles.info}>{`${info}| `}</FastText> : null}
      {getProgramDescription(program)}
    </FastText>
  )
})

const Body = observer(({ program }: { program: Program }) => {
  const { startDate, endDate } = program.data
  const now = getShownTime()
  return (
    <FastView style={styles.body}>
      <FastView style={styles.line}>
        <EarlierLaterNow program={program} />
        <FastText style={styles.times}>{getTimeSpan(program)}</FastText>
        {getProgramState(program, now) === 'live' && (
          <ProgressBar progress={(100 * (now - startDate)) / (endDate - startDate)} style={styles.progress} />
        )}
      </FastView>
      <FastView style={[styles.line, styles.titleLine]}>
        <FastText testID="epgShelfTitle" numberOfLines={1} style={styles.title}>
          {getShownTitle(program)}
        </FastText>
        <ProgramMarks program={program} />
      </FastView>
      <Description program={program} />
    </FastView>
  )
})

/** Tells about the programme on which the selection last rested. */
export const EPGTopShelfCard = observer(() => {
  const program = epgStore.currentShelfProgram
  return (
    <FastView style={[styles.card, { backgroundColor: epgStore.topShelfCardBackgroundColor }]}>
      <EPGTopShelfCardPoster />
      {program && <Body program={program} />}
      <FastGradient colors={SHADOW_COLORS} style={styles.shadow} />
    </FastView>
  )
})

const styles = StyleSheet.create({
  card: {
    height: EPG_INFO_CARD_HEIGHT,
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingLeft: EPG_CHANNEL_WIDTH,
    paddingRight: HORIZONTAL_PADDING_FOR_TV,
    paddingTop: (EPG_INFO_CARD_HEIGHT - dip(EPG_TOP_SHELF_CARD_POSTER_HEIGHT_DIP)) / 2,
  },
  body: { flex: 1, marginLeft: dip(30) },
  line: { flexDirection: 'row', alignItems: 'center' },
  times: { ...font700(26, COLORS.grayscale6), marginLeft: dip(15) },
  progress: { width: dip(280), marginLeft: dip(28) },
  titleLine: { marginTop: dip(10), gap: dip(12) },
  title: { ...font700(35, COLORS.grayscale6), flexShrink: 1 },
  description: { ...font400(28, COLORS.grayscale6), marginTop: dip(8) },
  info: font700(28, COLORS.grayscale6),
  shadow: { position: 'absolute', left: 0, right: 0, top: EPG_INFO_CARD_HEIGHT, height: EPG_GRID_TOP_PADDING },
})
