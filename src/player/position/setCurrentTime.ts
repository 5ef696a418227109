import { appStore, Linear, Program } from '@integration'
import { isServiceAway } from '@/errors/isServiceAway'
import { logger } from '@/logging/logger'
import { getAssetRestrictions } from '@/parental/getAssetRestrictions'
import { picture } from '@/picture/picture'
import { stopAndHidePlayer } from '../control/stopAndHidePlayer'
import { playerStore } from '../PlayerStore'
import { followChannelProgram } from './followChannelProgram'
import { followChannelStream } from './followChannelStream'
import { playNextProgram } from './playNextProgram'

/** Seconds. */
const getDuration = (asset: Linear | Program): number | undefined => {
  if (asset instanceof Program) return asset.data.duration / 1000
  const program = asset.currentProgram?.data
  return program && (program.endDate - program.startDate) / 1000
}

/**
 * The operator can correct its title, its times or its rating while it runs. One that is as before disturbs nobody: the page
 * below the player loads the same programme every few minutes. Nor does a gap in the guide, whose title changes at its end.
 */
const hasProgramChanged = (channel: Linear): boolean => {
  const program = channel.currentProgram
  return (
    program?.id !== playerStore.currentProgramId ||
    (!program.data.notFound && program.data.title !== playerStore.metas.title) ||
    program.data.startDate !== playerStore.currentProgramStartDate ||
    program.data.endDate !== playerStore.currentProgramEndDate ||
    getAssetRestrictions(channel).requiredAccessLevel !== playerStore.requiredAccessLevel
  )
}

const followPlayout = async (asset: Linear | Program): Promise<void> => {
  const { currentAsset, mosaicAsset } = appStore.playoutStoreV2
  const hasAssetChanged = asset.id !== currentAsset?.id
  if (asset instanceof Program) {
    if (hasAssetChanged) await playNextProgram()
  } else if (hasAssetChanged || playerStore.mosaicAssetId !== mosaicAsset?.id) await followChannelStream()
  else if (currentAsset instanceof Linear && hasProgramChanged(currentAsset)) await followChannelProgram()
}

/**
 * Reports the position (seconds) to the playout session, and follows the session when it has moved on to another
 * programme or stream. Films and recordings report nothing. It never rejects.
 */
export const setCurrentTime = async (position: number): Promise<void> => {
  playerStore.normalizedCurrentTime = position
  const { asset, timeEventLock, isRecord } = playerStore
  if (timeEventLock || isRecord || !(asset instanceof Linear || asset instanceof Program)) return
  const duration = getDuration(asset)
  if (duration === undefined) return
  try {
    await appStore.playoutStoreV2.setCurrentTime(position, duration)
    // During the wait the viewer, or an earlier position, may have moved on.
    if (!playerStore.timeEventLock && playerStore.asset === asset) await followPlayout(asset)
  } catch (error) {
    // Without an error, the error store has reported the failure.
    if (error) logger.error(error)
    // A programme has ended, and what follows it can't be found: its last frame would stay.
    const isStuck = asset instanceof Program && playerStore.asset === asset
    if (!isStuck || isServiceAway()) return
    stopAndHidePlayer()
    picture.send({ type: 'failed', isOutage: true })
  }
}
