/** Values with an expiry that outlive the process. The application supplies it. */
export interface CacheService {
  /** Null when absent or expired. May be asynchronous: callers await it. */
  // biome-ignore lint/suspicious/noExplicitAny: each reader knows what its writer stored.
  getItem(key: string): any
  /** Without a time to live, or with 0, the entry never expires in practice. */
  setItem(key: string, value: unknown, ttlMs?: number): unknown
  removeItem(key: string): unknown
  clear(): unknown
  /** Every entry whose key begins with the text. */
  removeAllBySubPrefix(subPrefix: string): unknown
}

/** Base of cache services: gives their keys a common beginning. */
export class CachingServiceImpl {
  readonly prefix: string

  constructor({ prefix }: { prefix: string }) {
    this.prefix = `${prefix}_`
  }
}
