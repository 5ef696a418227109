import { map, type Observable } from 'rxjs'
import { UserAssetRuleListAction } from '../../../service-client/actions/userassetrule'
import { type RevudaUserAssetRule, RevudaUserAssetRuleFilter } from '../../../service-client/types/rules'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'

/** The rules that restrict the viewer's access to an asset, such as geo-blocking. */
export const getUserRules = (assetIdEqual: number, assetTypeEqual: number): Observable<RevudaUserAssetRule[]> =>
  revudaClient()
    .request(new UserAssetRuleListAction({ filter: new RevudaUserAssetRuleFilter({ assetIdEqual, assetTypeEqual }) }))
    .pipe(
      map(({ objects }) => objects),
      logFailure(),
    )
