import { logger } from '@/logging/logger'
import { ErrorType } from './ErrorType'
import { errorStore } from './errorStore'

/** Reports an error that the application can't go on from by itself, and covers everything with a "try again". */
export const offerRestart = (error: unknown): void => {
  logger.error(error)
  if (!errorStore.getError(ErrorType.Critical)) errorStore.addError({ type: ErrorType.Critical, disablePopup: true })
}
