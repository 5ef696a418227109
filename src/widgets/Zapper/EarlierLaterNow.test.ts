import { expect, it } from 'vitest'
import { formatDateTime } from '@/localization/formatDateTime'
import { i18n } from '@/localization/i18n'
import { freshStores } from '../../../integration/testing/freshStores'
import { getRelativeTimeText } from './EarlierLaterNow'

freshStores()

/** The clocks go forward on the 29th in much of Europe. */
const at = (day: number, hour: number) => new Date(2026, 2, day, hour).getTime()
const textOf = (startDate: number, endDate: number) => getRelativeTimeText({ data: { startDate, endDate } }, at(29, 12))

it.each([
  { start: at(29, 12), end: at(29, 13), key: 'Time.now' },
  { start: at(29, 11), end: at(29, 12), key: 'Time.now' },
  { start: at(29, 0), end: at(29, 1), key: 'Time.earlier' },
  { start: at(28, 23), end: at(29, 1), key: 'Time.yesterday' },
  { start: at(29, 23), end: at(30, 1), key: 'Time.later' },
  { start: at(30, 23), end: at(31, 1), key: 'Time.tomorrow' },
] as const)('reads $key', ({ start, end, key }) => {
  expect(textOf(start, end)).toBe(i18n.t(key))
})

it.each([27, 31])('names the day for the %ith', day => {
  expect(textOf(at(day, 8), at(day, 9))).toBe(formatDateTime(at(day, 8), 'dayOfWeekShortDayMonth'))
})
