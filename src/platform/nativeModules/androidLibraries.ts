export type ErrorCallback = (message: string) => void
export type SuccessCallback<T> = (value: T) => void

/** A library's native signature: methods that take a pair of callbacks return a promise there. */
export type NativeForm<Library> = {
  [Name in keyof Library]: Library[Name] extends (...args: infer Args) => void
    ? Args extends [...infer Given, ErrorCallback, SuccessCallback<infer Answer>]
      ? (...args: Given) => Promise<Answer>
      : Library[Name]
    : Library[Name]
}

export interface InstalledApplication {
  packageName: string
  activityName: string
  label: string
  /** A Base64 PNG, without the `data:` prefix; empty for an application without a picture. */
  icon: string
}

/** The native module of every Android build. Lists and records are returned as JSON strings. */
export interface AndroidLibrary {
  /** Whether this build is the home screen of an operator's set-top box. */
  readonly isLauncher: boolean
  /**
   * Left and right then reach only the key service and no longer move the platform's focus. The key service receives
   * them either way.
   */
  enableJsHorizontalKeyEvent(): void
  disableJsHorizontalKeyEvent(): void
  /** The same for up and down. */
  enableJsVerticalKeyEvent(): void
  disableJsVerticalKeyEvent(): void
  /** The same for single keys, by their Android key codes. */
  setDisabledNativeEventKeys(keyCodes: number[]): void
  resetDisabledNativeEventKeys(): void
  getInstalledApps(onError: ErrorCallback, onSuccess: SuccessCallback<string>): void
  getHighFrequencyHeartbeatData(onError: ErrorCallback, onSuccess: SuccessCallback<string>): void
  getLowFrequencyHeartbeatData(onError: ErrorCallback, onSuccess: SuccessCallback<string>): void
  /** Ends the process and starts the program anew. */
  hardAppRestart(): void
  openApp(packageName: string, activityName: string): void
}

export interface LauncherEvents {
  EventNotificationsUpdate: { notificationsCount?: number; notSeenNotificationsCount?: number }
  EventAppsAll: { json?: string }
  EventAppsApps: { json?: string }
  EventAppsGames: { json?: string }
  EventBootCompleted: undefined
}

/** The additional native module of the launcher build. */
export interface AndroidLauncherLibrary {
  /** Starts the three `EventApps…` events, which are sent whenever an application is installed or removed. */
  registerAppsUpdate(): void
  registerNotificationsUpdate(): void
  getBootCompleted(onError: ErrorCallback, onSuccess: SuccessCallback<boolean>): void
  openSettings(): void
  showNotificationPanel(): void
  getCategoryApps(onError: ErrorCallback, onSuccess: SuccessCallback<string>): void
  getCategoryGamesApps(onError: ErrorCallback, onSuccess: SuccessCallback<string>): void
  channelSearch(
    packagePhrase: string,
    searchPhrase: string,
    onError: ErrorCallback,
    onSuccess: SuccessCallback<string>,
  ): void
  channelOpenItem(intentUri: string): void
  getNotificationsList(onError: ErrorCallback, onSuccess: SuccessCallback<string>): void
  checkNotificationPermission(onError: ErrorCallback, onSuccess: SuccessCallback<boolean>): void
  areNotificationsEnabled(onError: ErrorCallback, onSuccess: SuccessCallback<boolean>): void
  checkEPG(onError: ErrorCallback, onSuccess: SuccessCallback<boolean>): void
  checkPrivilegedPhoneState(onError: ErrorCallback, onSuccess: SuccessCallback<boolean>): void
  /** Returns the function that ends the subscription. */
  addListener<Name extends keyof LauncherEvents>(
    event: Name,
    listener: (payload: LauncherEvents[Name]) => void,
  ): () => void
}
