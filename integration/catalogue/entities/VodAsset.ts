/*
 * Works out whether an on-demand title can be watched, rented or bought, and gives its provider
 * link. Price, rents and two override flags are kept in the entity's own observable fields, so the
 * getters answer afresh once a setter has run. The override for purchasing beats the billing
 * windows, while the one for renting counts only without a price.
 */
import { transaction } from 'mobx'
import { RevudaPurchaseStatus } from '../../../service-client/types/products'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import type { NormalizedMovie } from '../assets/assetToMovie'
import { EMPTY_LIST } from './AssetState'
import { isBillingWindowOpen } from './billingWindows'
import { getProviderLink, type WatchResult } from './getProviderLink'
import { PlayableAsset } from './PlayableAsset'

/** A film or an episode on demand. */
export class VodAsset<Data extends NormalizedMovie = NormalizedMovie> extends PlayableAsset<Data> {
  static moduleName = 'VodAsset'

  override readonly provider: string | undefined = this.providersRepository.calculateAssetProviders(this.data.metas)

  get rents() {
    // An asset without rents gets the shared empty list, so the length checks below need no test
    // for undefined.
    return this.read('rents') ?? EMPTY_LIST
  }

  set rents(rents) {
    this.write('rents', rents)
  }

  get _isPurchasableForceAttribute() {
    return this.read('isPurchasableForced')
  }

  get _rentedForceAttribute() {
    return this.read('isRentedForced')
  }

  get isRented() {
    const { price } = this
    // An existing price decides alone: with the status "for_purchase" the answer is false even if
    // the flag is true.
    return price ? price.purchaseStatus === RevudaPurchaseStatus.ppvPurchased : Boolean(this._rentedForceAttribute)
  }

  override get isPlayable() {
    return true
  }

  override get isPurchased(): boolean | undefined {
    return this.isProviderAsset || super.isPurchased
  }

  override get isPurchasable() {
    // `??` keeps a forced false, which wins even within an open window. Without the tag the answer
    // is false.
    return this._isPurchasableForceAttribute ?? this.data.tags.BillingId?.some(isBillingWindowOpen) ?? false
  }

  /** It can be rented. */
  get isTvod() {
    return this.rents.length > 0
  }

  get isSingleRentAvailable() {
    return this.rents.length === 1
  }

  get isMultipleRentsAvailable() {
    return this.rents.length > 1
  }

  get isAssetPlayOnExternalApp(): boolean {
    return this.providersRepository.isAssetPlayOnExternalApp(this.data)
  }

  /** Drops the price, so that the flag counts until the next price is set. */
  setRentalAttribute(isRented: boolean) {
    // One transaction, so that observers don't run between the two writes and see the new flag
    // beside the old price.
    transaction(() => {
      this.write('isRentedForced', isRented)
      this.price = undefined
    })
  }

  setPurchasableAttribute(isPurchasable: boolean) {
    this.write('isPurchasableForced', isPurchasable)
  }

  /** The link into the provider's application, when the asset plays there. */
  @errorHandling({ type: ErrorPriority.medium })
  watch(): WatchResult {
    return this.isProviderAsset && this.isAssetPlayOnExternalApp ? getProviderLink(this.data) : undefined
  }
}
