import { appStore } from '@integration'
import { useCallback, useState } from 'react'
import { showFailure, useFailures } from '@/errors/useFailures'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { i18n } from '@/localization/i18n'
import { isDeviceCodeError } from '../errorActionNames'
import { useAuthRedirect } from '../useAuthRedirect'

/** Runs the device-code flow while the screen is mounted. Call it in an observer. */
export const useHandlePINLogic = () => {
  const { userCode, verificationUri } = appStore.loginStore
  // Nobody asks for the last visit's code any more.
  const [oldCode] = useState(userCode)
  const code = userCode === oldCode ? '' : userCode
  const link = code && verificationUri
  const [hasFailed, setHasFailed] = useState(false)
  useAuthRedirect()
  useFailures(isDeviceCodeError, () => {
    setHasFailed(true)
    showFailure()
  })

  const askForCode = useCallback(() => {
    setHasFailed(false)
    void appStore.loginStore.userLogin()
  }, [])
  useRunOnMount(() => {
    askForCode()
    return () => appStore.loginStore.loginPinStop()
  })

  const isMissing = hasFailed && !code
  return {
    code,
    link,
    isLoading: !code && !hasFailed,
    description: code
      ? i18n.t('page.Pincode.description', { link })
      : isMissing
        ? i18n.t('page.Settings.loadFailed')
        : undefined,
    /** Present while there is no code and none is on its way. */
    retry: isMissing ? askForCode : undefined,
  }
}
