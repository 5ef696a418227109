/*
 * Stores the count of wrong PINs and the time left of a lock-out under one key per household, and
 * restores them when the PIN owner changes. Changes in the session store lead to a save, and so
 * does a timer while a countdown runs. All of them share the current household and its countdown,
 * and without a household nothing is saved.
 */
import { getPinOwner, LockCountdown, type LockTime, readStored } from '@integration'
import { reaction } from 'mobx'
import { localStorage } from '@/platform/localStorage'
import { PIN_ATTEMPTS, WRONG_PIN_TIMEOUT } from './pinConstants'
import { sessionStore } from './sessionStore'

interface LockOut extends LockTime {
  wrongPinAttempts: number
}

const TICK_MS = 5000

const keyOf = (household: number) => `lockOut/${household}`

const readLockOut = (household: number) =>
  readStored<LockOut>(localStorage, keyOf(household), { wrongPinAttempts: 0, remainingMs: 0, notedAt: 0 })

/**
 * Neither a restart nor a sign-out ends the lock-out, or the count of wrong PINs that leads to it. Another household has
 * its own. Returns the disposer.
 */
export const keepLockOut = (): (() => void) => {
  let household: number | undefined
  let countdown: LockCountdown | undefined

  const save = () => {
    const { wrongPinAttempts } = sessionStore
    if (!household) return
    if (!wrongPinAttempts) return localStorage.removeItem(keyOf(household))
    const time = countdown?.read() ?? { remainingMs: 0, notedAt: 0 }
    localStorage.setItem(keyOf(household), JSON.stringify({ wrongPinAttempts, ...time } satisfies LockOut))
  }

  const resume = (owner: number | undefined) => {
    household = undefined
    countdown = undefined
    sessionStore.resetStore()
    const lockOut = owner && readLockOut(owner)
    // Two stored wrong PINs leave one more guess. A full count whose time has run out restores
    // nothing, so the viewer starts again from zero.
    if (lockOut && lockOut.wrongPinAttempts < PIN_ATTEMPTS) sessionStore.wrongPinAttempts = lockOut.wrongPinAttempts
    else if (lockOut) {
      countdown = new LockCountdown(lockOut)
      const { remainingMs } = countdown.read()
      if (remainingMs > 0) sessionStore.lockOut(remainingMs)
    }
    household = owner
  }

  const stopWatchingHousehold = reaction(getPinOwner, resume, { fireImmediately: true })
  const stopWatchingEntries = reaction(
    () => [sessionStore.wrongPinAttempts, sessionStore.wrongPinBlock],
    () => {
      // A countdown restored by resume is kept, so a restart doesn't stretch the remaining time to
      // the full timeout again.
      if (!sessionStore.wrongPinBlock) countdown = undefined
      else countdown ??= LockCountdown.start(WRONG_PIN_TIMEOUT)
      save()
    },
  )
  const timer = setInterval(() => {
    if (!countdown) return
    // Asleep, the lock-out's own timer may have stood still.
    if (countdown.read().remainingMs === 0) sessionStore.resetStore()
    else save()
  }, TICK_MS)

  return () => {
    stopWatchingHousehold()
    stopWatchingEntries()
    clearInterval(timer)
  }
}
