import { observer } from 'mobx-react-lite'
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { EPG_STEP_MS } from '@/guide/animations'
import type { EpgDay } from '@/guide/days'
import { epgStore } from '@/guide/EpgStore'
import { EPG_DAYS_HEIGHT, EPG_DAYS_ITEM_WIDTH } from '@/guide/geometry'
import { dip } from '@/platform/device'
import { transition } from '@/ui/animation/transition'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font600 } from '@/ui/fonts'
import { FastGradient } from '@/ui/port/FastGradient'
import { FastView } from '@/ui/port/FastView'
import { MovingView } from '@/ui/port/motion'
import { TVList } from '../grid/TVList'

const WINDOW_WIDTH = 6 * EPG_DAYS_ITEM_WIDTH

const Day = memo(({ name, isCurrent, isSelected }: { name: string; isCurrent: boolean; isSelected: boolean }) => {
  const restingColor = isCurrent ? epgStore.currentDayTextColor : COLORS.light30
  const font = (isCurrent ? font600 : font400)(30, isSelected ? COLORS.grayscale6 : restingColor)
  return (
    <MovingView style={[styles.day, isSelected && styles.enlarged]}>
      <FastText numberOfLines={1} style={font} testID={isSelected ? 'epgSelectedDay' : undefined}>
        {name}
      </FastText>
      {isSelected && <FastView style={[styles.underline, { backgroundColor: epgStore.currentDayColor }]} />}
    </MovingView>
  )
})

const getName = ({ name }: EpgDay) => name

export const EPGDaysTV = observer(() => {
  const { currentDayIndex, selectedDayIndex, isDaysListFocused } = epgStore
  const { daysGradientStartColor: solid, daysGradientEndColor: clear } = epgStore
  return (
    <FastView testID="epgDays" style={[styles.bar, { backgroundColor: solid }]}>
      <FastView style={styles.window}>
        <TVList
          horizontal
          overflowHidden
          containerSize={WINDOW_WIDTH}
          data={epgStore.daysList}
          extractKey={getName}
          offset={epgStore.daysOffset}
          offsetValue={epgStore.daysOffsetValue}
          itemSize={EPG_DAYS_ITEM_WIDTH}
          renderItem={({ name }, index) => (
            <Day
              name={name}
              isCurrent={index === currentDayIndex}
              isSelected={isDaysListFocused && index === selectedDayIndex}
            />
          )}
        />
        <FastGradient horizontal colors={[solid, clear]} style={[styles.fade, styles.left]} />
        <FastGradient horizontal colors={[clear, solid]} style={[styles.fade, styles.right]} />
      </FastView>
    </FastView>
  )
})

const styles = StyleSheet.create({
  bar: {
    height: EPG_DAYS_HEIGHT,
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.light10,
  },
  window: { flex: 1, width: WINDOW_WIDTH },
  fade: { position: 'absolute', top: 0, bottom: 0, width: dip(200) },
  left: { left: 0 },
  right: { right: 0 },
  day: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    // Out of the edge that some televisions cut off.
    paddingTop: dip(36),
    transform: [{ scale: 1 }],
    ...transition('transform', EPG_STEP_MS),
  },
  enlarged: { transform: [{ scale: 1.1 }] },
  underline: { position: 'absolute', left: dip(34), right: dip(34), bottom: dip(5), height: dip(6) },
})
