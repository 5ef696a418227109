/** Fifteen years: what is nearer to zero counts from now, what is farther is a moment since the epoch. */
const LONGEST_OFFSET = 500_000_000

export const toSeconds = (value: number, now: number) => (Math.abs(value) < LONGEST_OFFSET ? now + value : value)
