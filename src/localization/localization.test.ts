import { SUBTITLES_OFF } from '@integration'
import { autorun, runInAction } from 'mobx'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { freshStores } from '../../integration/testing/freshStores'
import { type DateFormat, formatDateTime, isCloseDate } from './formatDateTime'
import { formatPrice } from './formatPrice'
import { getThrottledNow } from './getThrottledNow'
import { i18n } from './i18n'
import { convertToDuration } from './time'

const { localizationStore } = freshStores()

const useTexts = (translation: Record<string, string>, code = '') =>
  runInAction(() => {
    localizationStore.translation = translation
    localizationStore.displayLanguage = code
    localizationStore.languagesList = [{ ...SUBTITLES_OFF, code }]
  })

afterEach(() => {
  useTexts({})
  vi.useRealTimers()
})

describe('i18n.t', () => {
  it.each([
    { text: '{count} of {count}', params: { count: 3 }, shown: '3 of 3' },
    { text: 'Hello {user}!', params: { user: null }, shown: 'Hello !' },
    { text: 'Hello {user}!', params: { name: 'Ada' }, shown: 'Hello {user}!' },
    { text: 'Pay {price}', params: { price: '$& 5' }, shown: 'Pay $& 5' },
    { text: '{a}', params: { a: '{b}', b: 'c' }, shown: 'c' },
    { text: '', params: { a: 1 }, shown: '' },
  ])('turns "$text" into "$shown"', ({ text, params, shown }) => {
    useTexts({ 'common.back': text })
    expect(i18n.t('common.back', params)).toBe(shown)
  })

  it.each<{ code: string; operator: Record<string, string>; shown: string }>([
    { code: 'fr', operator: {}, shown: 'Delete this recording?' },
    { code: 'de', operator: {}, shown: 'Diese Aufnahme löschen?' },
    { code: 'fr', operator: { 'page.ProgramDetails.deleteRecording.title': '' }, shown: 'Delete this recording?' },
    { code: 'fr', operator: { 'page.ProgramDetails.deleteRecording.title': 'Supprimer ?' }, shown: 'Supprimer ?' },
  ])('asks "$shown" in "$code" where the operator has $operator', ({ code, operator, shown }) => {
    useTexts(operator, code)
    expect(i18n.t('page.ProgramDetails.deleteRecording.title')).toBe(shown)
  })

  it('has a text of its own for exactly one, where the operator has written it', () => {
    useTexts({ 'common.back': 'Wait {minutes} minutes', 'common.back.one': 'Wait a minute' })
    expect([1, 2].map(minutes => i18n.t('common.back', { minutes }))).toEqual(['Wait a minute', 'Wait 2 minutes'])
  })

  it('does not compile with a mistyped key', () => {
    useTexts({ 'common.back': 'Back' })
    // @ts-expect-error The key is 'common.back'.
    expect(i18n.t('common.bakc')).toBeUndefined()
  })

  it('gives nothing for an unknown key, and redraws when the texts arrive', () => {
    const shown: unknown[] = []
    const stop = autorun(() => shown.push(i18n.fromData('page.title', { a: 1 })))
    useTexts({ 'page.title': 'Guide' })
    stop()
    expect(shown).toEqual([undefined, 'Guide'])
  })
})

it.each([
  { code: 'en', text: '3.99€' },
  { code: 'de', text: '3,99\u00a0€' },
  { code: 'de', currency: 'credits', text: '3.99€' },
])('writes a price in "$code" as "$text"', ({ code, currency = 'EUR', text }) => {
  useTexts({}, code)
  expect(formatPrice({ amount: 3.99, currency, currencySign: '€' })).toBe(text)
})

describe('formatDateTime', () => {
  const noon = new Date(2026, 2, 5, 12, 4)

  it.each<{ format: DateFormat; code: string; text: string }>([
    { format: 'dayMonthYear', code: 'en-GB', text: '05/03/2026' },
    { format: 'dayMonthShortYear', code: 'de', text: '5.3.26' },
    { format: 'dayOfWeekShortDayMonth', code: 'de', text: 'Do 5.3.' },
    { format: 'hoursMinutes', code: 'de', text: '12:04' },
    { format: 'dayOfWeekDayMonthHour', code: 'de', text: 'Donnerstag, 5.3., 12:04' },
    { format: 'dayOfWeek', code: 'no_such', text: 'Thursday' },
    { format: 'dayMonth', code: '', text: '3/5' },
  ])('writes $format in "$code" as $text', ({ format, code, text }) => {
    useTexts({}, code)
    expect(formatDateTime(noon, format)).toBe(text)
  })

  it('follows the device into another time zone', () => {
    useTexts({}, 'de')
    const times = ['Europe/Berlin', 'America/New_York', 'Europe/Berlin'].map(zone => {
      vi.stubEnv('TZ', zone)
      return formatDateTime(Date.UTC(2026, 2, 5, 12), 'hoursMinutes')
    })
    expect(times).toEqual(['13:00', '07:00', '13:00'])
    vi.unstubAllEnvs()
  })

  it('gives nothing for an unknown format', () => {
    expect(formatDateTime(noon, 'toString' as DateFormat)).toBeUndefined()
    expect(formatDateTime(Number.NaN, 'hoursMinutes')).toBeUndefined()
  })

  it.each([
    { day: 4, text: 'Wednesday', isClose: false },
    { day: 5, text: 'Today', isClose: true },
    { day: 6, text: 'Tomorrow', isClose: true },
    { day: 7, text: 'Saturday', isClose: false },
  ])('calls the $day. $text on the 5.', ({ day, text, isClose }) => {
    vi.useFakeTimers({ now: noon })
    useTexts({ 'page.RecordingsList.today': 'Today', 'Time.tomorrow': 'Tomorrow' })
    const lastMinute = new Date(2026, 2, day, 23, 59, 30)
    expect(formatDateTime(lastMinute, 'dayOfWeek', { useRelativeWeekdays: true })).toBe(text)
    expect(isCloseDate(lastMinute)).toBe(isClose)
  })
})

describe('getThrottledNow', () => {
  beforeEach(() => {
    vi.useFakeTimers({ now: 500 })
  })

  it('moves once a minute for observers and exactly for all others', () => {
    const seen: number[] = []
    const stop = autorun(() => seen.push(getThrottledNow()))
    vi.advanceTimersByTime(30_000)
    const second = autorun(() => seen.push(getThrottledNow()))
    expect(getThrottledNow()).toBe(30_500)
    vi.advanceTimersByTime(30_000)
    expect(seen).toEqual([500, 500, 60_500, 60_500])

    stop()
    second()
    expect(vi.getTimerCount()).toBe(0)
  })

  it('moves at midnight, too', () => {
    vi.setSystemTime(new Date(2026, 2, 5, 23, 59, 40))
    const days: number[] = []
    const stop = autorun(() => days.push(new Date(getThrottledNow()).getDate()))
    vi.advanceTimersByTime(20_000)
    stop()
    expect(days).toEqual([5, 6])
  })
})

it.each([
  [3_723_000, '01:02:03'],
  [59_000, '00:59'],
  [90_061_000, '01:01:01'],
  [0, '00:00'],
  [Number.NaN, '00:00'],
])('writes %i ms as %s', (milliseconds, text) => {
  expect(convertToDuration(milliseconds)).toBe(text)
})
