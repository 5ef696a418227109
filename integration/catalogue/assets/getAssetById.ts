import { map, type Observable, of } from 'rxjs'
import { AssetGetAction } from '../../../service-client/actions/asset'
import { type RevudaAsset, RevudaAssetReferenceType } from '../../../service-client/types/assets'
import { failureAsValue } from '../../foundation/client/failureAsValue'
import { revudaClient } from '../../foundation/client/revudaClient'
import { ASSET_ACCEPTED_TYPES } from './assetProfiles'
import { assetToType, type NormalizedAsset } from './assetToType'
import { getAssetsByExternalIds } from './getAssetsByExternalIds'

/** The kind of asset that an id refers to. */
type ReferenceType = RevudaAssetReferenceType | `${RevudaAssetReferenceType}`

const getAction = (id: number | string, assetReferenceType: ReferenceType) =>
  new AssetGetAction({ id: String(id), assetReferenceType })

/** The raw service object. Emits a failure as its value instead of failing. */
export const getAssetById = (
  id: number | string,
  assetReferenceType: ReferenceType = RevudaAssetReferenceType.media,
): Observable<RevudaAsset | Error> =>
  revudaClient()
    .request(getAction(id, assetReferenceType).setRequestOptions({ acceptedTypes: ASSET_ACCEPTED_TYPES }))
    .pipe(failureAsValue())

/** The asset as a plain record. */
export const getMediaAsset = (
  id: number | string,
  assetReferenceType: ReferenceType = RevudaAssetReferenceType.media,
): Observable<NormalizedAsset | undefined> =>
  revudaClient()
    .request(getAction(id, assetReferenceType))
    .pipe(map(asset => assetToType(asset)))

interface AssetReference {
  id?: number | string
  assetReferenceType?: ReferenceType | ''
  externalId?: string
}

export const getAssetByIdOrExternalId = ({
  id,
  assetReferenceType = RevudaAssetReferenceType.media,
  externalId,
}: AssetReference): Observable<NormalizedAsset | undefined> => {
  if (id && assetReferenceType) return getMediaAsset(id, assetReferenceType)
  return externalId ? getAssetsByExternalIds([externalId]).pipe(map(([asset]) => asset)) : of(undefined)
}
