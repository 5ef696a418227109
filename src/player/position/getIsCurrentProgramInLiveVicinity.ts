import { getNow, Linear, type Playable } from '@integration'

/** Milliseconds. */
export const LIVE_POSITION_THRESHOLD = 30_000

/** @param time Wall-clock time of the picture. */
export const getIsCurrentProgramInLiveVicinity = (asset: Playable | undefined, time?: number): boolean =>
  asset instanceof Linear || (time !== undefined && Math.abs(getNow() - time) < LIVE_POSITION_THRESHOLD)
