import { useRef, useState } from 'react'
import { useLatest } from '../../../../hooks/useLatest'
import { useRunOnMount } from '../../../../hooks/useRunOnMount'
import { i18n } from '../../../../localization/i18n'
import { logger } from '../../../../logging/logger'
import { getParentalPinStore } from '../../../../parental/parentalStores'
import { useIsStillShown } from '../../../../parental/pin/useIsStillShown'
import { validatePin } from '../../../../parental/pin/validatePin'
import { PinPopupTypes } from '../../../../parental/pinConstants'

interface PinCheckOptions {
  onAccepted: () => Promise<void>
  onRefused: () => void
}

/** Brings back a lock that an earlier run of the application has left. */
const resumeLock = () => getParentalPinStore().initModal().catch(logger.error)

/** Checks one purchase PIN at a time, and none while too many wrong ones have locked it. Call it in an observer. */
export const usePurchasePinCheck = (options: PinCheckOptions) => {
  const latest = useLatest(options)
  const isStillShown = useIsStillShown()
  const [isBusy, setIsBusy] = useState(false)
  // Keys can come faster than renders.
  const isRunning = useRef(false)
  const pins = getParentalPinStore()
  useRunOnMount(() => void resumeLock())

  const checkPin = async (code: string) => {
    if (!code || isRunning.current) return
    isRunning.current = true
    setIsBusy(true)
    try {
      await resumeLock()
      const pinType = PinPopupTypes.Purchase.NewPurchase
      const isCorrect = !pins.isPurchasePinLocked && (await validatePin({ code, pinType }))
      // Leaving before the answer has come calls the purchase off.
      if (!isStillShown()) return
      if (isCorrect) await latest.current.onAccepted()
      else latest.current.onRefused()
    } finally {
      isRunning.current = false
      setIsBusy(false)
    }
  }

  const minutes = Math.max(1, Math.ceil(pins.purchasePinTimeout / 60))
  const lockText = pins.isPurchasePinLocked ? i18n.t('page.Parental.TooManyAttempts', { minutes }) : undefined
  return { checkPin, isBusy, lockText }
}
