import { Linear } from '@integration'
import { action } from 'mobx'
import { picture } from '@/picture/picture'
import { isMobile } from '@/platform/device'
import { setNativePlayerFrameMatchParent } from '@/player/bridge/nativeCommands'
import {
  getHeroItems,
  isBaseScreenWithMaxiPLayer,
  isFirstHeroAndCurrentlyPLayingAssetsTheSame,
} from '@/player/control/heroAssets'
import { resetPlayerStore } from '@/player/control/resetPlayerStore'
import { stopAndHidePlayer } from '@/player/control/stopAndHidePlayer'
import { togglePlayerScreen } from '@/player/control/togglePlayerScreen'
import { muteVideo } from '@/player/control/volume'
import { isHomeChannel } from '@/player/homeChannel'
import { playerStore } from '@/player/PlayerStore'
import { isPlayerAssetRestricted } from '@/player/playerRestriction'
import { setIsShowingHiddenChannels } from '@/player/setIsShowingHiddenChannels'
import { runState } from '@/stores/runState'

export const mountPlayerScreen = (): void => {
  if (isMobile) setNativePlayerFrameMatchParent()
  togglePlayerScreen(true)
}

/** What isn't dropped plays on behind the page below. */
const shouldDropAsset = (): boolean => {
  if (playerStore.isAdult) return true
  try {
    // Where the channel watched last needs the PIN, the page below has another one.
    if (playerStore.asset instanceof Linear)
      return !isFirstHeroAndCurrentlyPLayingAssetsTheSame() && !isHomeChannel(getHeroItems())
    return isMobile || (runState.currentPageLink !== runState.homePageLink && isBaseScreenWithMaxiPLayer())
  } catch {
    // There is no current page, as after a sign-out.
    return true
  }
}

export const unmountPlayerScreen = action((): void => {
  if (shouldDropAsset()) {
    stopAndHidePlayer()
    resetPlayerStore()
  }
  togglePlayerScreen(false)
  setIsShowingHiddenChannels(false)
  // The page below needn't repeat it.
  picture.send({ type: 'told' })
  // Left without its PIN, nobody could see it there. The guide and the keys still know a channel that the PIN has opened.
  if (isPlayerAssetRestricted()) {
    const isOpened = playerStore.initialVideoLoaded || picture.state.obstacle !== 'locked'
    stopAndHidePlayer()
    if (playerStore.currentLinearId && isOpened) picture.send({ type: 'dropped' })
    else resetPlayerStore()
  }
  if (isMobile) muteVideo()
})
