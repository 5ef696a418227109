/*
 * Reports whether the tutorial is playing right now, and ties the sound to the same condition
 * while the screen is focused.
 */
import { useFocusEffect } from '@react-navigation/native'
import { reaction } from 'mobx'
import { useCallback, useState } from 'react'
import { muteVideo, unMuteVideo } from '@/player/control/volume'
import { isTutorialAsset } from '@/player/isTutorialAsset'
import { playerStore } from '@/player/PlayerStore'

/** Also keeps the player silent while it plays anything else behind this screen. */
export const useIsTutorialAssetLoaded = (): boolean => {
  const [isTutorialAssetLoaded, setIsTutorialAssetLoaded] = useState(false)

  useFocusEffect(
    useCallback(() => {
      const dispose = reaction(
        () => isTutorialAsset(playerStore.asset?.id) && playerStore.isPlaying,
        isLoaded => {
          // The condition can turn false again, for instance on a pause, and then the sound goes
          // off and the cover returns.
          if (isLoaded) unMuteVideo()
          else muteVideo()
          setIsTutorialAssetLoaded(isLoaded)
        },
        { fireImmediately: true },
      )
      return () => {
        // Disposed of first, so that the reaction can't mute the player again after the sound is
        // restored.
        dispose()
        unMuteVideo()
      }
    }, []),
  )

  return isTutorialAssetLoaded
}
