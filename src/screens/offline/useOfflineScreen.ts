import { appStore, serviceReturn } from '@integration'
import { when } from 'mobx'
import { useEffect, useState } from 'react'
import { useOfflineRecovery } from '@/errors/useOfflineRecovery'
import { AppStoreState } from '@/stores/AppStoreState'
import { runState } from '@/stores/runState'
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
    if (!hasStartFailed) return
    // The screen also lies below the splash of each start.
    return when(
      () => runState.appStoreState === AppStoreState.LOADED_OFFLINE,
      () => void serviceReturn.look().then(setIsServiceUp),
    )
  }, [hasStartFailed])
  return {
    ...getOfflineTranslationTexts(isServiceUp ? getFailedStartTexts() : offlineInformation),
    theme,
    restarting: retrying,
    onPress: onTryAgain,
  }
}

export type OfflineErrorProps = ReturnType<typeof useOfflineScreen>
