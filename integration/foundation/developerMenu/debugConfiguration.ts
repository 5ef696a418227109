import type { CacheService } from '../cache/CacheService'
import { FAKE_TTL, LS_KEY_DEBUG } from '../cache/cacheKeys'
import { getCacheValue, vordalGetLocalCache } from '../cache/localCache'

/** The environment that a tester chose; it takes effect at the next start. */
export interface DebugConfiguration {
  applicationName: string
  endpoint: string
  partnerId: number
}

/** Puts the chosen environment over the application's own settings, in place. */
export const mergeConfigs = async ({ dmsSetting }: { dmsSetting: Partial<DebugConfiguration> }) => {
  Object.assign(
    dmsSetting,
    await getCacheValue<DebugConfiguration>(LS_KEY_DEBUG, { applicationName: '', endpoint: '', partnerId: 0 }),
  )
}

export const clearDebugDataStorage = (cacheService: CacheService) => cacheService.removeItem(LS_KEY_DEBUG)

/** What is cached belongs to the environment before: all of it goes. */
export const setSwitchEnvParamsToStorage = async (configuration: DebugConfiguration) => {
  const cache = vordalGetLocalCache()
  await cache.clear()
  await cache.setItem(LS_KEY_DEBUG, configuration, FAKE_TTL)
}
