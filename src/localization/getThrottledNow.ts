import { createAtom } from 'mobx'
import { ONE_MINUTE_MILLISECONDS } from './time'

let now = 0
let timer: ReturnType<typeof setInterval> | undefined

const ticker = createAtom(
  'minute ticker',
  () => {
    now = Date.now()
    timer = setInterval(() => {
      now = Date.now()
      ticker.reportChanged()
    }, ONE_MINUTE_MILLISECONDS)
  },
  () => clearInterval(timer),
)

/** The time in milliseconds. Inside an observer it advances once a minute, which re-renders the observer. */
export const getThrottledNow = (): number => (ticker.reportObserved() ? now : Date.now())
