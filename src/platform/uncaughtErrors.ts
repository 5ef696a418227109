type ErrorHandler = (error: unknown, isFatal: boolean) => void

/** React Native's own: the developer's red page, and the end of the application in a release for Android. */
const handleByDefault = ErrorUtils.getGlobalHandler()

/** Calls back with each error that nothing has caught, in place of the callback before. */
export const setUncaughtErrorHandler = (handle: ErrorHandler): void =>
  ErrorUtils.setGlobalHandler((error, isFatal = false) => {
    if (__DEV__) handleByDefault(error, isFatal)
    handle(error, isFatal)
  })
