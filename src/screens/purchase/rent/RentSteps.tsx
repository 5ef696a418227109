import { useIsFocused } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { useLatest } from '@/hooks/useLatest'
import { useRouteParams } from '@/navigation/useRouteParams'
import { isTV } from '@/platform/device'
import type { Theme } from '@/ui/theme/Theme'
import { leavePurchaseScreen } from '../leavePurchaseScreen'
import { getRentedAsset } from './getRentedAsset'
import { useRentPurchase } from './hooks/useRentPurchase'
import { ProcessingOverlay } from './ProcessingOverlay'
import { PurchaseState } from './PurchaseState'
import { ContentForPurchase, PincodePanel, PurchaseStatus } from './rentParts'

/** A channel key can cover the screen. Meanwhile the payment may succeed, or other details may drop the title. */
const useLeaveWhenOutdated = (purchaseState: PurchaseState, isFocused: boolean): void => {
  const latestState = useLatest(purchaseState)
  useEffect(() => {
    if (isFocused && (latestState.current === PurchaseState.success || !getRentedAsset())) leavePurchaseScreen()
  }, [isFocused, latestState])
}

/** The content of the purchase PIN screen on every device. */
export const RentSteps = observer(({ theme }: { theme: Theme }) => {
  const { rentOptionIndex } = useRouteParams<'PurchasePinScreen'>()
  const { onRent, purchaseState, errorCode, disabled, showPinpad, showStatus } = useRentPurchase(rentOptionIndex)
  const isFocused = useIsFocused()
  useLeaveWhenOutdated(purchaseState, isFocused)
  // A remote control's Back on the payment page ends here, where a television needs something to focus.
  const hasReturned = isTV && isFocused && purchaseState === PurchaseState.redirect
  return (
    <>
      <ContentForPurchase theme={theme} rentOptionIndex={rentOptionIndex} isAnswered={!showPinpad} />
      {showPinpad ? <PincodePanel theme={theme} onPinSuccess={onRent} /> : null}
      {showStatus || hasReturned ? <PurchaseStatus theme={theme} state={purchaseState} errorCode={errorCode} /> : null}
      {disabled ? <ProcessingOverlay theme={theme} /> : null}
    </>
  )
})
