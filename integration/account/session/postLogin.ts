import type { RevudaOTTUser } from '../../../service-client'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import { qelUpdateConfig } from '../../foundation/client/QeLConfig'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { HouseholdMigrationErrorMessage } from '../../foundation/errors/QelError'
import { insist } from '../../foundation/loads/insist'
import { appTokenAdd } from './appToken'
import type { LoginStore } from './LoginStore'
import { getUser } from './ottUser'
import { loadViewerData } from './viewerData'

/** The boot loads all of this itself after a sign-in of its own. */
const reloadLists = (isOtherLanguage: boolean) => {
  const { appStore, missingLoads } = stores
  // Only the first try rebuilds the pages from the tree at hand: later ones would do so under the viewer.
  let hasPages = false
  const loadPages = () => {
    const load = hasPages ? appStore.reloadTree : appStore.reloadPages
    hasPages = true
    return load.call(appStore, !isOtherLanguage)
  }
  return Promise.all([
    loadViewerData('subscriptions'),
    loadViewerData('favourites'),
    loadViewerData('channels'),
    missingLoads.keep('pages', loadPages),
  ])
}

const fetchViewer = async () => assertPresence(await firstValue(getUser()))

/** Nobody is signed in before their settings are there: without them nothing would be locked. */
const openSession = async (isCurrent: () => boolean, given?: RevudaOTTUser) => {
  const [appToken, user] = await Promise.all([
    insist(appTokenAdd, isCurrent),
    given?.dynamicData ? given : insist(fetchViewer, isCurrent),
  ])
  if (isCurrent()) await stores.userStore.loadUserData(user, { withRecordingSpace: false })
  return appToken
}

const loadLists = async (store: LoginStore, isCurrent: () => boolean, isOtherLanguage: boolean) => {
  const { appStore, userStore, localizationStore, missingLoads } = stores
  await userStore.updateLaunchdarklyUser()
  await store.checkMigrationStatus()
  if (!isCurrent()) return
  if (store.isUserMigrationBlock) throw new Error(HouseholdMigrationErrorMessage)
  if (isOtherLanguage && !appStore.isBooting) {
    // The channels and pages that are there by then are in the other language.
    await missingLoads.keep(
      'language',
      () => insist(() => localizationStore.init()),
      () => reloadLists(true),
    )
  }
  if (!isCurrent()) return

  // The viewer is signed in by now: what fails to load comes later.
  await Promise.all([
    loadViewerData('channel statistics'),
    !appStore.isBooting && reloadLists(isOtherLanguage),
    loadViewerData('new device'),
    loadViewerData('recording space'),
  ])
}

export const postLogin = async (store: LoginStore, zs: string, accessToken: string, user?: RevudaOTTUser) => {
  const formerZs = store.zs
  const isCurrent = store.beginPostLogin(zs, accessToken)
  qelUpdateConfig({ zs })
  try {
    // Of the viewer who was there before.
    const isOtherLanguage = stores.localizationStore.checkLoginLanguage() ?? false
    const appToken = await openSession(isCurrent, user).catch(error => {
      if (isCurrent()) store.restorePreviousSession(formerZs)
      throw error
    })
    // After a sign-out the credentials must not be stored, or the next start would restore the session.
    if (!isCurrent()) return
    const { jwt, refreshToken } = store.jwtToken ?? {}
    store.setCredentials(zs, appToken?.id ?? '', appToken?.token ?? '', jwt, refreshToken)
    store.toggleAnonymous(false)
    await loadLists(store, isCurrent, isOtherLanguage)
  } finally {
    if (isCurrent()) store.setPostLoginProcessing(false)
  }
}
