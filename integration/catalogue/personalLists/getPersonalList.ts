import { PersonalListListAction } from '../../../service-client/actions/personallist'
import { RevudaFilterPager } from '../../../service-client/types/common'
import { RevudaPersonalListFilter } from '../../../service-client/types/viewer'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'

export interface PersonalListQuery {
  /** The operator's ids of list types. */
  partnerListTypes: readonly number[]
  pageIndex?: number
  pageSize?: number
  orderBy?: string
}

/** One page of the viewer's personal-list entries. Each has a name and a query. */
export const getPersonalList = ({ partnerListTypes, pageIndex = 1, pageSize = 50, orderBy }: PersonalListQuery) =>
  revudaClient()
    .request(
      new PersonalListListAction({
        filter: new RevudaPersonalListFilter({
          partnerListTypeIn: partnerListTypes.join(','),
          orderBy: orderBy || undefined,
        }),
        pager: new RevudaFilterPager({ pageIndex, pageSize }),
      }),
    )
    .pipe(logFailure())
