/** Keeps an answer that comes late from overwriting a newer one. */
export class AnswerOrder {
  #asked = 0
  #applied = 0

  /** At each question. What it gives tells, once the answer is there, whether the answer still counts. */
  ask() {
    const question = ++this.#asked
    return () => {
      if (question < this.#applied) return false
      this.#applied = question
      return true
    }
  }

  /** Nothing that was asked so far counts any more. */
  dropPending() {
    this.#applied = ++this.#asked
  }
}
