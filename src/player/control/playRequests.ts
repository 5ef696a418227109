import { LatestCall } from '@integration'

/** Orders the play requests: `play` begins them, and what belongs to the current playback watches. */
export const playRequests = new LatestCall()
