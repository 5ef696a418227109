import { defer, finalize, Observable, of, Subscription, switchMap, timer } from 'rxjs'
import { HouseholdDeviceGetErrorCodeEnum } from '../constants/errorCodes'
import { codeOf } from '../errors/codeOf'
import { growingPause } from '../loads/growingPause'
import type { Middleware } from './revudaClient'
import { withTimeLimit } from './withTimeLimit'

/** Without an answer by now, a request may be lost. */
const SILENCE_MS = 4000
/**
 * On a slow service it is more, by the time of the last answer, whoever got it. A browser has six connections: of a page's
 * requests, the second half waits twice as long.
 */
let silenceMs = SILENCE_MS
const SLOW_ANSWERS = 3
/** Repetitions in hand. In an outage they are soon used up, and each request is sent once. */
const MOST_REPEATS = 8
const FIRST_REPEATS = 2
/** What an answer adds to them. */
const EARNED = 0.2

/** These answer the question. */
const FINAL_CODES = new Set<string | undefined>([
  ...Object.values(HouseholdDeviceGetErrorCodeEnum),
  'client::response_type_error',
])

/**
 * Gives the first answer to a request, which is sent `again` once when it has failed or stays without an answer. So a
 * single fault on the way costs the viewer a moment instead of a part of the page.
 */
export const createRepeater = () => {
  let repeats = FIRST_REPEATS

  return <Reply>(replies: Observable<Reply>, again: () => Observable<Reply>): Observable<Reply> =>
    new Observable(subscriber => {
      const running = new Subscription()
      let pending = 1
      let isRepeated = false

      const listen = (answers: Observable<Reply>) => {
        const sentAt = Date.now()
        running.add(
          answers.subscribe({
            next: answer => {
              repeats = Math.min(repeats + EARNED, MOST_REPEATS)
              silenceMs = Math.max(SILENCE_MS, SLOW_ANSWERS * (Date.now() - sentAt))
              subscriber.next(answer)
              subscriber.complete()
            },
            complete: () => subscriber.complete(),
            error: failure => {
              if (!FINAL_CODES.has(codeOf(failure))) repeatAfter(growingPause(1, { firstMs: 500 }))
              if (--pending === 0) subscriber.error(failure)
            },
          }),
        )
      }
      const repeatAfter = (pauseMs: number) => {
        if (isRepeated || repeats < 1) return
        isRepeated = true
        repeats--
        pending++
        running.add(timer(pauseMs).subscribe(() => listen(again())))
      }

      listen(replies)
      running.add(timer(silenceMs).subscribe(() => repeatAfter(0)))
      return running
    })
}

/** Repeats requests that only read: once after a fault, and whenever a change of the same service has overtaken them. */
export const createReadRepeater = (): Middleware => {
  const repeat = createRepeater()
  const changes = new Map<string, number>()
  return (request, ...args) =>
    replies => {
      const { _isRead: isRead, _service: service } = args[0]
      const countChanges = () => changes.get(service) ?? 0
      if (!isRead) return replies.pipe(finalize(() => changes.set(service, countChanges() + 1)))
      const again = () => withTimeLimit(request(...args))
      const read = (answers: typeof replies): typeof replies =>
        defer(() => {
          const before = countChanges()
          return answers.pipe(switchMap(answer => (countChanges() === before ? of(answer) : read(again()))))
        })
      return read(repeat(replies, again))
    }
}
