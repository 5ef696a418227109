/*
 * Takes one snapshot of the device as the module loads. The kind is settled first, because the
 * window size is then turned to the orientation that this kind is locked to. Missing native values
 * become false, zero or an empty string.
 */
import * as Device from 'expo-device'
import { Dimensions, Platform } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'
import { QelAndroidLibrary } from './nativeModules/QelAndroidLibrary'
import type { DeviceKind, DeviceProfile, ScreenSize } from './profile'

const readKind = (): DeviceKind => {
  if (Platform.isTV) return 'tv'
  return Device.deviceType === Device.DeviceType.TABLET ? 'tablet' : 'phone'
}

/** Phones are locked to portrait and tablets to landscape only after the sizes have been taken. */
const asLocked = (kind: DeviceKind, { width, height }: ScreenSize): ScreenSize => {
  // A tablet started upright at 800 × 1280 is reported as 1280 × 800, and a phone started sideways
  // at 800 × 360 as 360 × 800.
  const [short, long] = width < height ? [width, height] : [height, width]
  return kind === 'phone' ? { width: short, height: long } : { width: long, height: short }
}

const readProfile = (): DeviceProfile => {
  const kind = readKind()
  const window = Dimensions.get('window')
  const insets = initialWindowMetrics?.insets
  return {
    kind,
    system: Platform.OS === 'ios' ? 'ios' : 'android',
    isLauncher: QelAndroidLibrary?.isLauncher ?? false,
    isEmulator: !Device.isDevice,
    screen: asLocked(kind, window),
    safeArea: { top: insets?.top ?? 0, bottom: insets?.bottom ?? 0 },
    isLandscape: window.width > window.height,
    brand: (Device.brand ?? '').toLowerCase(),
    osVersion: Device.osVersion ?? '',
  }
}

export const deviceProfile = readProfile()
