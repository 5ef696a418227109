import type { RevudaAsset } from '../../../service-client/types/assets'
import { type AssetFields, toHarmlessAssetFields } from './assetFields'

/** The logo of the operator or of a content provider. */
export type NormalizedLogo = AssetFields

export const assetToLogo = (asset: RevudaAsset): NormalizedLogo => toHarmlessAssetFields(asset)
