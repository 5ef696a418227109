import { Program } from '@integration'
import { action } from 'mobx'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { playerStore } from '../PlayerStore'

export const setCurrentlyPlayedId = action((): void => {
  const { asset, isRecord, mosaicAssetId } = playerStore
  const recordingId = isRecord && asset instanceof Program ? asset.record?.data.id : undefined
  playerStore.currentlyPlayingId =
    navigationServices.getCurrentScreen() === Screens.MosaicScreen ? mosaicAssetId : recordingId || asset?.id
})
