/** A refusal by the service: the caller gets its code and message in a reply with status 200. */
export class ServiceError extends Error {
  constructor(
    readonly code: string,
    message: string,
    readonly args?: unknown,
  ) {
    super(message)
  }
}
