import { maskSecrets } from '../privacy/mask'
import { growingPause } from './growingPause'

interface MissingLoad {
  load: () => Promise<unknown>
  whenLate?: () => unknown
  /** The caller has gone on without the data. */
  isLate: boolean
  failures: number
  timer?: ReturnType<typeof setTimeout>
  running?: Promise<void>
}

/** After so long the caller goes on without the data, which may still come. */
const PATIENCE_MS = 10_000

/** Data that the application can start without but not do without: what failed to load is asked for until it is there. */
export class MissingLoads {
  readonly #loads = new Map<string, MissingLoad>()

  /**
   * Loads now, and after a failure again and again. Resolves when the first try has ended, well or not, or has taken
   * ten seconds; it never rejects. A newer load of the same name takes the place of an older one.
   *
   * `whenLate` runs when the data comes after that, for what was built without it and doesn't follow by itself.
   */
  async keep(name: string, load: () => Promise<unknown>, whenLate?: () => unknown): Promise<void> {
    this.drop(name)
    const entry: MissingLoad = { load, whenLate, isLate: false, failures: 0 }
    this.#loads.set(name, entry)
    let patience: ReturnType<typeof setTimeout> | undefined
    const tooLong = new Promise<void>(resolve => {
      patience = setTimeout(resolve, PATIENCE_MS)
    })
    await Promise.race([this.#run(name, entry), tooLong])
    clearTimeout(patience)
    entry.isLate = true
  }

  /** Asks at once, for a page that needs this now. Resolves when the try has ended; at once if nothing is missing. */
  async retry(name: string): Promise<void> {
    const entry = this.#loads.get(name)
    if (entry) await this.#run(name, entry)
  }

  /** Asks for all that is missing: the viewer or the network is back. */
  async retryAll(): Promise<void> {
    await Promise.all([...this.#loads.keys()].map(name => this.retry(name)))
  }

  isMissing(name: string): boolean {
    return (this.#loads.get(name)?.failures ?? 0) > 0
  }

  drop(name: string) {
    clearTimeout(this.#loads.get(name)?.timer)
    this.#loads.delete(name)
  }

  /** For a sign-out or a new boot: the loads belong to the viewer who was there. */
  dropAll() {
    for (const name of [...this.#loads.keys()]) this.drop(name)
  }

  #run(name: string, entry: MissingLoad): Promise<void> {
    entry.running ??= this.#attempt(name, entry).finally(() => {
      entry.running = undefined
    })
    return entry.running
  }

  async #attempt(name: string, entry: MissingLoad) {
    clearTimeout(entry.timer)
    const isCurrent = () => this.#loads.get(name) === entry
    try {
      await entry.load()
      if (!isCurrent()) return
      this.drop(name)
      if (entry.failures > 0) this.#shortenPauses()
      if (entry.isLate) await entry.whenLate?.()
    } catch (error) {
      if (!isCurrent()) return
      entry.failures++
      const pauseMs = this.#pause(name, entry)
      console.warn(`Loading ${name} failed; next try in ${Math.round(pauseMs / 1000)} s`, maskSecrets(error))
    }
  }

  #pause(name: string, entry: MissingLoad) {
    const pauseMs = growingPause(entry.failures)
    clearTimeout(entry.timer)
    entry.timer = setTimeout(() => void this.#run(name, entry), pauseMs)
    return pauseMs
  }

  /** The service answers again, so nothing has to wait out the long pause that an outage has led to. */
  #shortenPauses() {
    for (const [name, entry] of this.#loads) {
      if (entry.failures < 2 || entry.running) continue
      entry.failures = 1
      this.#pause(name, entry)
    }
  }
}
