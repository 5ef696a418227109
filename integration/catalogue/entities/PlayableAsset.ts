import { RevudaPurchaseStatus } from '../../../service-client/types/products'
import type { AssetFields } from '../assets/assetFields'
import type { FilePrice } from '../assets/offers'
import { EMPTY_LIST } from './AssetState'
import { ContentAsset } from './ContentAsset'
import { isPurchasedPrice } from './purchaseStatus'

export interface PlayableFields extends AssetFields {
  mediaFileId?: number
  seriesId?: string
  /** Milliseconds. */
  duration?: number | string | boolean
}

/** A channel, programme, film or episode. The functions of `viewing/assembly` fill in its prices and its bookmark. */
export class PlayableAsset<Data extends PlayableFields = PlayableFields> extends ContentAsset<Data> {
  /** The file that prices, rents and subscriptions refer to. */
  get mediaFileId(): number | undefined {
    return this.data.mediaFileId
  }

  get price() {
    return this.read('price')
  }

  set price(price) {
    this.write('price', price)
  }

  /** The ids of the subscriptions that contain the media file. */
  get subscriptionIds() {
    return this.read('subscriptionIds') ?? EMPTY_LIST
  }

  set subscriptionIds(ids) {
    this.write('subscriptionIds', ids)
  }

  get selectedSubscription() {
    return this.read('selectedSubscription')
  }

  set selectedSubscription(subscription) {
    this.write('selectedSubscription', subscription)
  }

  get bookmark() {
    return this.read('bookmark')
  }

  set bookmark(bookmark) {
    this.write('bookmark', bookmark)
  }

  /** The channels that air its series. */
  get linearIdList() {
    return this.read('linearIdList')
  }

  set linearIdList(ids) {
    this.write('linearIdList', ids)
  }

  override get isPurchased(): boolean | undefined {
    return this.price && isPurchasedPrice(this.price)
  }

  override get isPurchasable(): boolean {
    return this.isPurchased === false && this.isSvod
  }

  get isPurchasePending() {
    return this.price?.purchaseStatus === RevudaPurchaseStatus.pendingEntitlement
  }

  /** Its pending payment may be lost: the viewer decides whether to order again. */
  get isPaymentOverdue() {
    return this.price?.isPaymentOverdue === true
  }

  /** A subscription is offered for it. */
  get isSvod() {
    return this.selectedSubscription !== undefined
  }

  get isPlayable(): boolean {
    return this.isPurchased !== false && !this.isGeoBlocked
  }

  /** Without a price the present one stays. */
  setPrice(price?: FilePrice) {
    // A copy: the price cache changes its records in place, which observers would not notice.
    if (price) this.price = { ...price }
  }
}
