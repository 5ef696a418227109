import { action } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native'
import { type EpgDay, getTimeOnDay } from '@/guide/days'
import { epgStore } from '@/guide/EpgStore'
import { EPG_DAYS_HEIGHT, EPG_DAYS_ITEM_WIDTH, getEpgDaysListOffset } from '@/guide/geometry'
import { clampMinutes } from '@/guide/limits'
import { ONE_MINUTE_MILLISECONDS } from '@/localization/time'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { stopFling } from './gridDrag'

const goToDay = action((day: EpgDay): void => {
  stopFling()
  epgStore.setSelectedTimeInMinutes(clampMinutes(getTimeOnDay(day, epgStore.selectedTime) / ONE_MINUTE_MILLISECONDS))
  epgStore.setCurrentProgram(undefined)
})

const Days = observer(() => {
  const { daysList, selectedDayIndex, currentDayIndex, currentDayTextColor } = epgStore
  const list = useRef<ScrollView>(null)
  const x = getEpgDaysListOffset(selectedDayIndex)
  const isLaidOut = useRef(false)
  useEffect(() => {
    if (isLaidOut.current) list.current?.scrollTo({ x })
  }, [x])
  const handleLayout = () => {
    isLaidOut.current = true
    list.current?.scrollTo({ x, animated: false })
  }

  return (
    <ScrollView ref={list} horizontal showsHorizontalScrollIndicator={false} onLayout={handleLayout}>
      {daysList.map((day, index) => (
        <TouchableOpacity key={day.name} role="button" style={styles.day} onPress={() => goToDay(day)}>
          <FastText
            numberOfLines={1}
            style={[styles.name, index === currentDayIndex && { color: currentDayTextColor }]}
          >
            {day.name}
          </FastText>
        </TouchableOpacity>
      ))}
    </ScrollView>
  )
})

export const EPGDaysMobile = ({ loading }: { loading: boolean }) => (
  <View testID="epgDays" style={[styles.bar, { backgroundColor: epgStore.daysGradientStartColor }]}>
    {loading ? null : <Days />}
  </View>
)

/** Reaches into the header, for a touch target of 44 points. */
const OVERLAP = 4

const styles = StyleSheet.create({
  bar: {
    height: EPG_DAYS_HEIGHT + OVERLAP,
    marginTop: -OVERLAP,
    overflow: 'hidden',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.light20,
  },
  day: { width: EPG_DAYS_ITEM_WIDTH, alignItems: 'center', justifyContent: 'center' },
  name: font400(16, COLORS.light80),
})
