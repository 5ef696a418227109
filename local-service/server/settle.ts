import { ServiceError } from './ServiceError'

/** A call's result, or its refusal as a value. Anything else that goes wrong is this service's own fault. */
export const settle = async (call: () => unknown): Promise<unknown> => {
  try {
    return await call()
  } catch (error) {
    if (error instanceof ServiceError) return error
    console.error(error)
    return new ServiceError('1', `The local service failed: ${error instanceof Error ? error.message : error}`)
  }
}
