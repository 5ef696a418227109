import type { Entity } from '@integration'
import { action } from 'mobx'
import { useEffect } from 'react'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { ONE_SECOND_MILLISECONDS } from '@/localization/time'
import { isPhone } from '@/platform/device'
import { lockOrientation } from '@/platform/orientation'
import { setPlayerVisibility } from '@/player/bridge/nativeCommands'
import { playAsset, playByExternalId } from '@/player/control/playAsset'
import { completeLoadingPhase, LoadingPhase } from '@/player/loadingPhases'
import type { PlayerScreenParams } from '@/player/PlayerScreenParams'
import { playerStore } from '@/player/PlayerStore'
import { getIsCurrentProgramInLiveVicinity } from '@/player/position/getIsCurrentProgramInLiveVicinity'
import { mountPlayerScreen, unmountPlayerScreen } from './playerScreenMounting'
import { usePlayerStore } from './usePlayerStore'
import { useTogglePlayPause } from './useTogglePlayPause'

interface PlayerScreenRequest extends Pick<PlayerScreenParams, 'startPosition' | 'externalId' | 'isLive'> {
  asset?: Entity | undefined
  /** Differs with every navigation to the screen, so that asking for the same asset again plays it again. */
  navigationId?: unknown
}

const updateLiveVicinity = action((): void => {
  const { asset, currentProgramTime } = playerStore
  playerStore.isCurrentProgramInLiveVicinity = getIsCurrentProgramInLiveVicinity(asset, currentProgramTime)
})

/** Starts what the screen was asked to play, and hands the picture back when the screen closes. */
export const usePlayerSharedLogic = ({
  asset,
  startPosition,
  externalId,
  isLive,
  navigationId,
}: PlayerScreenRequest) => {
  const { isPlaying, isPaused } = usePlayerStore()
  const togglePlayPause = useTogglePlayPause()

  // biome-ignore lint/correctness/useExhaustiveDependencies: `navigationId` is only there to run the effect again.
  useEffect(() => {
    if (asset || externalId) completeLoadingPhase(LoadingPhase.navigation)
    if (asset) playAsset(asset, startPosition)
    if (externalId) playByExternalId(externalId, isLive ?? false)
  }, [asset, startPosition, externalId, isLive, navigationId])

  // While the picture runs, its time updates keep the flag.
  useEffect(() => {
    if (isPlaying) return
    const poll = setInterval(updateLiveVicinity, ONE_SECOND_MILLISECONDS)
    return () => clearInterval(poll)
  }, [isPlaying])

  useRunOnMount(() => {
    if (isPhone && !errorStore.hasError(ErrorType.PlayerConcurrencyError)) void lockOrientation('landscape')
    if ((isPlaying || isPaused) && !playerStore.isLoading) setPlayerVisibility(true)
    mountPlayerScreen()
    return () => {
      if (isPhone) void lockOrientation('portrait')
      unmountPlayerScreen()
    }
  })

  return { togglePlayPause }
}
