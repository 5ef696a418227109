/*
 * Drives the key service with a made-up remote control and checks which presses reach the
 * handlers: under blocks, at each throttle, after a restart and when fired by hand. Fake timers
 * move the clock that the throttle reads, so the counts are exact. A test calls `init` before it
 * sends keys, as nothing is delivered without a started source.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { createKeyService, type DeliverKey } from './createKeyService'
import { DIGIT_KEY_MAPPING, RCU_KEY_DOWN, RCU_KEY_UP, rcuKeys } from './rcuKeys'

const createRemoteControl = () => {
  const started: DeliverKey[] = []
  const stopped: DeliverKey[] = []
  const rcu = createKeyService(deliver => {
    // A new function for every start.
    const source: DeliverKey = (action, key) => !stopped.includes(source) && deliver(action, key)
    started.push(source)
    return () => void stopped.push(source)
  })
  // Goes to every source ever started, so one that the service forgot to stop would deliver the
  // key a second time.
  const send = (action: typeof RCU_KEY_DOWN | typeof RCU_KEY_UP, key: number) => {
    for (const source of started) source(action, key)
  }
  return { rcu, send }
}

describe('the key service', () => {
  beforeEach(() => {
    vi.useFakeTimers()
  })
  afterEach(() => {
    vi.useRealTimers()
  })

  // `heard` counts the calls while the second block is still on; the release after its end adds
  // one in each row.
  it.each([
    { who: 'a digit’s handler', key: rcuKeys.RCU_0_KEY, isAlwaysHeard: false, heard: 0 },
    { who: 'one that waits for a release', key: rcuKeys.RCU_FORWARD_KEY, isAlwaysHeard: true, heard: 1 },
    { who: 'the power key’s', key: rcuKeys.RCU_POWER, isAlwaysHeard: false, heard: 1 },
  ])('calls $who $heard times until the last block has ended', ({ key, isAlwaysHeard, heard }) => {
    const { rcu, send } = createRemoteControl()
    rcu.init()
    const handler = vi.fn()
    rcu.addEventListenerUp(key, handler, { isAlwaysHeard })
    const [endFirst, endSecond] = [rcu.block(), rcu.block()]

    endFirst()
    send(RCU_KEY_UP, key)
    expect(handler).toHaveBeenCalledTimes(heard)

    endSecond()
    send(RCU_KEY_UP, key)
    expect(handler).toHaveBeenCalledTimes(heard + 1)
  })

  /** Holds a key for a second, in which it repeats every 50 ms. */
  const countHeldKey = ({ rcu, send }: ReturnType<typeof createRemoteControl>, key: number): number => {
    const heard = vi.fn()
    const stop = rcu.addEventListenerDown(key, heard)
    for (let time = 0; time < 1000; time += 50) {
      send(RCU_KEY_DOWN, key)
      vi.advanceTimersByTime(50)
    }
    // The key-up makes the service forget the last delivery, so a following count of the same key
    // begins with a press that isn't throttled.
    send(RCU_KEY_UP, key)
    stop()
    return heard.mock.calls.length
  }

  // With 20 key-downs from 0 to 950 ms, the default 125 ms lets through those at 0, 150, 300 and
  // so on to 900, which makes 7. At 300 ms only 0, 300, 600 and 900 pass, which makes 4.
  it.each([
    { throttle: 'none of its own', set: () => {}, down: 7, forward: 7 },
    {
      throttle: '300 ms for every key',
      set: ({ rcu }: ReturnType<typeof createRemoteControl>) => rcu.setKeyEventThrottle(300),
      down: 4,
      forward: 4,
    },
    {
      throttle: '300 ms for one key',
      set: ({ rcu }: ReturnType<typeof createRemoteControl>) =>
        rcu.setKeyEventThrottle(300, key => key === rcu.RCU_FORWARD_KEY),
      down: 7,
      forward: 4,
    },
  ])('repeats a held key at the pace of a screen with $throttle', ({ set, down, forward }) => {
    const remote = createRemoteControl()
    remote.rcu.init()
    set(remote)
    expect(countHeldKey(remote, remote.rcu.RCU_DOWN_KEY)).toBe(down)
    expect(countHeldKey(remote, remote.rcu.RCU_FORWARD_KEY)).toBe(forward)
    remote.rcu.resetToDefaultEventThrottle()
    expect(countHeldKey(remote, remote.rcu.RCU_FORWARD_KEY)).toBe(7)
  })

  // Presses start 80 ms apart, far less than the 300 ms interval, but the key-up between them ends
  // the hold, so each counts as new.
  it('loses none of the quick presses of a viewer, whatever the pace', () => {
    const { rcu, send } = createRemoteControl()
    rcu.init()
    rcu.setKeyEventThrottle(300)
    const [down, up] = [vi.fn(), vi.fn()]
    rcu.addEventListenerDown(rcu.RCU_1_KEY, down)
    rcu.addEventListenerUp(rcu.RCU_1_KEY, up)
    for (let press = 0; press < 3; press += 1) {
      send(RCU_KEY_DOWN, rcu.RCU_1_KEY)
      vi.advanceTimersByTime(40)
      send(RCU_KEY_UP, rcu.RCU_1_KEY)
      vi.advanceTimersByTime(40)
    }
    expect([down.mock.calls.length, up.mock.calls.length]).toEqual([3, 3])
  })

  it('counts no key twice after a second start, and stops only with the latest one', () => {
    const { rcu, send } = createRemoteControl()
    const heard = vi.fn()
    rcu.addEventListenerUp(rcu.RCU_OK_KEY, heard)
    const stopFirst = rcu.init()
    const stopSecond = rcu.init()
    // Does nothing, since the second start has already replaced and stopped this source.
    stopFirst()
    send(RCU_KEY_UP, rcu.RCU_OK_KEY)
    expect(heard).toHaveBeenCalledTimes(1)
    stopSecond()
    send(RCU_KEY_UP, rcu.RCU_OK_KEY)
    expect(heard).toHaveBeenCalledTimes(1)
  })

  // No source is started here: the event goes straight to the emitter, past the throttle.
  it('lets others fire a key as if it had been pressed', () => {
    const { rcu } = createRemoteControl()
    const heard = vi.fn()
    rcu.addEventListenerUp(rcu.RCU_RIGHT_KEY, heard)
    rcu.keyEventEmitterUp.fireEvent(rcu.RCU_RIGHT_KEY)
    expect(heard).toHaveBeenCalledWith({ key: rcu.RCU_RIGHT_KEY })
  })

  it('knows the digits by their keys', () => {
    const { rcu } = createRemoteControl()
    expect(DIGIT_KEY_MAPPING.get(rcu.RCU_7_KEY)).toBe(7)
    expect(rcu.RCU_7_KEY - rcu.RCU_0_KEY).toBe(7)
  })
})
