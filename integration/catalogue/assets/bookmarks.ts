/*
 * Saves and reads playback positions through the service client. The functions differ in what a
 * failure becomes: saving ends without a value, `readBookmarks` passes the failure on, and
 * `getBookmarks` wraps it to give an empty response instead. Failures are logged before they are
 * caught, as nothing would be left to log afterwards. Missing or empty ids are answered at once,
 * without a request.
 */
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

/**
 * Accepts the enum member or its plain text, so callers can write 'epg' without importing the
 * enum.
 */
type AssetKind = RevudaAssetType | `${RevudaAssetType}`

/** Saves the playback position, in seconds. A failure is logged, and the stream ends without a value. */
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

/**
 * A function rather than a constant, so each caller gets a response of its own.
 */
const noBookmarks = () => new RevudaBookmarkListResponse({ totalCount: 0 })

/** The bookmarks of assets, by ids joined with commas. */
export const readBookmarks = (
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
        .pipe(logFailure())
    : of(noBookmarks())

/** The same, where a failure gives an empty list. */
export const getBookmarks = (...query: Parameters<typeof readBookmarks>): Observable<RevudaBookmarkListResponse> =>
  readBookmarks(...query).pipe(catchError(() => of(noBookmarks())))
