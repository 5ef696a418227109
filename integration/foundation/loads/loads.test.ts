import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { RevudaAPIException } from '../../../service-client/core/exceptions'
import { Age } from './Age'
import { GatheredLoads } from './GatheredLoads'
import { growingPause } from './growingPause'
import { insist } from './insist'
import { MissingLoads } from './MissingLoads'
import { ServiceReturn } from './ServiceReturn'

const MINUTE_MS = 60_000

beforeEach(() => {
  vi.useFakeTimers()
  vi.spyOn(console, 'warn').mockReturnValue()
})
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

/** Fails so many times, and then succeeds. */
const failing = (times: number) =>
  vi.fn(async () => {
    if (times-- > 0) throw new Error('refused')
    return 'there'
  })

it('waits longer after each failure, and never the same time on all devices', () => {
  const pauses = (failures: number) => Array.from({ length: 50 }, () => growingPause(failures))
  expect(Math.min(...pauses(4))).toBeGreaterThan(Math.max(...pauses(1)))
  expect(Math.max(...pauses(30))).toBeLessThanOrEqual(15 * MINUTE_MS)
  expect(new Set(pauses(1)).size).toBeGreaterThan(40)
})

it.each([
  { limit: 3, passed: 2, isOver: false },
  { limit: 3, passed: 4, isOver: true },
  // The clock was set back.
  { limit: 3, passed: -600, isOver: true },
  { limit: Number.POSITIVE_INFINITY, passed: 1e6, isOver: false },
])('lets data of $limit minutes grow old: $isOver after $passed', ({ limit, passed, isOver }) => {
  const age = new Age(limit * MINUTE_MS)
  vi.setSystemTime(Date.now() + passed * MINUTE_MS)
  expect(age.isOver).toBe(isOver)
  age.begin()
  expect(age.isOver).toBe(false)
})

/** Looks that succeed as long as the service is up. */
const lookAt = (service: { isUp: boolean }) => {
  const look = vi.fn(async () => service.isUp)
  return { look, service: new ServiceReturn(look) }
}

describe('ServiceReturn', () => {
  it('is away from a look without an answer to the next one with an answer, and looks again by itself', async () => {
    const state = { isUp: false }
    const { service, look } = lookAt(state)
    expect(service.isAway).toBe(false)
    await service.look()
    expect(service.isAway).toBe(true)
    const goOn = vi.fn()
    void service.whenBack().then(goOn)
    await vi.advanceTimersByTimeAsync(MINUTE_MS)
    expect([look.mock.calls.length > 3, goOn.mock.calls.length]).toEqual([true, 0])
    state.isUp = true
    await vi.advanceTimersByTimeAsync(2 * MINUTE_MS)
    expect([service.isAway, goOn.mock.calls.length]).toEqual([false, 1])
  })

  it('is found back within seconds, however often a viewer has asked meanwhile', async () => {
    const state = { isUp: false }
    const { service } = lookAt(state)
    for (let press = 0; press < 12; press++) await service.look()
    state.isUp = true
    await vi.advanceTimersByTimeAsync(5000)
    expect(service.isAway).toBe(false)
  })

  it('is not away while other calls are answered, however slowly', async () => {
    const { service } = lookAt({ isUp: false })
    const looking = service.look()
    service.noteAnswer()
    expect([await looking, service.isAway]).toEqual([true, false])
  })

  it('is back with the first answer to any call, and then looks no more', async () => {
    const { service, look } = lookAt({ isUp: false })
    await service.look()
    const goOn = vi.fn()
    void service.whenBack().then(goOn)
    service.noteAnswer()
    await vi.advanceTimersByTimeAsync(MINUTE_MS)
    expect([service.isAway, goOn.mock.calls.length, look.mock.calls.length]).toEqual([false, 1, 1])
  })
})

