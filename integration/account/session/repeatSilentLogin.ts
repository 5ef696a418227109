import { stores } from '../../container'
import { growingPause } from '../../foundation/loads/growingPause'
import { serviceReturn } from '../../foundation/loads/ServiceReturn'

/**
 * Signs the device in by itself as soon as the service answers: its household may have no password to enter. Returns the
 * function that stops asking.
 */
export const repeatSilentLogin = (): (() => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  let isStopped = false

  const askAfterPause = (failures: number) => {
    timer = setTimeout(async () => {
      await serviceReturn.whenBack()
      if (isStopped) return
      await stores.loginStore.loginSilentUser()
      if (!isStopped && stores.loginStore.isSilentLoginOpen) askAfterPause(failures + 1)
    }, growingPause(failures))
  }

  askAfterPause(1)
  return () => {
    isStopped = true
    clearTimeout(timer)
  }
}
