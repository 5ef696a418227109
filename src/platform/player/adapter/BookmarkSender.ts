import { catchError, concatMap, EMPTY, Subject, timeout } from 'rxjs'
import { BookmarkAddAction } from '../../../../service-client/actions/bookmark'
import type { RevudaBookmark } from '../../../../service-client/types/viewer'
import { logger } from '../../../logging/logger'
import type { CallService } from './serviceClient'

const TIMEOUT_MS = 10_000

/** Sends bookmarks one after the other, across loads: the service keeps whichever arrives last. */
export class BookmarkSender {
  private readonly queue = new Subject<{ callService: CallService; bookmark: RevudaBookmark }>()

  constructor() {
    this.queue
      .pipe(
        concatMap(({ callService, bookmark }) =>
          callService(client => client.request(new BookmarkAddAction({ bookmark }))).pipe(
            timeout(TIMEOUT_MS),
            // Playback goes on, and the next bookmark makes up for this one.
            catchError(() => {
              logger.log(`The bookmark of asset ${bookmark.id} was not saved`, { category: 'PLAYER' })
              return EMPTY
            }),
          ),
        ),
      )
      .subscribe()
  }

  send(callService: CallService, bookmark: RevudaBookmark): void {
    this.queue.next({ callService, bookmark })
  }
}
