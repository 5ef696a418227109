import { RevudaFilterPager, RevudaTagFilter } from '../../service-client'
import { TagListAction } from '../../service-client/actions/tag'
import { revudaClient } from '../client/revudaClient'

/** The values of one tag, by the id of its meta. */
export const getTagsByMeta = (typeEqual: number, pager = new RevudaFilterPager({ pageSize: 50, pageIndex: 1 })) =>
  revudaClient().request(new TagListAction({ filter: new RevudaTagFilter({ typeEqual }), pager }))
