import { getRentalPeriodText } from '@/details/buttons/buttonTitles'
import { isSoldInPackage } from '@/details/buttons/purchaseButtons'
import type { PurchaseData } from '@/details/metadata/DetailsMetadata'
import { i18n } from '@/localization/i18n'
import { ONE_MINUTE_MILLISECONDS } from '@/localization/time'

/** "2h 5m left". Undefined under a minute. */
export const getFormatedExpirationTime = (leftMs: number | undefined): string | undefined => {
  const minutes = Math.trunc((leftMs ?? 0) / ONE_MINUTE_MILLISECONDS)
  if (minutes <= 0) return undefined
  const hours = Math.trunc(minutes / 60)
  return `${hours > 0 ? `${hours}h ` : ''}${minutes % 60}m ${i18n.t('page.ProgramDetails.left') ?? ''}`
}

/** How the viewer can get an asset that isn't purchased. */
export const getOfferText = (purchase: PurchaseData): string | undefined => {
  const { isPurchased, packageName, isSeries, isPurchaseAllowed, viewLifeCycle } = purchase
  if (isPurchased || purchase.isPurchasePending) return undefined
  if (isSoldInPackage(purchase))
    return packageName ? i18n.t('page.ProgramDetails.partOfPackage', { name: packageName }) : undefined
  if (isSeries || !isPurchaseAllowed || !viewLifeCycle) return undefined
  return purchase.isMultipleRentsAvailable
    ? i18n.t('page.ProgramDetails.partOfMultipleOffers')
    : getRentalPeriodText(viewLifeCycle)
}

export const isPurchaseRefused = (purchase: PurchaseData): boolean =>
  !purchase.isPurchased && !purchase.isPurchaseAllowed && !isSoldInPackage(purchase)
