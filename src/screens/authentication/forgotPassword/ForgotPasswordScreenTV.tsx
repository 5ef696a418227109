/*
 * Asks for the address of the account on the TV through the shared KeyboardForm. When the request
 * is confirmed, sendEmail opens SucceedScreen with the address, so nothing here switches to a
 * message.
 */
import { observer } from 'mobx-react-lite'
import { withFocus } from '@/focus/withFocus'
import { i18n } from '@/localization/i18n'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { KeyboardForm } from '../tv/KeyboardForm'
import { useForgotPassword } from './useForgotPassword'

const ForgotPasswordScreen = observer(() => {
  const { email, setEmail, isBusy, isInputValid, sendEmail } = useForgotPassword()
  // An invalid address disables Next, so this form needs neither isPressed nor an error text. The
  // whole form is disabled while the request runs.
  return (
    <KeyboardForm
      testID="forgotPasswordScreen"
      title={i18n.t('page.ForgotPassword.title')}
      subtitle={i18n.t('page.ForgotPassword.description')}
      placeholder={i18n.t('page.ForgotPassword.emailPlaceholder')}
      isEmail
      value={email}
      onChange={setEmail}
      disabled={isBusy}
      disableNext={!isInputValid}
      onNext={sendEmail}
      onPrev={navigationServices.goBack}
    />
  )
})

export const ForgotPasswordScreenTV = withFocus(ForgotPasswordScreen, Screens.ForgotPasswordScreen, {
  disableDefaultBackHandler: true,
})
