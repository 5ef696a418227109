import { appStore, collectedEvents } from '../../../integration'
import { config } from '../../config/config'
import { goToDetailsScreen } from '../../details/entry/goToDetailsScreen'
import { errorStore } from '../../errors/errorStore'
import { callbackManager } from '../../navigation/callbackManager'
import { navigationServices } from '../../navigation/navigationServices'
import { localStorage } from '../../platform/localStorage'
import { navigateToPlayerScreen } from '../../player/navigateToPlayerScreen'
import { store } from '../../stores/store'

const lumo = {
  goToDetailsScreen,
  navigateToPlayerScreen,
  appStore,
  store,
  navigationServices,
  callbackManager,
  localStorage,
  errorStore,
  collectedEvents,
}

export type DebugHandle = typeof lumo

/** Outside production builds, a debugger's console and the browser tests reach the stores as `lumo`. */
export const exposeDebugHandle = (): void => {
  if (!config.IS_PRODUCTION) Object.assign(globalThis, { lumo })
}
