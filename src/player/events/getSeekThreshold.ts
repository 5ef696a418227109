import { LONGPRESS_THRESHOLD, PLAYER_SEEK_THRESHOLD_DEFAULT, SEEK_DURATION } from '../constants'

/** The step of a held seek key for an asset of this duration; both in milliseconds. */
export const getSeekThreshold = (duration: number): number =>
  Math.max(duration > 0 ? (duration * LONGPRESS_THRESHOLD) / SEEK_DURATION : 0, PLAYER_SEEK_THRESHOLD_DEFAULT)
