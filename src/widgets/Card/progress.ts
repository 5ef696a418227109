import { getNow } from '@integration'
export const TOTAL_BAR_WIDTH_PERCENTAGE = 100

/** Not limited to 0 to 100. */
export const getProgressInitialValuePercentage = (progress: number, start: number, end: number): number =>
  (progress / (end - start)) * TOTAL_BAR_WIDTH_PERCENTAGE

export const getProgressInitialValuePercentageForLive = (start: number, end: number): number =>
  getProgressInitialValuePercentage(getNow() - start, start, end)
