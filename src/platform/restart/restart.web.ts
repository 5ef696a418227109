import { storageWritten } from '../storage'

/** The new start must find everything that this one stored. */
export const restartProgram = async (): Promise<void> => {
  await storageWritten()
  window.location.reload()
}
