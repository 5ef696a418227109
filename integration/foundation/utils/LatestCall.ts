/** Tells calls that still count from those that have been overtaken, so that only the latest writes its result. */
export class LatestCall {
  #latest = 0

  /** Call first thing. The returned function is true until a newer call begins; check it after every `await`. */
  begin() {
    this.#latest++
    return this.watch()
  }

  /** Like `begin`, but overtakes nothing: for calls that may overlap, such as all those for one household. */
  watch() {
    const call = this.#latest
    return () => call === this.#latest
  }

  /** `begin` around a task whose failure, too, is ignored once a newer call has begun. */
  async run(task: (isLatest: () => boolean) => Promise<void>) {
    const isLatest = this.begin()
    try {
      await task(isLatest)
    } catch (error) {
      if (isLatest()) throw error
    }
  }

  /** Discards the results of all calls so far. */
  dropPending() {
    this.#latest++
  }
}
