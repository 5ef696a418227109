import { reaction } from 'mobx'
import { useEffect } from 'react'
import { playTutorial } from '../../player/control/playEntries'
import { playerStore } from '../../player/PlayerStore'
import { isTutorialAsset } from './isTutorialAsset'

/** Starts the tutorial, and again whenever another asset has taken its place. */
export const usePlayTutorial = (): void =>
  useEffect(() => {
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
  }, [])
