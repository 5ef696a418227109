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

/** The time in milliseconds. An observing view gets one that moves once a minute, and is drawn again then. */
export const getThrottledNow = (): number => (ticker.reportObserved() ? now : Date.now())
