import { growingPause } from './growingPause'

const FIRST_MS = 3000
/** A minute of tries. */
const TRIES_FOR_A_CUT = 8

/**
 * Milliseconds until the next look for a lost connection. Most cuts last only seconds, and the picture should be back
 * soon after them. What lasts longer is an outage, which many devices share.
 */
export const reconnectPause = (tries: number): number =>
  growingPause(tries, { firstMs: FIRST_MS, longestMs: tries <= TRIES_FOR_A_CUT ? 8000 : 60_000 })
