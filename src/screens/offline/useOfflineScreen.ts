import { useState } from 'react'
import { offlineTheme } from '../../ui/theme/Theme'
import { useErrorModalRetry } from '../../widgets/errors/useErrorModalRetry'
import { getOfflineTranslationTexts, type OfflineScreenProps } from './getOfflineTranslationTexts'

/** The props of the error card. */
export const useOfflineScreen = ({ offlineInformation }: OfflineScreenProps) => {
  const { retrying, onTryAgain } = useErrorModalRetry()
  const [theme] = useState(offlineTheme)
  return {
    ...getOfflineTranslationTexts(offlineInformation),
    theme,
    restarting: retrying,
    onPress: onTryAgain,
  }
}

export type OfflineErrorProps = ReturnType<typeof useOfflineScreen>
