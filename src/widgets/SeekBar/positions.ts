import { getNow } from '@integration'
import { clamp } from '@/utils/numbers'

/** Percent of the programme that lies before `now`: negative before its start, above 100 after its end. */
export const calculateLive = (now?: number, start?: number, end?: number): number =>
  now && start && end && end > start ? ((now - start) / (end - start)) * 100 : 0

/** Percent, at most 100. */
export const calculateProgress = (duration: number, position: number): number =>
  duration > 0 ? Math.min(position / duration, 1) * 100 : 0

/** Keeps a position between the programme's start and the live edge. */
export const clampForSeekPosition = (position: number, maxPosition: number, start: number, end: number): number =>
  clamp(position, 0, Math.max(0, (maxPosition * calculateLive(getNow(), start, end)) / 100))
