import { Age, appStore } from '@integration'
import { catchError, concatMap, EMPTY, firstValueFrom, of, Subject, switchMap, tap, timeout, timer } from 'rxjs'
import { logger } from '@/logging/logger'
import { BookmarkAddAction, BookmarkListAction } from '../../../../service-client/actions/bookmark'
import {
  RevudaBookmarkActionType as Action,
  RevudaBookmark,
  RevudaBookmarkFilter,
} from '../../../../service-client/types/viewer'
import { knownPlaces, OPENING_S } from '../knownPlaces'
import type { CallService } from './serviceClient'

const TIMEOUT_MS = 10_000
/** As long as the service counts a stream without a word from it. */
export const STREAM_TIMEOUT_MS = 75_000
/** Whoever has watched for so long since the title went on without the service's place has the newest one. */
const LONG_S = 600

interface Message {
  age: Age
  awaitedFrom: number | undefined
  callService: CallService
  bookmark: RevudaBookmark
  isChannel: boolean
  /** What follows waits, too. */
  delayMs: number
}

const nameLoad = ({ id }: RevudaBookmark) => `place in ${id}`

const tell = ({ callService, bookmark }: Message) =>
  callService(client => client.request(new BookmarkAddAction({ bookmark }))).pipe(timeout(TIMEOUT_MS))

const add = (message: Message) =>
  tell(message).pipe(tap(() => knownPlaces.setTold(String(message.bookmark.id), message.bookmark.position ?? 0)))

const readHeld = async ({ callService, bookmark: { id, type } }: Message) => {
  const filter = new RevudaBookmarkFilter({ assetIdIn: id, assetTypeEqual: type })
  const list = callService(client => client.request(new BookmarkListAction({ filter })))
  return (await firstValueFrom(list.pipe(timeout(TIMEOUT_MS)))).objects[0]?.position
}

/** The service keeps its place where that is further on, and counts the stream all the same. */
const addBesideHeld = async (message: Message, awaitedFrom: number) => {
  const { bookmark } = message
  const id = String(bookmark.id)
  const own = bookmark.position ?? 0
  const position = Math.max(own, (await readHeld(message)) ?? 0)
  await firstValueFrom(tell({ ...message, bookmark: new RevudaBookmark({ ...bookmark, position }) }))
  const hasSettled = own > awaitedFrom + OPENING_S
  // Before that, the viewer may still go on at the other place, so it stays news.
  if (hasSettled || position === own) knownPlaces.addLoaded(id, position)
  if (hasSettled && position === own) knownPlaces.endWait(id)
}

/** Unless another device has gone on with the title meanwhile. */
const addLate = async (message: Message, known = knownPlaces.get(String(message.bookmark.id))) => {
  if (message.awaitedFrom !== undefined) return addBesideHeld(message, message.awaitedFrom)
  const held = await readHeld(message)
  if (held === undefined || known.includes(held)) await firstValueFrom(add(message))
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
            switchMap(() =>
              message.age.isOver || message.awaitedFrom !== undefined ? addLate(message) : add(message),
            ),
            tap(() => appStore.missingLoads.drop(nameLoad(message.bookmark))),
            catchError(() => {
              logger.log(`The bookmark of asset ${message.bookmark.id} was not saved`, { category: 'PLAYER' })
              this.keepLast(message)
              return EMPTY
            }),
            tap({ finalize: () => knownPlaces.endSending(String(message.bookmark.id), message.bookmark.position) }),
          ),
        ),
      )
      .subscribe()
  }

  send(message: Omit<Message, 'age' | 'awaitedFrom'>): void {
    const id = String(message.bookmark.id)
    const { position = 0 } = message.bookmark
    const from = knownPlaces.getAwaitedFrom(id) ?? position
    const isWatched = message.bookmark.playerData?.action === Action.finish
    // So has a viewer who has gone back, or has seen the end.
    if (isWatched || position < from - OPENING_S || position > from + LONG_S) knownPlaces.endWait(id)
    const awaitedFrom = knownPlaces.getAwaitedFrom(id)
    // What was watched to its end has no place to go on from.
    if (isWatched) knownPlaces.endSending(id)
    else knownPlaces.setSending(id, position)
    this.queue.next({ ...message, age: new Age(STREAM_TIMEOUT_MS), awaitedFrom })
  }

  /** While a playback goes on, its next bookmark makes up for a lost one. Nothing follows the last. */
  private keepLast(message: Message): void {
    const { bookmark, isChannel } = message
    // It has no place to keep, and the service soon forgets its stream.
    if (isChannel) return
    const action = bookmark.playerData?.action
    if (action !== Action.stop && action !== Action.pause) return
    // As of now: a title that begins anew in an outage forgets them.
    const known = knownPlaces.get(String(bookmark.id))
    void appStore.missingLoads.keep(nameLoad(bookmark), () => addLate(message, known))
  }
}
