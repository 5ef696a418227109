import { VodAsset } from './VodAsset'

export class Movie extends VodAsset {
  static override moduleName = 'Movie'

  /** Without a member of its own the compiler would take every episode for a film. */
  protected readonly kind = 'Movie'
}
