import { isServiceUp } from '../client/isServiceUp'
import { reconnectPause } from './reconnectPause'

/** Looks for a service that has stopped answering: one small request at a time, however many wait for it. */
export class ServiceReturn {
  readonly #isUp: () => Promise<boolean>
  #looking: Promise<boolean> | undefined
  #timer: ReturnType<typeof setTimeout> | undefined
  #waiting: (() => void)[] = []
  #failures = 0

  constructor(isUp = isServiceUp) {
    this.#isUp = isUp
  }

  /** Looks at once. When the service answers, all who wait go on. */
  look(): Promise<boolean> {
    this.#looking ??= this.#ask()
    return this.#looking
  }

  /** Resolves when the service has answered a look. */
  async whenBack(): Promise<void> {
    const answer = new Promise<void>(resolve => this.#waiting.push(resolve))
    // With a timer the outage is known already.
    if (this.#timer === undefined) void this.look()
    await answer
  }

  async #ask() {
    clearTimeout(this.#timer)
    this.#timer = undefined
    const isUp = await this.#isUp()
    this.#looking = undefined
    this.#failures = isUp ? 0 : this.#failures + 1
    if (isUp) for (const goOn of this.#waiting.splice(0)) goOn()
    else if (this.#waiting.length > 0) this.#timer = setTimeout(() => this.look(), reconnectPause(this.#failures))
    return isUp
  }
}

export const serviceReturn = new ServiceReturn()
