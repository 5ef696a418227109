import { autorun } from 'mobx'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { forgetServiceTime, readClocks, readServiceTime } from '../../../service-client/core/serviceTime'
import { getShownTime, updateShownTime } from './shownTime'

const time = (minutes: number, seconds = 0) => new Date(2026, 2, 5, 20, minutes, seconds).getTime()

let shown: number[] = []
let stop = () => {}

beforeEach(() => {
  vi.useFakeTimers({ now: time(14, 40) })
  shown = []
  stop = autorun(() => shown.push(getShownTime()))
})

afterEach(() => {
  stop()
  expect(vi.getTimerCount()).toBe(0)
  forgetServiceTime()
  vi.useRealTimers()
})

it('moves with each full minute for observers, and always for all others', () => {
  vi.advanceTimersByTime(19_000)
  const stopSecond = autorun(() => shown.push(getShownTime()))
  expect(getShownTime()).toBe(time(14, 59))
  vi.advanceTimersByTime(61_000)
  stopSecond()
  expect(shown).toEqual([time(14, 40), time(14, 40), time(15), time(15), time(16), time(16)])
})

it('moves at once after a standby in which the timers stood still', () => {
  vi.setSystemTime(time(59, 10))
  updateShownTime()
  vi.advanceTimersByTime(50_000)
  expect(shown).toEqual([time(14, 40), time(59, 10), time(60)])
})

it('moves at once when the service corrects the device’s clock', () => {
  const hearTime = (now: number) => readServiceTime(new Date(now).toUTCString(), readClocks())
  hearTime(time(14, 41))
  expect(shown).toHaveLength(1)
  hearTime(time(4, 50))
  vi.advanceTimersByTime(10_000)
  expect(shown).toEqual([time(14, 40), time(4, 51), time(5)])
})
