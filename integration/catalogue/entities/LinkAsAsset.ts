import type { NormalizedLinkAsAsset } from '../assets/assetToLinkAsAsset'
import { MediaAsset } from './MediaAsset'

/** A card that opens the menu item `data.linkItem`. */
export class LinkAsAsset extends MediaAsset<NormalizedLinkAsAsset> {
  /** Without a member of its own the compiler would take every asset for a link. */
  protected readonly kind = 'LinkAsAsset'
}
