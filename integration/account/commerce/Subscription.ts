import { actionBound, observable, observableRef } from 'mobx'
import { RevudaPurchaseStatus, RevudaSubscriptionDependencyType } from '../../../service-client/types/products'
import { assetToPackage } from '../../catalogue/assets/assetToPackage'
import { getAssetsByFilter } from '../../catalogue/assets/getAssetsByFilter'
import type { NormalizedSubscription } from '../../catalogue/assets/offers'
import { getLinearByAssetId } from '../../catalogue/entities/creatorEntityStore'
import { createPackageEntity, type Package } from '../../catalogue/entities/Package'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { quote } from '../../foundation/wsql/quote'
import { mediaFileGetSubscription } from './getSubscriptions'
import { subscriptionsGetProductPrices } from './productPrices'

export interface PurchaseInfo {
  purchaseStatus?: `${RevudaPurchaseStatus}`
  /** Seconds since 1970. */
  purchaseDate?: number
}

/** A subscription with the package that presents it. A purchase doesn't change it: the transaction store builds new ones. */
export class Subscription {
  @observableRef accessor data: NormalizedSubscription
  @observableRef accessor assetPackage: Package | undefined
  /** Seconds since 1970. */
  @observable accessor purchaseDate: number | undefined
  @observable accessor purchaseStatus: PurchaseInfo['purchaseStatus']
  @observable accessor isPurchased = false
  @observable accessor isPurchasePending = false

  constructor(data: NormalizedSubscription, assetPackage: Package | undefined, purchase?: PurchaseInfo) {
    this.data = data
    this.assetPackage = assetPackage
    this.purchaseDate = purchase?.purchaseDate
    this.purchaseStatus = purchase?.purchaseStatus
    this.isPurchased = this.purchaseStatus === RevudaPurchaseStatus.subscriptionPurchased
    this.isPurchasePending = this.purchaseStatus === RevudaPurchaseStatus.pendingEntitlement
  }

  static findAddonsByFileId(mediaFileId: number) {
    return findAddonsByFileId(mediaFileId)
  }

  /** Undefined when there is no such channel, or it has no media file. */
  static async findAddonsByLinearId(linearId: number) {
    const [linear] = await getLinearByAssetId([linearId])
    return linear?.mediaFileId ? findAddonsByFileId(linear.mediaFileId) : undefined
  }

  get packageData() {
    return this.assetPackage?.data
  }

  get price() {
    return this.data.price
  }

  /** As in "9.99€ / month". */
  get formattedPrice() {
    const { amount = '', currencySign = '' } = this.price
    const period = this.packageData?.priceDescription
    return period ? `${amount}${currencySign} / ${period}` : `${amount}${currencySign}`
  }

  get type() {
    return this.data.dependencyType
  }

  get isAdult(): boolean {
    const adultIds = stores.dmsStore.dms?.subscriptionIds.adults ?? []
    return adultIds.some(id => String(id) === String(this.data.id))
  }

  /** The plan that an add-on needs. */
  get basePlan(): Subscription | undefined {
    if (this.type !== RevudaSubscriptionDependencyType.addon) return undefined
    return stores.subscriptionsRepository.getPlanForAddon(this.subscriptionId)
  }

  private get subscriptionId() {
    return assertPresence(this.data.id)
  }

  private get purchaseInput() {
    return { subscriptionId: this.subscriptionId, currency: this.price.currency, price: this.price.amount }
  }

  /** A household with a purchase PIN gets "ENTER_PIN", and goes on with `buyAfterPinEntered`. */
  @actionBound
  buy() {
    return stores.transactionStore.purchaseSubscription(this.purchaseInput)
  }

  @actionBound
  buyAfterPinEntered() {
    return stores.transactionStore.transactionPurchase(this.purchaseInput)
  }

  @actionBound
  cancel() {
    return stores.transactionStore.cancelSubscription(this.subscriptionId)
  }
}

export const createSubscriptionEntity = (
  data: NormalizedSubscription,
  assetPackage: Package | undefined,
  purchase?: PurchaseInfo,
) => new Subscription(data, assetPackage, purchase)

const findPackage = async (subscriptionId = '') => {
  const reply = await firstValue(getAssetsByFilter({ wSql: `(and SubscriptionID = '${quote(subscriptionId)}')` }))
  const asset = reply?.objects[0]
  return asset && createPackageEntity(assetToPackage(asset))
}

/** The add-ons that contain a media file, without those that have no package. */
export const findAddonsByFileId = async (mediaFileId: number): Promise<Subscription[]> => {
  const subscriptions = (await firstValue(mediaFileGetSubscription(mediaFileId))) ?? []
  const addons = subscriptions.filter(({ dependencyType }) => dependencyType?.toLowerCase() === 'addon')
  const [prices, packages] = await Promise.all([
    firstValue(subscriptionsGetProductPrices(addons.flatMap(({ id }) => Number(id) || []))),
    Promise.all(addons.map(({ id }) => findPackage(id))),
  ])
  return addons.flatMap((addon, index) => {
    const price = prices?.find(({ productId }) => productId === String(addon.id))
    return packages[index] ? createSubscriptionEntity(addon, packages[index], price) : []
  })
}
