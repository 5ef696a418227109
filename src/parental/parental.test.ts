/*
 * Tests the parental session, the lock-out that survives restarts, the rating conditions and the
 * check that waits for a PIN. Most tests work on the shared session store, so level and clock are
 * put back after each one. Time is faked wherever the lock-out matters, and a restart is played by
 * stopping and starting its keeper.
 */
import { guardServiceTime, Movie, stores } from '@integration'
import { autorun, runInAction } from 'mobx'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { callbackManager } from '@/navigation/callbackManager'
import { localStorage } from '@/platform/localStorage'
import { vodRecord } from '../../integration/testing/entityRecords'
import { RevudaOTTUser } from '../../service-client'
import { forgetServiceTime } from '../../service-client/core/serviceTime'
import { conditionAssetRestricted } from './conditionAssetRestricted'
import { keepLockOut } from './keepLockOut'
import { EnterPinPopupCallbackId, WRONG_PIN_TIMEOUT } from './pinConstants'
import { type CheckData, runWithParentalCheck } from './runWithParentalCheck'
import { SessionStore, sessionStore } from './sessionStore'
import { shouldAssetBeLocked } from './shouldAssetBeLocked'

afterEach(() => {
  vi.useRealTimers()
  sessionStore.ageRestrictionLevel = 1000
})

describe('the session', () => {
  it('steps back to the level before the last raise', () => {
    const session = new SessionStore()
    session.ageRestrictionLevel = 13
    // Raising to 18 twice adds only one step, so a single decrease leads back to 15. Removing the
    // adult permission does nothing at 18, but takes 1001 back to the 15 that held before it.
    const steps: [() => void, number][] = [
      [() => session.raiseAgeRestrictionLevel(15), 15],
      [() => session.raiseAgeRestrictionLevel(18), 18],
      [() => session.raiseAgeRestrictionLevel(18), 18],
      [() => session.removeAdultPermission(), 18],
      [() => session.decreaseToPrevAgeRestriction(), 15],
      [() => session.raiseAgeRestrictionLevel(1001), 1001],
      [() => session.removeAdultPermission(), 15],
    ]
    for (const [step, level] of steps) {
      step()
      expect(session.ageRestrictionLevel, String(step)).toBe(level)
    }
  })

  it('locks for two minutes after three wrong PINs in a row', () => {
    vi.useFakeTimers()
    const session = new SessionStore()
    // The right PIN in the middle clears the count, so the two wrong ones after it are not yet
    // three in a row.
    for (const isCorrect of [false, false, true, false, false]) session.countPinEntry(isCorrect)
    expect(session.wrongPinBlock).toBe(false)
    session.countPinEntry(false)
    vi.advanceTimersByTime(WRONG_PIN_TIMEOUT - 1)
    expect(session.wrongPinBlock).toBe(true)
    vi.advanceTimersByTime(1)
    expect(session).toMatchObject({ wrongPinBlock: false, wrongPinAttempts: 0 })
  })

  describe('across restarts and sign-outs', () => {
    // Without an id the viewer is signed out. The user data is replaced as a whole, which is what
    // makes the PIN owner change.
    const signIn = (householdId?: number) =>
      runInAction(() => {
        stores.userStore.userData = householdId ? Object.assign(new RevudaOTTUser(), { householdId }) : undefined
      })
    const enterWrongPins = (count: number) => {
      for (let entry = 0; entry < count; entry++) sessionStore.countPinEntry(false)
    }

    // The clock is faked before anything reads it, and the storage is emptied so that no count of
    // an earlier case is restored. A household must be signed in, since nothing is saved without
    // one.
    beforeEach(() => {
      vi.useFakeTimers()
      localStorage.init()
      localStorage.clear()
      signIn(1)
    })

    // After two wrong PINs one more locks. After three, a restart 50,000 ms later is still locked
    // and needs no more. One millisecond past the timeout the count has started anew, so it takes
    // three again.
    it.each([
      { entries: 2, closedMs: 3_600_000, isLocked: false, more: 1 },
      { entries: 3, closedMs: 50_000, isLocked: true, more: 0 },
      { entries: 3, closedMs: WRONG_PIN_TIMEOUT + 1, isLocked: false, more: 3 },
    ])(
      'remembers $entries wrong PINs when it starts again $closedMs ms later',
      ({ entries, closedMs, isLocked, more }) => {
        const stop = keepLockOut()
        enterWrongPins(entries)
        // Stopped before the store is reset, or the cleared count would be saved and the stored
        // entry removed.
        stop()
        sessionStore.resetStore()
        // Moves the clock without running any timers, as if the application had been closed for
        // that long.
        vi.setSystemTime(Date.now() + closedMs)

        const stopAgain = keepLockOut()
        expect(sessionStore.wrongPinBlock).toBe(isLocked)
        enterWrongPins(more)
        expect(sessionStore.wrongPinBlock).toBe(true)
        // A restored lock-out lasts only for the time that was left, a new one for the whole
        // timeout.
        vi.advanceTimersByTime(isLocked ? WRONG_PIN_TIMEOUT - closedMs : WRONG_PIN_TIMEOUT)
        expect(sessionStore.wrongPinBlock).toBe(false)
        stopAgain()
      },
    )

    it('keeps the lock-out for its household alone, whatever the clock is set to', () => {
      guardServiceTime()
      const stop = keepLockOut()
      enterWrongPins(3)
      // Signing out clears the session, but the entry of household 1 stays in the storage.
      signIn(undefined)
      expect(sessionStore.wrongPinBlock).toBe(false)
      signIn(2)
      expect(sessionStore).toMatchObject({ wrongPinBlock: false, wrongPinAttempts: 0 })
      // The clock jumps a day ahead while household 1 is away. Its lock-out is still there on
      // return, and ends only after time has passed on the timers.
      vi.setSystemTime(Date.now() + 86_400_000)
      signIn(1)
      expect(sessionStore.wrongPinBlock).toBe(true)
      vi.advanceTimersByTime(WRONG_PIN_TIMEOUT)
      expect(sessionStore.wrongPinBlock).toBe(false)
      stop()
      forgetServiceTime()
    })
  })

  it('lets observers see adult content lock again', () => {
    const seen: boolean[] = []
    // Runs once at the start and again when the level changes, hence three values: locked, opened
    // by the raise to 1001, and locked again.
    const dispose = autorun(() => seen.push(shouldAssetBeLocked({ isAdult: true })))
    sessionStore.raiseAgeRestrictionLevel(1001)
    sessionStore.removeAdultPermission()
    dispose()
    expect(seen).toEqual([true, false, true])
  })
})

