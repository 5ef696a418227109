import type { AndroidLauncherLibrary } from './androidLibraries'

export const QelAndroidLauncherLibrary: AndroidLauncherLibrary | undefined = undefined as
  | AndroidLauncherLibrary
  | undefined
