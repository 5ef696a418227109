import { useState } from 'react'
import { appStore } from '../../../../../integration'
import { useMockCreditCard } from '../../../../stores/mockData/useMockData'
import { getDevtoolsEnabled } from '../../../../stores/useDevtoolsFlag'

/** The last digits of the card that pays, as they were when the view mounted. */
export const useCardDigits = (): string | undefined => {
  const { mockLastDigits } = useMockCreditCard()
  const [digits] = useState(() => (getDevtoolsEnabled() && mockLastDigits) || appStore.transactionStore.lastDigits)
  return digits
}
