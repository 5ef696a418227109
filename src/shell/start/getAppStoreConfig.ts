import type { ApplicationParameters, SilentLoginParameters } from '@integration'
import { config } from '@/config/config'
import { getBrandId, getClientTag, getPlatform } from '@/environment/deviceType'
import { getApplicationName, getCurrentEnvironmentParams } from '@/environment/environment'
import { getBoxMacAddress } from '@/environment/getDeviceUdid'
import { cacheService } from '@/platform/cacheService'
import { getIpAddressLan, getSerialNumber, macAddressFormat, osVersion } from '@/platform/device'
import { deviceIdentity } from '@/platform/identity/identity'
import { noop } from '@/utils/noop'
import { flagClient } from '../flags/flagClient'

/** A value that the device can't read is left out. */
const readSilentLoginParams = async (udid: string | undefined): Promise<SilentLoginParameters> => {
  const reads = [getSerialNumber(), getIpAddressLan(), getBoxMacAddress()]
  const [serialNumber, ip, macLan] = await Promise.all(reads.map(read => read.catch(noop)))
  const macWiFi = deviceIdentity.macAddress
  return {
    ...(serialNumber && { serialNumber }),
    ...(ip && { ip }),
    ...(macLan && { macLan: macAddressFormat(macLan) }),
    ...(macWiFi && { macWiFi: macAddressFormat(macWiFi) }),
    ...(udid && { UDID: udid }),
  }
}

/** Tells the integration layer where the service is and on what it runs. */
export const getAppStoreConfig = async ({ udid }: { udid: string | undefined }): Promise<ApplicationParameters> => {
  const { partnerId, endpoint, name } = getCurrentEnvironmentParams()
  const brandId = getBrandId()
  return {
    debugMenu: !config.IS_PRODUCTION,
    isOffline: false,
    useParentalPinStoreDepreciated: true,
    cacheService,
    release: `${name}@${config.APP_VERSION}`,
    udid,
    featureEnabledOptions: { ffClient: flagClient },
    dmsSetting: {
      clientTag: `${config.APP_VERSION}-${getClientTag(brandId) ?? ''}`,
      endpoint,
      applicationName: getApplicationName(),
      clientVersion: config.APP_VERSION,
      platform: getPlatform(),
      tag: '',
      partnerId,
    },
    deviceAttributes: {
      name: deviceIdentity.name,
      brandId,
      firmware: deviceIdentity.fingerprint,
      osVersion,
      osName: deviceIdentity.osName,
      deviceManufacturer: deviceIdentity.manufacturer,
      deviceModel: deviceIdentity.model,
    },
    designParams: { epgScreenLength: 7, defaultSizeIndex: 1, imageScale: 2 },
    silentLoginParams: await readSilentLoginParams(udid),
  }
}
