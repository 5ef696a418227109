import { requireOptionalNativeModule } from 'expo'
import type { AndroidLibrary } from './androidLibraries'
import { callBack } from './callBack'

interface NativeLibrary {
  isLauncher: boolean
  enableJsHorizontalKeyEvent(): void
  disableJsHorizontalKeyEvent(): void
  enableJsVerticalKeyEvent(): void
  disableJsVerticalKeyEvent(): void
  setDisabledNativeEventKeys(keyCodes: number[]): void
  resetDisabledNativeEventKeys(): void
  getInstalledApps(): Promise<string>
  getHighFrequencyHeartbeatData(): Promise<string>
  getLowFrequencyHeartbeatData(): Promise<string>
  hardAppRestart(): void
  openApp(packageName: string, activityName: string): void
}

const bind = (native: NativeLibrary): AndroidLibrary => ({
  isLauncher: native.isLauncher,
  enableJsHorizontalKeyEvent: () => native.enableJsHorizontalKeyEvent(),
  disableJsHorizontalKeyEvent: () => native.disableJsHorizontalKeyEvent(),
  enableJsVerticalKeyEvent: () => native.enableJsVerticalKeyEvent(),
  disableJsVerticalKeyEvent: () => native.disableJsVerticalKeyEvent(),
  setDisabledNativeEventKeys: keyCodes => native.setDisabledNativeEventKeys(keyCodes),
  resetDisabledNativeEventKeys: () => native.resetDisabledNativeEventKeys(),
  getInstalledApps: (onError, onSuccess) => callBack(native.getInstalledApps(), onError, onSuccess),
  getHighFrequencyHeartbeatData: (onError, onSuccess) =>
    callBack(native.getHighFrequencyHeartbeatData(), onError, onSuccess),
  getLowFrequencyHeartbeatData: (onError, onSuccess) =>
    callBack(native.getLowFrequencyHeartbeatData(), onError, onSuccess),
  hardAppRestart: () => native.hardAppRestart(),
  openApp: (packageName, activityName) => native.openApp(packageName, activityName),
})

const native = requireOptionalNativeModule<NativeLibrary>('QelAndroidLibrary')

/** Absent on Apple devices. */
export const QelAndroidLibrary: AndroidLibrary | undefined = native ? bind(native) : undefined
