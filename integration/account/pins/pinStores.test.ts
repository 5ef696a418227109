import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { RevudaOTTUser, RevudaStringValue } from '../../../service-client'
import { guardServiceTime, readClocks, readServiceTime } from '../../../service-client/core/serviceTime'
import { stores } from '../../container'
import { getCacheValue } from '../../foundation/cache/localCache'
import { QeLDms } from '../../foundation/dms/QeLDms'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { freshStores } from '../../testing/freshStores'
import { refuse, type Script, startScriptedService } from '../../testing/scriptedService'

const RIGHT = '1234'
const WRONG = '0000'

/** Fresh stores over the cache that is installed, as after a restart. */
const startStores = async () => {
  freshStores()
  stores.dmsStore.dms = { ...assertPresence(QeLDms), wrongPinTriesLimit: 3, wrongPinTimeout: 120 }
  const dynamicData = { age_threshold: new RevudaStringValue({ value: '7' }) }
  await stores.userStore.loadUserData(new RevudaOTTUser({ dynamicData }))
  stores.parentalPinStore.init()
  stores.parentalPinStoreDepreciated.init()
}

let script: Script

beforeEach(async () => {
  vi.useFakeTimers()
  script = { 'pin/validate': ({ pin }) => pin === RIGHT || refuse('5002') }
  startScriptedService(script)
  await startStores()
})

afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

describe.each(['parentalPinStore', 'parentalPinStoreDepreciated'] as const)('%s', token => {
  const enterAtOnce = async (...pins: string[]) => {
    await Promise.all(pins.map(pin => stores[token].validatePin(pin, 'parental')))
    await vi.advanceTimersByTimeAsync(0)
  }

  it.each([
    { reply: 'a refusal', answer: refuse('5002'), code: '5002' },
    { reply: 'false', answer: false, code: expect.any(String) },
  ])('takes $reply for a wrong PIN', async ({ answer, code }) => {
    script['pin/validate'] = answer
    expect(await stores[token].validatePin(RIGHT, 'adult')).toMatchObject({ state: 'error', code })
    expect(await stores[token].validatePurchasePin(RIGHT)).toMatchObject({ state: 'ERROR', code })
    expect(stores[token]).toMatchObject({ purchasePinEntered: false, parentalPinEntered: { adult: false } })
  })

  it.each([
    { what: 'a lost connection', answer: () => Promise.reject(new TypeError('Failed to fetch')) },
    { what: 'a general error of the service', answer: refuse('1') },
    { what: 'an expired session', answer: refuse('500016') },
  ])('takes $what for no answer, and counts nothing', async ({ answer }) => {
    script['pin/validate'] = answer
    for (let entry = 0; entry < 4; entry++) {
      expect(await stores[token].validatePin(RIGHT, 'parental')).toMatchObject({ state: 'error', isUnchecked: true })
      expect(await stores[token].validatePurchasePin(RIGHT)).toMatchObject({ state: 'ERROR', isUnchecked: true })
    }
    await vi.advanceTimersByTimeAsync(0)
    expect(stores[token]).toMatchObject({ isParentalPinLocked: false, isPurchasePinLocked: false })
    expect(await getCacheValue('purchasePinLimit')).toBeNull()
  })

  it('counts each of three quick wrong PINs, and unlocks after the lock time', async () => {
    await enterAtOnce(WRONG, WRONG, WRONG)
    expect(stores[token]).toMatchObject({ isParentalPinLocked: true, parentalPinTimeout: 120 })
    await vi.advanceTimersByTimeAsync(115_000)
    expect(stores[token]).toMatchObject({ isParentalPinLocked: true, parentalPinTimeout: 5 })
    await vi.advanceTimersByTimeAsync(5000)
    expect(stores[token].isParentalPinLocked).toBe(false)
    expect(await getCacheValue('parentalPinTimer')).toBeNull()
    expect(vi.getTimerCount()).toBe(0)
  })

  it('accepts the right PIN while locked, which ends the lock', async () => {
    await enterAtOnce(WRONG, WRONG, WRONG)
    await enterAtOnce(RIGHT)
    expect(stores[token]).toMatchObject({ isParentalPinLocked: false, parentalPinEntered: { parental: true } })
    expect(await getCacheValue('parentalPinLimit')).toBeNull()
    expect(vi.getTimerCount()).toBe(0)
  })

  it('locks each PIN by itself: neither its wrong entries nor its right one touch the other', async () => {
    await enterAtOnce(WRONG, WRONG, WRONG)
    await vi.advanceTimersByTimeAsync(60_000)
    for (const pin of [WRONG, WRONG, WRONG]) await stores[token].validatePurchasePin(pin)
    await vi.advanceTimersByTimeAsync(0)
    expect(stores[token]).toMatchObject({ isPurchasePinLocked: true, purchasePinTimeout: 120, parentalPinTimeout: 60 })
    await enterAtOnce(RIGHT)
    await vi.advanceTimersByTimeAsync(115_000)
    expect(stores[token]).toMatchObject({ isPurchasePinLocked: true, isParentalPinLocked: false })
    await vi.advanceTimersByTimeAsync(5000)
    expect(stores[token].isPurchasePinLocked).toBe(false)
    expect(vi.getTimerCount()).toBe(0)
  })

  it('locks for the full time again after a lock that ended while the application was closed', async () => {
    await enterAtOnce(WRONG, WRONG, WRONG)
    vi.clearAllTimers()
    vi.advanceTimersByTime(600_000)
    await startStores()
    await enterAtOnce(WRONG, WRONG, WRONG)
    expect(stores[token]).toMatchObject({ isParentalPinLocked: true, parentalPinTimeout: 120 })
  })

  it('resumes a lock after a restart, less the time that has passed', async () => {
    await enterAtOnce(WRONG, WRONG, WRONG)
    vi.clearAllTimers()
    vi.advanceTimersByTime(50_000)
    await startStores()
    await stores[token].initModal()
    expect(stores[token]).toMatchObject({ isParentalPinLocked: true, parentalPinTimeout: 70, isInitiated: true })
  })

  it.each([
    { clock: 'a day ahead', setMs: 86_400_000 },
    { clock: 'a day back', setMs: -86_400_000 },
  ])('lasts as long when the viewer sets the clock $clock, also at a restart', async ({ setMs }) => {
    const hearTime = (time: number) => readServiceTime(new Date(time).toUTCString(), readClocks())
    const now = Date.now()
    guardServiceTime()
    hearTime(now)
    await enterAtOnce(WRONG, WRONG, WRONG)
    vi.setSystemTime(Date.now() + setMs)
    await vi.advanceTimersByTimeAsync(60_000)
    expect(stores[token]).toMatchObject({ isParentalPinLocked: true, parentalPinTimeout: 60 })

    vi.clearAllTimers()
    await startStores()
    guardServiceTime()
    vi.setSystemTime(Date.now() + setMs)
    await stores[token].initModal()
    await vi.advanceTimersByTimeAsync(10_000)
    expect(stores[token]).toMatchObject({ isParentalPinLocked: true, parentalPinTimeout: 50 })
    // Closed for half a minute, as the service's first reply tells.
    hearTime(now + 100_000)
    await vi.advanceTimersByTimeAsync(5000)
    expect(stores[token].parentalPinTimeout).toBeLessThanOrEqual(16)
    await vi.advanceTimersByTimeAsync(20_000)
    expect(stores[token].isParentalPinLocked).toBe(false)
  })

  it('stays with its household, which finds it again after signing out and in', async () => {
    const signIn = (householdId: number) =>
      stores.userStore.loadUserData(Object.assign(new RevudaOTTUser(), { householdId }))
    const readLock = async (householdId: number) => {
      stores[token].forgetHousehold()
      await signIn(householdId)
      await stores[token].initModal()
      return stores[token].isParentalPinLocked
    }
    await signIn(1)
    await enterAtOnce(WRONG, WRONG, WRONG)
    expect(await readLock(2)).toBe(false)
    expect(await readLock(1)).toBe(true)
    await enterAtOnce(RIGHT)
    expect(await readLock(1)).toBe(false)
    vi.clearAllTimers()
  })

  it('leaves the next household no PIN, lock or timer, even from a check under way', async () => {
    await stores[token].validatePurchasePin(RIGHT)
    await enterAtOnce(WRONG, WRONG, WRONG)
    const late = stores[token].validatePin(RIGHT, 'adult')
    stores[token].forgetHousehold()
    expect(await late).toMatchObject({ state: 'error' })
    expect(stores[token]).toMatchObject({ purchasePinEntered: false, isParentalPinLocked: false })
    expect(stores[token].isBlockByAdult({ isAdult: true })).toBe(true)
    expect(vi.getTimerCount()).toBe(0)
  })
})

