import { readBrowserProfile } from './browserProfile'

// Tests load this file where there is no window.
const window = typeof document === 'undefined' ? undefined : globalThis.window

export const deviceProfile = readBrowserProfile(window?.location.search ?? '', {
  width: window?.innerWidth ?? 1920,
  height: window?.innerHeight ?? 1080,
})
