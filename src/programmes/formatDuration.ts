export enum DurationsFormats {
  /** From milliseconds. */
  minute = 'min',
  /** From milliseconds. */
  hour = 'hour',
  minutesToHours = 'minHour',
  secondsToHours = 'secHour',
}

const DIVISORS: Partial<Record<string, number>> = {
  [DurationsFormats.minute]: 60_000,
  [DurationsFormats.hour]: 3_600_000,
  [DurationsFormats.minutesToHours]: 60,
  [DurationsFormats.secondsToHours]: 3600,
}

/** Whole minutes or hours, rounded up. Undefined for an unknown unit. */
export const formatDuration = (value: number, unit: `${DurationsFormats}`): number | undefined => {
  const divisor = DIVISORS[unit]
  return divisor && Math.ceil(value / divisor)
}
