import { getNow, startOfDay } from '@integration'
import { formatDateTime } from '@/localization/formatDateTime'
import { i18n } from '@/localization/i18n'
import { getEPGStore } from './getEPGStore'

export enum EpgDayTypeEnum {
  /** Today until prime time, or all of it once that has begun. */
  now = 'now',
  general = 'general',
  evening = 'evening',
}

/** Times are milliseconds since 1970; both belong to the day. */
export interface EpgDay {
  name: string
  startDate: number
  endDate: number
  type: EpgDayTypeEnum
}

const countFrom = (first: number, length: number) => Array.from({ length }, (_, index) => first + index)

/** The entries of the days bar. Yesterday, today and tomorrow are always among them. */
export const generateEPGDays = (
  daysBack: number,
  daysForward: number,
  primeTime = getEPGStore()?.primeTime,
): EpgDay[] => {
  const now = getNow()
  const getDay = (offset: number, name?: string): EpgDay => {
    const startDate = startOfDay(now, offset)
    return {
      name: name ?? formatDateTime(startDate, 'dayOfWeekShortDayMonth') ?? '',
      startDate,
      endDate: startOfDay(now, offset + 1) - 1,
      type: EpgDayTypeEnum.general,
    }
  }

  const today = { ...getDay(0, i18n.t('page.Epg.now')), type: EpgDayTypeEnum.now }
  const eveningStart = primeTime === undefined ? now : new Date(now).setHours(primeTime, 0, 0, 0)
  const evening = { ...getDay(0, i18n.t('page.Epg.evening')), startDate: eveningStart, type: EpgDayTypeEnum.evening }
  return [
    ...countFrom(-daysBack, daysBack - 1).map(offset => getDay(offset)),
    getDay(-1, i18n.t('page.Epg.yesterday')),
    ...(now < eveningStart ? [{ ...today, endDate: eveningStart - 1 }, evening] : [today]),
    getDay(1, i18n.t('page.Epg.tommorow')),
    ...countFrom(2, daysForward - 1).map(offset => getDay(offset)),
  ]
}

/** A time outside the list counts as its first or last day. */
export const findDayIndex = (days: readonly EpgDay[], time: number): number =>
  days.findIndex(({ endDate }, index) => time < endDate + 1 || index === days.length - 1)

/** Where the grid goes when a day is chosen while it shows `selectedTime`. */
export const getTimeOnDay = ({ type, startDate }: EpgDay, selectedTime: number): number => {
  if (type === EpgDayTypeEnum.now) return getNow()
  if (type === EpgDayTypeEnum.evening) return startDate
  const selected = new Date(selectedTime)
  return new Date(startDate).setHours(selected.getHours(), selected.getMinutes(), 0, 0)
}
