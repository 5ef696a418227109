import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import type { NormalizedSeries } from '../assets/assetToSeries'
import { EMPTY_LIST } from './AssetState'
import { ContentAsset } from './ContentAsset'
import { getProviderLink, type WatchResult } from './getProviderLink'

/** A series on demand. Its episodes are bought and played, not the series itself. */
export class Series extends ContentAsset<NormalizedSeries> {
  static moduleName = 'Series'

  override readonly provider: string | undefined = this.providersRepository.calculateAssetProviders(this.data.metas)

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

  /** The link into the provider's application, when the series is a provider's. */
  @errorHandling({ type: ErrorPriority.medium })
  watch(): WatchResult {
    return this.isProviderAsset ? getProviderLink(this.data) : undefined
  }
}
