import type { Theme } from '@/ui/theme/Theme'
import type { PurchaseState } from './PurchaseState'

export interface ContentForPurchaseProps {
  theme: Theme
  rentOptionIndex: number
  /** The bank has answered, so the header no longer asks for the PIN. */
  isAnswered?: boolean
}

export interface PincodePanelProps {
  theme: Theme
  /** The panel takes no input until this has settled. */
  onPinSuccess: () => Promise<void>
}

export interface PurchaseStatusProps {
  theme: Theme
  state: PurchaseState
  errorCode: string | undefined
}
