import { reaction } from 'mobx'
import { appStore } from '../../integration'
import { ONE_HOUR_MILLISECONDS } from '../localization/time'
import { getParentalPinStore } from '../parental/parentalStores'
import { appStateStore } from '../stores/appStateStore'
import { onAppActive } from './control/onAppActive'
import { isPlayerAssetRestricted } from './playerRestriction'

const refreshViewer = async (): Promise<void> => {
  const earlierLimit = getParentalPinStore().ageThreshold
  await appStore.userStore.loadUserData(undefined, { withRecordingSpace: false })
  if (getParentalPinStore().ageThreshold === earlierLimit || !isPlayerAssetRestricted()) return
  // As after a return from the background, what the new limit forbids waits for the PIN.
  onAppActive()
}

/**
 * Another device of the household can change the age limit. Reads the viewer again in the foreground and, for a box
 * that never sleeps, about hourly. Returns the disposer.
 */
export const keepAgeLimitCurrent = (): (() => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  const refreshLater = () => {
    clearTimeout(timer)
    timer = setTimeout(refresh, ONE_HOUR_MILLISECONDS * (0.8 + 0.4 * Math.random()))
  }
  const refresh = () => {
    if (appStore.isReady && !appStore.loginStore.isAnonymous) void appStore.missingLoads.keep('viewer', refreshViewer)
    refreshLater()
  }
  const stopWatching = reaction(
    () => appStateStore.appState,
    appState => appState === 'active' && refresh(),
  )
  refreshLater()
  return () => {
    stopWatching()
    clearTimeout(timer)
  }
}
