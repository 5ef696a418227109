import { appStore, type Entity, PlayableAsset, VodAsset } from '@integration'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { i18n } from '@/localization/i18n'
import { logger } from '@/logging/logger'
import { askToConfirm } from '@/navigation/askToConfirm'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { dip, isTV } from '@/platform/device'
import { isPurchasedAsset } from '@/programmes/assetPredicates'
import { DetailsScreenType } from '../DetailsRoute'
import { createMultiRentTitle, createSingleRentTitle } from './buttonTitles'
import { type ButtonData, DetailsButtonsTypes } from './DetailsButton'

interface Offer {
  asset: Entity
  type: DetailsScreenType | undefined
  /** They couldn't be loaded, so it may be for rent. */
  areOffersMissing: boolean
}

/** A series is sold in a package when it has one; anything else, when it can't be rented. */
export const isSoldInPackage = (offers: { isSeries: boolean; isSvod: boolean; isTvod: boolean }): boolean =>
  offers.isSeries ? offers.isSvod : !offers.isTvod

const needsPackage = ({ asset, type }: Offer) => {
  const isSvod = asset instanceof PlayableAsset && asset.isSvod
  const isTvod = asset instanceof VodAsset && asset.isTvod
  return isSoldInPackage({ isSeries: type === DetailsScreenType.series, isSvod, isTvod })
}

/** A programme is sold with its channel. */
const getPackageId = (asset: Entity) =>
  asset instanceof PlayableAsset ? asset.selectedSubscription?.packageId : undefined

const openPackage = (asset: Entity) => {
  const packageID = getPackageId(asset)
  if (packageID) {
    navigationServices.navigate(Screens.PurchaseScreen, { packageID })
    return
  }
  errorStore.addError({ type: ErrorType.ActionCanNotBeCompleted })
  const json = JSON.stringify({ title: asset.data.title, assetID: asset.id, categoryTreeID: appStore.categoryTree?.id })
  logger.log(`Unable to open subscription page, no available packages.\nasset: ${json}`, { category: 'DETAILS_SCREEN' })
}

/** Asks for the purchase PIN, to rent the details' asset with one of its options. */
export const onRent = (rentOptionIndex: number): void =>
  navigationServices.navigate(Screens.PurchasePinScreen, { rentOptionIndex })

/** An earlier order of which nobody has heard for long may be paid nevertheless. */
const confirmSecondOrder = async (rentOptionIndex: number) => {
  const isConfirmed = await askToConfirm({
    title: i18n.t('page.ProgramDetails.secondOrder.title'),
    body: i18n.t('page.ProgramDetails.secondOrder.body'),
    confirm: i18n.t('page.ProgramDetails.secondOrder.rent'),
    decline: i18n.t('page.ProgramDetails.secondOrder.wait'),
  })
  if (isConfirmed) onRent(rentOptionIndex)
}

export const getPurchaseButtonData = (offer: Offer): ButtonData | undefined => {
  const { asset, areOffersMissing } = offer
  if (isPurchasedAsset(asset) || !needsPackage(offer)) return undefined
  if (areOffersMissing && !getPackageId(asset)) return undefined
  return {
    type: DetailsButtonsTypes.single,
    title: i18n.t('page.ProgramDetails.buyPackage'),
    iconName: 'shoppingCart',
    onPress: () => openPackage(asset),
  }
}

export const getRentButtonData = ({ asset, type }: Offer): ButtonData | undefined => {
  if (!(asset instanceof VodAsset) || type === DetailsScreenType.series) return undefined
  if (!appStore.transactionStore.isPurchaseAllowed || isPurchasedAsset(asset) || !asset.isTvod) return undefined
  // While one payment is awaited, a second must not start unasked.
  const isAwaited = asset.isPurchasePending && !asset.isPaymentOverdue
  const disabled = isAwaited || !asset.rents.some(({ isForSale }) => isForSale)
  const rent = asset.isPaymentOverdue ? confirmSecondOrder : onRent
  if (asset.isSingleRentAvailable) {
    const title = createSingleRentTitle(asset)
    return { type: DetailsButtonsTypes.single, title, iconName: 'shoppingCart', disabled, onPress: () => rent(0) }
  }
  const openOptions = () =>
    navigationServices.navigate(Screens.MultipleRentOptionsModal, { rentOptions: asset.rents, onRent: rent })
  return {
    type: DetailsButtonsTypes.grouped,
    title: i18n.t('page.ProgramDetails.rent'),
    disabled,
    shouldShowChildren: isTV,
    onPress: isTV ? undefined : openOptions,
    children: asset.rents.flatMap((option, index) => {
      if (!option.isForSale) return []
      const width = isTV ? dip(390) : '100%'
      return {
        type: DetailsButtonsTypes.single,
        title: createMultiRentTitle(option),
        width,
        onPress: () => rent(index),
      }
    }),
  }
}

export const createBackButtonData = (): ButtonData => ({
  type: DetailsButtonsTypes.single,
  title: i18n.t('page.ProgramDetails.back'),
  onPress: () => navigationServices.goBack(),
})

/** The only button when this device can neither buy nor rent the asset. */
export const getBackButtonData = (offer: Offer): ButtonData | undefined => {
  if (isPurchasedAsset(offer.asset) || appStore.transactionStore.isPurchaseAllowed || needsPackage(offer))
    return undefined
  return createBackButtonData()
}
