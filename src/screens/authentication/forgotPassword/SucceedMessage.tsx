/*
 * Joins the confirmation with a button to go on, for the phone and tablet screen that shows it in
 * place of its form.
 */
import { observer } from 'mobx-react-lite'
import { i18n } from '@/localization/i18n'
import type { Theme } from '@/ui/theme/Theme'
import { FormButton } from '../mobile/FormButton'
import { ResetConfirmation } from './ResetConfirmation'

interface SucceedMessageProps {
  theme: Theme
  email: string
  /**
   * The forgotten-password screen passes goToInitialScreen, which replaces that screen.
   */
  onContinue: () => void
}

export const SucceedMessage = observer(({ theme, email, onContinue }: SucceedMessageProps) => (
  <>
    <ResetConfirmation theme={theme} email={email} />
    <FormButton theme={theme} title={i18n.t('page.ForgotPassword.continue')} onPress={onContinue} />
  </>
))
