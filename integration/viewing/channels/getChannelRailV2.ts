import { map, NEVER, type Observable, takeUntil } from 'rxjs'
import type { RevudaAsset } from '../../../service-client/types/assets'
import { getTvChannels } from '../../catalogue/assets/getTvChannels'
import type { RailPage } from '../../catalogue/assets/RailPage'

export interface ChannelRailQuery {
  channelId?: number
  wSql?: string
  groupBy?: string
  /** Ends the stream without a value when it fires first. */
  cancelSubject?: Observable<unknown>
}

/** The channels of a collection. The assets carry only their ids. */
export const getChannelRailV2 = ({
  channelId,
  wSql,
  groupBy = '',
  cancelSubject = NEVER,
}: ChannelRailQuery): Observable<RailPage<RevudaAsset>> =>
  getTvChannels(channelId, wSql, groupBy).pipe(
    map(({ objects }) => ({ items: objects, totalCount: objects.length })),
    takeUntil(cancelSubject),
  )
