import { appStore, getImageByHeightV2, type Subscription } from '@integration'
import { useState } from 'react'
import { useIsStillShown } from '@/parental/pin/useIsStillShown'
import { useBackButton } from '@/platform/back/useBackButton'
import { deviceSelect, SCREEN_HEIGHT_TV } from '@/platform/device'
import { useSectionLoad } from '../../profile/parts/useSectionLoad'
import { leavePurchaseScreen } from '../leavePurchaseScreen'

export enum PurchasePreStateType {
  ReadyForPurchase = 'readyForPurchase',
  AlreadyPurchased = 'alreadyPurchased',
  PurchaseDisabled = 'purchaseDisabled',
  Loading = 'loading',
  Failed = 'failed',
}

export const POSTER_HEIGHT = deviceSelect({ tv: SCREEN_HEIGHT_TV * 2, tablet: 1144, phone: 400 })

export interface PackageData {
  title: string | undefined
  description: string | undefined
  /** Seconds since 1970; only when the household has the package. */
  purchaseDate: number | undefined
  isPurchaseAllowed: boolean
}

const getPreState = (isReady: boolean, { purchaseDate, isPurchaseAllowed }: PackageData) => {
  if (!isReady) return PurchasePreStateType.Loading
  if (purchaseDate) return PurchasePreStateType.AlreadyPurchased
  return isPurchaseAllowed ? PurchasePreStateType.ReadyForPurchase : PurchasePreStateType.PurchaseDisabled
}

/** Call it in an observer. */
export const useSubscriptionPurchase = (packageID: number | string | undefined) => {
  const { transactionStore } = appStore
  // Kept while the subscriptions reload.
  const [found, setFound] = useState<{ subscription: Subscription | undefined }>()
  if (transactionStore.subscriptionsReady) {
    const subscription = transactionStore.getSubscriptionByPackageId(Number(packageID))
    if (!found || found.subscription !== subscription) setFound({ subscription })
  }

  const isReady = Boolean(found)
  const { hasFailed, reload } = useSectionLoad(() => transactionStore.initSubscriptions(), isReady)
  const isStillShown = useIsStillShown()
  useBackButton(() => isStillShown() && leavePurchaseScreen())

  const { packageData, purchaseDate } = found?.subscription ?? {}
  const data: PackageData = {
    title: packageData?.title,
    description: packageData?.description,
    purchaseDate,
    isPurchaseAllowed: transactionStore.isPurchaseAllowed,
  }
  return {
    purchasePreState: hasFailed ? PurchasePreStateType.Failed : getPreState(isReady, data),
    posterUrl: packageData && getImageByHeightV2(POSTER_HEIGHT, '2x3', packageData.images).url,
    data,
    onRetry: reload,
    onBackPress: leavePurchaseScreen,
  }
}
