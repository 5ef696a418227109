import { useIsFocused } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { withFocus } from '@/focus/withFocus'
import { i18n } from '@/localization/i18n'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { useBackButton } from '@/platform/back/useBackButton'
import { KeyboardForm } from '../tv/KeyboardForm'
import { maskPassword } from './maskPassword'
import { useLogin } from './useLogin'

const SignInEmailPasswordScreen = observer(() => {
  const login = useLogin()
  const [step, setStep] = useState<'email' | 'password'>('email')
  const [isPasswordShown, setIsPasswordShown] = useState(false)
  const takesBack = useIsFocused() && step === 'password'

  const returnToEmail = () => {
    login.setPassword('')
    setIsPasswordShown(false)
    setStep('email')
    return true
  }
  useBackButton(returnToEmail, [takesBack], { skip: !takesBack })

  // One element for both steps: the keyboard keeps its language and the focus.
  return step === 'email' ? (
    <KeyboardForm
      testID="signInScreen"
      title={i18n.t('page.Login.emailHeader')}
      subtitle={i18n.t('page.Login.emailDescription')}
      placeholder={i18n.t('page.Login.emailPlaceholder')}
      isEmail
      value={login.email}
      onChange={login.setEmail}
      disabled={login.isBusy}
      disableNext={!login.isEmailValid}
      onNext={() => setStep('password')}
      onPrev={navigationServices.goBack}
    />
  ) : (
    <KeyboardForm
      testID="signInScreen"
      title={i18n.t('page.Login.passwordText')}
      subtitle={i18n.t('page.Login.passwordDescription')}
      placeholder={i18n.t('page.Login.passwordPlaceholder')}
      enteredEmail={login.email}
      displayedText={isPasswordShown ? login.password : maskPassword(login.password)}
      reveal={{
        title: i18n.t(isPasswordShown ? 'page.Login.hidePassword' : 'page.Login.showPassword'),
        onPress: () => setIsPasswordShown(!isPasswordShown),
      }}
      value={login.password}
      onChange={login.setPassword}
      disabled={login.isBusy}
      disableNext={!login.isPasswordValid || login.isBusy}
      onNext={login.signIn}
      onPrev={returnToEmail}
    />
  )
})

export const SignInEmailPasswordScreenTV = withFocus(SignInEmailPasswordScreen, Screens.SignInEmailPasswordScreen, {
  disableDefaultBackHandler: true,
})
