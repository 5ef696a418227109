import { RevudaLogger } from './RevudaLogger'
import type { RevudaObjectBase } from './RevudaObjectBase'

export type ObjectClass<T extends RevudaObjectBase = RevudaObjectBase> = new (initial?: never) => T

export const logger = new RevudaLogger('RevudaObjectBase')

/** From `objectType` name to class. Filled while the catalogue loads, only read afterwards. */
export const typesMappingStorage = new Map<string, ObjectClass>()

export const createByName = (name?: string) => {
  const Class = name ? typesMappingStorage.get(name) : undefined
  return Class && new Class()
}

/** The service may name a type that this client doesn't know yet: the declared one then has to do. */
export const createWithFallback = (objectType?: string, fallbackType?: string) => {
  const named = createByName(objectType)
  if (named) return named
  const fallback = createByName(fallbackType)
  const resort = fallback ? `, Falling back to '${fallbackType}' object type` : ''
  logger.warn(
    `[revuda-client]: Could not find object type '${objectType}'${resort}. (Did you remember to set your accepted object types in the request “config.acceptedTypes” attribute?)`,
  )
  return fallback
}
