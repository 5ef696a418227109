import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { withFocus } from '@/focus/withFocus'
import { i18n } from '@/localization/i18n'
import { navigateToDevtools } from '@/navigation/navigateToDevtools'
import { Screens } from '@/navigation/Screens'
import { dip } from '@/platform/device'
import { ButtonTV } from '@/ui/buttons/ButtonTV'
import { FastText } from '@/ui/FastText'
import { font800 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { Picture } from '@/ui/images/Picture'
import { testIds } from '@/ui/testIds'
import { AuthCover } from '../AuthCover'
import { navigateToChangeLanguagePopup, navigateToForgotPassword, navigateToSignUpScreen } from '../navigation'
import { getTVTextStyles } from '../textStyles'
import { useAuthenticateScreen } from './useAuthenticateScreen'

const toFocusableId = (id: string) => ({ group: FocusableGroups.authenticateScreen, id })

export const AUTH_BTN_FOCUS = {
  LANGUAGE: toFocusableId('languageButton'),
  SIGN_IN: toFocusableId('signInButton'),
  SIGN_UP: toFocusableId('signUpButton'),
  DEV_TOOLS: toFocusableId('devToolsButton'),
  FORGOT_PASSWORD: toFocusableId('forgotPasswordButton'),
}

const AuthenticateScreen = observer(() => {
  const { theme, logo, signIn, isSigningIn, signUpLink, hasForm, hasLanguages, hasDevtools } = useAuthenticateScreen()
  const button = { theme, style: styles.button, containerStyle: styles.buttonBody }
  return (
    <AuthCover theme={theme} shade="left" testID={testIds.authenticate.authenticateScreen}>
      {logo ? <Picture source={{ uri: logo }} resizeMode="contain" style={styles.logo} /> : null}
      <View style={styles.column}>
        <View style={styles.edge}>
          {hasLanguages && (
            <ButtonTV
              theme={theme}
              focusableId={AUTH_BTN_FOCUS.LANGUAGE}
              title={i18n.t('page.Login.changeLanguage')}
              icon={<Icon name="planet" style={styles.planet} />}
              onPress={navigateToChangeLanguagePopup}
              containerStyle={styles.pill}
            />
          )}
        </View>
        <View style={styles.main}>
          <FastText style={[font800(104, theme.textColor), styles.title]}>{i18n.t('page.Login.welcome')}</FastText>
          <FastText style={[getTVTextStyles(theme).text, styles.subtitle]}>{i18n.t('page.Login.description')}</FastText>
          <ButtonTV
            {...button}
            focusableId={AUTH_BTN_FOCUS.SIGN_IN}
            requestFocus
            title={i18n.t('page.Login.signIn')}
            loading={isSigningIn}
            onPress={signIn}
            testID={testIds.authenticate.signInButton}
          />
          {signUpLink ? (
            <ButtonTV
              {...button}
              focusableId={AUTH_BTN_FOCUS.SIGN_UP}
              title={i18n.t('page.Login.signUp')}
              onPress={navigateToSignUpScreen}
            />
          ) : null}
          {hasDevtools && (
            <ButtonTV
              {...button}
              focusableId={AUTH_BTN_FOCUS.DEV_TOOLS}
              title="DEV TOOLS"
              onPress={navigateToDevtools}
            />
          )}
        </View>
        <View style={styles.edge}>
          {hasForm && (
            <ButtonTV
              theme={theme}
              link
              focusableId={AUTH_BTN_FOCUS.FORGOT_PASSWORD}
              title={i18n.t('Forms.SignIn.forgotPassword')}
              onPress={navigateToForgotPassword}
              containerStyle={styles.link}
            />
          )}
        </View>
      </View>
    </AuthCover>
  )
})

export const AuthenticateScreenTV = withFocus(AuthenticateScreen, Screens.AuthenticateScreen)

const LINK_PADDING = dip(24)

const styles = StyleSheet.create({
  column: { flex: 1, paddingHorizontal: dip(160), paddingVertical: dip(80) },
  logo: { position: 'absolute', top: dip(64), right: dip(100), width: dip(240), height: dip(110) },
  edge: { height: dip(60), alignItems: 'flex-start' },
  // Top-aligned, so that the sign-up button moves nothing above it when it arrives.
  main: { flex: 1, alignItems: 'flex-start', paddingTop: dip(150) },
  title: { maxWidth: dip(1400), letterSpacing: dip(-2) },
  subtitle: { maxWidth: dip(820), marginTop: dip(8), marginBottom: dip(64) },
  button: { width: dip(480), marginBottom: dip(20) },
  buttonBody: { height: dip(80), borderRadius: dip(8) },
  pill: { height: dip(60), paddingHorizontal: dip(28), borderRadius: dip(30) },
  planet: { width: dip(30), height: dip(30), marginRight: dip(14) },
  link: { height: dip(60), paddingHorizontal: LINK_PADDING, marginLeft: -LINK_PADDING, borderRadius: dip(8) },
})
