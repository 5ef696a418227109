import { StyleSheet, View } from 'react-native'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { FocusableView } from '@/focus/FocusableView'
import { DEFAULT_FOCUSABLE } from '@/focus/knownFocusables'
import { withFocus } from '@/focus/withFocus'
import { i18n } from '@/localization/i18n'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { useRouteParams } from '@/navigation/useRouteParams'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import { Modal } from './Modal'
import { useDigitalWizardScreen } from './useDigitalWizardScreen'

const FOCUS_HOLDER_ID = { group: FocusableGroups.modalButtons, id: DEFAULT_FOCUSABLE }

const ChannelNumberEntry = () => {
  const { key, specialAction } = useRouteParams<'DigitalWizardModal'>()
  const { channelNumberText, channelName, handleBackButton } = useDigitalWizardScreen(key, specialAction)
  return (
    <>
      <Modal onClose={handleBackButton}>
        <View style={styles.panel}>
          <FastText style={styles.heading}>{i18n.t('page.DigitWizard.insertChannelNumber')}</FastText>
          <FastText style={styles.number} testID="typedNumber">
            {channelNumberText}
          </FastText>
          <FastText style={styles.name} testID="typedChannel">
            {channelName}
          </FastText>
        </View>
      </Modal>
      {/* Holds the focus, so that OK doesn't also press a button of the screen below. */}
      <FocusableView focusableId={FOCUS_HOLDER_ID} requestFocus style={styles.focusHolder} testID="channelEntry" />
    </>
  )
}

/** Consumes Back, which the screens below would otherwise take for their own. */
const cancelEntry = (): boolean => {
  navigationServices.goBack()
  return true
}

/** Collects a channel number from the remote control's digit keys. */
export const DigitalWizardModal = withFocus(ChannelNumberEntry, Screens.DigitalWizardModal, {
  isModal: true,
  customBackHandler: cancelEntry,
})

const nameFont = font700(dip(60), COLORS.grayscale6)

const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.dark80 },
  heading: font400(dip(120), COLORS.grayscale6),
  number: { ...font700(dip(150), COLORS.grayscale6), marginTop: dip(30), letterSpacing: dip(15) },
  name: { ...nameFont, minHeight: nameFont.lineHeight, marginTop: dip(20) },
  focusHolder: { position: 'absolute', width: 1, height: 1 },
})
