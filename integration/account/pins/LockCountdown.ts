import { getCertainTime } from '../../../service-client/core/serviceTime'

/** What is kept of a lock, so that it goes on after a restart. */
export interface LockTime {
  remainingMs: number
  /** The service's time when that much remained; 0 if it wasn't known. */
  notedAt: number
}

/**
 * Counts a lock down by clocks that nobody can set. The time while the application was closed counts as soon as the
 * service has told what time it is. Until then the lock lasts as long as it did when the application ended.
 */
export class LockCountdown {
  #time: LockTime
  #readAt = performance.now()

  constructor(time: LockTime) {
    this.#time = time
  }

  static start(durationMs: number) {
    return new LockCountdown({ remainingMs: durationMs, notedAt: getCertainTime() ?? 0 })
  }

  read(): LockTime {
    const readAt = performance.now()
    const ranMs = readAt - this.#readAt
    const now = getCertainTime()
    const { remainingMs, notedAt } = this.#time
    const passedMs = now && notedAt ? Math.max(ranMs, now - notedAt) : ranMs
    this.#time = { remainingMs: Math.max(0, remainingMs - passedMs), notedAt: now ?? (notedAt && notedAt + ranMs) }
    this.#readAt = readAt
    return this.#time
  }
}
