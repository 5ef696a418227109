/** Lets only the latest of overlapping calls write its result. */
export class LatestCall {
  #latest = 0

  /** Call first thing. The returned function is true until a newer call begins; check it after every `await`. */
  begin() {
    const call = ++this.#latest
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

  /** Discards the results of all calls begun so far. */
  dropPending() {
    this.#latest++
  }
}
