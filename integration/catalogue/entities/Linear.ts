import { stores } from '../../container'
import type { NormalizedLinear } from '../assets/assetToLinear'
import type { NormalizedProgram } from '../assets/assetToProgram'
import { EMPTY_LIST } from './AssetState'
import { PlayableAsset } from './PlayableAsset'
import { Program } from './Program'

/** A television channel. */
export class Linear extends PlayableAsset<NormalizedLinear> {
  get linearId() {
    return this.id
  }

  /** NaN when it has none. */
  get channelNumber() {
    return this.data.channelNumber
  }

  get currentProgram() {
    return this.read('currentProgram')
  }

  set currentProgram(program) {
    this.write('currentProgram', program)
  }

  /** Its row of the guide, in order of time. Replace the list to change it. */
  get programs() {
    return this.read('programs') ?? EMPTY_LIST
  }

  set programs(programs) {
    this.write('programs', programs)
  }

  /** It is free or part of a subscription. Undefined while that isn't known. */
  get linearEntitlement() {
    return stores.linearRepository.isEntitled(this.id)
  }

  get watchedCount(): number {
    return this.read('watchedCount') ?? this.data.watchedCount ?? 0
  }

  set watchedCount(count) {
    this.write('watchedCount', count)
  }

  /** By its price when it has one, else by what the linear repository knows of the channel. */
  override get isPurchased(): boolean | undefined {
    if (this.data.isPlaceholder) return true
    return super.isPurchased ?? this.linearEntitlement
  }

  get favoriteInstance() {
    return stores.favoriteRepository.getFavorite(this.id)
  }

  get isFavorite(): boolean {
    return this.favoriteInstance !== undefined
  }

  /** False when the service didn't accept the change. */
  setFavorite(isFavorite: boolean): Promise<boolean> {
    return stores.favoriteRepository.setFavorite(isFavorite, this.id)
  }

  setupCurrentProgram(program: NormalizedProgram) {
    if (this.currentProgram?.data !== program) this.currentProgram = new Program(program)
  }
}
