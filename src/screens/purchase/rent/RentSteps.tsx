import { observer } from 'mobx-react-lite'
import { useRouteParams } from '../../../navigation/useRouteParams'
import type { Theme } from '../../../ui/theme/Theme'
import { useRentPurchase } from './hooks/useRentPurchase'
import { ProcessingOverlay } from './ProcessingOverlay'
import { ContentForPurchase, PincodePanel, PurchaseStatus } from './rentParts'

/** The content of the purchase PIN screen on every device. */
export const RentSteps = observer(({ theme }: { theme: Theme }) => {
  const { rentOptionIndex } = useRouteParams<'PurchasePinScreen'>()
  const { onRent, purchaseState, errorCode, disabled, showPinpad, showStatus } = useRentPurchase(rentOptionIndex)
  return (
    <>
      <ContentForPurchase theme={theme} rentOptionIndex={rentOptionIndex} isAnswered={!showPinpad} />
      {showPinpad ? <PincodePanel theme={theme} onPinSuccess={onRent} /> : null}
      {showStatus ? <PurchaseStatus theme={theme} state={purchaseState} errorCode={errorCode} /> : null}
      {disabled ? <ProcessingOverlay theme={theme} /> : null}
    </>
  )
})
