import { toServiceError } from '../../../service-client/core/exceptions'
import { HOUR_MS } from '../constants/durations'
import { maskSecrets } from '../privacy/mask'
import { growingPause } from './growingPause'
import { serviceReturn } from './ServiceReturn'

interface MissingLoad {
  load: () => Promise<unknown>
  whenLate?: () => unknown
  /** The caller has gone on without the data. */
  isLate: boolean
  failures: number
  /** Since when the service itself has said no each time. No clock, which jumps when a box first learns the time. */
  refusedSince: number | undefined
  timer?: ReturnType<typeof setTimeout>
  running?: Promise<void>
}

const endPause = (entry: MissingLoad) => {
  clearTimeout(entry.timer)
  entry.timer = undefined
}

/** After so long the caller goes on without the data, which may still come. */
const PATIENCE_MS = 10_000
/** An overloaded service refuses, too. What it refuses for longer is gone, such as a collection that was deleted. */
const LONGEST_OVERLOAD_MS = HOUR_MS

const isRefused = ({ refusedSince }: MissingLoad) =>
  refusedSince !== undefined && performance.now() - refusedSince > LONGEST_OVERLOAD_MS

/**
 * Data that the application can start without but not do without: what failed to load is asked for until it is there.
 * While the service is down, all of it waits for the one look that finds it back. What the service keeps refusing waits
 * until somebody asks for it.
 */
export class MissingLoads {
  readonly #loads = new Map<string, MissingLoad>()
  readonly #service: Pick<typeof serviceReturn, 'look' | 'whenBack'>

  constructor(service = serviceReturn) {
    this.#service = service
  }

  get names(): string[] {
    return [...this.#loads.keys()]
  }

  /**
   * Loads now, and after a failure again and again. Resolves when the first try has ended, well or not, or has taken
   * ten seconds; it never rejects. A newer load of the same name takes the place of an older one.
   *
   * `whenLate` runs when the data comes after that, for what was built without it and doesn't follow by itself.
   */
  async keep(name: string, load: () => Promise<unknown>, whenLate?: () => unknown): Promise<void> {
    const refusedSince = this.#loads.get(name)?.refusedSince
    this.drop(name)
    const entry: MissingLoad = { load, whenLate, isLate: false, failures: 0, refusedSince }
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

  /** Asks for all that is missing, if the service answers: the viewer or the network is back. */
  async retryAll(): Promise<void> {
    const hasFailed = this.names.some(name => this.isMissing(name))
    if (!hasFailed || (await this.#service.look())) await Promise.all(this.names.map(name => this.retry(name)))
  }

  isMissing(name: string): boolean {
    return (this.#loads.get(name)?.failures ?? 0) > 0
  }

  /** It has failed, and comes without anybody asking for it. */
  isRepeated(name: string): boolean {
    const entry = this.#loads.get(name)
    return entry !== undefined && entry.failures > 0 && !isRefused(entry)
  }

  drop(name: string) {
    const entry = this.#loads.get(name)
    if (entry) endPause(entry)
    this.#loads.delete(name)
  }

  /** For a sign-out or a new boot: the loads belong to the viewer who was there. */
  dropAll() {
    for (const name of this.names) this.drop(name)
  }

  #run(name: string, entry: MissingLoad): Promise<void> {
    entry.running ??= this.#attempt(name, entry).finally(() => {
      entry.running = undefined
    })
    return entry.running
  }

  async #attempt(name: string, entry: MissingLoad) {
    endPause(entry)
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
      entry.refusedSince = toServiceError(error) ? (entry.refusedSince ?? performance.now()) : undefined
      if (isRefused(entry)) {
        console.warn(`The service refuses ${name}`, maskSecrets(error))
        return
      }
      const pauseMs = this.#pause(name, entry)
      console.warn(`Loading ${name} failed; next try in ${Math.round(pauseMs / 1000)} s`, maskSecrets(error))
    }
  }

  #pause(name: string, entry: MissingLoad) {
    const pauseMs = growingPause(entry.failures)
    endPause(entry)
    const timer = setTimeout(async () => {
      await this.#service.whenBack()
      // Otherwise somebody has asked for it meanwhile, or dropped it.
      if (entry.timer === timer) void this.#run(name, entry)
    }, pauseMs)
    entry.timer = timer
    return pauseMs
  }

  /** The service answers again, so nothing has to wait out the long pause that an outage has led to. */
  #shortenPauses() {
    for (const [name, entry] of this.#loads) {
      if (entry.failures < 2 || entry.running || isRefused(entry)) continue
      entry.failures = 1
      this.#pause(name, entry)
    }
  }
}
