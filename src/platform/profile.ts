export type DeviceKind = 'tv' | 'tablet' | 'phone'

export interface ScreenSize {
  width: number
  height: number
}

/** What the program runs on, fixed when it loads. */
export interface DeviceProfile {
  kind: DeviceKind
  system: 'android' | 'ios'
  /** The build that is the home screen of an operator's set-top box. */
  isLauncher: boolean
  isEmulator: boolean
  /** Layout units, in the orientation that the program is locked to. */
  screen: ScreenSize
  safeArea: { top: number; bottom: number }
  isLandscape: boolean
  brand: string
  osVersion: string
}
