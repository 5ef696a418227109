/*
 * Lets the viewer ask for a password reset link on phones and tablets. useForgotPassword holds the
 * address and the progress of the request, and both the button and the keyboard's submit key call
 * its sendEmail. Once the request is confirmed, the form gives way to SucceedMessage on the same
 * screen, without any navigation.
 */
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { FullScreenSpinner } from '@/ui/FullScreenSpinner'
import { styleHelpers } from '@/ui/styleHelpers'
import { TextInputMobile } from '@/ui/TextInput'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { MobileHeader } from '@/widgets/MobileHeader/MobileHeader'
import { FieldFrame } from '../mobile/FieldFrame'
import { FormButton } from '../mobile/FormButton'
import { FormHeading } from '../mobile/FormHeading'
import { FormScrollView } from '../mobile/FormScrollView'
import { SignUpBar } from '../mobile/SignUpBar'
import { MOBILE_SPINNER_SIZE } from '../textStyles'
import { SucceedMessage } from './SucceedMessage'
import { useForgotPassword } from './useForgotPassword'

export const ForgotPasswordScreenMobile = observer(() => {
  // isPressed turns true at the first attempt to send and stays so. An empty field therefore shows
  // no error at the start, but after that attempt the error comes and goes with each edit of the
  // address.
  const { email, setEmail, isPressed, isBusy, isInputValid, sendEmail, sentEmailMobile, goToInitialScreen } =
    useForgotPassword()
  const theme = getRootTheme()
  const title = i18n.t('page.ForgotPassword.title')

  // The confirmation replaces the form inside the same component, so the address typed before is
  // still in the hook's state and can be shown. The header and the sign-up bar stay in both cases.
  // The spinner comes last among the children, which puts it on top of the form while the request
  // runs.
  return (
    <View style={[styleHelpers.flexOne, { backgroundColor: theme.backgroundColor }]} testID="forgotPasswordScreen">
      <MobileHeader theme={theme} withBackBtn title={title} />
      <FormScrollView>
        {sentEmailMobile ? (
          <SucceedMessage theme={theme} email={email} onContinue={goToInitialScreen} />
        ) : (
          <>
            <FormHeading theme={theme} title={title} subtitle={i18n.t('page.ForgotPassword.description')} />
            <FieldFrame
              theme={theme}
              hasError={isPressed && !isInputValid}
              errorText={i18n.t('page.ForgotPassword.invalidEmail')}
            >
              <TextInputMobile
                theme={theme}
                value={email}
                placeholder={i18n.t('page.ForgotPassword.emailPlaceholder')}
                keyboardType="email-address"
                textContentType="emailAddress"
                autoComplete="email"
                autoCapitalize="none"
                autoCorrect={false}
                onChangeText={setEmail}
                onSubmitEditing={sendEmail}
                testID="forgotPasswordInput"
              />
            </FieldFrame>
            <FormButton theme={theme} title={i18n.t('page.ForgotPassword.sendEmail')} onPress={sendEmail} />
          </>
        )}
      </FormScrollView>
      <SignUpBar theme={theme} isLinkAlwaysShown />
      {isBusy && <FullScreenSpinner theme={theme} size={MOBILE_SPINNER_SIZE} />}
    </View>
  )
})
