/*
 * Shows the activation content on television: the two halves side by side with a divider, and the
 * support line below. The halves receive no props; this component takes only theme, texts and
 * provider from `useActivationContent` for the frame and the support line.
 */
import { StyleSheet, View } from 'react-native'
import { providerStore } from '@/details/providers/providerStore'
import { withFocus } from '@/focus/withFocus'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { PopupContainerNoModal } from '@/widgets/popups/PopupContainerNoModal'
import { MODAL_FOCUS_OPTIONS } from '../leavePurchaseScreen'
import { WithAccountTV, WithoutAccountTV } from './halvesTV'
import { useActivationContent } from './useActivationContent'

const close = () => navigationServices.goBack()

const ActivationModal = () => {
  // The provider may be missing; the support line then ends after its text instead of showing
  // "undefined".
  const { theme, texts, provider, supportPhoneStyle } = useActivationContent()
  // `clearProviderAsset` is handed back, not called here, so the provider's data is still there
  // while the modal opens.
  useRunOnMount(() => providerStore.clearProviderAsset)
  return (
    <PopupContainerNoModal theme={theme} onRequestClose={close} contentContainerStyle={styles.box}>
      <View style={styles.halves}>
        <WithoutAccountTV />
        <View style={styles.divider} />
        <WithAccountTV />
      </View>
      <FastText style={[supportPhoneStyle, styles.support]}>
        {`${texts.inCaseOfAnyProblem} ${provider?.supportPhone ?? ''}`}
      </FastText>
    </PopupContainerNoModal>
  )
}

export const ActivationModalTV = withFocus(ActivationModal, Screens.ActivationModal, MODAL_FOCUS_OPTIONS)

/**
 * `halves` takes the height that the support line leaves over.
 */
const styles = StyleSheet.create({
  box: { paddingBottom: dip(40) },
  halves: { flex: 1, flexDirection: 'row', alignSelf: 'stretch' },
  divider: { width: dip(2), height: '92%', backgroundColor: COLORS.light20 },
  support: { opacity: 0.7 },
})
