import { appStore } from '@integration'
import { useState } from 'react'
import { getDevtoolsEnabled } from '@/navigation/useDevtoolsFlag'
import { useMockCreditCard } from '@/stores/mockData/useMockData'

/** The last digits of the card that pays, as they were when the view mounted. */
export const useCardDigits = (): string | undefined => {
  const { mockLastDigits } = useMockCreditCard()
  const [digits] = useState(() => (getDevtoolsEnabled() && mockLastDigits) || appStore.transactionStore.lastDigits)
  return digits
}
