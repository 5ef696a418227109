import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import type { ErrorHandlingOptions } from '../../foundation/errors/errorHandling'
import { maskSecrets } from '../../foundation/privacy/mask'

export const endRailLoad = (error: unknown, rail: { errorHandlerCallback(error: unknown): void }) =>
  rail.errorHandlerCallback(error)

/** For `@errorHandling`: the failure is logged, and the rail is ready with the items it has. */
export const LOW_PRIORITY_LOAD: ErrorHandlingOptions = { type: ErrorPriority.low, callback: endRailLoad }

/** For work that nobody awaits: its failure is only logged. */
export const inBackground = (work: Promise<unknown>) => {
  work.catch(error => {
    // Undefined means that the error store has already reported it.
    if (error !== undefined) console.warn(maskSecrets(error))
  })
}
