import { type Entity, Program } from '@integration'
import { useCallback, useRef } from 'react'
import { detailsStore, navigateToPlayerFromDetails } from '@/details/detailsStore'
import { checkProviderOpeningFlow } from '@/details/providers/checkProviderOpeningFlow'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useFocusHandleRCU } from '@/focus/keys/useHandleRCU'
import { useStableCallback } from '@/hooks/useStableCallback'
import { sessionStore } from '@/parental/sessionStore'
import { closePlayerOverlays } from '@/player/closePlayerOverlays'
import { togglePlayPause } from '@/player/control/togglePlayPause'
import { PLAYER_CONTEXT } from '@/player/letsPictureThrough'
import { isPlayableAsset } from '@/programmes/assetPredicates'
import { isGone, isLiveProgram } from '@/programmes/programState'

const play = (asset: Entity): void => {
  const isOnAir = isLiveProgram(asset)
  const target = isOnAir && asset instanceof Program ? asset.linear : asset
  if (!target || !isPlayableAsset(asset) || isGone(asset)) return
  const startPosition = isOnAir ? undefined : ({ type: 'BOOKMARK' } as const)
  const openAssetFallback = () => navigateToPlayerFromDetails({ asset: target, startPosition })
  checkProviderOpeningFlow({ asset: target, openAssetFallback })
}

/** The play/pause key of the details screen. It acts on the screen's asset until `setCurrentAsset` names another. */
export const useDetailsRCUPlayPauseButton = (asset: Entity | undefined) => {
  const chosen = useRef<Entity>(undefined)
  const handleKey = useStableCallback(() => {
    const current = chosen.current ?? asset
    if (sessionStore.pinCheckInProgress) return
    // The player's play button may hear this press after the details, and must still find itself covered.
    queueMicrotask(() => {
      // They lie over the player, whose picture shows beside the text.
      if (detailsStore.context === PLAYER_CONTEXT) {
        closePlayerOverlays()
        togglePlayPause()
      } else if (current) play(current)
    })
  })
  useFocusHandleRCU(rcuKeys.RCU_PLAY_PAUSE_KEY, handleKey)

  const setCurrentAsset = useCallback((current: Entity | undefined) => {
    chosen.current = current
  }, [])
  return { setCurrentAsset }
}
