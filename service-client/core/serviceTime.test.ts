/*
 * Moves a faked `Date` and a mocked `performance.now` separately, feeds in reply headers or
 * picture times, and compares `getNow` with the expected time. The clock module keeps its state
 * between calls, so it is reset around each test.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import {
  forgetServiceTime,
  getNow,
  guardServiceTime,
  readClocks,
  readPictureTime,
  readServiceTime,
} from './serviceTime'

const NOON = Date.UTC(2026, 2, 5, 12)
const MINUTE_MS = 60_000
const HOUR_MS = 60 * MINUTE_MS

/**
 * Never reset between tests: only differences between two readings count.
 */
let steady = 0
const wait = (steadyMs: number, deviceMs = steadyMs) => {
  steady += steadyMs
  vi.setSystemTime(Date.now() + deviceMs)
}
/**
 * Sent and answered at the same instant, so the accepted range is just the header's one second.
 */
const hearTime = (time: number) => readServiceTime(new Date(time).toUTCString(), readClocks())

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: NOON })
  vi.spyOn(performance, 'now').mockImplementation(() => steady)
  forgetServiceTime()
  return () => {
    forgetServiceTime()
    vi.useRealTimers()
    vi.restoreAllMocks()
  }
})

describe('the service’s time', () => {
  it.each([
    { clock: 'agrees', header: new Date(NOON).toUTCString(), offByMs: 0 },
    { clock: 'is 50 minutes behind', header: new Date(NOON + 50 * MINUTE_MS).toUTCString(), offByMs: 50 * MINUTE_MS },
    { clock: 'is ten days ahead', header: new Date(NOON - 240 * HOUR_MS).toUTCString(), offByMs: -240 * HOUR_MS },
    { clock: 'meets a reply without a time', header: null, offByMs: 0 },
    { clock: 'meets a reply with an odd one', header: 'soon', offByMs: 0 },
  ])('holds when the device’s clock $clock', ({ header, offByMs }) => {
    readServiceTime(header, readClocks())
    wait(MINUTE_MS)
    // A clock that is ahead is pulled back only to the latest limit, the header plus 1000 ms.
    expect(Math.abs(getNow() - (NOON + offByMs + MINUTE_MS))).toBeLessThanOrEqual(1000)
  })

  it('isn’t moved by a reply that took long, nor by a clock that was set during the wait', () => {
    const sentAt = readClocks()
    wait(20_000)
    readServiceTime(new Date(NOON).toUTCString(), sentAt)
    expect(getNow()).toBe(NOON + 20_000)
    const sentLater = readClocks()
    wait(10, HOUR_MS)
    // The clocks disagree about the wait, 10 ms against an hour, so this header is ignored.
    readServiceTime(new Date(NOON).toUTCString(), sentLater)
    expect(getNow()).toBe(NOON + 20_000 + HOUR_MS)
  })

  it.each([
    { what: 'the clock is set back', device: -50 * MINUTE_MS, steadyMs: 1000, passedMs: 1000 },
    { what: 'the device sleeps for eight hours', device: 8 * HOUR_MS, steadyMs: 1000, passedMs: 8 * HOUR_MS },
  ])('goes on when $what before the next reply', ({ device, steadyMs, passedMs }) => {
    guardServiceTime()
    hearTime(NOON)
    wait(steadyMs, device)
    // Eight hours ahead of the steady clock counts as sleep, 50 minutes behind it as a changed
    // clock.
    expect(getNow()).toBe(NOON + passedMs)
  })

  it('goes on when a wrong clock is set right, either way', () => {
    guardServiceTime()
    hearTime(NOON + 2 * HOUR_MS)
    wait(1000, 2 * HOUR_MS + 1000)
    // Adding the device's step would give four hours; the device now agrees with the steady
    // reckoning, which wins.
    expect(getNow()).toBe(NOON + 2 * HOUR_MS + 1000)
    hearTime(NOON)
    wait(1000, -2 * HOUR_MS)
    expect(Math.abs(getNow() - NOON - 1000)).toBeLessThanOrEqual(1000)
  })

  it('comes from a live picture until the service has told it', () => {
    readPictureTime(NOON - 12_000)
    // NOON lies within five minutes after the picture's time, so it stays.
    expect(getNow()).toBe(NOON)
    readPictureTime(NOON + HOUR_MS)
    expect(getNow()).toBe(NOON + HOUR_MS)
    hearTime(NOON)
    readPictureTime(NOON + HOUR_MS)
    expect(Math.abs(getNow() - NOON)).toBeLessThanOrEqual(1000)
  })
})
