import { appStore, Linear, Program } from '@integration'
import { action } from 'mobx'
import { getMosaicHiddenChannels, getMosaicProgram, isProgramMosaic } from '@/programmes/mosaic'
import { playerStore } from '../PlayerStore'

export const resetMosaicMetas = action((): void => {
  playerStore.isMosaic = false
  playerStore.mosaicAsset = undefined
  playerStore.mosaicHiddenChannels = []
})

export const syncMosaicMetas = action((): void => {
  const asset = appStore.playoutStoreV2.mosaicAsset
  if (!(asset instanceof Linear || asset instanceof Program)) {
    resetMosaicMetas()
    return
  }
  const program = getMosaicProgram(asset)
  playerStore.mosaicAssetId = asset.id
  playerStore.mosaicAsset = asset
  if (program && isProgramMosaic(program)) {
    playerStore.mosaicHiddenChannels = getMosaicHiddenChannels(program)
    playerStore.isMosaic = Boolean(playerStore.mosaicHiddenChannels?.length)
  } else if (playerStore.isMosaic) resetMosaicMetas()
})
