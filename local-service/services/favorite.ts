/*
 * Keeps the viewer's favourites in a map by asset id. An asset is thus a favourite once at most,
 * and its asset id is also what `delete` takes.
 */
import { idList } from '../server/params'
import type { ServiceActions } from '../server/ServiceActions'
import { ServiceError } from '../server/ServiceError'
import { UNPAGED, wireList, wireObject } from '../server/wireObject'
import type { Favorite } from '../state/DemoState'

export const favorite: ServiceActions = {
  add: ({ favorite = {} }: { favorite?: { assetId?: number; extraData?: string } }, { user, catalogue, now }) => {
    const assetId = Number(favorite.assetId)
    if (!catalogue.assets.has(assetId)) throw new ServiceError('4039', `There is no asset ${favorite.assetId} to keep`)
    // Adding a favourite again returns the earlier entry: its date and extra data stay, and newly
    // sent extra data is ignored.
    const added = user.favorites.get(assetId) ?? { assetId, createDate: now, extraData: favorite.extraData ?? '' }
    user.favorites.set(assetId, added)
    return toObject(added)
  },

  delete: ({ id }: { id?: number }, { user }) => {
    if (!user.favorites.delete(Number(id))) throw new ServiceError('4041', `Asset ${id} is no favourite`)
    return true
  },

  list: ({ filter = {} }: { filter?: { mediaTypeEqual?: number; mediaIdIn?: string } }, { user, catalogue }) => {
    const ids = idList(filter.mediaIdIn)
    // A filter that isn't given lets everything pass. A favourite whose asset is no longer in the
    // catalogue has no type, so it vanishes from a list by media type but still shows in one
    // without.
    const favorites = [...user.favorites.values()].filter(
      ({ assetId }) =>
        (!ids.length || ids.includes(assetId)) &&
        (!filter.mediaTypeEqual || catalogue.assets.get(assetId)?.type === Number(filter.mediaTypeEqual)),
    )
    return wireList('RevudaFavoriteListResponse', favorites, UNPAGED, toObject)
  },
}

const toObject = ({ assetId, createDate, extraData }: Favorite) =>
  wireObject('RevudaFavorite', { assetId, createDate, extraData })
