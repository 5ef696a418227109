import { Series, VodAsset } from '@integration'
import { getActivationModalDisableStatus, navigateToActivationModal } from './activationModal'
import { openProviderApp } from './openProviderApp'
import { providerStore } from './providerStore'

interface WatchRequest {
  asset: unknown
  /** Plays an asset that belongs to no partner provider. */
  openAssetFallback: () => void
}

/** A partner provider's asset never plays in our player: it opens in the provider's application. */
export const checkProviderOpeningFlow = ({ asset, openAssetFallback }: WatchRequest): void => {
  if ((asset instanceof VodAsset || asset instanceof Series) && asset.provider) {
    providerStore.addProviderAsset(asset)
    if (getActivationModalDisableStatus()) openProviderApp()
    else navigateToActivationModal()
  } else {
    openAssetFallback()
  }
}
