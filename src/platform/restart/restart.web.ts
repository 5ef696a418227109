import { storageWritten } from '../storage'

/** Waits for pending writes, then reloads the page. */
export const restartProgram = async (): Promise<void> => {
  await storageWritten()
  window.location.reload()
}
