import { StyleSheet, View } from 'react-native'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { COMMON_MODAL_BUTTONS } from '@/focus/knownFocusables'
import { withFocus } from '@/focus/withFocus'
import { i18n } from '@/localization/i18n'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { dip } from '@/platform/device'
import { exitApplication } from '@/platform/exitApplication'
import { ButtonTV } from '@/ui/buttons/ButtonTV'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font600, font700 } from '@/ui/fonts'
import { getErrorTheme } from '@/widgets/errors/getErrorTheme'
import { PopupContainerNoModal } from '@/widgets/popups/PopupContainerNoModal'

export const CONTAINER_MARGIN_LEFT = 27
export const CONTAINER_MARGIN_RIGHT = 29
const EXIT_ID = { group: FocusableGroups.modalButtons, id: COMMON_MODAL_BUTTONS.confirm }
const BACK_ID = { group: FocusableGroups.modalButtons, id: COMMON_MODAL_BUTTONS.back }

/** Without the service there may be no translations. */
const FALLBACK_TEXTS = {
  title: 'Leave the application?',
  subTitle: 'You can come back at any time.',
  exit: 'Leave',
  back: 'Stay',
}

const close = () => {
  if (navigationServices.canGoBack()) navigationServices.goBack()
  return true
}

const ExitQuestion = () => {
  const theme = getErrorTheme()
  const { fontSize, textColor } = theme
  return (
    <PopupContainerNoModal theme={theme} style={styles.backdrop} contentContainerStyle={styles.box} testID="exitPopup">
      <View style={styles.texts}>
        <FastText style={font700(fontSize * 2, textColor)}>
          {i18n.t('widget.ExitPopup.title') || FALLBACK_TEXTS.title}
        </FastText>
        <FastText style={font600(fontSize * 1.5, textColor)}>
          {i18n.t('widget.ExitPopup.subTitle') || FALLBACK_TEXTS.subTitle}
        </FastText>
      </View>
      <View style={styles.buttons}>
        <ButtonTV
          theme={theme}
          title={i18n.t('widget.ExitPopup.exitButton') || FALLBACK_TEXTS.exit}
          focusableId={EXIT_ID}
          onPress={exitApplication}
          containerStyle={styles.button}
        />
        <ButtonTV
          theme={theme}
          title={i18n.t('widget.ExitPopup.backButton') || FALLBACK_TEXTS.back}
          focusableId={BACK_ID}
          requestFocus
          onPress={close}
          containerStyle={styles.button}
        />
      </View>
    </PopupContainerNoModal>
  )
}

/** Asks before Back leaves the application. */
export const ExitPopup = withFocus(ExitQuestion, Screens.ExitPopup, { isModal: true, customBackHandler: close })

const styles = StyleSheet.create({
  backdrop: {
    paddingLeft: dip(CONTAINER_MARGIN_LEFT),
    paddingRight: dip(CONTAINER_MARGIN_RIGHT),
    paddingBottom: dip(28),
    backgroundColor: COLORS.transparent,
  },
  box: {
    height: dip(600),
    justifyContent: 'space-evenly',
    paddingLeft: dip(63),
    paddingRight: dip(100),
    paddingTop: 0,
    paddingBottom: 0,
    borderRadius: dip(16),
    overflow: 'hidden',
  },
  texts: { alignItems: 'center', gap: dip(40), marginTop: dip(79.7), marginBottom: dip(88.3) },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-evenly', marginBottom: dip(20) },
  button: { width: dip(350), height: dip(70) },
})
