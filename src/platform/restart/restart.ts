import { reloadAppAsync } from 'expo'

/** Loads the program anew within its process. */
export const restartProgram = (): Promise<void> => reloadAppAsync('restart')
