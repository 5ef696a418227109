/*
 * Gives the launcher build its additional native functions in the callback form that
 * AndroidLauncherLibrary declares. On load it asks the general Android library whether this is a
 * launcher, and only then looks up the second native module. Questions go out as promises, which
 * callBack turns into the caller's error and success callbacks, while commands pass straight
 * through.
 */
import { requireOptionalNativeModule } from 'expo'
import type { AndroidLauncherLibrary, LauncherEvents, NativeForm } from './androidLibraries'
import { callBack } from './callBack'
import { QelAndroidLibrary } from './QelAndroidLibrary'

/**
 * NativeForm would keep the application's addListener, which returns a function. The native one
 * returns an object with remove, so it is declared separately.
 */
interface NativeLauncherLibrary extends Omit<NativeForm<AndroidLauncherLibrary>, 'addListener'> {
  addListener<Name extends keyof LauncherEvents>(
    event: Name,
    listener: (payload: LauncherEvents[Name]) => void,
  ): { remove(): void }
}

const bind = (native: NativeLauncherLibrary): AndroidLauncherLibrary => ({
  registerAppsUpdate: () => native.registerAppsUpdate(),
  registerNotificationsUpdate: () => native.registerNotificationsUpdate(),
  getBootCompleted: (onError, onSuccess) => callBack(native.getBootCompleted(), onError, onSuccess),
  openSettings: () => native.openSettings(),
  showNotificationPanel: () => native.showNotificationPanel(),
  getCategoryApps: (onError, onSuccess) => callBack(native.getCategoryApps(), onError, onSuccess),
  getCategoryGamesApps: (onError, onSuccess) => callBack(native.getCategoryGamesApps(), onError, onSuccess),
  channelSearch: (packagePhrase, searchPhrase, onError, onSuccess) =>
    callBack(native.channelSearch(packagePhrase, searchPhrase), onError, onSuccess),
  channelOpenItem: intentUri => native.channelOpenItem(intentUri),
  getNotificationsList: (onError, onSuccess) => callBack(native.getNotificationsList(), onError, onSuccess),
  checkNotificationPermission: (onError, onSuccess) =>
    callBack(native.checkNotificationPermission(), onError, onSuccess),
  areNotificationsEnabled: (onError, onSuccess) => callBack(native.areNotificationsEnabled(), onError, onSuccess),
  checkEPG: (onError, onSuccess) => callBack(native.checkEPG(), onError, onSuccess),
  checkPrivilegedPhoneState: (onError, onSuccess) => callBack(native.checkPrivilegedPhoneState(), onError, onSuccess),
  // Turns the native subscription object into the plain function that callers expect; calling it
  // ends this one subscription.
  addListener: (event, listener) => {
    const subscription = native.addListener(event, listener)
    return () => subscription.remove()
  },
})

/**
 * Without the general library, as on Apple devices, the condition fails and the launcher module
 * isn't even looked up.
 */
const native = QelAndroidLibrary?.isLauncher
  ? requireOptionalNativeModule<NativeLauncherLibrary>('QelAndroidLauncherLibrary')
  : null

/** Present on the launcher build only. */
export const QelAndroidLauncherLibrary: AndroidLauncherLibrary | undefined = native ? bind(native) : undefined
