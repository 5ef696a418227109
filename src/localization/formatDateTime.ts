import { getShownTime, startOfDay, toIntlLocale } from '@integration'
import { computed } from 'mobx'
import { getDisplayLocale, i18n } from './i18n'

const day = { day: 'numeric', month: 'numeric' } as const
const date = { ...day, year: 'numeric' } as const
const time = { hour: 'numeric', minute: 'numeric' } as const

const formats = {
  dayMonthYear: [date],
  dayMonthShortYear: [{ ...day, year: '2-digit' }],
  dayMonthYearHoursMinutes: [{ ...date, ...time }],
  dayMonthHoursMinutes: [{ ...day, ...time }],
  hoursMinutes: [time],
  dayMonth: [day],
  dayOfWeek: [{ weekday: 'long' }],
  dayOfWeekDayMonth: [{ weekday: 'long', ...day }],
  dayOfWeekDayMonthHour: [{ weekday: 'long', ...day, ...time }],
  dayOfWeekShortDayMonthHoursMinutes: [{ weekday: 'short', ...day, ...time }],
  // Formatted separately and joined by a space.
  dayOfWeekShortDayMonth: [{ weekday: 'short' }, day],
} as const satisfies Record<string, readonly Intl.DateTimeFormatOptions[]>

export type DateFormat = keyof typeof formats

/** In midwinter and midsummer, which together tell the device's time zones apart. */
const SAMPLE_DAYS = [new Date(Date.UTC(2026, 0)), new Date(Date.UTC(2026, 6))]
const getZoneKey = () => SAMPLE_DAYS.map(sample => sample.getTimezoneOffset()).join()

// A formatter keeps the time zone in which it was created.
// Cached: creating a formatter costs a hundred times as much as using it, and the guide shows hundreds of times.
const formatters = new Map<string, Intl.DateTimeFormat[]>()

const createFormatters = (locale: string, format: DateFormat): Intl.DateTimeFormat[] => {
  try {
    return formats[format].map(options => new Intl.DateTimeFormat(toIntlLocale(locale), options))
  } catch {
    // The back office sent a language code that Intl rejects.
    return formats[format].map(options => new Intl.DateTimeFormat('en', options))
  }
}

const getFormatters = (locale: string, format: DateFormat): Intl.DateTimeFormat[] => {
  const key = `${locale} ${format} ${getZoneKey()}`
  let found = formatters.get(key)
  if (!found) {
    found = createFormatters(locale, format)
    formatters.set(key, found)
  }
  return found
}

/** Computed, so that observers run again at midnight and not each minute. */
const today = computed(() => startOfDay(getShownTime()))

const isOnDay = (moment: Date | number, dayOffset: number): boolean =>
  startOfDay(moment) === startOfDay(today.get(), dayOffset)

/** True today and tomorrow. */
export const isCloseDate = (moment: Date | number): boolean => isOnDay(moment, 0) || isOnDay(moment, 1)

/** Formats in the viewer's language and the device's time zone. Returns undefined for an unknown format or time. */
export const formatDateTime = (
  moment: Date | number,
  format: DateFormat,
  { useRelativeWeekdays = false }: { useRelativeWeekdays?: boolean } = {},
): string | undefined => {
  // The formatter throws for a time that the service has left out, and would take the application with it.
  if (!Object.hasOwn(formats, format) || Number.isNaN(Number(moment))) return undefined
  if (format === 'dayOfWeek' && useRelativeWeekdays) {
    if (isOnDay(moment, 0)) return i18n.t('page.RecordingsList.today')
    if (isOnDay(moment, 1)) return i18n.t('Time.tomorrow')
  }
  return getFormatters(getDisplayLocale(), format)
    .map(formatter => formatter.format(moment))
    .join(' ')
}
