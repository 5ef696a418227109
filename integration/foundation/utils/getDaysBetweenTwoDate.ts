import { DAY_MS } from '../constants/durations'
import { getShownTime } from './shownTime'

const toUtcMidnight = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate())

/** From the other date to the first one, in days of the local calendar: neither hours nor summer time count. */
export const getDaysBetweenTwoDate = (date = new Date(getShownTime()), other = new Date(getShownTime())) =>
  Math.round((toUtcMidnight(date) - toUtcMidnight(other)) / DAY_MS)
