import { appStore } from '@integration'
import { useState } from 'react'
import { useOfflineRecovery } from '@/errors/useOfflineRecovery'
import { offlineTheme } from '@/ui/theme/Theme'
import { useErrorModalRetry } from '@/widgets/errors/useErrorModalRetry'
import { getOfflineTranslationTexts, type OfflineScreenProps } from './getOfflineTranslationTexts'

/** The props of the error card. */
export const useOfflineScreen = ({ offlineInformation }: OfflineScreenProps) => {
  const { retrying, onTryAgain } = useErrorModalRetry()
  const [theme] = useState(offlineTheme)
  // A running application is here because its viewer has chosen to go on offline.
  const [hasStartFailed] = useState(() => !appStore.isReady)
  useOfflineRecovery(hasStartFailed && !retrying)
  return {
    ...getOfflineTranslationTexts(offlineInformation),
    theme,
    restarting: retrying,
    onPress: onTryAgain,
  }
}

export type OfflineErrorProps = ReturnType<typeof useOfflineScreen>
