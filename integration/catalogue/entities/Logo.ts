import type { NormalizedLogo } from '../assets/assetToLogo'
import { MediaAsset } from './MediaAsset'

export class Logo extends MediaAsset<NormalizedLogo> {
  /** Without a member of its own the compiler would take every asset for a logo. */
  protected readonly kind = 'Logo'
}
