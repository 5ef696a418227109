import { KeyedQueue } from '@integration'
import { useRef, useState } from 'react'
import { useLatest } from '@/hooks/useLatest'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { i18n } from '@/localization/i18n'
import { logger } from '@/logging/logger'
import { getParentalPinStore } from '@/parental/parentalStores'
import { useIsStillShown } from '@/parental/pin/useIsStillShown'
import { checkPin } from '@/parental/pin/validatePin'
import { PinPopupTypes } from '@/parental/pinConstants'

interface PinCheckOptions {
  onAccepted: () => Promise<void>
  /** Also without an answer, which says nothing against the PIN: it has to be entered again. */
  onRefused: (isWrong: boolean) => void
}

/** Brings back a lock that an earlier run of the application has left. */
const resumeLock = () => getParentalPinStore().initModal().catch(logger.error)

const checks = new KeyedQueue<'purchase'>()

/** Refuses the PIN unchecked while too many wrong ones have locked it. */
const isPinCorrect = async (code: string): Promise<boolean | undefined> => {
  await resumeLock()
  if (getParentalPinStore().isPurchasePinLocked) return false
  return checkPin({ code, pinType: PinPopupTypes.Purchase.NewPurchase })
}

/** Checks one purchase PIN at a time, also when the screen was closed and opened again. Call it in an observer. */
export const usePurchasePinCheck = (options: PinCheckOptions) => {
  const latest = useLatest(options)
  const isStillShown = useIsStillShown()
  const [isBusy, setIsBusy] = useState(false)
  // Keys can come faster than renders.
  const isRunning = useRef(false)
  const pins = getParentalPinStore()
  useRunOnMount(() => void resumeLock())

  const checkEntry = async (code: string) => {
    if (!code || isRunning.current) return
    isRunning.current = true
    setIsBusy(true)
    try {
      const isCorrect = await checks.run('purchase', () => isPinCorrect(code))
      // Leaving before the answer has come calls the purchase off.
      if (!isStillShown()) return
      if (isCorrect) await latest.current.onAccepted()
      else latest.current.onRefused(isCorrect === false)
    } finally {
      isRunning.current = false
      setIsBusy(false)
    }
  }

  const minutes = Math.max(1, Math.ceil(pins.purchasePinTimeout / 60))
  const lockText = pins.isPurchasePinLocked ? i18n.t('page.Parental.TooManyAttempts', { minutes }) : undefined
  return { checkPin: checkEntry, isBusy, lockText }
}
