/*
 * Plays the launcher's native module in the browser with demo applications and fixed answers. Each
 * question goes through answerWith, so callers get their callbacks asynchronously, and commands
 * that have no counterpart here do nothing. Events run over an EventTarget private to the library,
 * and the only one sent is the notification count, after registration.
 */
import { deviceProfile } from '../deviceProfile'
import type { AndroidLauncherLibrary, LauncherEvents } from './androidLibraries'
import { answerWith } from './callBack'
import { demoApps, demoGames } from './demoApplications'

const FIRST_NOTIFICATION_MS = 5000

/**
 * Builds one programme per demo application, such as "Weather today" with the intent
 * "demo:Weather". The icons are bare Base64, so the data prefix is added here.
 */
const searchChannels = () => ({
  programs: demoApps().map(({ label, icon }) => ({
    title: `${label} today`,
    poster_art_uri: `data:image/png;base64,${icon}`,
    intent_uri: `demo:${label}`,
  })),
})

const createLibrary = (): AndroidLauncherLibrary => {
  const events = new EventTarget()
  const send = <Name extends keyof LauncherEvents>(event: Name, detail: LauncherEvents[Name]) =>
    events.dispatchEvent(new CustomEvent(event, { detail }))

  return {
    registerAppsUpdate: () => {},
    // Each call starts its own timer, so registering twice sends the event twice. A listener added
    // within the delay still receives it.
    registerNotificationsUpdate: () => {
      const counts = { notificationsCount: 3, notSeenNotificationsCount: 1 }
      setTimeout(() => send('EventNotificationsUpdate', counts), FIRST_NOTIFICATION_MS)
    },
    getBootCompleted: answerWith(() => true),
    openSettings: () => {},
    showNotificationPanel: () => {},
    getCategoryApps: answerWith(() => JSON.stringify(demoApps())),
    getCategoryGamesApps: answerWith(() => JSON.stringify(demoGames())),
    channelSearch: (_packagePhrase, _searchPhrase, onError, onSuccess) =>
      answerWith(() => JSON.stringify(searchChannels()))(onError, onSuccess),
    channelOpenItem: () => {},
    getNotificationsList: answerWith(() => '[]'),
    checkNotificationPermission: answerWith(() => true),
    areNotificationsEnabled: answerWith(() => true),
    checkEPG: answerWith(() => true),
    checkPrivilegedPhoneState: answerWith(() => false),
    addListener: (event, listener) => {
      // The payload travels as the event's detail. The wrapper is kept in a constant because
      // removal needs the very function that was added.
      const receive = (message: Event) => listener((message as CustomEvent).detail)
      events.addEventListener(event, receive)
      return () => events.removeEventListener(event, receive)
    },
  }
}

export const QelAndroidLauncherLibrary: AndroidLauncherLibrary | undefined = deviceProfile.isLauncher
  ? createLibrary()
  : undefined
