import type { DeviceKind, DeviceProfile, ScreenSize } from './profile'

const TELEVISION_SHAPE = 16 / 9

/** The largest phone and tablet that a wider browser window shows. */
const LARGEST_SCREEN = {
  phone: { width: 430, height: 932 },
  tablet: { width: 1366, height: 1024 },
}

/** The usual orientation, however the device is held while the page loads. `page.web.ts` turns the page. */
const turnWindow = (kind: 'phone' | 'tablet', { width, height }: ScreenSize): ScreenSize => {
  // The height tells a phone in landscape from a desktop window.
  const isTurned = kind === 'phone' ? height <= LARGEST_SCREEN.phone.width && width > height : width < height
  return isTurned ? { width: height, height: width } : { width, height }
}

/** The part of a browser window that plays the device's screen. */
const fitScreen = (kind: DeviceKind, window: ScreenSize): ScreenSize => {
  if (kind === 'tv') {
    const height = Math.min(window.height, window.width / TELEVISION_SHAPE)
    return { width: Math.round(height * TELEVISION_SHAPE), height: Math.round(height) }
  }
  const largest = LARGEST_SCREEN[kind]
  const { width, height } = turnWindow(kind, window)
  return { width: Math.min(width, largest.width), height: Math.min(height, largest.height) }
}

const isDeviceKind = (value: string | null): value is DeviceKind =>
  value === 'tv' || value === 'tablet' || value === 'phone'

/**
 * The address chooses the device: `?device=tv|tablet|phone`, `os=android|ios`, `launcher=1`, `emulator=1`.
 * Without a choice it is an Android television.
 */
export const readBrowserProfile = (search: string, window: ScreenSize): DeviceProfile => {
  const choice = new URLSearchParams(search)
  const isLauncher = choice.get('launcher') === '1'
  const asked = choice.get('device')
  const kind = !isLauncher && isDeviceKind(asked) ? asked : 'tv'
  const isApple = !isLauncher && choice.get('os') === 'ios'
  const screen = fitScreen(kind, window)
  return {
    kind,
    system: isApple ? 'ios' : 'android',
    isLauncher,
    isEmulator: choice.get('emulator') === '1',
    screen,
    safeArea: { top: 0, bottom: 0 },
    isLandscape: screen.width > screen.height,
    brand: isApple ? 'apple' : 'google',
    osVersion: isApple ? '18' : '14',
  }
}
