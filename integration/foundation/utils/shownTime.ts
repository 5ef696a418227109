import { createAtom } from 'mobx'
import { getNow, onTimeChecked } from '../../../service-client/core/serviceTime'

const MINUTE_MS = 60_000

let now = 0
let timer: ReturnType<typeof setTimeout> | undefined
let stopListening: (() => void) | undefined

const toMinute = (time: number) => Math.floor(time / MINUTE_MS)

const waitForNextMinute = (time: number) => {
  clearTimeout(timer)
  timer = setTimeout(updateShownTime, MINUTE_MS - (time % MINUTE_MS))
}

const ticker = createAtom(
  'minute ticker',
  () => {
    now = getNow()
    waitForNextMinute(now)
    stopListening = onTimeChecked(updateShownTime)
  },
  () => {
    clearTimeout(timer)
    timer = undefined
    stopListening?.()
  },
)

/** Call when timers may have stood still: after a standby, observers would see the old minute for up to another one. */
export const updateShownTime = (): void => {
  if (timer === undefined) return
  const time = getNow()
  waitForNextMinute(time)
  if (toMinute(time) === toMinute(now)) return
  now = time
  ticker.reportChanged()
}

/**
 * The time in milliseconds. Inside an observer it is that of the minute which the screen shows: it advances with each
 * full minute, after a standby and when the service corrects the device's clock, and each time the observer runs again.
 */
export const getShownTime = (): number => (ticker.reportObserved() ? now : getNow())

/**
 * For comparisons in which a programme that starts exactly now isn't on air yet: observers, who keep the answer for a
 * minute, ask for a time just after the minute's first millisecond.
 */
export const getShownMoment = (): number => (ticker.reportObserved() ? now + 1 : getNow())
