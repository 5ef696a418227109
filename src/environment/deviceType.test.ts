import { expect, it } from 'vitest'
import { getBrandId, getClientTag, getPlatform, getPlatformType } from './deviceType'

it.each([
  ['tv', 'ios', false, 'apple', [102, 'Apple TV', 'ios', 'appletv']],
  ['tv', 'android', false, 'google', [337, 'Android_TV_Box', 'android', 'androidtv']],
  ['tv', 'android', false, 'amazon', [325, undefined, 'android', 'androidtv']],
  ['tv', 'android', false, 'lge', [301, 'LG TV', 'android', 'androidtv']],
  ['tv', 'android', false, 'philips', [337, 'Android_TV_Box', 'android', 'androidtv']],
  ['tv', 'android', false, 'zte', [337, 'Android_TV_Box', 'android', 'androidtv']],
  ['tv', 'android', true, 'zte', [338, 'ZTE STB', 'stb', 'androidtv']],
  ['tv', 'android', true, 'aztec', [337, 'Android_TV_Box', 'stb', 'androidtv']],
  ['tv', 'android', true, 'ekt-box', [339, 'EKT_STB', 'stb', 'androidtv']],
  ['phone', 'android', false, 'huawei', [323, 'Huawei_phone', 'android', 'mobile']],
  ['phone', 'ios', false, 'apple', [1, 'iPhone', 'ios', 'mobile']],
  ['tablet', 'android', false, 'samsung', [31, 'AndroidTablet', 'android', 'mobile']],
] as const)('names a %s with %s (launcher: %s) of the brand %s', (kind, system, isLauncher, brand, names) => {
  const device = { kind, system, isLauncher, brand }
  const brandId = getBrandId(device)
  expect([brandId, getClientTag(brandId), getPlatform(device), getPlatformType(device)]).toEqual(names)
})
