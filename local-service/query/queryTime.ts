/** About fifteen years in seconds. Smaller values are relative to now; larger ones are epoch times. */
const MAX_RELATIVE_SECONDS = 500_000_000

export const toSeconds = (value: number, now: number) => (Math.abs(value) < MAX_RELATIVE_SECONDS ? now + value : value)
