import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { Pressable, StyleSheet, type TextInput, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { FastText } from '@/ui/FastText'
import { FullScreenSpinner } from '@/ui/FullScreenSpinner'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { MobileHeader } from '@/widgets/MobileHeader/MobileHeader'
import { FormButton } from '../mobile/FormButton'
import { FormHeading } from '../mobile/FormHeading'
import { FormScrollView } from '../mobile/FormScrollView'
import { SignUpBar } from '../mobile/SignUpBar'
import { navigateToForgotPassword } from '../navigation'
import { getMobileTextStyles, MOBILE_SPINNER_SIZE } from '../textStyles'
import { ErrorBoxMobile } from './ErrorBoxMobile'
import { InputWithErrorAndIconMobile } from './InputWithErrorAndIconMobile'
import { useLogin } from './useLogin'

export const SignInEmailPasswordScreenMobile = observer(() => {
  const login = useLogin()
  const { isBusy, apiErrorMsg, isEmailValid, isPasswordValid } = login
  const passwordField = useRef<TextInput>(null)
  const theme = getRootTheme()

  return (
    <View style={[styles.screen, { backgroundColor: theme.backgroundColor }]} testID="signInScreen">
      <MobileHeader theme={theme} withBackBtn />
      <FormScrollView>
        <FormHeading theme={theme} title={i18n.t('page.Login.welcome')} subtitle={i18n.t('page.Login.description')} />
        {apiErrorMsg ? (
          <ErrorBoxMobile
            text={apiErrorMsg}
            linkText={login.linkMsg}
            icon="closeCircle"
            onPressLink={navigateToForgotPassword}
          />
        ) : null}
        <InputWithErrorAndIconMobile
          theme={theme}
          type="emailAddress"
          iconName="user"
          value={login.email}
          isValid={isEmailValid && !apiErrorMsg}
          placeholderText={i18n.t('page.Login.emailPlaceholder')}
          invalidText={isEmailValid ? undefined : i18n.t('page.Login.invalidEmail')}
          editable={!isBusy}
          onChange={login.setEmail}
          onBlur={login.onEmailBlur}
          onSubmit={() => passwordField.current?.focus()}
        />
        <InputWithErrorAndIconMobile
          ref={passwordField}
          theme={theme}
          type="password"
          iconName="lock"
          value={login.password}
          isValid={isPasswordValid && !apiErrorMsg}
          placeholderText={i18n.t('page.Login.passwordPlaceholder')}
          invalidText={isPasswordValid ? undefined : i18n.t('page.Login.invalidPassword')}
          editable={!isBusy}
          onChange={login.setPassword}
          onBlur={login.onPasswordBlur}
          onSubmit={login.signIn}
        />
        <FormButton
          theme={theme}
          title={i18n.t('page.Login.signIn')}
          disabled={isBusy || !isEmailValid || !isPasswordValid}
          onPress={login.signIn}
          testID="signInButton"
        />
        <Pressable onPress={navigateToForgotPassword} role="link" style={styles.link}>
          <FastText style={getMobileTextStyles(theme).link}>{i18n.t('Forms.SignIn.forgotPassword')}</FastText>
        </Pressable>
      </FormScrollView>
      <SignUpBar theme={theme} />
      {isBusy && <FullScreenSpinner theme={theme} size={MOBILE_SPINNER_SIZE} />}
    </View>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1 },
  link: { alignSelf: 'center', padding: 12 },
})
