import { type Linear, type Program, UIDAPresentationTypeEnum } from '@integration'
import { DetailsContexts } from '@/details/DetailsRoute'
import { goToDetailsScreen } from '@/details/entry/goToDetailsScreen'
import { conditionAssetRestricted } from '@/parental/conditionAssetRestricted'
import { runWithParentalCheck } from '@/parental/runWithParentalCheck'
import { togglePlayPause } from '@/player/control/togglePlayPause'
import { goToMosaicScreen } from '@/player/goToMosaicScreen'
import { navigateToPlayerScreen } from '@/player/navigateToPlayerScreen'
import { playerStore } from '@/player/PlayerStore'
import { isFutureAsset, isPurchasedAsset } from '@/programmes/assetPredicates'
import { getRecordingMethod } from '@/programmes/getRecordingMethod'
import { isProgramLiveMosaic, isProgramMosaic } from '@/programmes/mosaic'
import { isGone, isLiveProgram } from '@/programmes/programState'
import { getRecordingState, RecordButtonType } from '@/programmes/recordingRules'

export interface ZapperCallbacks {
  /** True closes the zapper and shows the player's controls. False keeps it open under another screen. */
  handleZapperVisibilityOnRCUPress(hasStartedPlayback: boolean): void
  /** Called before the zapper opens another screen. */
  onZapperNavigation(): void
}

export interface ZapperPressContext extends ZapperCallbacks {
  channel: Linear | undefined
  program: Program | undefined
}

type HandleVisibility = ZapperCallbacks['handleZapperVisibilityOnRCUPress']

export const isProgramAvailableForPlayout = (program: Program | undefined): boolean =>
  program !== undefined &&
  !isFutureAsset(program) &&
  isPurchasedAsset(program) &&
  !isGone(program) &&
  !program.data.notFound

export const navigateToPlayerScreenFromZapper = (
  program: Program,
  channel: Linear,
  handleVisibility: HandleVisibility,
): void =>
  runWithParentalCheck({
    runOnCondition: () => conditionAssetRestricted(program),
    onParentalRequired: () => handleVisibility(false),
    onParentalCheckEnd: () => {
      navigateToPlayerScreen(
        isLiveProgram(program) ? { asset: channel } : { asset: program, startPosition: { type: 'BOOKMARK' } },
      )
      handleVisibility(true)
    },
  })

export const navigateToDetailsFromZapper = (
  program: Program,
  withExternalId: boolean,
  onZapperNavigation: () => void,
): void =>
  goToDetailsScreen({
    initialAsset: program,
    context: UIDAPresentationTypeEnum.zapper,
    pushToStack: true,
    externalId: withExternalId ? program.data.externalId : undefined,
    onOpen: onZapperNavigation,
  })

const replacePlayerByMosaic = (program: Program, channel: Linear, onZapperNavigation: () => void): void => {
  onZapperNavigation()
  goToMosaicScreen(program.data.linearAssetId ?? channel.id, true)
}

export const handleZapperPlayPausePress = (context: ZapperPressContext): void => {
  const { channel, program, handleZapperVisibilityOnRCUPress, onZapperNavigation } = context
  if (!channel || !program) return
  if (isProgramLiveMosaic(program)) replacePlayerByMosaic(program, channel, onZapperNavigation)
  else if (program.id === playerStore.currentProgramId) {
    // Played anew it would lose the place of a pause, or of a start from the beginning.
    handleZapperVisibilityOnRCUPress(true)
    togglePlayPause()
  } else navigateToPlayerScreenFromZapper(program, channel, handleZapperVisibilityOnRCUPress)
}

/** OK plays what can be played, and shows the details of the rest. */
export const handleZapperProgramPress = (context: ZapperPressContext): void => {
  const { channel, program, handleZapperVisibilityOnRCUPress, onZapperNavigation } = context
  if (!channel || !program) return
  if (program.data.notFound) {
    if (isLiveProgram(program)) handleZapperPlayPausePress(context)
    return
  }

  const isWatchable = isPurchasedAsset(program) && !isGone(program)
  const isMosaic = isWatchable && isProgramMosaic(program)
  if (isWatchable && !isMosaic && !isFutureAsset(program)) {
    navigateToPlayerScreenFromZapper(program, channel, handleZapperVisibilityOnRCUPress)
    return
  }
  if (isMosaic && isProgramLiveMosaic(program)) replacePlayerByMosaic(program, channel, onZapperNavigation)
  else navigateToDetailsFromZapper(program, isMosaic, onZapperNavigation)
  handleZapperVisibilityOnRCUPress(false)
}

export const handleZapperInfoPress = (
  handleVisibility: HandleVisibility,
  onZapperNavigation: () => void,
  program: Program | undefined,
): void => {
  // A gap in the guide has no details.
  if (!program || program.data.notFound) return
  if (program.id === playerStore.currentProgramId)
    goToDetailsScreen({ initialAsset: program, context: DetailsContexts.player, pushToStack: true, isPlaying: true })
  else navigateToDetailsFromZapper(program, false, onZapperNavigation)
  handleVisibility(false)
}

export const handleZapperRecordPress = (program: Program | undefined): void => {
  if (program && !program.data.notFound)
    void getRecordingMethod(program, RecordButtonType.single, getRecordingState(program))()
}
