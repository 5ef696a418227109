import type { RevudaOTTUser } from '../../../service-client'
import { stores } from '../../container'
import { qelUpdateConfig } from '../../foundation/client/QeLConfig'
import { HouseholdDeviceGetErrorCodeEnum } from '../../foundation/constants/errorCodes'
import { codeOf } from '../../foundation/errors/codeOf'
import { HouseholdMigrationErrorMessage } from '../../foundation/errors/QelError'
import { areRecordingsOn } from '../user/UserStore'
import { appTokenAdd } from './appToken'
import type { LoginStore } from './LoginStore'

/** Registers the device if the household doesn't know it. Other failures are ignored: the next start asks again. */
const findDevice = async () => {
  const { deviceStore } = stores
  try {
    await deviceStore.loadHouseholdDevice()
  } catch (error) {
    if (codeOf(error) === HouseholdDeviceGetErrorCodeEnum.DeviceNotExists) await deviceStore.addDevice()
  }
}

/** The boot loads all of this itself after a sign-in of its own. */
const reloadLists = (isOtherLanguage: boolean) => {
  const { appStore, dmsStore, transactionStore, favoriteRepository, linearRepository } = stores
  return Promise.all([
    transactionStore.loadMainSubscriptions(),
    favoriteRepository.getFavoritesList(),
    linearRepository.init(dmsStore.dms?.mediaTypes.Linear),
    appStore.reloadCategoryTree(!isOtherLanguage),
  ])
}

const loadViewer = async (store: LoginStore, isCurrent: () => boolean, user?: RevudaOTTUser) => {
  const { appStore, userStore, localizationStore, recordRepository } = stores
  const isOtherLanguage = localizationStore.checkLoginLanguage() ?? false
  await userStore.loadUserData(user, { withRecordingSpace: false })
  await userStore.updateLaunchdarklyUser()
  await store.checkMigrationStatus()
  if (!isCurrent()) return
  if (store.isUserMigrationBlock) throw new Error(HouseholdMigrationErrorMessage)
  if (isOtherLanguage && !appStore.isBooting) await localizationStore.init()
  if (!isCurrent()) return

  await Promise.all([
    appStore.loadUserChannelStats(),
    !appStore.isBooting && reloadLists(isOtherLanguage),
    findDevice(),
    areRecordingsOn() && recordRepository.getAvailableSpace(),
  ])
}

export const postLogin = async (store: LoginStore, zs: string, accessToken: string, user?: RevudaOTTUser) => {
  const formerZs = store.zs
  const isCurrent = store.beginPostLogin(zs, accessToken)
  qelUpdateConfig({ zs })
  try {
    const appToken = await appTokenAdd().catch(error => {
      if (isCurrent()) store.restorePreviousSession(formerZs)
      throw error
    })
    // After a sign-out the credentials must not be stored, or the next start would restore the session.
    if (!isCurrent()) return
    const { jwt, refreshToken } = store.jwtToken ?? {}
    store.setCredentials(zs, appToken?.id ?? '', appToken?.token ?? '', jwt, refreshToken)
    store.toggleAnonymous(false)
    await loadViewer(store, isCurrent, user)
  } finally {
    if (isCurrent()) store.setPostLoginProcessing(false)
  }
}
