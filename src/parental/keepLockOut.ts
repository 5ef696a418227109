import { action, reaction } from 'mobx'
import { getNow } from '../../integration'
import { localStorage } from '../platform/localStorage'
import { PIN_ATTEMPTS, WRONG_PIN_TIMEOUT } from './pinConstants'
import { sessionStore } from './sessionStore'

const ATTEMPTS_KEY = 'wrongPinAttempts'
/** Holds milliseconds since 1970. */
const BLOCK_END_KEY = 'wrongPinBlockEnd'

const readNumber = (key: string): number => Number(localStorage.getItem(key)) || 0

const resume = action((): void => {
  const attempts = readNumber(ATTEMPTS_KEY)
  const remainingMs = readNumber(BLOCK_END_KEY) - getNow()
  if (attempts < PIN_ATTEMPTS) sessionStore.wrongPinAttempts = attempts
  // A clock that was set back must not prolong the lock-out.
  else if (remainingMs > 0) sessionStore.lockOut(Math.min(remainingMs, WRONG_PIN_TIMEOUT))
})

/** A restart ends neither the lock-out nor the count of wrong PINs that leads to it. Returns the disposer. */
export const keepLockOut = (): (() => void) => {
  resume()
  return reaction(
    () => sessionStore.wrongPinAttempts,
    attempts => {
      localStorage.setItem(ATTEMPTS_KEY, String(attempts))
      localStorage.setItem(BLOCK_END_KEY, String(getNow() + WRONG_PIN_TIMEOUT))
    },
  )
}
