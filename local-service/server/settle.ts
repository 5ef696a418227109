import { ServiceError } from './ServiceError'

/** Returns a call's result or its ServiceError. Any other exception is a bug: it is logged and becomes error "1". */
export const settle = async (call: () => unknown): Promise<unknown> => {
  try {
    return await call()
  } catch (error) {
    if (error instanceof ServiceError) return error
    console.error(error)
    return new ServiceError('1', `The local service failed: ${error instanceof Error ? error.message : error}`)
  }
}
