import { stores } from '../container'
import { collectedEvents } from '../foundation/analytics/pluginsMap'
import { CacheStorage } from '../foundation/cache/CacheStorage'
import { createMemoryStorage, type KeyValueStorage } from '../foundation/cache/KeyValueStorage'
import { localFlagClient } from '../foundation/flags/FeatureFlagClient'
import type { Flags } from '../foundation/flags/flags'
import { localFlags } from '../foundation/flags/localFlags'
import type { ApplicationParameters } from '../foundation/parameters/ApplicationParameters'
import { freshStores } from './freshStores'

export interface TestDevice {
  udid?: string
  macLan?: string
  flags?: Partial<Flags>
  platform?: string
  /** What the device remembers. By default it was never used. */
  storage?: KeyValueStorage
}

/** What a television would hand to `appStore.init`. */
export const testParameters = (
  endpoint: string,
  { udid = 'test-device', macLan, flags, platform = 'android', storage = createMemoryStorage() }: TestDevice = {},
): ApplicationParameters => ({
  udid,
  cacheService: new CacheStorage({ prefix: 'vordal', storage }),
  debugMenu: false,
  isOffline: false,
  useParentalPinStoreDepreciated: true,
  featureEnabledOptions: { ffClient: localFlagClient({ ...localFlags(endpoint), ...flags }) },
  dmsSetting: {
    endpoint,
    clientTag: 'test',
    applicationName: 'com.lumo.androidtv',
    clientVersion: '1',
    platform,
    partnerId: 3001,
  },
  deviceAttributes: { name: 'Test box', brandId: 337 },
  designParams: { epgScreenLength: 7, defaultSizeIndex: 1, imageScale: 2 },
  silentLoginParams: { macLan },
})

/** Boots the real application store with fresh stores. Read `stores` after this, never before. */
export const startTestApplication = async (endpoint: string, device: TestDevice = {}) => {
  const { storage = createMemoryStorage() } = device
  const start = () => freshStores().appStore.init(testParameters(endpoint, { ...device, storage }))
  collectedEvents.length = 0
  await start()

  return {
    /** Everything that the device would still know after a restart. */
    readStorage: () =>
      Object.fromEntries(
        storage.getAllKeys().map(key => [key.replace('vordal_', ''), JSON.parse(storage.getItem(key) ?? '{}').value]),
      ),
    /** Switches the device off and on again. */
    restart: start,
    /** As the analytics plugin has received them. */
    analyticsEvents: collectedEvents,
  }
}

/** Signs a demo account in with the form. */
export const signIn = (username = 'alex') => stores.loginStore.userLogin({ form: { username, password: 'demo' } })
