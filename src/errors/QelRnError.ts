export enum QelRnErrorType {
  ErrorPageStoreNotFound = 1,
  ErrorUnsupportedAsset = 2,
  ErrorSomethingElse = 3,
}

/** A failure that the application raises itself, as opposed to one of the service. */
export class QelRnError extends Error {
  readonly type: QelRnErrorType

  constructor(type: QelRnErrorType, message: string) {
    super(message)
    this.type = type
  }
}
