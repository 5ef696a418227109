import { observable, runInAction } from 'mobx'
import { isServiceUp } from '../client/isServiceUp'
import { reconnectPause } from './reconnectPause'

/**
 * Whether the operator's service is away, for everybody who has to know. Only a look that gets no answer says so: a call
 * that gets none says no more than that its part of the service is away. An answer to any call ends it. A look is one
 * small request at a time, however many wait for it.
 */
export class ServiceReturn {
  /** The last look got no answer. Then the next ones follow by themselves until the service is back. */
  @observable accessor isAway = false

  readonly #isUp: () => Promise<boolean>
  #looking: Promise<boolean> | undefined
  #timer: ReturnType<typeof setTimeout> | undefined
  #waiting: (() => void)[] = []
  /** Looks of its own in this outage. A viewer who presses "Try again" again and again doesn't lengthen the pauses. */
  #tries = 0
  #hasAnswered = false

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
    if (!this.isAway) void this.look()
    await answer
  }

  /**
   * Call it for every answer of the service. It ends an outage without waiting for the next look, and counts for a look
   * that is under way: on a slow service, that may get no answer of its own.
   */
  noteAnswer(): void {
    this.#hasAnswered = true
    if (this.isAway) this.#conclude(true)
  }

  #lookAgain() {
    this.#tries++
    void this.look()
  }

  async #ask() {
    this.#hasAnswered = false
    const isUp = (await this.#isUp()) || this.#hasAnswered
    this.#looking = undefined
    this.#conclude(isUp)
    return isUp
  }

  #conclude(isUp: boolean) {
    clearTimeout(this.#timer)
    if (isUp) this.#tries = 0
    else this.#timer = setTimeout(() => this.#lookAgain(), reconnectPause(this.#tries + 1))
    runInAction(() => {
      this.isAway = !isUp
    })
    if (isUp) for (const goOn of this.#waiting.splice(0)) goOn()
  }
}

export const serviceReturn = new ServiceReturn()
