/*
 * Runs a `FeatureEnabler` against clients made by hand, through a normal load, a failing or silent
 * client and two loads that overlap. Each test gets a new enabler, gives it a client with `setup`,
 * calls `init` or `updateUser`, and reads the outcome with `variation` or from the mock's calls. A
 * load before `setup` returns at once, since there is no client to ask.
 */
import { autorun } from 'mobx'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { type FeatureFlagClient, type FlagValues, localFlagClient } from './FeatureFlagClient'
import { FeatureEnabler } from './featureEnabler'

const options = { apiKeys: { mobile: 'key' }, data: { key: 'udid', custom: { platform: 'tv' } } }

let featureEnabler: FeatureEnabler
beforeEach(() => {
  featureEnabler = new FeatureEnabler()
})
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

it('answers with the defaults until flags have loaded, and tells those who read them', async () => {
  await featureEnabler.init({ key: 'udid' })
  const seen: unknown[] = []
  // `autorun` runs at once and records the default, false; the new map that the load assigns makes
  // it run again and record true.
  const dispose = autorun(() => seen.push(featureEnabler.variation('ANALYTICS')))
  featureEnabler.setup(options, localFlagClient({ ANALYTICS: true, epgCacheChannelPerDay: 0 }))
  await featureEnabler.init({ key: 'udid' })
  dispose()
  expect(seen).toEqual([false, true])
  // The served 0 is kept, because `??` falls back only for null and undefined.
  expect(featureEnabler.variation('epgCacheChannelPerDay')).toBe(0)
  expect(featureEnabler.variation('ZAPPER_MARGIN_FOR_PROGRAMS')).toBe(4)
  expect(featureEnabler.variation('ZAPPER_MARGIN_FOR_PROGRAMS', 5)).toBe(5)
  expect(featureEnabler.variation('LOGGER_CATEGORIES_FILTER')).toBeUndefined()
})

it('describes a new user with what is known of the device', async () => {
  const identify = vi.fn(async () => ({}))
  featureEnabler.setup(options, { ...localFlagClient({}), identify })
  await featureEnabler.updateUser({ key: 'udid', name: 'ann' }, { consumerEmail: 'ann@x.example' })
  expect(identify).toHaveBeenCalledWith({
    key: 'udid',
    name: 'ann',
    custom: { platform: 'tv', consumerEmail: 'ann@x.example' },
  })
})

it('lets boot go on when the service fails or stays silent, and takes late flags all the same', async () => {
  vi.useFakeTimers()
  vi.spyOn(console, 'warn').mockReturnValue()
  let answer: (flags: FlagValues) => void = () => {}
  const client: FeatureFlagClient = {
    initialize: () =>
      new Promise(resolve => {
        answer = resolve
      }),
    identify: () => {
      throw new Error('offline')
    },
  }
  featureEnabler.setup(options, client)
  // `identify` throws before it returns a promise, but inside the `try` of `load`, so this call
  // still resolves.
  await featureEnabler.updateUser({})
  const ready = featureEnabler.init({})
  // Passes the 5000 ms limit, which settles `init` while the client's promise is still open.
  await vi.runAllTimersAsync()
  await ready
  answer({ ZAPPER_ENABLED: true })
  await vi.runAllTimersAsync()
  expect(featureEnabler.variation('ZAPPER_ENABLED')).toBe(true)
})

it('drops the flags of a user who has left meanwhile', async () => {
  const answers: ((flags: FlagValues) => void)[] = []
  const wait = () => new Promise<FlagValues>(resolve => answers.push(resolve))
  featureEnabler.setup(options, { initialize: wait, identify: wait })
  // Both calls reach `wait` before an answer is awaited, so `answers[0]` belongs to `init` and
  // `answers[1]` to `updateUser`.
  const calls = [featureEnabler.init({}), featureEnabler.updateUser({})]
  answers[1]?.({ LOGIN_METHOD: 'new' })
  answers[0]?.({ LOGIN_METHOD: 'old' })
  await Promise.all(calls)
  expect(featureEnabler.variation('LOGIN_METHOD')).toBe('new')
})
