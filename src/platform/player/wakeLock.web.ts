let lock: Promise<WakeLockSentinel | undefined> | undefined

/** A browser releases the lock by itself when the page is hidden, so every call asks for a new one. */
export const setWakeLock = (isHeld: boolean): void => {
  const previous = lock
  // Pages without HTTPS have no wake lock, and a low battery refuses it: the screen then sleeps as usual.
  lock = isHeld ? globalThis.navigator?.wakeLock?.request('screen').catch(() => undefined) : undefined
  void previous?.then(sentinel => sentinel?.release())
}
