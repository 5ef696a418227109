import type { RevudaAPIException } from './exceptions'

/** The outcome of one call: a result or an error. */
export class RevudaResponse<R = unknown> {
  readonly result?: R
  readonly error?: RevudaAPIException

  constructor(result?: R, error?: RevudaAPIException) {
    this.result = result
    this.error = error
  }
}

/** The outcomes of a multi request, in the order of its requests. */
export class RevudaMultiResponse extends Array<RevudaResponse> {
  // `map` and `filter` give plain arrays.
  static override get [Symbol.species]() {
    return Array
  }

  constructor(responses: RevudaResponse[] = []) {
    super()
    this.push(...responses)
  }

  hasErrors() {
    return this.some(({ error }) => error)
  }

  getFirstError() {
    return this.find(({ error }) => error)?.error ?? null
  }
}
