import { TagListAction } from '../../../service-client/actions/tag'
import { RevudaFilterPager } from '../../../service-client/types/common'
import { RevudaTagFilter } from '../../../service-client/types/metas'
import { revudaClient } from '../client/revudaClient'

/** The values of one tag, by the id of its meta. */
export const getTagsByMeta = (typeEqual: number, pager = new RevudaFilterPager({ pageSize: 50, pageIndex: 1 })) =>
  revudaClient().request(new TagListAction({ filter: new RevudaTagFilter({ typeEqual }), pager }))
