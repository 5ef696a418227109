import { map, type Observable, of } from 'rxjs'
import { RevudaAssetOrderBy, RevudaChannelFilter } from '../../../service-client/types/assets'
import { assetsToType, type NormalizedAsset } from '../../catalogue/assets/assetToType'
import { getAssetsByFilter } from '../../catalogue/assets/getAssetsByFilter'
import { getAssetsRecursively } from '../../catalogue/assets/getAssetsRecursively'
import { matchEach } from '../../foundation/wsql/matchEach'
import { quote } from '../../foundation/wsql/quote'

type Id = number | string

/** The assets that present subscriptions in the catalogue. */
export const subscriptionsGetAssets = (
  ids: readonly Id[],
  assetType: Id,
  orderBy: RevudaAssetOrderBy | `${RevudaAssetOrderBy}` | '' = RevudaAssetOrderBy.startDateAsc,
): Observable<NormalizedAsset[]> => {
  // An empty `(or )` may be ignored, and the query would then find the assets of all subscriptions.
  if (ids.length === 0) return of([])
  const wSql = `(and (or asset_type = '${quote(assetType)}' ) (or ${matchEach('SubscriptionID = ', ids)} ) )`
  return getAssetsByFilter({ wSql, orderBy: orderBy || undefined }).pipe(map(({ objects }) => assetsToType(objects)))
}

interface OfferQuery {
  assetType?: Id
  packageSubscriptionIds?: readonly Id[]
  subscriptionExcludeIds?: readonly Id[]
  /** Leaves out packages that aren't sold to this customer type. */
  userCustomerType?: Id
}

/** The conditions on asset type, subscriptions, excluded subscriptions and customer, each empty when nothing is given. */
export const prepareCollectionGetAssetListWSql = ({
  assetType,
  packageSubscriptionIds = [],
  subscriptionExcludeIds = [],
  userCustomerType,
}: OfferQuery) => [
  assetType ? `(or asset_type='${quote(assetType)}')` : '',
  packageSubscriptionIds.length ? `(or ${matchEach('SubscriptionID=', packageSubscriptionIds)})` : '',
  subscriptionExcludeIds.length ? `(and ${matchEach('SubscriptionID!=', subscriptionExcludeIds)})` : '',
  userCustomerType ? ` CustomerTypeBlacklist!='${quote(userCustomerType)}'` : '',
]

const getCollection = (collectionId: number, wSql: string): Observable<NormalizedAsset[]> =>
  getAssetsRecursively({ filter: new RevudaChannelFilter({ idEqual: collectionId, wSql }) }).pipe(
    map(({ objects }) => assetsToType(objects)),
  )

/** The packages of a collection that match the query. */
export const collectionGetAssetList = ({ collectionId, ...query }: OfferQuery & { collectionId: number }) =>
  getCollection(collectionId, `(and ${prepareCollectionGetAssetListWSql(query).join(' ')})`)

/** The plans of a collection that are meant for this kind of customer. */
export const collectionGetBaseAssetList = (collectionId: number, userType: Id) =>
  getCollection(collectionId, `(or (and planToUserTypes = '${quote(userType)}') (and planToUserTypes = 'all'))`)
