import { appStore } from '@integration'

/** Signs out and boots again. The app token and the device stay registered with the service. */
export const logout = async (callback?: () => void): Promise<void> => {
  await appStore.loginStore.logoutUser(false, false)
  callback?.()
}
