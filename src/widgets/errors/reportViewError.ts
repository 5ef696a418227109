import { logger } from '@/logging/logger'

export const toError = (thrown: unknown): Error => (thrown instanceof Error ? thrown : new Error(String(thrown)))

/** For the `componentDidCatch` of a boundary. `components` is the stack of views in which it was thrown. */
export const reportViewError = (thrown: unknown, components: string | null | undefined): void => {
  const error = toError(thrown)
  logger.log(error.stack ?? error.message)
  // An error's `payload` is reported as its extra data.
  logger.error(Object.assign(error, { payload: { components } }))
}
