import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { localStorage } from '@/platform/localStorage'
import { providerStore } from './providerStore'

const getStorageKey = (provider: string) => `DISABLE_${provider.toUpperCase()}_ACTIVATION_MODAL`

/** Whether the viewer asked not to see this provider's activation modal again. */
export const getActivationModalDisableStatus = (provider = providerStore.getProviderName()): boolean =>
  localStorage.getItem(getStorageKey(provider)) === 'true'

export const setActivationModalDisableStatus = (
  isDisabled: boolean,
  provider = providerStore.getProviderName(),
): void => {
  if (provider) localStorage.setItem(getStorageKey(provider), String(isDisabled))
}

export const navigateToActivationModal = (): void => navigationServices.navigate(Screens.ActivationModal)
