/*
 * Turns a person's asset into the common plain fields, adding none of its own.
 */
import type { RevudaAsset } from '../../../service-client/types/assets'
import { type AssetFields, toHarmlessAssetFields } from './assetFields'

/** An actor or director. */
export type NormalizedPerson = AssetFields

export const assetToPerson = (asset: RevudaAsset): NormalizedPerson => toHarmlessAssetFields(asset)
