import { addCurrentProgramToLinear, getNow, type Linear } from '@integration'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { goToMosaicScreen } from '@/player/goToMosaicScreen'
import { navigateToPlayerScreen } from '@/player/navigateToPlayerScreen'
import { playerStore } from '@/player/PlayerStore'
import { getMosaicProgram, isProgramLiveMosaic } from '@/programmes/mosaic'
import { isLiveProgram } from '@/programmes/programState'
import { featureFlags } from '@/stores/featureFlags'
import { noop } from '@/utils/noop'

const replacePlayerIfMosaic = async (channel: Linear): Promise<void> => {
  const [{ currentProgram: program }] = await addCurrentProgramToLinear(
    [channel.copy()] as const,
    getNow(),
    false,
    true,
  )
  const isStillTuned =
    playerStore.pendingAsset === channel && navigationServices.getCurrentScreen() === Screens.PlayerScreen
  if (isStillTuned && isProgramLiveMosaic(program) && program?.linearId === channel.linearId)
    goToMosaicScreen(channel.linearId, true)
}

/** Plays a channel live, or opens the mosaic that it is showing. */
export const tuneChannel = (channel: Linear): void => {
  const program = getMosaicProgram(channel)
  if (isProgramLiveMosaic(program)) {
    // A mosaic that is shown in this channel's place has a channel of its own.
    goToMosaicScreen(program?.linearId ?? channel.linearId)
    return
  }
  navigateToPlayerScreen({ asset: channel, isZapping: true })
  // Only channels of a loaded rail know their programme. The others start at once and are looked up meanwhile; if that
  // fails, the player stays.
  const isKnown = program !== undefined && isLiveProgram(program)
  if (!isKnown && featureFlags.QEL_MOSAIC_ENABLED) replacePlayerIfMosaic(channel).catch(noop)
}
