import { getNow } from '../../../service-client/core/serviceTime'
/** Reads "day/month/year hours:minutes:seconds" as local time. Any other text gives an invalid date. */
export const formatStringForDate = (text: string): Date => {
  const [date = '', time = ''] = text.trim().split(/\s+/)
  const [day = Number.NaN, month = Number.NaN, year = Number.NaN] = date.split('/').map(Number)
  const [hours = Number.NaN, minutes = Number.NaN, seconds = Number.NaN] = time.split(':').map(Number)
  return new Date(year, month - 1, day, hours, minutes, seconds)
}

/** `window` is an entry of the tag "BillingId": "identifier;start;end". */
export const isBillingWindowOpen = (window: string) => {
  const [, start, end] = window.split(';')
  if (!start || !end) return false
  const now = getNow()
  return formatStringForDate(start).getTime() < now && now < formatStringForDate(end).getTime()
}
