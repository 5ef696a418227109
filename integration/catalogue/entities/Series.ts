import { stores } from '../../container'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import type { NormalizedSeries } from '../assets/assetToSeries'
import { EMPTY_LIST } from './AssetState'
import { getProviderLink, type WatchResult } from './getProviderLink'
import { RestrictedAsset } from './RestrictedAsset'

/** A series on demand. Its episodes are bought and played, not the series itself. */
export class Series extends RestrictedAsset<NormalizedSeries> {
  static moduleName = 'Series'

  /** The key of the content provider that it belongs to. */
  readonly provider: string | undefined = stores.providersRepository.calculateAssetProviders(this.data.metas)

  constructor(data: NormalizedSeries) {
    super(data)
    this.rules = EMPTY_LIST
  }

  /** The trailer's. */
  get mediaFileId() {
    return this.data.mediaFileId
  }

  get price() {
    return this.read('price')
  }

  get isRented() {
    return false
  }

  override get isPurchased() {
    return this.isProviderAsset || undefined
  }

  get providersRepository() {
    return stores.providersRepository
  }

  get isProviderAsset() {
    return Boolean(this.provider)
  }

  get providerLogo(): string | undefined {
    return this.providersRepository.providerAssetLogo(this.provider)
  }

  get providerSettings() {
    return this.provider ? this.providersRepository.providerSettings[this.provider] : undefined
  }

  get isDeviceAllowedDeepLink(): boolean {
    return this.providersRepository.isDeviceAllowedDeepLink(this.provider)
  }

  get isDeviceAllowedGoDirectlyToStore(): boolean {
    return this.providersRepository.isDeviceAllowedGoDirectlyToStore(this.provider)
  }

  /** The link into the provider's application, when the series is a provider's. */
  @errorHandling({ type: ErrorPriority.medium })
  watch(): WatchResult {
    return this.isProviderAsset ? getProviderLink(this.data) : undefined
  }
}
