import type { Series, VodAsset } from '@integration'

export type ProviderAsset = VodAsset | Series

/** The asset that is being handed over to a partner provider's application. */
export class ProviderStore {
  asset: ProviderAsset | undefined

  addProviderAsset = (asset: ProviderAsset): void => {
    this.asset = asset
  }

  clearProviderAsset = (): void => {
    this.asset = undefined
  }

  getProviderAsset = (): ProviderAsset | undefined => this.asset

  getProviderData = () => this.asset?.providerSettings

  getProviderName = (): string => this.asset?.provider ?? ''
}

export const providerStore = new ProviderStore()
