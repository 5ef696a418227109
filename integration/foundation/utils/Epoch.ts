/** A period, such as one household's session, whose calls may overlap but must not write after it has ended. */
export class Epoch {
  #number = 0

  /** Call first thing. The returned function is true until `end` is called; check it after every `await`. */
  watch() {
    const number = this.#number
    return () => number === this.#number
  }

  end() {
    this.#number++
  }
}
