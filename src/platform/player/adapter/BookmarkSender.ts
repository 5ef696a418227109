import { Age, appStore } from '@integration'
import { catchError, concatMap, EMPTY, firstValueFrom, of, Subject, switchMap, tap, timeout, timer } from 'rxjs'
import { logger } from '@/logging/logger'
import { BookmarkAddAction, BookmarkListAction } from '../../../../service-client/actions/bookmark'
import {
  RevudaBookmarkActionType as Action,
  RevudaBookmark,
  RevudaBookmarkFilter,
} from '../../../../service-client/types/viewer'
import { knownPlaces } from '../knownPlaces'
import type { CallService } from './serviceClient'

const TIMEOUT_MS = 10_000
/** As long as the service counts a stream without a word from it. */
export const STREAM_TIMEOUT_MS = 75_000

interface Message {
  age: Age
  isPlaceAwaited: boolean
  callService: CallService
  bookmark: RevudaBookmark
  isChannel: boolean
  /** What follows waits, too. */
  delayMs: number
}

const nameLoad = ({ id }: RevudaBookmark) => `place in ${id}`

const add = ({ callService, bookmark }: Message) =>
  callService(client => client.request(new BookmarkAddAction({ bookmark }))).pipe(
    timeout(TIMEOUT_MS),
    tap(() => knownPlaces.setTold(String(bookmark.id), bookmark.position ?? 0)),
  )

const readHeld = async ({ callService, bookmark: { id, type } }: Message) => {
  const filter = new RevudaBookmarkFilter({ assetIdIn: id, assetTypeEqual: type })
  const list = callService(client => client.request(new BookmarkListAction({ filter })))
  return (await firstValueFrom(list.pipe(timeout(TIMEOUT_MS)))).objects[0]?.position
}

/** The service keeps its place where that is further on, and counts the stream all the same. */
const addBesideHeld = async (message: Message) => {
  const { id, position: own = 0 } = message.bookmark
  const held = (await readHeld(message)) ?? 0
  const bookmark = new RevudaBookmark({ ...message.bookmark, position: Math.max(own, held) })
  await firstValueFrom(add({ ...message, bookmark }))
  if (own >= held) knownPlaces.setAwaited(String(id), false)
}

/** Unless another device has gone on with the title meanwhile. */
const addLate = async (message: Message) => {
  if (message.isPlaceAwaited) return addBesideHeld(message)
  const held = await readHeld(message)
  if (held === undefined || knownPlaces.isKnown(String(message.bookmark.id), held)) await firstValueFrom(add(message))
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
            switchMap(() => (message.age.isOver || message.isPlaceAwaited ? addLate(message) : add(message))),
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

  send(message: Omit<Message, 'age' | 'isPlaceAwaited'>): void {
    const isPlaceAwaited = knownPlaces.isAwaited(String(message.bookmark.id))
    this.queue.next({ ...message, age: new Age(STREAM_TIMEOUT_MS), isPlaceAwaited })
  }

  /** While a playback goes on, its next bookmark makes up for a lost one. Nothing follows the last. */
  private keepLast(message: Message): void {
    const { bookmark, isChannel } = message
    // It has no place to keep, and the service soon forgets its stream.
    if (isChannel) return
    const action = bookmark.playerData?.action
    if (action === Action.stop || action === Action.pause)
      void appStore.missingLoads.keep(nameLoad(bookmark), () => addLate(message))
  }
}
