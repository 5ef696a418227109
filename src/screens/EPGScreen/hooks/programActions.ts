import { getNow, type Linear, Program, UIDAPresentationTypeEnum } from '@integration'
import { goToDetailsScreen } from '@/details/entry/goToDetailsScreen'
import { epgStore } from '@/guide/EpgStore'
import { getProgramState } from '@/guide/programSearch'
import { sessionStore } from '@/parental/sessionStore'
import { goToMosaicScreen } from '@/player/goToMosaicScreen'
import { navigateToPlayerScreen } from '@/player/navigateToPlayerScreen'
import { isPurchasedAsset } from '@/programmes/assetPredicates'
import { getRecordingMethod } from '@/programmes/getRecordingMethod'
import { isProgramLiveMosaic, isProgramMosaic } from '@/programmes/mosaic'
import { isGone } from '@/programmes/programState'
import { getRecordButtonType, getRecordingState } from '@/programmes/recordingRules'
import { hideRecordingError, useRecordingErrorHiding } from '@/widgets/RecordButton/useRecordingErrorHiding'

export const areKeysEnabled = (): boolean =>
  Boolean(epgStore.vordal?.isReadyTvChannel) && !sessionStore.pinCheckInProgress

export const openProgramDetails = (program: unknown): void =>
  goToDetailsScreen({ initialAsset: program, context: UIDAPresentationTypeEnum.epg })

export const handleGoToDetailsScreen = (): void => {
  openProgramDetails(epgStore.currentProgram)
}

/** Plays a channel of the household, and shows what another one has on. */
export const openChannel = (channel: Linear): void => {
  if (isPurchasedAsset(channel)) navigateToPlayerScreen({ asset: channel })
  else openProgramDetails(channel.currentProgram)
}

/** The player runs the parental check itself. */
export const handlePlayPauseKey = (): void => {
  const { currentProgram: program, currentChannel: channel } = epgStore
  if (!(program instanceof Program) || !areKeysEnabled() || isGone(program)) return
  if (isProgramLiveMosaic(program)) {
    if (program.data.linearAssetId !== undefined) goToMosaicScreen(program.data.linearAssetId)
    return
  }
  const state = getProgramState(program, getNow())
  if (isProgramMosaic(program) || program.data.notFound || state === 'future') return
  if (state === 'live' && channel) navigateToPlayerScreen({ asset: channel })
  else if (isPurchasedAsset(program)) navigateToPlayerScreen({ asset: program, startPosition: { type: 'BOOKMARK' } })
}

const toggleRecording = (): void => {
  const program = epgStore.currentProgram
  if (!(program instanceof Program) || program.data.notFound) return
  hideRecordingError()
  const buttonType = getRecordButtonType(false, Boolean(program.data.seriesId))
  void getRecordingMethod(program, buttonType, getRecordingState(program))()
}

/** The press reads the selection when it happens, so moving the selection doesn't render the caller. */
export const useRecordKey = (): (() => void) => {
  useRecordingErrorHiding()
  return toggleRecording
}
