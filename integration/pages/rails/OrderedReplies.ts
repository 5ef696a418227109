/** Requests run side by side, and their replies are applied in the order in which the requests were sent. */
export class OrderedReplies {
  #last: Promise<unknown> | undefined

  /** If the request before this one fails, this one fails too, so that there are no gaps. */
  async apply<T, R>(reply: Promise<T>, apply: (reply: T) => R): Promise<R> {
    const application = Promise.allSettled([this.#last, reply]).then(([previous, own]) => {
      if (previous.status === 'rejected') throw previous.reason
      if (own.status === 'rejected') throw own.reason
      return apply(own.value)
    })
    this.#last = application
    try {
      return await application
    } finally {
      if (this.#last === application) this.#last = undefined
    }
  }

  /** The next reply waits for none of those before. */
  reset() {
    this.#last = undefined
  }
}
