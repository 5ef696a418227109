import { isRecord } from './wireRecord'

/** The service refused, or its reply could not be read. */
export class RevudaAPIException extends Error {
  readonly code: string
  readonly args?: unknown

  constructor(message: string, code: string, args?: unknown) {
    super(message)
    this.code = code
    this.args = args
  }
}

/** The request failed on the client side. Mind the order of the arguments: the code comes first. */
export class RevudaClientException extends Error {
  readonly code: string
  readonly args?: unknown

  constructor(code: string, message: string, args?: unknown) {
    super(message)
    this.code = code
    this.args = args
  }
}

/** Converts a service error, given as an exception or as a plain record, to an exception; undefined for anything else. */
export const toServiceError = (value: unknown) => {
  if (value instanceof RevudaAPIException) return value
  if (!isRecord(value) || value.objectType !== 'RevudaAPIException') return undefined
  return new RevudaAPIException(value.message as string, value.code as string, value.args)
}
