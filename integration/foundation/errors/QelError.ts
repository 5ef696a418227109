/** A failure that the integration layer raises itself. */
export class QelError extends Error {
  readonly code: number | string
  readonly httpStatus?: number

  constructor(message: string, code: number | string = 1, httpStatus?: number) {
    super(message)
    this.code = code
    this.httpStatus = httpStatus
  }
}

/** Codes of a refused purchase. */
export enum PurchaseErrors {
  accessTokenNotPassed = '999001',
  accessTokenInvalid = '999002',
}

/** Message of the error when the household has no channel to watch, such as after the end of its plan. */
export const NoChannelsErrorMessage = 'Channels was not configured!'

/** Message of the error for content without a link to its provider. */
export const ProviderLinkNotFound = 'Content is not supported'

/** Message of the error when the household must move to this application first. */
export const HouseholdMigrationErrorMessage = 'Household not migrated'
