import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { stopAndHidePlayer } from './control/stopAndHidePlayer'
import { startLoadingMeasurement } from './loadingPhases'
import { playerStore } from './PlayerStore'

export const goToMosaicScreen = (assetId: number, replace = false): void => {
  if (assetId !== playerStore.currentlyPlayingId) stopAndHidePlayer()
  startLoadingMeasurement()
  if (replace) navigationServices.replace(Screens.MosaicScreen, { assetId })
  else navigationServices.navigate(Screens.MosaicScreen, { assetId })
}
