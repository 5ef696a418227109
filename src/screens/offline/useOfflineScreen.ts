import { appStore, serviceReturn } from '@integration'
import { useEffect, useState } from 'react'
import { useOfflineRecovery } from '@/errors/useOfflineRecovery'
import { offlineTheme } from '@/ui/theme/Theme'
import { useErrorModalRetry } from '@/widgets/errors/useErrorModalRetry'
import { getFailedStartTexts, getOfflineTranslationTexts, type OfflineScreenProps } from './getOfflineTranslationTexts'

/** The props of the error card. */
export const useOfflineScreen = ({ offlineInformation }: OfflineScreenProps) => {
  const { retrying, onTryAgain } = useErrorModalRetry()
  const [theme] = useState(offlineTheme)
  // A running application is here because its viewer has chosen to go on offline.
  const [hasStartFailed] = useState(() => !appStore.isReady)
  useOfflineRecovery(hasStartFailed && !retrying)
  const [isServiceUp, setIsServiceUp] = useState(false)
  useEffect(() => {
    if (hasStartFailed) void serviceReturn.look().then(setIsServiceUp)
  }, [hasStartFailed])
  return {
    ...getOfflineTranslationTexts(isServiceUp ? getFailedStartTexts() : offlineInformation),
    theme,
    restarting: retrying,
    onPress: onTryAgain,
  }
}

export type OfflineErrorProps = ReturnType<typeof useOfflineScreen>
