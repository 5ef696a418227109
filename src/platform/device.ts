/*
 * Spreads the device profile into constants and adds helpers built on it. The profile is taken
 * once, when its module loads, so the kind, system, sizes and insets exported here stay fixed for
 * the whole run, while the mobile dimension functions ask the page module at each call. The serial
 * number and network addresses come asynchronously from `deviceIdentity`, and an unavailable one
 * resolves to undefined.
 */
import { deviceProfile } from './deviceProfile'
import { deviceIdentity } from './identity/identity'
import { getScreenSize, useScreenSize } from './page'
import type { ScreenSize } from './profile'

const { kind, system, screen, safeArea } = deviceProfile

export const isTV = kind === 'tv'
export const isTablet = kind === 'tablet'
export const isPhone = kind === 'phone'
/**
 * True for tablets as well as phones.
 */
export const isMobile = !isTV

export const isAndroid = system === 'android'
/** Apple TV included. */
export const isIOS = system === 'ios'
export const isAndroidTV = isTV && isAndroid
export const isTVOS = isTV && isIOS

export const isLauncher = (): boolean => deviceProfile.isLauncher
export const isEmulator = deviceProfile.isEmulator
export const isLandscapeOrientation = deviceProfile.isLandscape

export const SCREEN_WIDTH_TV = screen.width
export const SCREEN_HEIGHT_TV = screen.height
export const SCREEN_WIDTH_MOBILE = screen.width
export const SCREEN_HEIGHT_MOBILE = screen.height
export const safeAreaTop = safeArea.top
export const safeAreaBottom = safeArea.bottom

export const deviceBrand = deviceProfile.brand
export const osVersion = deviceProfile.osVersion

const DESIGN_HEIGHT_TV = 1080
/**
 * A television screen 720 units high gives 720 / 1080, so `dip(90)` is 60. On phones and tablets
 * the scale is 1.
 */
const designScale = isTV ? SCREEN_HEIGHT_TV / DESIGN_HEIGHT_TV : 1

/** A length on the 1920 × 1080 design grid of the television screens, in layout units. */
export const dip = (length: number): number => length * designScale

/**
 * The caller evaluates all three values before one is picked, so they should be cheap and free of
 * side effects.
 */
export const deviceSelect = <TV, Tablet, Phone>(choices: {
  tv: TV
  tablet: Tablet
  phone: Phone
}): TV | Tablet | Phone => choices[kind]

export const useMobileScreenDimensions = (): ScreenSize => useScreenSize()
export const getMobileScreenDimensions = (): ScreenSize => getScreenSize()

export const getSerialNumber = (): Promise<string | undefined> => deviceIdentity.readSerialNumber()

export const getIpAddressLan = async (): Promise<string | undefined> =>
  (await deviceIdentity.readNetworkAddresses()).lan?.ip

export const getIpAddressWifi = async (): Promise<string | undefined> =>
  (await deviceIdentity.readNetworkAddresses()).wifi?.ip

export const getMacAddressLan = async (): Promise<string | undefined> =>
  (await deviceIdentity.readNetworkAddresses()).lan?.mac

/** Falls back to the wireless address on a box without a wired network. */
export const getLauncherMacAddress = async (): Promise<string | undefined> => {
  // Leaves before the addresses are read, so other devices don't pay for the lookup.
  if (!isLauncher()) return undefined
  const { lan, wifi } = await deviceIdentity.readNetworkAddresses()
  return lan?.mac ?? wifi?.mac
}

export { macAddressFormat } from './identity/macAddress'
