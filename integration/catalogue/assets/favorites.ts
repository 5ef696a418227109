import { catchError, from, identity, map, type Observable, of, switchMap, tap } from 'rxjs'
import { FavoriteAddAction, FavoriteDeleteAction, FavoriteListAction } from '../../../service-client/actions/favorite'
import { RevudaFavorite, RevudaFavoriteFilter } from '../../../service-client/types/viewer'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'
import type { MediaType } from '../../foundation/dms/vocabulary'
import { maskSecrets } from '../../foundation/privacy/mask'
import { pick } from '../../foundation/utils/pick'
import {
  clearFavoriteCache,
  type FavoriteEntry,
  favoriteCache,
  getFavoriteCache,
  setFavoriteCache,
} from '../caches/favoriteCache'
import { mediaTypeNumber } from './mediaTypeNumber'

/**
 * The viewer's favourites of one media type.
 * @param rethrowErrors Without it, a failure gives an empty list, which isn't cached.
 */
export const getAssetFavoriteList = (mediaType: `${MediaType}`, rethrowErrors = false): Observable<FavoriteEntry[]> =>
  from(getFavoriteCache({ mediaType })).pipe(
    switchMap(known => {
      if (known) return of(known)
      const cache = favoriteCache
      const filter = new RevudaFavoriteFilter({ mediaTypeEqual: Number(mediaTypeNumber(mediaType)) })
      return revudaClient()
        .request(new FavoriteListAction({ filter }))
        .pipe(
          map(({ objects }) => {
            const list = objects.map(favorite => pick(favorite, 'assetId', 'createDate', 'extraData'))
            // Don't cache a reply that was requested before the favourites changed.
            return cache === favoriteCache ? setFavoriteCache({ mediaType }, list) : list
          }),
          logFailure('warn'),
          rethrowErrors ? identity : catchError(() => of([])),
        )
    }),
  )

const forgetFavorites = () => {
  clearFavoriteCache().catch(error => console.warn(maskSecrets(error)))
}

export const addFavorite = (assetId: number) =>
  revudaClient()
    .request(new FavoriteAddAction({ favorite: new RevudaFavorite({ assetId }) }))
    .pipe(tap(forgetFavorites))

/** A favourite is identified by its asset's id. */
export const removeFavorite = (id: number) =>
  revudaClient().request(new FavoriteDeleteAction({ id })).pipe(tap(forgetFavorites))
