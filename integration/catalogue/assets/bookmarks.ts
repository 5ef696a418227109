import { catchError, EMPTY, type Observable, of } from 'rxjs'
import { BookmarkAddAction, BookmarkListAction } from '../../../service-client/actions/bookmark'
import { RevudaAssetType } from '../../../service-client/types/assets'
import {
  RevudaBookmark,
  RevudaBookmarkFilter,
  RevudaBookmarkListResponse,
  RevudaBookmarkOrderBy,
  type RevudaBookmarkPlayerData,
} from '../../../service-client/types/viewer'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'

type AssetKind = RevudaAssetType | `${RevudaAssetType}`

/** Keeps how far an asset was watched, in seconds. A failure is logged, and the stream ends without a value. */
export const addBookmark = (
  id: string,
  position: number,
  playerData?: RevudaBookmarkPlayerData,
  type: AssetKind = RevudaAssetType.media,
): Observable<boolean> =>
  revudaClient()
    .request(new BookmarkAddAction({ bookmark: new RevudaBookmark({ id, position, type, playerData }) }))
    .pipe(
      logFailure(),
      catchError(() => EMPTY),
    )

const noBookmarks = () => new RevudaBookmarkListResponse({ totalCount: 0 })

/** How far assets were watched, by their ids joined by commas. Without an answer the list is empty. */
export const getBookmarks = (
  assetIds: string | undefined,
  assetTypeEqual: AssetKind = RevudaAssetType.epg,
  orderBy: RevudaBookmarkOrderBy | `${RevudaBookmarkOrderBy}` = RevudaBookmarkOrderBy.positionAsc,
): Observable<RevudaBookmarkListResponse> =>
  assetIds
    ? revudaClient()
        .request(
          new BookmarkListAction({
            filter: new RevudaBookmarkFilter({ assetIdIn: assetIds, assetTypeEqual, orderBy }),
          }),
        )
        .pipe(
          logFailure(),
          catchError(() => of(noBookmarks())),
        )
    : of(noBookmarks())
