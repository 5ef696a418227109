/**
 * Runs the program once its storage can be read: a moment later in the browser, at once on a device. There the storage
 * opens when it is first used, which is after the first picture, so this file must not import it.
 */
export const whenStorageIsReady = (run: () => void): void => run()
