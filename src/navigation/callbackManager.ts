/** Declared as a method, so that a subscriber can name the type of the result that it expects. */
type Callback = { call(result?: unknown): unknown }['call']

export interface CallbackEntry {
  id: string
  cb: Callback
}

/** Carries a modal's result to the screen that opened it. An id holds one callback: the latest. */
export class CallbackManager {
  readonly listeners = new Map<string, Callback>()

  subscribe(entries: readonly CallbackEntry[]): void {
    for (const { id, cb } of entries) this.listeners.set(id, cb)
  }

  hasCallback(id: string): boolean {
    return this.listeners.has(id)
  }

  unsubscribe(ids: readonly string[]): void {
    for (const id of ids) this.listeners.delete(id)
  }

  /** The callback stays subscribed. */
  propagate(id: string, ...result: [result?: unknown]): void {
    this.listeners.get(id)?.(...result)
  }
}

export const callbackManager = new CallbackManager()
