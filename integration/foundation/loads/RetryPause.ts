import { growingPause, type PauseOptions } from './growingPause'

/** For what would otherwise be tried again at once, such as at each tick of the player: a pause after each failure. */
export class RetryPause {
  readonly #options: PauseOptions | undefined
  #failures = 0
  #firstFailure = 0
  #start = 0
  #lengthMs = 0

  constructor(options?: PauseOptions) {
    this.#options = options
  }

  get isOn(): boolean {
    const passedMs = Date.now() - this.#start
    // Negative when the clock was set back, which must not make the pause longer.
    return passedMs >= 0 && passedMs < this.#lengthMs
  }

  /** Since the first failure in a row; 0 without one. */
  get failingForMs(): number {
    return this.#failures > 0 ? Date.now() - this.#firstFailure : 0
  }

  begin() {
    this.#start = Date.now()
    if (this.#failures === 0) this.#firstFailure = this.#start
    this.#failures++
    this.#lengthMs = growingPause(this.#failures, this.#options)
  }

  /** After a success, and for another subject. */
  reset() {
    this.#failures = 0
    this.#lengthMs = 0
  }
}
