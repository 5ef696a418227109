import { type Entity, Linear } from '@integration'
import { useCallback } from 'react'
import { goToDetailsScreen } from '@/details/entry/goToDetailsScreen'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useHandleRCU } from '@/focus/keys/useHandleRCU'
import { useLatest } from '@/hooks/useLatest'
import { playerStore } from '@/player/PlayerStore'

interface InfoKey {
  railSubtype: string | undefined
  asset: Entity | undefined
  skip: boolean
  pushToStack?: boolean | undefined
}

/** The INFO key opens the details of the focused item; for a channel, those of its current programme. */
export const useInfoRCU = (options: InfoKey): void => {
  const latest = useLatest(options)
  const showInfo = useCallback(() => {
    const { asset, railSubtype, pushToStack = false } = latest.current
    const initialAsset = asset instanceof Linear ? asset.currentProgram : asset
    if (!asset || !initialAsset) return
    const playing = playerStore.asset
    const isPlaying = playing instanceof Linear && playing.currentProgram?.id === asset.id
    goToDetailsScreen({
      initialAsset,
      restrictedBy: asset,
      context: railSubtype,
      pushToStack: isPlaying || pushToStack,
    })
  }, [latest])
  useHandleRCU(rcuKeys.RCU_INFO_KEY, showInfo, { skip: options.skip })
}
