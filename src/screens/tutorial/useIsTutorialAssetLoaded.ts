import { reaction } from 'mobx'
import { useEffect, useState } from 'react'
import { muteVideo, unMuteVideo } from '../../player/control/volume'
import { playerStore } from '../../player/PlayerStore'
import { isTutorialAsset } from './isTutorialAsset'

/** Also keeps the player silent while it plays anything else. */
export const useIsTutorialAssetLoaded = (): boolean => {
  const [isTutorialAssetLoaded, setIsTutorialAssetLoaded] = useState(false)

  useEffect(() => {
    const dispose = reaction(
      () => isTutorialAsset(playerStore.asset?.id) && playerStore.isPlaying,
      isLoaded => {
        if (isLoaded) unMuteVideo()
        else muteVideo()
        setIsTutorialAssetLoaded(isLoaded)
      },
      { fireImmediately: true },
    )
    return () => {
      dispose()
      unMuteVideo()
    }
  }, [])

  return isTutorialAssetLoaded
}
