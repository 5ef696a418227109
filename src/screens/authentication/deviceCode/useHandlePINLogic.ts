import { appStore } from '../../../../integration'
import { showFailure, useFailures } from '../../../errors/useFailures'
import { useRunOnMount } from '../../../hooks/useRunOnMount'
import { isDeviceCodeError } from '../errorActionNames'
import { useAuthRedirect } from '../useAuthRedirect'

/** Runs the device-code flow while the screen is mounted. */
export const useHandlePINLogic = (): void => {
  useAuthRedirect()
  useFailures(isDeviceCodeError, showFailure)
  useRunOnMount(() => {
    void appStore.loginStore.userLogin()
    return () => appStore.loginStore.loginPinStop()
  })
}
