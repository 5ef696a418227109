import type { CacheService } from '../cache/CacheService'
import type { DmsParameters } from '../dms/getDms'
import type { FeatureFlagClient } from '../flags/FeatureFlagClient'

/** What the application tells the integration layer when it starts: where the service is, and on what it runs. */
export interface ApplicationParameters {
  /** The device's unique id. On an operator's box it is the MAC address: never log it as it is. */
  udid?: string
  cacheService: CacheService
  /** A developer's build. */
  debugMenu: boolean
  isOffline: boolean
  /** Which of the two PIN stores the application uses. */
  useParentalPinStoreDepreciated: boolean
  /** Name and version of the application. */
  release?: string
  /** Without it all flags keep their defaults. */
  featureEnabledOptions?: { ffClient: FeatureFlagClient }
  /** Without `udid`, which is a top-level parameter. */
  dmsSetting: Omit<DmsParameters, 'udid'> & { endpoint: string; clientTag: string }
  deviceAttributes: {
    name?: string
    brandId?: number
    firmware?: string
    osVersion?: string
    osName?: string
    deviceManufacturer?: string
    deviceModel?: string
  }
  designParams: {
    /** Channel rows on the guide's first screen. */
    epgScreenLength: number
    defaultSizeIndex: number
    imageScale: number
    epgMini?: boolean
  }
  /** The identifiers by which an operator recognises its boxes. Each value can sign the device in: never log one. */
  silentLoginParams?: SilentLoginParameters
  /** Translations from the translation service's export instead of the operator's dictionaries. */
  poEditor?: { poEditorToken?: string; projectId?: string; exportProjectPoeditorAPI?: string; proxy?: string }
}

export interface SilentLoginParameters {
  serialNumber?: string
  ip?: string
  macLan?: string
  macWiFi?: string
  UDID?: string
  WEBSLID?: string
}
