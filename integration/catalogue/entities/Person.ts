import type { NormalizedPerson } from '../assets/assetToPerson'
import { MediaAsset } from './MediaAsset'

export class Person extends MediaAsset<NormalizedPerson> {
  /** Without a member of its own the compiler would take every asset for a person. */
  protected readonly kind = 'Person'
}
