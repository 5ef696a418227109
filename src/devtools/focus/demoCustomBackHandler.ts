import { navigationServices } from '../../navigation/navigationServices'

/** Leaves the screen whenever there is a way back. */
export const demoCustomBackHandler = (): boolean => {
  if (!navigationServices.canGoBack()) return false
  navigationServices.goBack()
  return true
}
