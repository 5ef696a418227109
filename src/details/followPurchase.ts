import { appStore, checkProductPriceStatus, growingPause, VodAsset } from '@integration'
import { compareShallow, observable, reaction } from 'mobx'
import { logger } from '@/logging/logger'
import { appStateStore } from '@/stores/appStateStore'
import { lookStore } from '@/stores/lookStore'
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

/** The title of the details, unless it is paid. Without a price, nobody knows. */
const findOpenPurchase = () => {
  const { asset } = detailsStore
  if (!(asset instanceof VodAsset) || asset.isPurchased) return undefined
  const isOrdered = asset.isPurchasePending || asset === paidElsewhere.get()
  return isOrdered || asset.isPurchased === false ? { asset, isOrdered } : undefined
}

const getPause = (tries: number, isOrdered: boolean) => {
  if (!isOrdered) return growingPause(tries, { firstMs: 15_000, longestMs: 300_000 })
  return growingPause(tries, { firstMs: 3000, longestMs: tries > USUAL_TRIES ? 60_000 : 15_000 })
}

const isSomebodyThere = () => appStateStore.isInFront && !lookStore.isUnattended

/**
 * Asks again and again whether the title of the details has been paid for: what this device has ordered soon and often,
 * and what it offers now and then, as somebody may rent it on a phone. Returns the disposer.
 */
export const followPurchase = (): (() => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  const askLater = (asset: VodAsset, isOrdered: boolean, tries = 1) => {
    timer = setTimeout(
      () => {
        if (isOrdered || isSomebodyThere()) void refreshPurchase(asset)
        askLater(asset, isOrdered, tries + 1)
      },
      getPause(tries, isOrdered),
    )
  }
  const stopWatching = reaction(
    findOpenPurchase,
    open => {
      clearTimeout(timer)
      if (open) askLater(open.asset, open.isOrdered)
    },
    { fireImmediately: true, equals: compareShallow },
  )
  return () => {
    stopWatching()
    clearTimeout(timer)
  }
}
