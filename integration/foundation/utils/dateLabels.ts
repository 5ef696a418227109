import { getNow } from '../../../service-client/core/serviceTime'
import { startOfDay, toMilliseconds } from './time'
import { toIntlLocale } from './toIntlLocale'
import { twoDigits } from './twoDigits'

export enum DateFormatStyle {
  EpgDate = 0,
}

/** The service and devices also give "", "*" and "pt_BR" as locales, for which `Intl` throws. */
const format = (date: Date, locale: string, options: Intl.DateTimeFormatOptions) => {
  try {
    return date.toLocaleDateString(toIntlLocale(locale.replaceAll('_', '-')), options)
  } catch {
    return date.toLocaleDateString('en', options)
  }
}

const weekday = (date: Date, locale: string, style: 'short' | 'long') => format(date, locale, { weekday: style })

/** Some languages end abbreviations and ordinal numbers with a full stop, where the labels have one of their own. */
const withoutStop = (text: string) => text.replace(/\.$/, '')

const dayAndMonth = (date: Date) => `${date.getDate()}/${date.getMonth() + 1}`

/** As in "8:30 PM". Some engines put a narrow no-break space before the marker. */
const clock12 = (date: Date) =>
  date.toLocaleTimeString('en-US', { hour: 'numeric', minute: '2-digit', hour12: true }).replace(/\s/g, ' ')

export const DateUtils = {
  /** "Tue 5.3" for the guide, else "5/3/24". The time in seconds or milliseconds. */
  formatDate(time: number, style?: DateFormatStyle, locale = 'en') {
    const date = new Date(toMilliseconds(time))
    if (style !== DateFormatStyle.EpgDate) return `${dayAndMonth(date)}/${date.getFullYear() % 100}`
    const day = withoutStop(format(date, locale, { day: 'numeric' }))
    const month = withoutStop(format(date, locale, { month: 'numeric' }))
    return `${weekday(date, locale, 'short')} ${day}.${month}`
  },
}

/** Either the texts themselves, or a time with the id of the label beside it. */
export type AirDate = { values: [string, string] } | { id: 'today' | 'tomorrow' | 'tonight'; value: string }

/** When a programme is or was on air, as viewers say it. The time in seconds or milliseconds. */
export const getCatchUpAirDate = (time: number, locale: string, tonightHour?: number): AirDate => {
  const date = new Date(toMilliseconds(time))
  const at = date.getTime()
  if (at < getNow())
    return {
      values: [
        `${withoutStop(weekday(date, locale, 'short'))}. ${dayAndMonth(date)}`,
        `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`,
      ],
    }
  const value = clock12(date)
  if (at < startOfDay(getNow(), 1))
    return { id: tonightHour && date.getHours() >= tonightHour ? 'tonight' : 'today', value }
  if (at < startOfDay(getNow(), 2) - 1) return { id: 'tomorrow', value }
  return { values: [weekday(date, locale, 'long'), dayAndMonth(date)] }
}
