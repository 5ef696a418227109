import { reaction } from 'mobx'
import { appStore, checkProductPriceStatus, growingPause, VodAsset } from '../../integration'
import { logger } from '../logging/logger'
import { detailsStore } from './detailsStore'

const PAUSES = { firstMs: 3000, longestMs: 15_000 }

/** Asks the service what has become of the title's payment; its price and the rails follow. Never rejects. */
export const refreshPurchase = async (asset: VodAsset): Promise<void> => {
  try {
    if (await checkProductPriceStatus(asset)) await appStore.resetWidgets()
  } catch (error) {
    logger.error(error)
  }
}

const findPendingAsset = () => {
  const { asset } = detailsStore
  return asset instanceof VodAsset && asset.isPurchasePending ? asset : undefined
}

/** Asks again and again while the title of the details waits for its payment. Returns the disposer. */
export const followPendingPurchase = (): (() => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  const askLater = (asset: VodAsset, tries = 1) => {
    timer = setTimeout(
      () => {
        void refreshPurchase(asset)
        askLater(asset, tries + 1)
      },
      growingPause(tries, PAUSES),
    )
  }
  const stopWatching = reaction(
    findPendingAsset,
    asset => {
      clearTimeout(timer)
      if (asset) askLater(asset)
    },
    { fireImmediately: true },
  )
  return () => {
    stopWatching()
    clearTimeout(timer)
  }
}
