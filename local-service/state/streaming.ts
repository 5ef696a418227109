import type { Household, Playback } from './DemoState'

/** Players report every 30 seconds. One that has missed two reports is taken to be gone. */
const REPORT_TIMEOUT = 75

/** What the household's devices play now. */
export const activePlaybacks = ({ playbacks }: Household, now: number) =>
  [...playbacks.values()].filter(({ expiry }) => expiry > now)

/** A device that plays already may change to something else. */
export const hasFreeStream = (household: Household, udid: string, now: number) =>
  activePlaybacks(household, now).filter(playback => playback.udid !== udid).length < household.concurrentLimit

export const notePlaying = ({ playbacks }: Household, playback: Omit<Playback, 'expiry'>, now: number) => {
  playbacks.set(playback.udid, { ...playback, expiry: now + REPORT_TIMEOUT })
}

/** After a zap, the report that the old channel has stopped can arrive when the new one plays already. */
export const noteStopped = ({ playbacks }: Household, { udid, asset }: Pick<Playback, 'udid' | 'asset'>) => {
  const current = playbacks.get(udid)?.asset
  if (current?.id === asset?.id && current?.kind === asset?.kind) playbacks.delete(udid)
}
