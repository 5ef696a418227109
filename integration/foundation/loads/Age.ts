import { getNow } from '../../../service-client/core/serviceTime'
import { HOUR_MS, MINUTE_MS } from '../constants/durations'

/** What the household's other devices change. Nothing is asked for twice in less. */
export const FEW_MINUTES_MS = 3 * MINUTE_MS
/** What changes by the day: a look in the morning asks, and the rest of an evening doesn't. */
export const SOME_HOURS_MS = 8 * HOUR_MS

/**
 * How old loaded data is. Whoever has data that others can change gives it an `Age`, and reads it again when somebody
 * looks at it and `isOver` is true. Until the new data is there, the old stays on the screen and can be used.
 */
export class Age {
  readonly #limitMs: number
  #askedAt = getNow()

  constructor(limitMs: number) {
    this.#limitMs = limitMs
  }

  /** In either direction: a clock that was set back must not keep data for ever. */
  get isOver(): boolean {
    return Math.abs(getNow() - this.#askedAt) > this.#limitMs
  }

  /** Call it when asking, not when the answer is there: what changes meanwhile may be missing from it. */
  begin() {
    this.#askedAt = getNow()
  }
}
