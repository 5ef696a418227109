import { Observable, Subscription, timer } from 'rxjs'
import { layoutOf } from '../../../service-client/core/layout'
import type { RevudaRequest } from '../../../service-client/core/RevudaRequest'
import { HouseholdDeviceGetErrorCodeEnum } from '../constants/errorCodes'
import { codeOf } from '../errors/codeOf'
import { growingPause } from '../loads/growingPause'
import type { Middleware } from './revudaClient'
import { withTimeLimit } from './withTimeLimit'

/** Without an answer by now, the request may be lost. */
const SLOW_MS = 4000
/** Repetitions in hand. In an outage they are soon used up, and each request is sent once. */
const MOST_REPEATS = 8
/** What a successful request adds to them. */
const EARNED = 0.2

/** An anonymous session changes nothing for anybody, either. */
const READS = /^(get|list|count|serve|anonymousLogin$)/
/** These answer the question. */
const FINAL_CODES = new Set<string | undefined>([
  ...Object.values(HouseholdDeviceGetErrorCodeEnum),
  'client::response_type_error',
])

const isRead = (request: RevudaRequest) => READS.test(layoutOf(request).properties.action?.default ?? '')

/**
 * Gives the first answer to a request, which is sent `again` once when it has failed or stays without an answer. So a
 * single fault on the way costs the viewer a moment instead of a part of the page.
 */
export const createRepeater = () => {
  let repeats = MOST_REPEATS

  return <Reply>(replies: Observable<Reply>, again: () => Observable<Reply>): Observable<Reply> =>
    new Observable(subscriber => {
      const running = new Subscription()
      let pending = 1
      let isRepeated = false

      const listen = (answers: Observable<Reply>) =>
        running.add(
          answers.subscribe({
            next: answer => {
              repeats = Math.min(repeats + EARNED, MOST_REPEATS)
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
      const repeatAfter = (pauseMs: number) => {
        if (isRepeated || repeats < 1) return
        isRepeated = true
        repeats--
        pending++
        running.add(timer(pauseMs).subscribe(() => listen(again())))
      }

      listen(replies)
      running.add(timer(SLOW_MS).subscribe(() => repeatAfter(0)))
      return running
    })
}

/** Repeats requests that only read. */
export const createReadRepeater = (): Middleware => {
  const repeat = createRepeater()
  return (request, ...args) =>
    replies =>
      isRead(args[0]) ? repeat(replies, () => withTimeLimit(request(...args))) : replies
}
