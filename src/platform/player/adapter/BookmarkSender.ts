import { Age, appStore } from '@integration'
import { catchError, concatMap, EMPTY, firstValueFrom, of, Subject, switchMap, tap, timeout, timer } from 'rxjs'
import { logger } from '@/logging/logger'
import { BookmarkAddAction, BookmarkListAction } from '../../../../service-client/actions/bookmark'
import {
  RevudaBookmarkActionType as Action,
  type RevudaBookmark,
  RevudaBookmarkFilter,
} from '../../../../service-client/types/viewer'
import { knownPlaces } from '../knownPlaces'
import type { CallService } from './serviceClient'

const TIMEOUT_MS = 10_000
/** As long as the service counts a stream without a word from it. */
export const STREAM_TIMEOUT_MS = 75_000

interface Message {
  age: Age
  callService: CallService
  bookmark: RevudaBookmark
  /** What follows waits, too. */
  delayMs: number
}

const nameLoad = ({ id }: RevudaBookmark) => `place in ${id}`

const add = ({ callService, bookmark }: Message) =>
  callService(client => client.request(new BookmarkAddAction({ bookmark }))).pipe(
    timeout(TIMEOUT_MS),
    tap(() => knownPlaces.setTold(String(bookmark.id), bookmark.position ?? 0)),
  )

/** Unless another device has gone on with the title meanwhile. */
const addLate = async (message: Message) => {
  const { id, type } = message.bookmark
  const filter = new RevudaBookmarkFilter({ assetIdIn: id, assetTypeEqual: type })
  const list = message.callService(client => client.request(new BookmarkListAction({ filter })))
  const held = (await firstValueFrom(list)).objects[0]?.position
  if (held === undefined || knownPlaces.isKnown(String(id), held)) await firstValueFrom(add(message))
}

/** Sends bookmarks one after the other, across loads: the service keeps whichever arrives last. */
export class BookmarkSender {
  private readonly queue = new Subject<Message>()

  constructor() {
    this.queue
      .pipe(
        concatMap(message =>
          (message.delayMs ? timer(message.delayMs) : of(0)).pipe(
            // A phone that sleeps sends what has waited only when somebody wakes it.
            switchMap(() => (message.age.isOver ? addLate(message) : add(message))),
            tap(() => appStore.missingLoads.drop(nameLoad(message.bookmark))),
            catchError(() => {
              logger.log(`The bookmark of asset ${message.bookmark.id} was not saved`, { category: 'PLAYER' })
              this.keepLast(message)
              return EMPTY
            }),
          ),
        ),
      )
      .subscribe()
  }

  send(message: Omit<Message, 'age'>): void {
    this.queue.next({ ...message, age: new Age(STREAM_TIMEOUT_MS) })
  }

  /** While a playback goes on, its next bookmark makes up for a lost one. Nothing follows the last. */
  private keepLast(message: Message): void {
    const { bookmark } = message
    const action = bookmark.playerData?.action
    if (action === Action.stop || action === Action.pause)
      void appStore.missingLoads.keep(nameLoad(bookmark), () => addLate(message))
  }
}
