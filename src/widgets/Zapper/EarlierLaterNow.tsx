import { getShownMoment, startOfDay } from '@integration'
import { observer } from 'mobx-react-lite'
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { getProgramState } from '@/guide/programSearch'
import { formatDateTime } from '@/localization/formatDateTime'
import { i18n } from '@/localization/i18n'
import type { Scheduled } from '@/programmes/programState'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font700 } from '@/ui/fonts'

const LABELS = {
  past: { today: 'Time.earlier', nearDay: 'Time.yesterday', nearDayOffset: -1 },
  future: { today: 'Time.later', nearDay: 'Time.tomorrow', nearDayOffset: 1 },
} as const

/** The day on which the programme starts decides. */
export const getRelativeTimeText = (program: Scheduled, now: number): string | undefined => {
  const state = getProgramState(program, now)
  if (state === 'live') return i18n.t('Time.now')
  const { today, nearDay, nearDayOffset } = LABELS[state]
  const day = startOfDay(program.data.startDate)
  if (day === startOfDay(now)) return i18n.t(today)
  return day === startOfDay(now, nearDayOffset) ? i18n.t(nearDay) : formatDateTime(day, 'dayOfWeekShortDayMonth')
}

export const EarlierLaterNow = observer(({ program, style }: { program: Scheduled; style?: StyleProp<TextStyle> }) => {
  const now = getShownMoment()
  return (
    <FastText
      style={[styles[getProgramState(program, now)], style]}
    >{`${getRelativeTimeText(program, now)} `}</FastText>
  )
})

const styles = StyleSheet.create({
  live: font700(26, COLORS.mayaBlue),
  past: font700(26, COLORS.aquamarine),
  future: font700(26, COLORS.lightRed),
})