// A limit equal to the required level doesn't ask, so no rating passes even at 0. The rating R has
// no age and still asks at 18: an unclear rating needs a level above the ages, but not above 1000.
it.each([
  { rating: ['16'], parentalRating: 16, limits: { 12: true, 18: false, 1000: false } },
  { rating: ['R'], parentalRating: 0, limits: { 12: true, 18: true, 1000: false } },
  { rating: [], parentalRating: 0, limits: { 0: false, 12: false } },
])('asks for the PIN before a film rated $rating above these limits: $limits', ({ rating, parentalRating, limits }) => {
  const film = new Movie(vodRecord({ parentalRating, tags: { ParentalRating: rating } }))
  const isAsked = (limit: string) => conditionAssetRestricted(film, Number(limit)).checkRequired
  expect(Object.fromEntries(Object.keys(limits).map(limit => [limit, isAsked(limit)]))).toEqual(limits)
})

describe('the parental check', () => {
  // The level starts at 12. An asset raises it to its own rating, a link to 1001 even when it
  // isn't adult, and a check without data leaves it alone.
  it.each<{ data?: CheckData; level: number }>([
    { data: { type: 'asset', ageRestriction: 16, isAdult: false }, level: 16 },
    { data: { type: 'link', isAdult: false }, level: 1001 },
    { level: 12 },
  ])('ends only after the PIN, at level $level', ({ data, level }) => {
    sessionStore.ageRestrictionLevel = 12
    const onParentalCheckEnd = vi.fn()
    runWithParentalCheck({ runOnCondition: () => ({ checkRequired: true, data }), onParentalCheckEnd })
    expect(onParentalCheckEnd).not.toHaveBeenCalled()
    callbackManager.propagate(EnterPinPopupCallbackId.confirm)
    expect(onParentalCheckEnd).toHaveBeenCalledExactlyOnceWith('Successful', data)
    expect(sessionStore.ageRestrictionLevel).toBe(level)
  })

  it("does not keep an earlier check's back callback", () => {
    const check = { runOnCondition: () => ({ checkRequired: true }), onParentalCheckEnd: vi.fn() }
    runWithParentalCheck({ ...check, onBackPressed: vi.fn() })
    // The second check brings no back callback. If the first one's were still registered, going
    // back would run the handler of a check that is over.
    runWithParentalCheck(check)
    expect(callbackManager.hasCallback(EnterPinPopupCallbackId.goBack)).toBe(false)
  })
})
