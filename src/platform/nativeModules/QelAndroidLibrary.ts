/*
 * Binds the general Android native module to the callback signatures of AndroidLibrary. Methods
 * with an answer return promises on the native side and pass through callBack; the others are
 * forwarded with their arguments unchanged.
 */
import { requireOptionalNativeModule } from 'expo'
import type { AndroidLibrary, NativeForm } from './androidLibraries'
import { callBack } from './callBack'

/**
 * Reads isLauncher once, when the module loads, so it stays fixed afterwards. Answers such as the
 * installed applications remain JSON strings, which the caller has to parse.
 */
const bind = (native: NativeForm<AndroidLibrary>): AndroidLibrary => ({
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

/**
 * Null where the build has no such module, which leaves the exported library undefined.
 */
const native = requireOptionalNativeModule<NativeForm<AndroidLibrary>>('QelAndroidLibrary')

/** Absent on Apple devices. */
export const QelAndroidLibrary: AndroidLibrary | undefined = native ? bind(native) : undefined
