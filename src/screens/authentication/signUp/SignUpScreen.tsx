import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { withFocus } from '@/focus/withFocus'
import { i18n } from '@/localization/i18n'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { dip } from '@/platform/device'
import { removeHttpPrefix } from '@/platform/links/openLink'
import { ButtonTV } from '@/ui/buttons/ButtonTV'
import { FastText } from '@/ui/FastText'
import { QRCode } from '@/ui/QRCode'
import { getAuthTheme } from '@/ui/theme/screenThemes'
import { getTVTextStyles } from '../textStyles'
import { CenteredScreen } from '../tv/CenteredScreen'
import { useAuth } from '../useAuth'

const SignUp = observer(() => {
  const { signUpLink } = useAuth()
  const theme = getAuthTheme()
  const texts = getTVTextStyles(theme)
  return (
    <CenteredScreen theme={theme}>
      <FastText style={texts.title}>{i18n.t('page.SignUp.title')}</FastText>
      <FastText style={[texts.text, styles.instruction]}>{i18n.t('page.SignUp.instruction')}</FastText>
      <QRCode code={signUpLink ?? ''} size={190} style={!signUpLink && styles.hidden} />
      <FastText style={[texts.text, styles.link]}>{removeHttpPrefix(signUpLink)}</FastText>
      <FastText style={[texts.strong, styles.description]}>{i18n.t('page.SignUp.description')}</FastText>
      <ButtonTV
        theme={theme}
        focusableId={{ group: 'SignUpScreenTV', id: '1' }}
        requestFocus
        title={i18n.t('page.SignUp.close')}
        onPress={navigationServices.goBack}
        style={styles.button}
      />
    </CenteredScreen>
  )
})

/** Television only: shows the sign-up link for another device to open. */
export const SignUpScreen = withFocus(SignUp, Screens.SignUpScreen)

const styles = StyleSheet.create({
  instruction: { marginTop: dip(15), marginBottom: dip(29), textAlign: 'center' },
  hidden: { opacity: 0 },
  link: { marginTop: dip(30), marginBottom: dip(19) },
  description: { textAlign: 'center' },
  button: { width: dip(350), marginTop: dip(101) },
})
