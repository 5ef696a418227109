import { catchError, concatMap, EMPTY, Subject, timeout } from 'rxjs'
import { BookmarkAddAction, type RevudaBookmark, type RevudaClient } from '../../../../service-client'
import { logger } from '../../../logging/logger'

const TIMEOUT_MS = 10_000

/** Sends bookmarks one after the other, across loads: the service keeps whichever arrives last. */
export class BookmarkSender {
  private readonly queue = new Subject<{ client: RevudaClient; bookmark: RevudaBookmark }>()

  constructor() {
    this.queue
      .pipe(
        concatMap(({ client, bookmark }) =>
          client.request(new BookmarkAddAction({ bookmark })).pipe(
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

  send(client: RevudaClient, bookmark: RevudaBookmark): void {
    this.queue.next({ client, bookmark })
  }
}
