import { isTV } from './device'

export type Orientation = 'portrait' | 'landscape' | 'any'

/** Holds the screen in an orientation; televisions have only one. */
export const lockOrientation = async (orientation: Orientation): Promise<void> => {
  if (isTV) return
  // Loaded on demand: Apple TV has no such module, and fails when it is imported.
  const { lockAsync, OrientationLock } = await import('expo-screen-orientation')
  const locks = {
    portrait: OrientationLock.PORTRAIT_UP,
    landscape: OrientationLock.LANDSCAPE,
    any: OrientationLock.ALL,
  }
  await lockAsync(locks[orientation])
}
