import { setEpgHoursPartial, setEpgLimitCache } from '../../catalogue/caches/epgCache'
import { setEnableDebugNetwork } from '../../foundation/client/debugNetwork'
import { DebugMenuStore } from '../../foundation/developerMenu/DebugMenuStore'
import type { DmsRecord } from '../../foundation/dms/toDmsRecord'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import type { ApplicationParameters } from '../../foundation/parameters/ApplicationParameters'
import { HeroRailStoreV2 } from '../../pages/rails/HeroRailStoreV2'
import { EpgStore } from '../../viewing/guide/EpgStore'

/** The version of the integration layer, as the feature-flag service is told. */
export const vordalVersion = '1.14.0'

const loadFlags = async (params: ApplicationParameters, dms: DmsRecord) => {
  const { udid: key, release, dmsSetting, deviceAttributes, featureEnabledOptions } = params
  if (!dms.launchDarkly || !featureEnabledOptions) return
  const { applicationName, clientTag, clientVersion, partnerId, platform } = dmsSetting
  const custom = {
    applicationName,
    clientTag,
    clientVersion,
    deviceBrand: String(deviceAttributes.brandId ?? ''),
    partnerId: String(partnerId),
    release,
    vordalVersion,
  }
  featureEnabler.setup({ apiKeys: dms.launchDarkly, data: { key, custom } }, featureEnabledOptions.ffClient)
  await featureEnabler.init({
    key,
    name: 'anonymous',
    anonymous: true,
    custom: {
      ...custom,
      consumerEmail: '',
      platform,
      deviceFamily: String(dms.deviceFamilyId ?? ''),
      firmware: deviceAttributes.firmware,
      release: release ?? '',
      osVersion: deviceAttributes.osVersion ?? '',
    },
  })
}

/** Loads the flags for this device as an anonymous user, and applies those that tune the layer. */
export const setupFlags = async (params: ApplicationParameters, dms: DmsRecord) => {
  await loadFlags(params, dms)
  const hours = featureEnabler.variation('EPG_HOURS_DOWNLOAD')
  EpgStore.hoursDownload = hours
  setEpgHoursPartial(hours)
  setEnableDebugNetwork(featureEnabler.variation('DEBUG_NETWORK'))
  setEpgLimitCache(featureEnabler.variation('epgCacheChannelPerDay'))
  DebugMenuStore.isForceDebug = params.debugMenu
  HeroRailStoreV2.PERFORMANCE_LAST_WATCHED = featureEnabler.variation('PERFORMANCE_LAST_WATCHED')
}
