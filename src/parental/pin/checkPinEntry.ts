import { KeyedQueue } from '@integration'
import { appStateStore } from '@/stores/appStateStore'
import type { PinPopupType } from '../pinConstants'
import { sessionStore } from '../sessionStore'
import { checkPin } from './validatePin'

interface PinEntry {
  code: string
  pinType: PinPopupType
  /** Counts the outcome towards the lock-out. */
  onPinEntered?: ((isCorrect: boolean) => void) | undefined
}

const checks = new KeyedQueue<'popup'>()

/**
 * Checks what was entered in a PIN popup, one entry after the other, even when the popup was closed and opened again
 * meanwhile: each is counted before the next may start, and what still waits when the lock-out begins is refused.
 * Undefined without an answer of the service, and for a right PIN that was entered before standby: somebody else may
 * have come back.
 */
export const checkPinEntry = ({ code, pinType, onPinEntered }: PinEntry): Promise<boolean | undefined> => {
  const isSameVisit = appStateStore.visits.watch()
  return checks.run('popup', async () => {
    if (sessionStore.wrongPinBlock) return false
    const isCorrect = await checkPin({ code, pinType })
    if (isCorrect !== undefined) onPinEntered?.(isCorrect)
    return isCorrect && !isSameVisit() ? undefined : isCorrect
  })
}