describe('MissingLoads', () => {
  const { service } = lookAt({ isUp: true })

  it('lets its caller go on after the first try, and asks until the data is there', async () => {
    const loads = new MissingLoads(service)
    const load = failing(3)
    await loads.keep('channels', load)
    expect(load).toHaveBeenCalledTimes(1)
    expect(loads.isMissing('channels')).toBe(true)

    await vi.advanceTimersByTimeAsync(MINUTE_MS)
    expect(load).toHaveBeenCalledTimes(4)
    expect(loads.isMissing('channels')).toBe(false)
    await vi.advanceTimersByTimeAsync(60 * MINUTE_MS)
    expect(load).toHaveBeenCalledTimes(4)
  })

  it('asks at once when the viewer is back, one request at a time', async () => {
    const loads = new MissingLoads(service)
    const load = failing(1)
    await loads.keep('channels', load)
    await Promise.all([loads.retryAll(), loads.retry('channels')])
    expect(load).toHaveBeenCalledTimes(2)
    expect(loads.isMissing('channels')).toBe(false)
    await loads.retryAll()
    expect(load).toHaveBeenCalledTimes(2)
  })

  it('asks soon for the rest when one load succeeds after a long outage', async () => {
    const loads = new MissingLoads(service)
    let isDown = true
    const load = vi.fn(async () => {
      if (isDown) throw new Error('refused')
    })
    await Promise.all(['channels', 'pages', 'favourites'].map(name => loads.keep(name, load)))
    await vi.advanceTimersByTimeAsync(120 * MINUTE_MS)
    isDown = false
    await loads.retry('channels')
    await vi.advanceTimersByTimeAsync(10_000)
    expect(['pages', 'favourites'].some(name => loads.isMissing(name))).toBe(false)
  })

  it('sends a service that is down one small request at a time, and asks for everything once it is back', async () => {
    const state = { isUp: false }
    const { look, service } = lookAt(state)
    const loads = new MissingLoads(service)
    const load = vi.fn(async () => {
      if (!state.isUp) throw new Error('refused')
    })
    await Promise.all(Array.from({ length: 30 }, (_, index) => loads.keep(`rail ${index}`, load)))
    await vi.advanceTimersByTimeAsync(MINUTE_MS)
    await loads.retryAll()
    expect(load).toHaveBeenCalledTimes(30)
    expect(look.mock.calls.length).toBeLessThan(16)
    await vi.advanceTimersByTimeAsync(60 * MINUTE_MS)
    expect(look.mock.calls.length).toBeLessThan(140)

    state.isUp = true
    await vi.advanceTimersByTimeAsync(2 * MINUTE_MS)
    expect(loads.names).toEqual([])
    expect(load).toHaveBeenCalledTimes(60)
  })

  it('takes refusals for an overload that passes, until they have lasted an hour', async () => {
    const loads = new MissingLoads(service)
    let isOverloaded = true
    const load = vi.fn(async () => {
      if (isOverloaded) throw new RevudaAPIException('Too many requests', '4711')
    })
    // A start asks for some data several times within seconds.
    for (let time = 0; time < 6; time++) await loads.keep('channels', load)
    isOverloaded = false
    await vi.advanceTimersByTimeAsync(10_000)
    expect(loads.names).toEqual([])

    isOverloaded = true
    await loads.keep('deleted collection', load)
    await vi.advanceTimersByTimeAsync(90 * MINUTE_MS)
    expect(loads.isRepeated('deleted collection')).toBe(false)
    load.mockClear()
    await vi.advanceTimersByTimeAsync(24 * 60 * MINUTE_MS)
    expect(load).not.toHaveBeenCalled()
    await loads.retryAll()
    expect(load).toHaveBeenCalledTimes(1)
  })

  it('forgets the loads of a viewer who has signed out, also one that is under way', async () => {
    const loads = new MissingLoads(service)
    const load = failing(9)
    await loads.keep('channels', load)
    const retrying = loads.retry('channels')
    loads.dropAll()
    await retrying
    await vi.advanceTimersByTimeAsync(60 * MINUTE_MS)
    expect(load).toHaveBeenCalledTimes(2)
  })
})

describe('insist', () => {
  it.each([
    { name: 'one failure', failures: 1, calls: 2, ends: 'there' },
    { name: 'a service that is down', failures: 9, calls: 3, ends: 'refused' },
    { name: 'an answer that no repetition changes', failures: 9, calls: 1, ends: 'refused', isFinal: true },
  ])('meets $name with $calls calls', async ({ failures, calls, ends, isFinal }) => {
    const call = failing(failures)
    const result = insist(call, () => !isFinal).catch((error: Error) => error.message)
    await vi.advanceTimersByTimeAsync(MINUTE_MS)
    expect(await result).toBe(ends)
    expect(call).toHaveBeenCalledTimes(calls)
  })

  it("doesn't repeat what has kept the viewer waiting", async () => {
    const call = vi.fn(() => new Promise((_, reject) => setTimeout(reject, 10_000, new Error('no answer'))))
    const result = insist(call).catch((error: Error) => error.message)
    await vi.advanceTimersByTimeAsync(MINUTE_MS)
    expect(await result).toBe('no answer')
    expect(call).toHaveBeenCalledTimes(1)
  })
})

describe('GatheredLoads', () => {
  const settle = (items: Promise<readonly number[]>) => items.catch((error: Error) => error.message)

  it('asks together for what comes while a request is under way, and each caller learns of a failure', async () => {
    const request = vi.fn(async (ids: readonly number[]) => {
      if (ids.includes(3)) throw new Error('refused')
      return ids.map(id => id * 10)
    })
    const loads = new GatheredLoads(request)
    const results = await Promise.all([[1], [2, 3], [3, 4]].map(ids => settle(loads.load(ids))))
    expect(results).toEqual([[10], 'refused', 'refused'])
    expect(request.mock.calls.map(([ids]) => ids)).toEqual([[1], [2, 3, 4]])
    expect(await loads.load([5])).toEqual([50])
  })

  it('is not held back by a request that stays unanswered', async () => {
    const loads = new GatheredLoads((ids: readonly number[]) =>
      ids.includes(1) ? new Promise<number[]>(() => {}) : Promise.resolve([...ids]),
    )
    void loads.load([1])
    const second = loads.load([2])
    await vi.advanceTimersByTimeAsync(500)
    expect(await second).toEqual([2])
  })
})
