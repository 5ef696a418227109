/*
 * Puts the shared rent steps into a modal card that a tap beside it doesn't close.
 */
import { getRootTheme } from '@/ui/theme/screenThemes'
import { RentSteps } from '../RentSteps'
import { RentModal } from './RentModal'

export const PurchasePinScreenMobile = () => {
  const theme = getRootTheme()
  return (
    <RentModal theme={theme} needsAnswer>
      <RentSteps theme={theme} />
    </RentModal>
  )
}
