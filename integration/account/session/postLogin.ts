import type { RevudaOTTUser } from '../../../service-client'
import { stores } from '../../container'
import { qelUpdateConfig } from '../../foundation/client/QeLConfig'
import { HouseholdDeviceGetErrorCodeEnum } from '../../foundation/constants/errorCodes'
import { codeOf } from '../../foundation/errors/codeOf'
import { HouseholdMigrationErrorMessage } from '../../foundation/errors/QelError'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { laterStore } from '../../laterStores'
import { appTokenAdd } from './appToken'
import type { LoginStore } from './LoginStore'

/** Only a device that the household doesn't know needs anything; the rest can wait for the next start. */
const findDevice = async () => {
  const { deviceStore } = stores
  try {
    await deviceStore.loadHouseholdDevice()
  } catch (error) {
    if (codeOf(error) === HouseholdDeviceGetErrorCodeEnum.DeviceNotExists) await deviceStore.addDevice()
  }
}

const loadViewer = async (store: LoginStore, isCurrent: () => boolean, user?: RevudaOTTUser) => {
  const { userStore, dmsStore } = stores
  const localizationStore = laterStore('localizationStore')
  const isOtherLanguage = localizationStore?.checkLoginLanguage() ?? false
  await userStore.loadUserData(user)
  await userStore.updateLaunchdarklyUser()
  await store.checkMigrationStatus()
  if (!isCurrent()) return
  if (store.isUserMigrationBlock) throw new Error(HouseholdMigrationErrorMessage)
  if (isOtherLanguage) await localizationStore?.init()

  const appStore = laterStore('appStore')
  await Promise.all([
    appStore?.loadUserChannelStats(),
    laterStore('transactionStore')?.loadMainSubscriptions(),
    laterStore('favoriteRepository')?.getFavoritesList(),
    laterStore('linearRepository')?.init(dmsStore.dms?.mediaTypes.Linear),
    appStore?.reloadCategoryTree(!isOtherLanguage),
    findDevice(),
    featureEnabler.variation('FEATURE_nPVR', false) && laterStore('recordRepository')?.getAvailableSpace(),
  ])
}

export const postLogin = async (store: LoginStore, zs: string, accessToken: string, user?: RevudaOTTUser) => {
  const formerZs = store.zs
  const isCurrent = store.beginPostLogin(zs, accessToken)
  qelUpdateConfig({ zs })
  try {
    const appToken = await appTokenAdd().catch(error => {
      if (isCurrent()) store.resumeSession(formerZs)
      throw error
    })
    // Whoever has signed out meanwhile must not come back with the next start.
    if (!isCurrent()) return
    const { jwt, refreshToken } = store.jwtToken ?? {}
    store.setCredentials(zs, appToken?.id ?? '', appToken?.token ?? '', jwt, refreshToken)
    store.toggleAnonymous(false)
    await loadViewer(store, isCurrent, user)
  } finally {
    if (isCurrent()) store.setPostLoginProcessing(false)
  }
}
