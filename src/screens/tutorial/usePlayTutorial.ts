import { useFocusEffect } from '@react-navigation/native'
import { reaction } from 'mobx'
import { useCallback } from 'react'
import { playTutorial } from '@/player/control/playEntries'
import { isTutorialAsset } from '@/player/isTutorialAsset'
import { playerStore } from '@/player/PlayerStore'

const keepTutorialPlaying = () => {
  let wasRequested = false
  return reaction(
    () => ({ assetId: playerStore.asset?.id, isLoading: playerStore.isLoading }),
    ({ assetId, isLoading }) => {
      // A tutorial that wasn't found leaves no asset, and asking again would go on for ever.
      const hasFailed = wasRequested && assetId === undefined
      if (isLoading || hasFailed || isTutorialAsset(assetId)) return
      wasRequested = true
      playTutorial()
    },
    { fireImmediately: true },
  )
}

/**
 * Starts the tutorial, and again whenever another asset has taken its place. What the viewer has opened over the screen
 * plays its own.
 */
export const usePlayTutorial = (): void => useFocusEffect(useCallback(keepTutorialPlaying, []))
