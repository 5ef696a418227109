export interface KeyedEvent<Key> {
  key: Key
}

interface Listener<Key, Payload> {
  key: Key
  handler: (payload: Payload) => void
}

/** A keyed event emitter. Its functions don't use `this`, so they can be passed around. */
export const createEventEmitter = <Key = string, Payload extends KeyedEvent<Key> = KeyedEvent<Key>>() => {
  type Handler = (payload: Payload) => void
  const listeners = new Map<Key, Set<Listener<Key, Payload>>>()

  const addEventListener = (key: Key, handler: Handler): (() => void) => {
    // A new object per subscription: two views may share a handler and must unsubscribe independently.
    const listener = { key, handler }
    const sameKey = listeners.get(key)
    if (sameKey) sameKey.add(listener)
    else listeners.set(key, new Set([listener]))
    return () => {
      listeners.get(key)?.delete(listener)
    }
  }

  const removeEventListener = (key: Key, handler: Handler): void => {
    const sameKey = listeners.get(key)
    for (const listener of sameKey ?? []) {
      if (listener.handler !== handler) continue
      sameKey?.delete(listener)
      return
    }
  }

  const fireEventWithPayload = (payload: Payload): void => {
    const sameKey = listeners.get(payload.key)
    if (!sameKey) return
    // A copy: handlers subscribed while the event runs wait for the next one.
    for (const listener of [...sameKey]) if (sameKey.has(listener)) listener.handler(payload)
  }

  const fireEvent = (key: Key): void => fireEventWithPayload({ key } as Payload)

  const clear = (): void => {
    for (const sameKey of listeners.values()) sameKey.clear()
    listeners.clear()
  }

  return { addEventListener, removeEventListener, fireEvent, fireEventWithPayload, clear }
}

export type EventEmitter<Key = string, Payload extends KeyedEvent<Key> = KeyedEvent<Key>> = ReturnType<
  typeof createEventEmitter<Key, Payload>
>
