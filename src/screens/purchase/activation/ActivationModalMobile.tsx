/*
 * Stacks the two halves of the activation content, with and without an account, in the mobile
 * popup.
 */
import { providerStore } from '@/details/providers/providerStore'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { Separator } from '@/ui/Separator'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { ProviderPopupMobile } from '../ProviderPopupMobile'
import { WithAccount, WithoutAccount } from './halves'

export const ActivationModalMobile = () => {
  // Returns the clearing function uncalled, the way an effect returns its cleanup.
  useRunOnMount(() => providerStore.clearProviderAsset)
  return (
    <ProviderPopupMobile theme={getRootTheme()}>
      <WithAccount />
      <Separator marginTop={12} marginBottom={24} />
      <WithoutAccount />
    </ProviderPopupMobile>
  )
}
