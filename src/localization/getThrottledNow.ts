import { createAtom } from 'mobx'
import { getNow, startOfDay } from '../../integration'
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

/** The time in milliseconds. Inside an observer it advances once a minute, which re-renders the observer. */
export const getThrottledNow = (): number => (ticker.reportObserved() ? now : getNow())
