import { appStore, loadViewerData } from '@integration'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { getDevtoolsEnabled } from '@/navigation/useDevtoolsFlag'
import { useMockCreditCard } from '@/stores/mockData/useMockData'

/** The last digits of the card that pays. The household may have replaced it since the last purchase. */
export const useCardDigits = (): string | undefined => {
  const { mockLastDigits } = useMockCreditCard()
  useRunOnMount(() => void loadViewerData('card'))
  return (getDevtoolsEnabled() && mockLastDigits) || appStore.transactionStore.lastDigits
}
