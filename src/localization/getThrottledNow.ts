import { getNow, startOfDay } from '@integration'
import { createAtom } from 'mobx'
import { ONE_MINUTE_MILLISECONDS } from './time'

let now = 0
let timer: ReturnType<typeof setTimeout> | undefined

/** Also at midnight, when "tomorrow" becomes "today". */
const tickLater = () => {
  now = getNow()
  timer = setTimeout(
    () => {
      tickLater()
      ticker.reportChanged()
    },
    Math.min(ONE_MINUTE_MILLISECONDS, startOfDay(now, 1) - now),
  )
}

const ticker = createAtom('minute ticker', tickLater, () => clearTimeout(timer))

/**
 * For callers outside: the application asks `getShownTime`, which also keeps to the full minutes of the clock. Inside an
 * observer this advances a minute after it was first read there, and re-renders the observer.
 */
export const getThrottledNow = (): number => (ticker.reportObserved() ? now : getNow())
