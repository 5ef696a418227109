import { InitiatedBy } from '@integration'
import { logger } from '@/logging/logger'
import { isAndroid, isLauncher } from '../device'
import { localStorage } from '../localStorage'
import { QelAndroidLibrary } from '../nativeModules/QelAndroidLibrary'
import { restartProgram } from './restart'

/** When the launcher last restarted itself, in milliseconds as text: a start without it was a reboot of the box. */
export const LAST_RESTART = 'lastRestart'

/** Leaves time for pending writes and requests. */
const RESTART_DELAY_MS = 2000

type RestartListener = (initiatedBy: InitiatedBy) => void

const listeners: RestartListener[] = []

/** Registers a listener that cleans up or reports before a restart, such as the player's. */
export const beforeRestart = (listener: RestartListener): void => void listeners.push(listener)

/** The one way in which the application restarts itself. */
export const restartApp = (initiatedBy = InitiatedBy.User): void => {
  if (isLauncher()) localStorage.setItem(LAST_RESTART, String(Date.now()))
  for (const listener of listeners) {
    try {
      listener(initiatedBy)
    } catch (error) {
      logger.error(error)
    }
  }
  setTimeout(() => (isAndroid ? QelAndroidLibrary?.hardAppRestart() : restartProgram()), RESTART_DELAY_MS)
}

/** Restarts with nothing stored but `entries`, whatever the running session still writes in the meantime. */
export const restartWithStorage = (entries: Record<string, string>): void => {
  localStorage.replaceAndFreeze(isLauncher() ? { ...entries, [LAST_RESTART]: String(Date.now()) } : entries)
  restartApp()
}
