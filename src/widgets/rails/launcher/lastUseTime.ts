import type { KeyValueStorage } from '@integration'
import { getNow } from '@integration'
import { openStorage } from '@/platform/storage'

let store: KeyValueStorage | undefined

// Opened at its first use: only the launcher needs it.
const getStore = (): KeyValueStorage => {
  store ??= openStorage('lastUseTimeStore')
  return store
}

/** Milliseconds since 1970; undefined for an application that was never opened. */
export const getLastUseTime = (packageName: string): number | undefined =>
  Number(getStore().getItem(packageName)) || undefined

export const updateLastUseTime = (packageName: string): void => getStore().setItem(packageName, String(getNow()))

/** The most recently opened first, then the others in their given order. */
export const sortedByLastUseTime = <App extends { packageName: string }>(applications: readonly App[]): App[] =>
  applications
    .map(application => ({ application, time: getLastUseTime(application.packageName) ?? 0 }))
    .sort((a, b) => b.time - a.time)
    .map(({ application }) => application)
