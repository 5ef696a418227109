import { stores } from '../../container'
import { KEPT_MS } from '../../foundation/cache/cacheKeys'
import { setCacheValue } from '../../foundation/cache/localCache'
import { firstValue } from '../../foundation/client/firstValue'
import { QeLConfig, qelUpdateConfig } from '../../foundation/client/QeLConfig'
import { withTimeLimit } from '../../foundation/client/withTimeLimit'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { maskSecrets } from '../../foundation/privacy/mask'
import { sha256Hex } from '../../foundation/utils/sha256Hex'
import { userAppTokenStartSession } from './appToken'
import { openAnonymousSession } from './flows/anonymousUserLogin'
import type { LoginStore } from './LoginStore'
import { logoutOttUser } from './ottUser'

/** Not awaited: its own requests are held back until the renewal has ended. */
const refreshUser = async () => {
  try {
    await stores.appStore.loadUserChannelStats()
    await stores.userStore.updateLaunchdarklyUser()
  } catch (error) {
    console.warn(maskSecrets(error))
  }
}

/** Nobody's session needs no credentials. */
const renewAnonymousSession = (store: LoginStore, expired: string | undefined, zs: string) => {
  // The viewer has signed in meanwhile: keep that session.
  if (QeLConfig('zs') !== expired) return QeLConfig('zs')
  qelUpdateConfig({ zs })
  store.setZs(zs)
  return zs
}

export const getNewZs = async (store: LoginStore): Promise<string | undefined> => {
  const { params, currentDevice } = stores.appParamsStore
  const expired = QeLConfig('zs')
  const isSameViewer = store.watchViewer()
  const { appTokenId, appTokenHash } = await store.getCredentials()
  // The anonymous token stays out of the configuration, or other requests would be sent with it.
  const anonymous = await openAnonymousSession({ ...assertPresence(params.dmsSetting) })
  if (store.isAnonymous && !appTokenId) return renewAnonymousSession(store, expired, anonymous)
  const session = await firstValue(
    withTimeLimit(
      userAppTokenStartSession({
        id: appTokenId,
        tokenHash: sha256Hex(anonymous + appTokenHash),
        udid: assertPresence(currentDevice.udid),
        zs: anonymous,
      }),
    ),
  )
  const zs = session?.zs
  // The viewer has signed out or in meanwhile: keep that session, and end this one.
  if (!isSameViewer() || QeLConfig('zs') !== expired) {
    if (zs) firstValue(withTimeLimit(logoutOttUser(zs))).catch(() => {})
    return QeLConfig('zs')
  }
  if (!zs) return undefined
  qelUpdateConfig({ zs })
  setCacheValue('zs', zs, KEPT_MS)
  store.toggleAnonymous(false)
  store.setZs(zs)
  store.sendLoginEvent(undefined, true)
  void refreshUser()
  return zs
}
