import { Linear } from '@integration'
import { navigationServices } from '@/navigation/navigationServices'
import { goToMosaicScreen } from '@/player/goToMosaicScreen'
import { playerStore } from '@/player/PlayerStore'
import { setIsShowingHiddenChannels } from '@/player/setIsShowingHiddenChannels'

/** A live mosaic has a screen of its own; a past one lists its streams over the player. */
export const onMDButtonPress = (fromMosaic = false): void => {
  const { mosaicAsset, isShowingHiddenChannels } = playerStore
  if (!(mosaicAsset instanceof Linear)) setIsShowingHiddenChannels(!isShowingHiddenChannels)
  else if (fromMosaic) navigationServices.goBack()
  else goToMosaicScreen(mosaicAsset.id)
}
