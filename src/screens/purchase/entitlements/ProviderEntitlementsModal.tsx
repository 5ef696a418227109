import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { withFocus } from '@/focus/withFocus'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { useRouteParams } from '@/navigation/useRouteParams'
import { dip, isTV, isTVOS } from '@/platform/device'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { PopupContainerNoModal } from '@/widgets/popups/PopupContainerNoModal'
import { MODAL_FOCUS_OPTIONS } from '../leavePurchaseScreen'
import { ProviderPopupMobile } from '../ProviderPopupMobile'
import { Content } from './Content'
import { useProvider } from './useProvider'

interface Props {
  providerName: string
}

const ProviderContent = observer(({ providerName }: Props) => {
  const { isPurchased, shortActivationUrl, fullActivationUrl, code } = useProvider(providerName)
  return (
    <Content
      theme={getRootTheme()}
      providerName={providerName}
      isPurchased={isPurchased}
      link={shortActivationUrl}
      linkExt={fullActivationUrl}
      activationCode={code}
    />
  )
})

export const ProviderEntitlementsMobile = (props: Props) => (
  <ProviderPopupMobile theme={getRootTheme()} maxHeight="70%">
    <ProviderContent {...props} />
  </ProviderPopupMobile>
)

export const ProviderEntitlementsTV = withFocus(
  (props: Props) => (
    <PopupContainerNoModal
      theme={getRootTheme()}
      contentContainerStyle={styles.boxTV}
      onRequestClose={isTVOS ? undefined : navigationServices.goBack}
    >
      <ProviderContent {...props} />
    </PopupContainerNoModal>
  ),
  Screens.ProviderEntitlementsModal,
  MODAL_FOCUS_OPTIONS,
)

const ProviderEntitlements = isTV ? ProviderEntitlementsTV : ProviderEntitlementsMobile

export const ProviderEntitlementsModal = () => (
  <ProviderEntitlements providerName={useRouteParams<'ProviderEntitlementsModal'>().providerName} />
)

const styles = StyleSheet.create({
  boxTV: { height: 'auto', paddingTop: dip(80), paddingBottom: dip(80) },
})
