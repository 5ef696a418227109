import { action, observableRef, runInAction } from 'mobx'
import { toServiceError } from '../../../service-client/core/exceptions'
import { firstValue } from '../../foundation/client/firstValue'
import { MediaType } from '../../foundation/dms/vocabulary'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { maskSecrets } from '../../foundation/privacy/mask'
import { KeyedQueue } from '../../foundation/utils/KeyedQueue'
import { LatestCall } from '../../foundation/utils/LatestCall'
import { RequestOrder } from '../../foundation/utils/RequestOrder'
import { addFavorite, getAssetFavoriteList, removeFavorite } from '../assets/favorites'
import { clearFavoriteCache, type FavoriteEntry } from '../caches/favoriteCache'

/** The household's favourite channels. */
export class FavoriteRepository {
  static moduleName = 'FavoriteRepository'

  /** By asset id as text. */
  @observableRef accessor favorites: ReadonlyMap<string, FavoriteEntry> = new Map()

  readonly #household = new LatestCall()
  /** Ends with each accepted change. */
  readonly #unchanged = new LatestCall()
  readonly #loads = new RequestOrder()
  readonly #changes = new KeyedQueue<number>()

  /** Never fails: the favourites stay as they are. */
  async getFavoritesList(): Promise<void> {
    // The query has logged the failure.
    await this.loadFavorites().catch(() => {})
  }

  /** `getFavoritesList` for those who ask again after a failure. */
  async loadFavorites(): Promise<void> {
    const isCurrent = this.#loads.begin()
    const isUnchanged = this.#unchanged.watch()
    const list = (await firstValue(getAssetFavoriteList(MediaType.Linear, true))) ?? []
    if (!isCurrent()) return
    // A list requested before a change would undo it.
    if (!isUnchanged()) return this.loadFavorites()
    runInAction(() => {
      this.favorites = new Map(list.map(favorite => [String(favorite.assetId), favorite]))
    })
  }

  getFavorite(assetId?: number | string) {
    return assetId ? this.favorites.get(String(assetId)) : undefined
  }

  /** Reads the list again, whatever is cached: another device may have changed it. */
  async refresh(): Promise<void> {
    await clearFavoriteCache()
    await this.loadFavorites()
  }

  /**
   * True when the service accepted the change, or when another device had made it before. Changes to one channel are
   * sent in the order of the calls.
   */
  @action setFavorite(isFavorite: boolean, assetId: number) {
    const isSameHousehold = this.#household.watch()
    return this.#changes.run(assetId, async () => {
      if (!isSameHousehold()) return false
      try {
        let added: FavoriteEntry | undefined
        if (isFavorite) added = assertPresence(await firstValue(addFavorite(assetId)))
        else await firstValue(removeFavorite(assetId))
        if (!isSameHousehold()) return false
        this.applyChange(assetId, added)
        return true
      } catch (error) {
        console.error(maskSecrets(error))
        if (isSameHousehold() && toServiceError(error)) await this.refresh().catch(() => {})
        return isSameHousehold() && this.favorites.has(String(assetId)) === isFavorite
      }
    })
  }

  @action forgetHousehold() {
    this.#household.dropPending()
    this.#loads.dropPending()
    this.favorites = new Map()
  }

  @action private applyChange(assetId: number, added?: FavoriteEntry) {
    const favorites = new Map(this.favorites)
    if (added) favorites.set(String(assetId), added)
    else favorites.delete(String(assetId))
    this.favorites = favorites
    this.#unchanged.dropPending()
  }
}
