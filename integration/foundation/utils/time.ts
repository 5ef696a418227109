import { getNow } from '../../../service-client/core/serviceTime'

/** Boundaries of days, weeks and months in local time, in milliseconds since 1970. Days are stepped by the calendar. */

type Moment = Date | number

/** Times below this are seconds, the others milliseconds. */
const FIRST_MILLISECONDS = 10_000_000_000

export const toMilliseconds = (time: number) => (time < FIRST_MILLISECONDS ? time * 1000 : time)

/** Whether the number is a time rather than a position within a programme. */
export const isDateNumber = (value: number) => value > 1_000_000_000

/** Moves a time by the present difference between UTC and local time; seconds stay seconds. */
export const dateToUTC = (time: number) =>
  time + new Date(getNow()).getTimezoneOffset() * (time < FIRST_MILLISECONDS ? 60 : 60_000)

export enum AMPMFormat {
  AM = 'AM',
  PM = 'PM',
}

export const getMidday = (date: Moment = getNow()) => (new Date(date).getHours() >= 12 ? AMPMFormat.PM : AMPMFormat.AM)

const atLocalTime = (date: Moment, dayOffset: number, hours: number, minutes = 0) => {
  const day = new Date(date)
  day.setDate(day.getDate() + dayOffset)
  return day.setHours(hours, minutes, 0, 0)
}

export const startOfDay = (date: Moment = getNow(), dayOffset = 0) => atLocalTime(date, dayOffset, 0)

/** The day's last minute: 23:59:00.000. */
export const endOfDay = (date: Moment = getNow(), dayOffset = 0) => atLocalTime(date, dayOffset, 23, 59)

/** Parts of so many hours, counted from midnight; the day's last one may be shorter. */
const findPart = (date: Moment, hoursPerPart: number, partOffset: number) => {
  const hours = hoursPerPart > 0 && hoursPerPart < 24 ? hoursPerPart : 24
  const partsPerDay = Math.ceil(24 / hours)
  const part = Math.floor(new Date(date).getHours() / hours) + partOffset
  const dayOffset = Math.floor(part / partsPerDay)
  const startHour = (part - dayOffset * partsPerDay) * hours
  return { dayOffset, startHour, endHour: Math.min(startHour + hours, 24) }
}

/** Start of the part of the guide that is loaded together with the date, moved by whole parts. */
export const startPartOfDay = (date: Moment = getNow(), hoursPerPart = 24, partOffset = 0) => {
  const { dayOffset, startHour } = findPart(date, hoursPerPart, partOffset)
  return atLocalTime(date, dayOffset, startHour)
}

/** The part's last minute. */
export const endPartOfDay = (date: Moment = getNow(), hoursPerPart = 24, partOffset = 0) => {
  const { dayOffset, endHour } = findPart(date, hoursPerPart, partOffset)
  return atLocalTime(date, dayOffset, endHour - 1, 59)
}

/** Weeks begin on Monday. */
export const startOfWeek = (weekOffset = 0, date: Moment = getNow()) => {
  const daysSinceMonday = (new Date(date).getDay() + 6) % 7
  return atLocalTime(date, weekOffset * 7 - daysSinceMonday, 0)
}

export const startOfMonth = (monthOffset = 0, date: Moment = getNow()) => {
  const day = new Date(date)
  return new Date(day.getFullYear(), day.getMonth() + monthOffset, 1).getTime()
}

/** Today at "hour:minute". */
export const timeStringToDate = (time: string) => {
  const [hours = 0, minutes = 0] = time.split(':').map(Number)
  return new Date(atLocalTime(getNow(), 0, hours, minutes))
}

const nextDay = (date: Date) => {
  const next = new Date(date)
  next.setDate(next.getDate() + 1)
  return next
}

/** Start and end of a daily window that may pass midnight; only its length counts. */
export const upgradeWindowDates = (
  startTime: string,
  endTime: string,
  reference: Moment = getNow(),
): [start: Date, end: Date] => {
  const start = timeStringToDate(startTime)
  const today = timeStringToDate(endTime)
  const end = start > today ? nextDay(today) : today
  return start.getTime() > new Date(reference).getTime() ? [nextDay(start), nextDay(end)] : [start, end]
}
