import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { HOUR_MS } from '../constants/durations'
import { DateFormatStyle, DateUtils, getCatchUpAirDate } from './dateLabels'
import {
  dateToUTC,
  endOfDay,
  endPartOfDay,
  startOfDay,
  startOfMonth,
  startOfWeek,
  startPartOfDay,
  upgradeWindowDates,
} from './time'
import { toIntlLocale } from './toIntlLocale'

// Clocks go forward on 29 March 2026. Set before the tables below are built.
vi.hoisted(() => {
  process.env.TZ = 'Europe/Berlin'
})

beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 2, 5, 15, 30) }))
afterEach(() => vi.useRealTimers())

/** Local time as "month-day hour:minute:second.millisecond". */
const local = (time: number | Date) => {
  const date = new Date(time)
  const clock = `${date.getHours()}:${date.getMinutes()}:${date.getSeconds()}.${date.getMilliseconds()}`
  return `${date.getMonth() + 1}-${date.getDate()} ${clock}`
}

describe('boundaries', () => {
  const saturday = new Date(2026, 2, 28, 13, 5, 7, 9)

  it.each([
    ['the day', startOfDay(saturday), '3-28 0:0:0.0'],
    ['the end of the day', endOfDay(saturday), '3-28 23:59:0.0'],
    ['the day after the clocks change', startOfDay(saturday, 2), '3-30 0:0:0.0'],
    ['the end of the day when they do', endOfDay(saturday, 1), '3-29 23:59:0.0'],
    ['a part of 24 hours', startPartOfDay(saturday, 24, -1), '3-27 0:0:0.0'],
    ['the end of a part of 24 hours', endPartOfDay(saturday, 24, 1), '3-29 23:59:0.0'],
    ['a part of 6 hours', startPartOfDay(saturday, 6), '3-28 12:0:0.0'],
    ['the end of a part of 6 hours', endPartOfDay(saturday, 6), '3-28 17:59:0.0'],
    ['the third part of 6 hours after it', startPartOfDay(saturday, 6, 3), '3-29 6:0:0.0'],
    ['the third part of 6 hours before it', startPartOfDay(saturday, 6, -3), '3-27 18:0:0.0'],
    ['the week', startOfWeek(0, saturday), '3-23 0:0:0.0'],
    ['the week of a Sunday', startOfWeek(0, new Date(2026, 2, 29, 23)), '3-23 0:0:0.0'],
    ['the week of a Monday', startOfWeek(0, new Date(2026, 2, 23)), '3-23 0:0:0.0'],
    ['the next week', startOfWeek(1, saturday), '3-30 0:0:0.0'],
    ['the month', startOfMonth(0, saturday), '3-1 0:0:0.0'],
    ['the month ten months on', startOfMonth(10, saturday), '1-1 0:0:0.0'],
    ['the month before, from a 31st', startOfMonth(-1, new Date(2026, 2, 31)), '2-1 0:0:0.0'],
  ])('finds %s', (_, time, expected) => expect(local(time)).toBe(expected))
})

describe('upgradeWindowDates', () => {
  it.each([
    { start: '22:00', end: '06:00', hour: 23, window: ['3-5 22:0:0.0', '3-6 6:0:0.0'] },
    { start: '22:00', end: '06:00', hour: 21, window: ['3-6 22:0:0.0', '3-7 6:0:0.0'] },
    { start: '02:30', end: '04:00', hour: 21, window: ['3-5 2:30:0.0', '3-5 4:0:0.0'] },
  ])('from $start to $end seen at $hour', ({ start, end, hour, window }) => {
    expect(upgradeWindowDates(start, end, new Date(2026, 2, 5, hour)).map(local)).toEqual(window)
  })
})

it('adds the present difference to UTC, in the unit of the time', () => {
  expect(dateToUTC(1_700_000_000)).toBe(1_700_000_000 - 3600)
  expect(dateToUTC(1_700_000_000_000)).toBe(1_700_000_000_000 - HOUR_MS)
})

describe('labels', () => {
  it('shortens a date, whatever unit it comes in', () => {
    const time = new Date(2024, 2, 5, 12).getTime()
    expect(DateUtils.formatDate(time, DateFormatStyle.EpgDate)).toBe('Tue 5.3')
    expect(DateUtils.formatDate(time / 1000, DateFormatStyle.EpgDate, 'de')).toBe('Di 5.3')
    expect(DateUtils.formatDate(time, DateFormatStyle.EpgDate, 'cs')).toBe('út 5.3')
    expect(DateUtils.formatDate(time / 1000)).toBe('5/3/24')
  })

  it.each([
    { when: 'past', date: new Date(2026, 2, 5, 15, 29), expected: { values: ['Thu. 5/3', '15:29'] } },
    { when: 'now', date: new Date(2026, 2, 5, 15, 30), expected: { id: 'today', value: '3:30 PM' } },
    { when: 'tonight', date: new Date(2026, 2, 5, 20, 5), expected: { id: 'tonight', value: '8:05 PM' } },
    { when: 'without a tonight', date: new Date(2026, 2, 5, 20), hour: 0, expected: { id: 'today', value: '8:00 PM' } },
    { when: 'tomorrow', date: new Date(2026, 2, 6), expected: { id: 'tomorrow', value: '12:00 AM' } },
    { when: 'later', date: new Date(2026, 2, 7), expected: { values: ['Saturday', '7/3'] } },
  ])('says when a programme is on air: $when', ({ date, hour = 20, expected }) => {
    expect(getCatchUpAirDate(date.getTime() / 1000, 'en', hour)).toEqual(expected)
  })
})

it.each([
  ['', 'Tue. 5/3'],
  ['*', 'Tue. 5/3'],
  ['pt_BR', 'ter. 5/3'],
])('labels an air date for the odd locale "%s"', (locale, label) => {
  expect(getCatchUpAirDate(new Date(2019, 2, 5, 20).getTime(), locale)).toEqual({ values: [label, '20:00'] })
})

it.each([
  ['no', 'nb'],
  ['no-NO', 'nb-NO'],
  ['nn', 'nn'],
  ['no_such', 'no_such'],
])('asks for dates in "%s" as "%s", which older devices know', (locale, known) => {
  expect(toIntlLocale(locale)).toBe(known)
})
