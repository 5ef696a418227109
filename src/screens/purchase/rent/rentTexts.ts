/*
 * Builds the texts and the poster address for the rent screens, so that the television and mobile
 * parts share their wording and rules.
 */
import { Episode, Movie, type VodAsset } from '@integration'
import { getRentalPeriodText } from '@/details/buttons/buttonTitles'
import { formatPrice } from '@/localization/formatPrice'
import { i18n } from '@/localization/i18n'
import type { IconName } from '@/ui/icons/icons'
import { getImageByHeight } from '@/ui/images/getImageByHeight'
import { getDefaultPosterUrl } from '@/ui/images/posters'
import { PurchaseState } from './PurchaseState'

/**
 * Used both to choose the image and to size the poster on television, so the two stay in step.
 */
export const RENT_POSTER_HEIGHT = 182

export const getPriceLabel = formatPrice
export const getRentHourLabel = getRentalPeriodText

/**
 * Without a suitable 2x3 image, the default portrait poster is used.
 */
export const getPosterUrl = (asset: VodAsset): string =>
  getImageByHeight(asset.data.images, '2x3', RENT_POSTER_HEIGHT)?.url ?? getDefaultPosterUrl('portrait')

/**
 * Digits of 1234 end the line with xxxx-xxxx-1234.
 */
export const getCardLine = (lastDigits: string): string =>
  `${i18n.t('page.Purchase.youPayingWithCreditCard') ?? ''} xxxx-xxxx-${lastDigits}`

const getAssetKind = (asset: VodAsset | undefined) => {
  if (asset instanceof Movie) return i18n.t('page.ProgramDetails.movie')
  return asset instanceof Episode ? i18n.t('page.ProgramDetails.episode') : ''
}

export const getAutomaticRentText = (asset: VodAsset | undefined): string =>
  `${getAssetKind(asset) ?? ''} ${i18n.t('page.Purchase.isRentedAuto') ?? ''}`

export interface PurchaseStatusText {
  iconName?: IconName
  description?: string
  bottomSubText?: string
}

/**
 * A code of 12 looks up customer.purchase.error.12. States other than pending and error give an
 * empty object, so callers must cope with a missing icon and description.
 */
export const getPurchaseStatusText = (state: PurchaseState, errorCode?: string): PurchaseStatusText => {
  if (state === PurchaseState.pending)
    return { iconName: 'infoV2', description: i18n.t('page.PurchaseStatus.pendingPurchase') }
  if (state !== PurchaseState.error) return {}
  return {
    iconName: 'closeCircle',
    description: i18n.t('page.PurchaseStatus.incompletePurchase'),
    bottomSubText: errorCode ? i18n.fromData(`customer.purchase.error.${errorCode}`) : '',
  }
}
