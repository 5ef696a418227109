/*
 * Declares the requests for the context of an asset's file and for its play manifest.
 */
import { action } from '../core/action'
import { e, n, o, off, s } from '../core/properties'

export class AssetFileGetContextAction extends action(
  'assetfile',
  'getContext',
  { id: s, contextType: e('RevudaContextType') },
  o('RevudaAssetFileContext'),
) {}
/**
 * Its `contextType` is a `RevudaPlaybackContextType`, another type than in the request above.
 */
export class AssetFilePlayManifestAction extends action(
  'assetfile',
  'playManifest',
  {
    partnerId: n,
    assetId: s,
    assetType: e('RevudaAssetType'),
    assetFileId: n,
    contextType: e('RevudaPlaybackContextType'),
    zs: s,
    tokenizedUrl: s,
    isAltUrl: off,
  },
  o('RevudaAssetFile'),
) {}
