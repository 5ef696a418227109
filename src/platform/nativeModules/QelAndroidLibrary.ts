import type { AndroidLibrary } from './androidLibraries'

export const QelAndroidLibrary: AndroidLibrary | undefined = undefined as AndroidLibrary | undefined
