import { appStore, checkProductPriceStatus, growingPause, VodAsset } from '@integration'
import { observable, reaction } from 'mobx'
import { logger } from '@/logging/logger'
import { detailsStore } from './detailsStore'

/** Banks mostly answer within ten minutes. */
const USUAL_TRIES = 40

/** The title whose payment page was opened last: it may be paid on another device at any time. */
const paidElsewhere = observable.box<VodAsset | undefined>(undefined, { deep: false })

export const expectPaymentElsewhere = (asset: VodAsset): void => paidElsewhere.set(asset)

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
  if (!(asset instanceof VodAsset) || asset.isPurchased) return undefined
  return asset.isPurchasePending || asset === paidElsewhere.get() ? asset : undefined
}

/** Asks again and again while the title of the details waits for its payment. Returns the disposer. */
export const followPendingPurchase = (): (() => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  const askLater = (asset: VodAsset, tries = 1) => {
    const longestMs = tries > USUAL_TRIES ? 60_000 : 15_000
    timer = setTimeout(
      () => {
        void refreshPurchase(asset)
        askLater(asset, tries + 1)
      },
      growingPause(tries, { firstMs: 3000, longestMs }),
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
