export interface PauseOptions {
  firstMs?: number
  longestMs?: number
}

/**
 * Milliseconds until the next try after so many failures in a row: doubled each time, and up to half as much less or
 * more by chance. Devices that have failed in the same moment don't come back in the same moment.
 */
export const growingPause = (failures: number, { firstMs = 4000, longestMs = 600_000 }: PauseOptions = {}): number =>
  Math.min(firstMs * 2 ** (failures - 1), longestMs) * (0.5 + Math.random())
