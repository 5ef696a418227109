import { AssetListAction } from '../../service-client/actions/asset'
import type { RevudaAssetFilter } from '../../service-client/types/assets'
import type { RevudaFilterPager } from '../../service-client/types/common'
import type { RevudaBaseResponseProfile } from '../../service-client/types/requests'
import { zoneDecoratorFn } from '../client/debugNetwork'
import { logFailure } from '../client/logFailure'
import { QeLConfig } from '../client/QeLConfig'
import { revudaClient } from '../client/revudaClient'
import {
  ASSET_ACCEPTED_TYPES,
  ASSET_GROUP_BY_RETRIEVED_PROPERTIES,
  groupProfile,
  trimmedProfile,
} from './assetProfiles'

export interface AssetListRequest {
  filter: RevudaAssetFilter
  /** Without it the service answers with its own first page. */
  pager?: RevudaFilterPager
}

const requestPage = (
  { filter, pager }: AssetListRequest,
  groupBy = '',
  trim = false,
  profile?: RevudaBaseResponseProfile,
) => {
  const grouped = groupBy ? groupProfile(trim ? ASSET_GROUP_BY_RETRIEVED_PROPERTIES : undefined) : undefined
  const responseProfile = profile ?? grouped ?? (trim ? trimmedProfile() : undefined)
  const language = QeLConfig('language')
  const action = new AssetListAction({ filter, pager }).setRequestOptions({
    acceptedTypes: ASSET_ACCEPTED_TYPES,
    ...(responseProfile && { responseProfile }),
    ...(language && { language }),
  })
  return revudaClient().request(action).pipe(logFailure())
}

/** One page of assets. `groupBy` only asks for the groups' sizes: the grouping itself stands in the filter. */
export const getAssetList = zoneDecoratorFn(({ pager }) => `list-${pager?.pageIndex ?? ''}`, requestPage)
