/*
 * Confirms the reset request on a TV as a screen of its own, where phones and tablets swap the
 * form for a message. The address arrives as a route parameter from useForgotPassword, and the one
 * focusable button leads to the initial screen.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { withFocus } from '@/focus/withFocus'
import { i18n } from '@/localization/i18n'
import { Screens } from '@/navigation/Screens'
import { useRouteParams } from '@/navigation/useRouteParams'
import { dip } from '@/platform/device'
import { ButtonTV } from '@/ui/buttons/ButtonTV'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { CenteredScreen } from '../tv/CenteredScreen'
import { ResetConfirmation } from './ResetConfirmation'
import { useForgotPassword } from './useForgotPassword'

const SucceedScreen = observer(() => {
  const { email } = useRouteParams<'SucceedScreen'>()
  // This call creates separate state, whose own address is empty. Only the navigation function is
  // taken from it; the address must come from the route.
  const { goToInitialScreen } = useForgotPassword()
  const theme = getRootTheme()
  return (
    <CenteredScreen theme={theme}>
      <ResetConfirmation theme={theme} email={email} />
      <ButtonTV
        theme={theme}
        focusableId={{ group: 'succeedScreen', id: 'continue' }}
        requestFocus
        title={i18n.t('page.ForgotPassword.continue')}
        onPress={goToInitialScreen}
        style={styles.button}
      />
    </CenteredScreen>
  )
})

export const SucceedScreenTV = withFocus(SucceedScreen, Screens.SucceedScreen)

const styles = StyleSheet.create({
  button: { minWidth: dip(350) },
})