describe('the rating block of the older store', () => {
  it('stays open only for the channel that the PIN was entered for', async () => {
    const store = stores.parentalPinStoreDepreciated
    const blocked = () =>
      [
        { id: 1, parentalRating: 12, linearAssetId: 7 },
        { id: 2, parentalRating: 12, linear: { id: 8 } },
        { id: 3, parentalRating: 7 },
      ].map(asset => store.isBlockByParentRating(asset))
    expect(blocked()).toEqual([true, true, false])
    await store.validateParentalPin(RIGHT, 'adult', 7)
    expect(blocked()).toEqual([false, false, false])
    store.clearParentalPin('adult')
    expect(blocked()).toEqual([false, true, false])
  })
})

describe('the rating block of the newer store', () => {
  const blocked = () =>
    [12, 15].map(parentalRating => stores.parentalPinStore.isBlockByParentRating({ parentalRating }))

  it.each([
    { kind: 'parental', entity: { parentalRating: 12 }, expected: [false, true] },
    { kind: 'parental', entity: {}, expected: [true, true] },
    { kind: 'adult', entity: undefined, expected: [false, false] },
  ] as const)('after the $kind PIN for $entity is $expected', async ({ kind, entity, expected }) => {
    await stores.parentalPinStore.validatePin(RIGHT, kind, entity)
    expect(blocked()).toEqual(expected)
  })

  it('closes again on another page', async () => {
    const store = stores.parentalPinStore
    store.setLastPageLink('films')
    await store.validatePin(RIGHT, 'adult')
    store.setLastPageLink('films')
    expect(blocked()).toEqual([false, false])
    store.setLastPageLink('guide')
    expect(blocked()).toEqual([true, true])
  })
})
