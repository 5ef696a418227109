import { StyleSheet, View } from 'react-native'
import { withFocus } from '@/focus/withFocus'
import type { DialogPopupParams } from '@/navigation/DialogPopupParams'
import { Screens } from '@/navigation/Screens'
import { dip } from '@/platform/device'
import { ButtonV2 } from '@/ui/buttons/ButtonV2'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { styleHelpers } from '@/ui/styleHelpers'
import { PopupContainerNoModal } from '@/widgets/popups/PopupContainerNoModal'
import { useDialogPopup } from './tv/useDialogPopup'

const DialogPopup = ({ route }: { route: { params: DialogPopupParams } }) => {
  const dialog = useDialogPopup(route.params)
  const { theme, icon, title, email, errorCodeMsg } = dialog
  return (
    <PopupContainerNoModal theme={theme} style={dialog.popupContainerStyle} onRequestClose={dialog.handleClose}>
      <View style={styles.content} testID={dialog.testID}>
        <View style={styleHelpers.flexOneCentered}>
          {icon ? <Icon name={icon} style={dialog.iconStyle} /> : null}
          {title ? <FastText style={dialog.titleStyle}>{title}</FastText> : null}
          <FastText style={dialog.bodyTextStyle} numberOfLines={4} ellipsizeMode="tail">
            {dialog.body}
          </FastText>
          {email ? (
            <FastText style={dialog.emailStyle} numberOfLines={1}>
              {email}
            </FastText>
          ) : null}
        </View>
        <View style={styles.buttons}>
          {dialog.enrichedButtons.map(button => (
            <ButtonV2
              key={button.id}
              testID={button.id}
              theme={theme}
              title={button.title}
              focusableId={button.focusableId}
              requestFocus={button.requestFocus}
              nextFocusUp={button.focusableId}
              nextFocusDown={button.focusableId}
              nextFocusLeft={button.nextFocusLeft}
              nextFocusRight={button.nextFocusRight}
              loading={dialog.isLoading && button.isLoadingOnPress}
              containerStyle={styles.button}
              onPress={button.onPress}
            />
          ))}
        </View>
        {errorCodeMsg ? <FastText style={styles.errorCode}>{errorCodeMsg}</FastText> : null}
      </View>
    </PopupContainerNoModal>
  )
}

/** Back goes straight to the popup, whichever button has the focus. */
export const DialogPopupTV = withFocus(DialogPopup, Screens.DialogPopup, {
  isModal: true,
  customBackHandler: () => false,
})

const styles = StyleSheet.create({
  content: { flex: 1, alignSelf: 'stretch' },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: dip(70), marginTop: dip(80) },
  button: { minWidth: dip(350) },
  errorCode: { ...font400(24, COLORS.light30), textAlign: 'center', marginTop: dip(32) },
})
