/*
 * Maps an asset's object type to its kind, with media for types not listed.
 */
import type { AssetKind } from '../state/DemoState'
import type { WireAsset } from '../wire'

const KINDS: Record<string, AssetKind> = { RevudaProgramAsset: 'epg', RevudaRecordingAsset: 'recording' }

export const assetKind = (asset: WireAsset): AssetKind => KINDS[asset.objectType] ?? 'media'
