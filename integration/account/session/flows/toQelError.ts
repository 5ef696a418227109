import { RevudaAPIException } from '../../../../service-client/core/exceptions'
import { QelError } from '../../../foundation/errors/QelError'

/** A refusal of the service as an error of the integration layer; any other error as it is. */
export const toQelError = (error: Error) =>
  error instanceof RevudaAPIException ? new QelError(error.message, error.code) : error
