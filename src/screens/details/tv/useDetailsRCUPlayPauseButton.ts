import { type Entity, Program } from '@integration'
import { useCallback, useRef } from 'react'
import { navigateToPlayerFromDetails } from '@/details/detailsStore'
import { checkProviderOpeningFlow } from '@/details/providers/checkProviderOpeningFlow'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useFocusHandleRCU } from '@/focus/keys/useHandleRCU'
import { useStableCallback } from '@/hooks/useStableCallback'
import { navigationServices } from '@/navigation/navigationServices'
import { sessionStore } from '@/parental/sessionStore'
import { pause } from '@/player/control/playbackControls'
import { playerStore } from '@/player/PlayerStore'
import { isPlayableAsset } from '@/programmes/assetPredicates'
import { isGone, isLiveProgram } from '@/programmes/programState'

const playOrPause = (asset: Entity): void => {
  const isOnAir = isLiveProgram(asset)
  const target = isOnAir && asset instanceof Program ? asset.linear : asset
  if (!target) return
  if (target.id === playerStore.currentlyPlayingId && playerStore.isPlaying) {
    navigationServices.goBack()
    pause()
  } else if (isPlayableAsset(asset) && !isGone(asset)) {
    const startPosition = isOnAir ? undefined : ({ type: 'BOOKMARK' } as const)
    const openAssetFallback = () => navigateToPlayerFromDetails({ asset: target, startPosition })
    checkProviderOpeningFlow({ asset: target, openAssetFallback })
  }
}

/** The play/pause key of the details screen. It acts on the screen's asset until `setCurrentAsset` names another. */
export const useDetailsRCUPlayPauseButton = (asset: Entity | undefined) => {
  const chosen = useRef<Entity>(undefined)
  const handleKey = useStableCallback(() => {
    const current = chosen.current ?? asset
    if (current && !sessionStore.pinCheckInProgress) playOrPause(current)
  })
  useFocusHandleRCU(rcuKeys.RCU_PLAY_PAUSE_KEY, handleKey)

  const setCurrentAsset = useCallback((current: Entity | undefined) => {
    chosen.current = current
  }, [])
  return { setCurrentAsset }
}
