import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { getMobileScreenDimensions } from '@/platform/device'
import { setPlayerVisibility } from '@/player/bridge/nativeCommands'
import { muteVideo } from '@/player/control/volume'
import { setPictureInView } from '@/player/isPictureSeen'
import { playerStore } from '@/player/PlayerStore'
import { calculateMaxiPlayerHeight } from '../maxiPlayer/frame'

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>

/** Mutes and hides the video once the inline player has scrolled away. It returns without sound. */
export const onScrollEvent = (link: string, { nativeEvent }: ScrollEvent): void => {
  const { volume, isPlayerVisible, isPlaying, isPlayerScreenMounted } = playerStore
  // The list may still be gliding under the full-screen player.
  if (isPlayerScreenMounted) return
  const { width, height } = getMobileScreenDimensions()
  const isInView = nativeEvent.contentOffset.y <= calculateMaxiPlayerHeight(width, height)
  setPictureInView(link, isInView)
  if (!isInView) {
    if (volume > 0) muteVideo()
    if (isPlayerVisible) setPlayerVisibility(false)
  } else if (!isPlayerVisible && isPlaying) setPlayerVisibility(true)
}
