import { LatestCall } from '@integration'
import { logger } from '@/logging/logger'
import type { PlayerEvent } from '../events'

interface Entry {
  event: PlayerEvent
  /** Absent for an event that belongs to no load. */
  isLoadCurrent?: () => boolean
}

/** Delivers events in order on a later turn, never inside a command, and drops those of a replaced load. */
export class EventQueue {
  private entries: Entry[] = []
  private readonly loads = new LatestCall()
  private timer: ReturnType<typeof setTimeout> | undefined

  constructor(private readonly deliver: (event: PlayerEvent) => void) {}

  /** For events that outlast a load, such as "stopped". */
  push(event: PlayerEvent): void {
    this.add({ event })
  }

  /** Drops the events of earlier loads, and returns the `push` of the new one. */
  beginLoad(): (event: PlayerEvent) => void {
    const isLoadCurrent = this.loads.begin()
    return event => this.add({ event, isLoadCurrent })
  }

  dropLoad(): void {
    this.loads.dropPending()
  }

  clear(): void {
    this.dropLoad()
    this.entries = []
    clearTimeout(this.timer)
    this.timer = undefined
  }

  private add(entry: Entry): void {
    this.entries.push(entry)
    this.timer ??= setTimeout(() => this.flush(), 0)
  }

  private flush(): void {
    this.timer = undefined
    // What a listener causes meanwhile waits for the next turn.
    for (const entry of [...this.entries]) {
      if (this.entries[0] !== entry) return
      this.entries.shift()
      if (entry.isLoadCurrent?.() === false) continue
      try {
        this.deliver(entry.event)
      } catch (error) {
        // A listener's fault must not cost the events that follow.
        logger.error(error)
      }
    }
  }
}
