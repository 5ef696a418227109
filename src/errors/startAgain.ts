import { type ApplicationParameters, appStore } from '@integration'
import { noop } from '@/utils/noop'

/** Boots once more after a failed boot. The screen that says so stays until it has succeeded. */
export const startAgain = async (): Promise<boolean> => {
  if (appStore.isBooting) return false
  await appStore.init(appStore.params as ApplicationParameters).catch(noop)
  return appStore.isReady
}
