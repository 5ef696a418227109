import { twoDigits } from '@integration'

export const ONE_SECOND_MILLISECONDS = 1000
export const ONE_MINUTE_MILLISECONDS = 60_000
export const ONE_HOUR_MILLISECONDS = 3_600_000
export const ONE_DAY_MILLISECONDS = 86_400_000
export const ONE_MINUTE_SECONDS = 60
export const ONE_HOUR_MINUTES = 60

export const sleep = (milliseconds: number): Promise<void> => new Promise(resolve => setTimeout(resolve, milliseconds))

/** "01:02:03", or "02:03" within the first hour. Whole days are dropped. */
export const convertToDuration = (milliseconds: number): string => {
  // The player reports NaN until it knows the duration.
  const seconds = Math.max(0, Math.floor(milliseconds / ONE_SECOND_MILLISECONDS)) || 0
  const hours = Math.floor(seconds / 3600) % 24
  const parts = [Math.floor(seconds / 60) % 60, seconds % 60]
  return [...(hours ? [hours] : []), ...parts].map(twoDigits).join(':')
}
