export type ErrorCallback = (message: string) => void
export type SuccessCallback<T> = (value: T) => void

export interface AndroidKeyEvent {
  keyCode: number
  /** 0 when the key goes down (again and again while it is held), 1 when it comes up. */
  action: 0 | 1
}

/** Everything that every Android build has. Answers come as JSON texts. */
export interface AndroidLibrary {
  readonly isLauncher: boolean
  /** While on, left and right reach the key service in place of moving the platform's focus. */
  enableJsHorizontalKeyEvent(): void
  disableJsHorizontalKeyEvent(): void
  /** The same for up and down. */
  enableJsVerticalKeyEvent(): void
  disableJsVerticalKeyEvent(): void
  setDisabledNativeEventKeys(keyCodes: number[]): void
  resetDisabledNativeEventKeys(): void
  getInstalledApps(onError: ErrorCallback, onSuccess: SuccessCallback<string>): void
  getHighFrequencyHeartbeatData(onError: ErrorCallback, onSuccess: SuccessCallback<string>): void
  getLowFrequencyHeartbeatData(onError: ErrorCallback, onSuccess: SuccessCallback<string>): void
  hardAppRestart(): void
  openApp(packageName: string, activityName: string): void
  /** The remote control's keys, as the platform counts them. Returns the function that ends the subscription. */
  addKeyListener(listener: (event: AndroidKeyEvent) => void): () => void
}

export interface LauncherEvents {
  EventNotificationsUpdate: { notificationsCount?: number; notSeenNotificationsCount?: number }
  EventAppsAll: { json?: string }
  EventAppsApps: { json?: string }
  EventAppsGames: { json?: string }
  EventBootCompleted: undefined
}

/** What only the home screen of an operator's set-top box has. */
export interface AndroidLauncherLibrary {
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
  getNotificationsList(onError: ErrorCallback, onSuccess: SuccessCallback<unknown>): void
  checkNotificationPermission(onError: ErrorCallback, onSuccess: SuccessCallback<unknown>): void
  areNotificationsEnabled(onError: ErrorCallback, onSuccess: SuccessCallback<unknown>): void
  checkEPG(onError: ErrorCallback, onSuccess: SuccessCallback<unknown>): void
  checkPrivilegedPhoneState(onError: ErrorCallback, onSuccess: SuccessCallback<unknown>): void
  addListener<Name extends keyof LauncherEvents>(
    event: Name,
    listener: (payload: LauncherEvents[Name]) => void,
  ): () => void
}
