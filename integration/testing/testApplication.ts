import { runInAction } from 'mobx'
import { createRenewZsMiddleware } from '../account/session/createRenewZsMiddleware'
import { stores } from '../container'
import { firstValue } from '../foundation/client/firstValue'
import { qelSetConfig, qelUpdateConfig } from '../foundation/client/QeLConfig'
import { addMiddleware } from '../foundation/client/revudaClient'
import { getDms } from '../foundation/dms/getDms'
import { qelSetDMS } from '../foundation/dms/QeLDms'
import { assertPresence } from '../foundation/errors/assertPresence'
import { authParameters } from '../foundation/flags/authParameters'
import { type FlagValues, localFlagClient } from '../foundation/flags/FeatureFlagClient'
import { featureEnabler } from '../foundation/flags/featureEnabler'
import { localFlags } from '../foundation/flags/localFlags'
import { installEmptyCache } from './emptyCache'
import { freshStores } from './freshStores'

export interface TestDevice {
  udid?: string
  macLan?: string
  flags?: FlagValues
  platform?: string
}

/** What a boot does for the session. */
const bootSession = async () => {
  const { loginStore, userStore } = stores
  await userStore.setupUser()
  await userStore.initBitrate()
  await userStore.initDataSavingMode()
  loginStore.setPostLoginProcessing(false)
}

const analyticsEvents: object[] = []

/** As much of the application store as the session asks for. */
class TestAppStore {
  qelAnalytics = {
    hasUser: false,
    reset() {},
    send: (event: object) => void analyticsEvents.push(event),
  }
  clearAllCache = async () => {}
  loadUserChannelStats = async () => {}
  reloadCategoryTree = async () => {}
  clearApplicationRoute() {}
  rebootApp = bootSession
}
freshStores({ appStore: TestAppStore } as never)

let removeMiddleware = () => {}

/** An application without screens on a device that was never used. */
export const startTestApplication = async (
  endpoint: string,
  { udid = 'test-device', macLan, flags, platform = 'android' }: TestDevice = {},
) => {
  const storage = installEmptyCache()
  analyticsEvents.length = 0

  const dmsSetting = {
    endpoint,
    clientTag: 'test',
    applicationName: 'com.lumo.androidtv',
    clientVersion: '1',
    platform,
    partnerId: 3001,
  }
  qelSetConfig({ endpointUrl: endpoint, clientTag: 'test', isDebug: true, requestTimeout: 500 })
  const dms = assertPresence(await firstValue(getDms({ ...dmsSetting, udid })))
  qelSetDMS(dms)
  featureEnabler.setup({ apiKeys: {}, data: {} }, localFlagClient({ ...localFlags(endpoint), ...flags }))
  await featureEnabler.init({})
  qelUpdateConfig(authParameters())

  runInAction(() => {
    stores.dmsStore.dms = dms
    stores.appParamsStore.params = {
      udid,
      dmsSetting,
      deviceAttributes: { name: 'Test box', brandId: 337 },
      silentLoginParams: { macLan },
    }
    stores.loginStore.isSilentLogin = false
  })
  stores.deviceStore.isDeviceRefused = false
  stores.errorStore.clearAllApiError()
  removeMiddleware()
  removeMiddleware = addMiddleware(createRenewZsMiddleware(stores.loginStore))
  await bootSession()

  return {
    /** Everything that the device would still know after a restart. */
    readStorage: () =>
      Object.fromEntries(
        storage.getAllKeys().map(key => [key.replace('vordal_', ''), JSON.parse(storage.getItem(key) ?? '{}').value]),
      ),
    /** Switches the device off and on again. */
    restart: async () => {
      qelUpdateConfig({ zs: undefined })
      stores.loginStore.resetStore()
      await bootSession()
    },
    analyticsEvents,
  }
}
