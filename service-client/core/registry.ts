import { RevudaLogger } from './RevudaLogger'
import type { RevudaObjectBase } from './RevudaObjectBase'

export type ObjectClass<T extends RevudaObjectBase = RevudaObjectBase> = new (initial?: never) => T

export const logger = new RevudaLogger('RevudaObjectBase')

/** From `objectType` name to class. Each file of types adds its own when it loads. */
export const typesMappingStorage = new Map<string, ObjectClass>()

let catalogue: Record<string, unknown> = {}

/** Where to find the types whose files haven't loaded yet. */
export const setCatalogue = (types: object) => {
  catalogue = types as typeof catalogue
}

const loadType = (name: string) => {
  // Names come from the network. To read one of the catalogue's loads the file that defines it.
  if (Object.hasOwn(catalogue, name)) void catalogue[name]
  return typesMappingStorage.get(name)
}

export const findType = (name = '') => typesMappingStorage.get(name) ?? loadType(name)

export const createByName = (name?: string) => {
  const Class = findType(name)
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
