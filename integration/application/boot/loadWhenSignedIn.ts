import { when } from 'mobx'
import { loadViewerData } from '../../account/session/viewerData'
import { stores } from '../../container'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { HeroRailStoreV2 } from '../../pages/rails/HeroRailStoreV2'
import { findHeroStores } from '../maintenance/findStores'

const load = async () => {
  // The hero rails wait for the store by the flag's value at start, which the viewer's own flags may not share.
  if (HeroRailStoreV2.PERFORMANCE_LAST_WATCHED || featureEnabler.variation('PERFORMANCE_LAST_WATCHED')) {
    const heroStores = findHeroStores(assertPresence(stores.appStore.rootStore))
    await stores.lastWatchedLinearStore.init(heroStores)
  }
  if (!stores.loginStore.isAnonymous) await loadViewerData('recordings')
}

/**
 * Loads the last watched channels and the recordings, once. It waits for the end of the sign-in, which replaces the
 * page tree and with it the hero rails. Returns a function that stops waiting.
 */
export const loadWhenSignedIn = () => {
  const { loginStore } = stores
  return when(
    () => !loginStore.isAnonymous && !loginStore.isPostLoginProcessing,
    () => void load(),
  )
}
