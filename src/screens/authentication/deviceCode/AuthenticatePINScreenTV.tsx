/*
 * Draws the device code for the TV, with the link both as text and as a QR code for a second
 * device. useHandlePINLogic supplies the changing values, and this component only arranges them in
 * one centred column. The link is empty as long as there is no code, which blanks the line of text
 * and hides the QR code. The exported component is the one wrapped in withFocus, under the same
 * screen name that the button ids use as their group.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { withFocus } from '@/focus/withFocus'
import { i18n } from '@/localization/i18n'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { dip } from '@/platform/device'
import { ButtonTV } from '@/ui/buttons/ButtonTV'
import { FastText } from '@/ui/FastText'
import { QRCode } from '@/ui/QRCode'
import { getAuthTheme } from '@/ui/theme/screenThemes'
import { AuthCover, COVER_BLUR_RADIUS } from '../AuthCover'
import { getTVTextStyles } from '../textStyles'
import { CenteredScreen } from '../tv/CenteredScreen'
import { UserCode } from './UserCode'
import { useHandlePINLogic } from './useHandlePINLogic'

/**
 * RETRY belongs to a button that comes and goes, so its id matches something on the screen only
 * after a failed request.
 */
export const FocusableId = {
  BACK: { group: Screens.AuthenticatePINScreen, id: 'back' },
  RETRY: { group: Screens.AuthenticatePINScreen, id: 'retry' },
}

const AuthenticatePINScreen = observer(() => {
  const { code, link, isLoading, description, retry } = useHandlePINLogic()
  const theme = getAuthTheme()
  const texts = getTVTextStyles(theme)
  // The QR code stays mounted with an empty link and is only made transparent, so its room is kept
  // and the buttons below don't jump when the code arrives. Focus is requested by the Back button,
  // which is always drawn, and not by Retry.
  return (
    <AuthCover theme={theme} shade="all" blurRadius={COVER_BLUR_RADIUS} noFade testID="deviceCodeScreen">
      <CenteredScreen>
        <FastText style={texts.title}>{i18n.t('page.Pincode.title')}</FastText>
        <FastText style={[texts.text, styles.text]}>{description}</FastText>
        <UserCode code={code} isLoading={isLoading} />
        <FastText style={[texts.text, styles.text]}>{link && i18n.t('page.Pincode.qr', { link })}</FastText>
        <QRCode code={link} size={190} style={[styles.qrCode, !link && styles.hidden]} />
        {retry && (
          <ButtonTV
            theme={theme}
            focusableId={FocusableId.RETRY}
            title={i18n.t('page.Error.tryAgain')}
            onPress={retry}
            style={[styles.button, styles.retry]}
            testID="retryCode"
          />
        )}
        <ButtonTV
          theme={theme}
          focusableId={FocusableId.BACK}
          requestFocus
          title={i18n.t('page.Pincode.back')}
          onPress={navigationServices.goBack}
          style={styles.button}
        />
      </CenteredScreen>
    </AuthCover>
  )
})

export const AuthenticatePINScreenTV = withFocus(AuthenticatePINScreen, Screens.AuthenticatePINScreen)

/**
 * Both buttons share the minimum width; retry only adds the gap to the Back button beneath it.
 */
const styles = StyleSheet.create({
  text: { marginTop: dip(15), textAlign: 'center' },
  qrCode: { marginTop: dip(30), marginBottom: dip(60) },
  hidden: { opacity: 0 },
  button: { minWidth: dip(350) },
  retry: { marginBottom: dip(24) },
})
