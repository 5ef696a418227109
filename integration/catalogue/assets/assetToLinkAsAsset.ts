import type { RevudaAsset } from '../../../service-client/types/assets'
import type { MenuItem } from '../../foundation/menuItems/menuItem'
import { parseMenuItem } from '../../foundation/menuItems/parseMenuItem'
import { type AssetFields, toHarmlessAssetFields } from './assetFields'

/** A card that links to a page, a grid, an asset or an external URL. */
export interface NormalizedLinkAsAsset extends Omit<AssetFields, 'description'> {
  linkItem?: MenuItem
}

export const assetToLinkAsAsset = (asset: RevudaAsset): NormalizedLinkAsAsset => {
  const { description: _, ...fields } = toHarmlessAssetFields(asset)
  return { ...fields, linkItem: parseMenuItem(asset) }
}
