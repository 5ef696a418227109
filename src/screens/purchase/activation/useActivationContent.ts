import { openProviderApp } from '@/details/providers/openProviderApp'
import { providerStore } from '@/details/providers/providerStore'
import { navigationServices } from '@/navigation/navigationServices'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { getActivationModalTextCollection } from './getActivationModalTextCollection'
import { useActivationModalStyles } from './useActivationModalStyles'

/** What the parts of the activation modal show. */
export const useActivationContent = () => {
  const theme = getRootTheme()
  return {
    theme,
    texts: getActivationModalTextCollection(),
    provider: providerStore.getProviderData(),
    ...useActivationModalStyles(theme),
  }
}

export const leaveForProviderApp = (): void => {
  openProviderApp()
  navigationServices.goBack()
}
