import { reaction } from 'mobx'
import { useEffect } from 'react'
import { appStore } from '../../../../integration'
import { ErrorType } from '../../../errors/ErrorType'
import { errorStore } from '../../../errors/errorStore'
import { i18n } from '../../../localization/i18n'

const findRefusal = () =>
  [...(appStore.apiError?.values() ?? [])].find(({ actionName }) => actionName === 'DeviceStore.addDevice')

/** A device that the service won't register is signed out again. Tells the viewer why they are back at the start. */
export const useRefusedDeviceNotice = (): void =>
  useEffect(
    () =>
      reaction(
        () => appStore.loginStore.isAnonymous && findRefusal(),
        refusal => {
          if (!refusal) return
          refusal.onCancel()
          errorStore.addError({
            type: ErrorType.ActionCanNotBeCompleted,
            errorTitle: i18n.t('page.Login.deviceRefused'),
          })
        },
        // The sign-out opens this screen at about the same time as the failure is reported.
        { fireImmediately: true },
      ),
    [],
  )
