/** In a browser the page runs on, and its console shows the error. */
export const setUncaughtErrorHandler = (_handle: (error: unknown, isFatal: boolean) => void): void => {}
