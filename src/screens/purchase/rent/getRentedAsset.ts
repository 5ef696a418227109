import { appStore, VodAsset } from '@integration'

/** The title of the details screen below, if it is one that can be rented. */
export const getRentedAsset = () => {
  const asset = appStore.rootStore?.detailsStore.asset
  return asset instanceof VodAsset ? asset : undefined
}
