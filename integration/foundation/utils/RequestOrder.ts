/**
 * Keeps a late reply from overwriting a newer one. An older reply that comes first still counts, which suits reloads
 * of the same data. Where each call asks for something else, use `LatestCall`.
 */
export class RequestOrder {
  #started = 0
  #applied = 0

  /** Call before the request. The returned function tells, once the reply is there, whether to apply it. */
  begin() {
    const request = ++this.#started
    return () => {
      if (request < this.#applied) return false
      this.#applied = request
      return true
    }
  }

  /** Discards the replies of all requests begun so far. */
  dropPending() {
    this.#applied = ++this.#started
  }
}
