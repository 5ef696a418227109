import { deviceProfile } from '@/platform/deviceProfile'
import type { DeviceProfile } from '@/platform/profile'

type Device = Pick<DeviceProfile, 'kind' | 'system' | 'isLauncher' | 'brand'>

const ANDROID_TV_BOX = 337

/** Parts of brand names with their ids; the first match counts. */
const BOX_BRANDS = { ekt: 339, smartlabs: 340 }
const STREAMER_BRANDS = { google: ANDROID_TV_BOX, amazon: 325 }
const TELEVISION_BRANDS = {
  samsung: 304,
  lg: 301,
  panasonic: 302,
  phillips: 321,
  sony: 303,
  toshiba: 300,
  tcl: 311,
  sharp: 310,
  changhong: 317,
  thomson: 316,
}

const CLIENT_TAGS: Record<number, string> = {
  1: 'iPhone',
  32: 'AndroidPhone',
  3: 'iPad',
  31: 'AndroidTablet',
  102: 'Apple TV',
  337: 'Android_TV_Box',
  338: 'ZTE STB',
  339: 'EKT_STB',
  340: 'NG_STB',
  304: 'Samsung TV',
  301: 'LG TV',
  302: 'Panasonic TV',
  321: 'Philips TV',
  303: 'Sony TV',
  300: 'Toshiba_STV',
  311: 'TCL_STV',
  310: 'Sharp_STV',
  317: 'Changhong_STV',
  316: 'Thomson_STV',
  23: 'PC_Mac_App',
  323: 'Huawei_phone',
  324: 'Huawei_tablet',
}

const findBrandId = (brand: string, ids: Record<string, number>) =>
  Object.entries(ids).find(([name]) => brand.includes(name))?.[1]

const findBoxId = (brand: string) => (brand === 'zte' || brand === 'brelo' ? 338 : findBrandId(brand, BOX_BRANDS))

/** The service's number for this kind of device. */
export const getBrandId = ({ kind, system, isLauncher, brand }: Device = deviceProfile): number => {
  if (system === 'ios') return { phone: 1, tablet: 3, tv: 102 }[kind]
  if (kind === 'phone') return brand.includes('huawei') ? 323 : 32
  if (kind === 'tablet') return brand.includes('huawei') ? 324 : 31
  return (
    findBrandId(brand, STREAMER_BRANDS) ??
    (isLauncher ? findBoxId(brand) : undefined) ??
    findBrandId(brand, TELEVISION_BRANDS) ??
    ANDROID_TV_BOX
  )
}

export const getClientTag = (brandId: number): string | undefined => CLIENT_TAGS[brandId]

export const getPlatform = ({ isLauncher, system }: Device = deviceProfile) => (isLauncher ? 'stb' : system)

export const getPlatformType = ({ kind, system }: Device = deviceProfile) => {
  if (kind !== 'tv') return 'mobile'
  return system === 'ios' ? 'appletv' : 'androidtv'
}
