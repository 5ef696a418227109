import { getShownTime } from '@integration'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { epgStore } from '@/guide/EpgStore'
import { durationToWidth, EPG_TIMELINE_HEIGHT, getEpgTimelineItemWidth, getEpgWidth } from '@/guide/geometry'
import { formatDateTime } from '@/localization/formatDateTime'
import { ONE_HOUR_MILLISECONDS } from '@/localization/time'
import { dip, isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { FastView } from '@/ui/port/FastView'
import { InfiniteTwoWayTVList } from './InfiniteTwoWayTVList'

const HALF_HOUR_MS = ONE_HOUR_MILLISECONDS / 2

/** Nearer to the present than this, the live label would cover a part of a mark. */
const LIVE_LABEL_REACH = isTV ? dip(115) : 48

/** Centred on the start of its slot. */
const Mark = observer(({ time, slotWidth }: { time: number; slotWidth: number }) => {
  const isCovered = Math.abs(durationToWidth(time - getShownTime())) < LIVE_LABEL_REACH
  return (
    // Its neighbours are half an hour away, whatever text size the viewer has set.
    <FastText
      allowFontScaling={false}
      style={[styles.mark, isCovered && styles.hidden, { width: slotWidth - 1, left: -slotWidth / 2 }]}
    >
      {formatDateTime(time, 'hoursMinutes')}
    </FastText>
  )
})

const renderMark = (index: number, slotWidth: number) => (
  <Mark time={epgStore.anchorTimeClosestToHalfHour + index * HALF_HOUR_MS} slotWidth={slotWidth} />
)

export const EPGTimeline = observer(() => (
  <FastView testID="epgTimeline" style={[styles.band, { backgroundColor: epgStore.timelineBackgroundColor }]}>
    <InfiniteTwoWayTVList
      horizontal
      style={styles.list}
      containerSize={getEpgWidth()}
      offset={epgStore.horizontalOffset}
      offsetValue={epgStore.horizontalOffsetValue}
      anchorOffset={durationToWidth(epgStore.anchorTimeClosestToHalfHour - epgStore.anchorTime)}
      renderItem={renderMark}
      itemSize={getEpgTimelineItemWidth()}
    />
  </FastView>
))

const styles = StyleSheet.create({
  band: { height: EPG_TIMELINE_HEIGHT, overflow: 'hidden' },
  list: { flex: 1 },
  hidden: { opacity: 0 },
  mark: {
    ...font400(isTV ? 28 : 14, COLORS.grayscale6),
    top: isTV ? EPG_TIMELINE_HEIGHT / 2 - dip(20) : 6,
    textAlign: 'center',
  },
})
