import { i18n } from '@/localization/i18n'
import { DialogCallbackId } from '@/navigation/DialogCallbackId'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { COLORS } from '@/ui/colors'

export const SignInDialogButtonIds = { BACK: 'backButton', SEND_EMAIL: 'sendEmailButton' } as const
export const SignInDialogButtonKeys = { BACK: 'common.back', SEND_EMAIL: 'page.ForgotPassword.sendEmail' } as const

/** The television's report of a failed sign-in. With an address, it offers to reset the password. */
export const showSignInFailedDialog = (email: string | undefined): void =>
  navigationServices.navigate(Screens.DialogPopup, {
    title: i18n.t('page.Login.errorHeader'),
    body: i18n.t(email === undefined ? 'page.Error.actionCanNotBeCompleted' : 'page.Login.errorDescription'),
    type: 'error',
    icon: 'closeCircle',
    iconStyle: { tintColor: COLORS.iconRed },
    errorCodeMsg: '',
    testID: 'signInFailedPopup',
    customValues: email === undefined ? undefined : { email },
    buttons: [
      {
        id: SignInDialogButtonIds.BACK,
        title: i18n.t(SignInDialogButtonKeys.BACK),
        callbackId: DialogCallbackId.goBack,
        requestFocus: true,
      },
      ...(email === undefined
        ? []
        : [
            {
              id: SignInDialogButtonIds.SEND_EMAIL,
              title: i18n.t(SignInDialogButtonKeys.SEND_EMAIL),
              callbackId: DialogCallbackId.restart,
            },
          ]),
    ],
  })
