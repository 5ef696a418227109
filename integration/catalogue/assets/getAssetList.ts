import { AssetListAction } from '../../../service-client/actions/asset'
import type { RevudaAssetFilter } from '../../../service-client/types/assets'
import type { RevudaFilterPager } from '../../../service-client/types/common'
import type { RevudaBaseResponseProfile } from '../../../service-client/types/requests'
import { zoneDecoratorFn } from '../../foundation/client/debugNetwork'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'
import { ASSET_ACCEPTED_TYPES, groupProfile, trimmedProfile } from './assetProfiles'

export interface AssetListRequest {
  filter: RevudaAssetFilter
  /** Without it the service returns page 1 at its default size. */
  pager?: RevudaFilterPager
}

const chooseProfile = (groupBy: string, trim: boolean) => {
  if (groupBy) return groupProfile(trim)
  return trim ? trimmedProfile() : undefined
}

const requestPage = (
  { filter, pager }: AssetListRequest,
  groupBy = '',
  trim = false,
  profile?: RevudaBaseResponseProfile,
) => {
  const action = new AssetListAction({ filter, pager }).setRequestOptions({
    acceptedTypes: ASSET_ACCEPTED_TYPES,
    responseProfile: profile ?? chooseProfile(groupBy, trim),
  })
  return revudaClient().request(action).pipe(logFailure())
}

/** One page of assets. `groupBy` only requests the group sizes: the grouping itself is set in the filter. */
export const getAssetList = zoneDecoratorFn(({ pager }) => `list-${pager?.pageIndex ?? ''}`, requestPage)
