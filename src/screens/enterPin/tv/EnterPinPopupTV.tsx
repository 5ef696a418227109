import { StyleSheet, View } from 'react-native'
import { withFocus } from '@/focus/withFocus'
import { i18n } from '@/localization/i18n'
import { Screens } from '@/navigation/Screens'
import { PinPopupTypes } from '@/parental/pinConstants'
import { dip } from '@/platform/device'
import { ButtonTV } from '@/ui/buttons/ButtonTV'
import { FastText } from '@/ui/FastText'
import { PopupContainerNoModal } from '@/widgets/popups/PopupContainerNoModal'
import { type EnterPinPopupProps, enterPinPopupWrapper } from '../enterPinPopupWrapper'
import { useEnterPinPopupTV } from '../hooks/useEnterPinPopupTV'
import { PinSubtitle } from '../PinSubtitle'
import { CodeBox } from './CodeBox'
import { ErrorRow } from './ErrorRow'
import { WaitingTitle } from './WaitingTitle'

const EnterPinPopup = ({ route, onPinEntered, wrongPinBlock, minutes }: EnterPinPopupProps) => {
  const { type, subType, newPin, parentalRating } = route.params ?? {}
  const popup = useEnterPinPopupTV({ type, subType, newPin, onPinEntered })
  const { theme, focusableId, errorStyle, handleClose } = popup
  const errorKey = type === PinPopupTypes.Access ? 'page.Parental.wrongCode' : 'page.Parental.doesntMatch'

  return (
    <PopupContainerNoModal theme={theme} onRequestClose={handleClose}>
      <WaitingTitle style={popup.subtitleStyle} />
      <FastText style={popup.titleStyle}>{popup.title}</FastText>
      <PinSubtitle
        title={popup.title}
        text={popup.subtitle}
        textStyle={popup.subtitleStyle}
        subType={subType}
        parentalRating={parentalRating}
        ratingStyle={popup.parentalRatingStyle}
      />
      <ErrorRow text={popup.wrongPin && !wrongPinBlock ? i18n.t(errorKey) : undefined} style={errorStyle} />
      {wrongPinBlock ? (
        <View style={styles.lockOut}>
          <ErrorRow text={i18n.t('page.Parental.TooManyAttempts', { minutes })} style={errorStyle} />
          <ButtonTV
            title={i18n.t('page.Pincode.back')}
            theme={theme}
            focusableId={focusableId}
            requestFocus
            nextFocusUp={focusableId}
            nextFocusDown={focusableId}
            nextFocusLeft={focusableId}
            nextFocusRight={focusableId}
            onPress={handleClose}
          />
        </View>
      ) : (
        <CodeBox
          theme={theme}
          resetCodeTrigger={popup.resetCodeTrigger}
          disabled={popup.isChecking}
          onCodeChange={popup.onCodeChange}
          onCodeComplete={popup.onCodeComplete}
        />
      )}
    </PopupContainerNoModal>
  )
}

export const EnterPinPopupTV = withFocus(enterPinPopupWrapper(EnterPinPopup), Screens.EnterPinPopup, {
  disableDefaultBackHandler: true,
  isModal: true,
})

const styles = StyleSheet.create({
  lockOut: { alignItems: 'center', marginTop: dip(60), gap: dip(80) },
})
