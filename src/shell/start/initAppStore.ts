import { appStore, MASK } from '@integration'
import { runInAction } from 'mobx'
import { config } from '@/config/config'
import { getDeviceUdid } from '@/environment/getDeviceUdid'
import { logger } from '@/logging/logger'
import { cacheService } from '@/platform/cacheService'
import { AppStoreState } from '@/stores/AppStoreState'
import { runState } from '@/stores/runState'
import { restoreButtonColors } from '@/ui/theme/lastButtonColors'
import { prettify } from '@/utils/safeStringify'
import { connectivityCheckWithRetry } from './connectivityCheckWithRetry'
import { getAppStoreConfig } from './getAppStoreConfig'

/** Boots the integration layer. Resolves with the session token. */
export const initAppStore = async (): Promise<string | undefined> => {
  if (config.ZS) cacheService.setItem('zs', config.ZS)
  const udid = await getDeviceUdid()
  cacheService.setItem('udid', udid)

  const params = await getAppStoreConfig({ udid })
  const { debugMenu, release, dmsSetting, deviceAttributes, designParams } = params
  // The device's ids can sign it in.
  const logged = { debugMenu, release, dmsSetting, deviceAttributes, designParams, udid: MASK, silentLoginParams: MASK }
  logger.log(`appStoreConfig ${prettify(logged)}`, { category: 'APP_INITIALISATION' })

  restoreButtonColors()
  await appStore.restoreTexts(cacheService)
  await connectivityCheckWithRetry()
  runInAction(() => {
    runState.appStoreState = AppStoreState.INITIALIZING
  })
  return appStore.init(params)
}
