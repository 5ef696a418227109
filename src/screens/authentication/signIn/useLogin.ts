import { appStore, LoginStore, type OperatorService } from '@integration'
import { useNavigation } from '@react-navigation/native'
import { reaction } from 'mobx'
import { useCallback, useEffect, useState } from 'react'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { showFailure, useFailures } from '@/errors/useFailures'
import { i18n } from '@/localization/i18n'
import { DialogCallbackId } from '@/navigation/DialogCallbackId'
import { navigateToAfterAuthenticated } from '@/navigation/navigateToAfterAuthenticated'
import { navigateToAfterAuthenticationLost } from '@/navigation/navigateToAfterAuthenticationLost'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { useBackAndConfirm } from '@/navigation/useBackAndConfirm'
import { isTV } from '@/platform/device'
import { signWithRsa } from '@/platform/nativeModules/rsaSigner'
import { featureFlags } from '@/stores/featureFlags'
import { isLoginFormError, isServiceSelectionError } from '../errorActionNames'
import { requestPasswordReset } from '../forgotPassword/requestPasswordReset'
import { usePostLoginRedirect } from '../useAuthRedirect'
import { showSignInFailedDialog } from './showSignInFailedDialog'
import { useLoginFields } from './useLoginFields'

LoginStore.certificateSignMethod = signWithRsa

/** The service's own code, and the status with which an operator's sign-in refuses. */
const WRONG_CREDENTIALS = ['1011', '401']

const chooseService = ([first, second]: OperatorService[]) => {
  if (second) navigationServices.replace(Screens.AuthenticateServicesScreen)
  else if (first) void appStore.servicesStore.selectService(first.id)
}

/** Leaves while the sign-in is still running. If it fails, the viewer returns: the home page would open for nobody. */
const leaveAtOnce = (login: Promise<unknown>): void => {
  navigateToAfterAuthenticated()
  const returnToStart = () => {
    navigateToAfterAuthenticationLost()
    errorStore.addError({
      type: ErrorType.ActionCanNotBeCompleted,
      errorTitle: i18n.t('page.Login.errorHeader'),
    })
  }
  login.catch(returnToStart)
}

const FAILURE_TEXTS = {
  credentials: 'customer.login.error.401',
  other: 'page.Error.actionCanNotBeCompleted',
} as const

/** The logic of the sign-in form on all devices. */
export const useLogin = () => {
  const [isBusy, setIsBusy] = useState(false)
  const [failure, setFailure] = useState<'credentials' | 'other'>()
  const navigation = useNavigation()
  const fields = useLoginFields(useCallback(() => setFailure(undefined), []))
  const { email, password } = fields

  usePostLoginRedirect()

  useFailures(isLoginFormError, ({ code }) => {
    const isPasswordWrong = WRONG_CREDENTIALS.includes(String(code))
    setIsBusy(false)
    setFailure(isPasswordWrong ? 'credentials' : 'other')
    if (isTV) showSignInFailedDialog(isPasswordWrong ? email : undefined)
  })
  useFailures(isServiceSelectionError, () => {
    setIsBusy(false)
    showFailure()
  })

  // Only a newly fetched list counts: the one in the store may be another account's.
  useEffect(() => reaction(() => appStore.servicesStore.servicesList, chooseService), [])

  const sendRequestToRestorePassword = async () => {
    // Closes the dialog that has offered it: the form below shows that it is busy, and nobody can press twice.
    navigationServices.goBack()
    setIsBusy(true)
    const isSent = await requestPasswordReset(email)
    setIsBusy(false)
    if (isSent && navigation.isFocused()) navigationServices.navigate(Screens.SucceedScreen, { email })
  }
  useBackAndConfirm(
    { id: DialogCallbackId.restart, onConfirm: sendRequestToRestorePassword },
    { id: DialogCallbackId.goBack, onBack: navigationServices.goBack },
  )

  const signIn = () => {
    fields.onEmailBlur()
    setIsBusy(true)
    const login = appStore.loginStore.userLogin({ form: { username: email, password } })
    if (featureFlags.OTT_LOGIN) leaveAtOnce(login)
    else login.catch(() => setIsBusy(false))
  }

  return {
    ...fields,
    isBusy,
    apiErrorMsg: failure && i18n.t(FAILURE_TEXTS[failure]),
    linkMsg: failure === 'credentials' && !isTV ? i18n.t('customer.login.error.orResetYourPassword') : undefined,
    signIn,
  }
}
