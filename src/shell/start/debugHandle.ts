import { appStore, collectedEvents } from '@integration'
import { config } from '@/config/config'
import { goToDetailsScreen } from '@/details/entry/goToDetailsScreen'
import { errorStore } from '@/errors/errorStore'
import { focusRegistry } from '@/focus/focusRegistry'
import { logger } from '@/logging/logger'
import { callbackManager } from '@/navigation/callbackManager'
import { navigationServices } from '@/navigation/navigationServices'
import { localStorage } from '@/platform/localStorage'
import { navigateToPlayerScreen } from '@/player/navigateToPlayerScreen'
import { isPlayerAssetRestricted } from '@/player/playerRestriction'
import { store } from '../store'

const lumo = {
  goToDetailsScreen,
  navigateToPlayerScreen,
  appStore,
  store,
  navigationServices,
  callbackManager,
  localStorage,
  errorStore,
  focusRegistry,
  collectedEvents,
  logger,
  isPlayerAssetRestricted,
}

export type DebugHandle = typeof lumo

/** Outside production builds, a debugger's console and the browser tests reach the stores as `lumo`. */
export const exposeDebugHandle = (): void => {
  if (!config.IS_PRODUCTION) Object.assign(globalThis, { lumo })
}
