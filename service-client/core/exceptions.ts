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

/** The call broke on our side. Mind the order of the arguments: the code comes first. */
export class RevudaClientException extends Error {
  readonly code: string
  readonly args?: unknown

  constructor(code: string, message: string, args?: unknown) {
    super(message)
    this.code = code
    this.args = args
  }
}

/** A service error as an exception, be it one already or the record of one; undefined for anything else. */
export const toServiceError = (value: unknown) => {
  if (value instanceof RevudaAPIException) return value
  if (!isRecord(value) || value.objectType !== 'RevudaAPIException') return undefined
  return new RevudaAPIException(value.message as string, value.code as string, value.args)
}
