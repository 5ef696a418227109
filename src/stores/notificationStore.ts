import { action, observable } from 'mobx'
import { QelAndroidLauncherLibrary } from '@/platform/nativeModules/QelAndroidLauncherLibrary'

/** The launcher's notification counts. They can't be queried, so the last event is kept for menus that mount later. */
export const notificationStore = observable({ notificationsCount: 0, notSeenNotificationsCount: 0 })

QelAndroidLauncherLibrary?.addListener(
  'EventNotificationsUpdate',
  action(counts => {
    notificationStore.notificationsCount = counts?.notificationsCount ?? 0
    notificationStore.notSeenNotificationsCount = counts?.notSeenNotificationsCount ?? 0
  }),
)

export const startNotificationUpdates = (): void => QelAndroidLauncherLibrary?.registerNotificationsUpdate()
