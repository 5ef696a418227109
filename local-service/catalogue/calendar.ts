/** Local days and clock times, correct across daylight-saving changes. */
export const startOfDay = (date: Date, days = 0) => new Date(date.getFullYear(), date.getMonth(), date.getDate() + days)

/** Seconds since the epoch of a clock time; hours beyond 24 belong to the next day. */
export const clockTime = (day: Date, minutes: number) =>
  Math.floor(new Date(day.getFullYear(), day.getMonth(), day.getDate(), 0, minutes).getTime() / 1000)

/** A number that grows by one with every calendar day. */
export const dayNumber = (day: Date) =>
  Math.floor(Date.UTC(day.getFullYear(), day.getMonth(), day.getDate()) / 86_400_000)
