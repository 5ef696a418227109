import { RevudaLogger } from './RevudaLogger'
import type { RevudaObjectBase } from './RevudaObjectBase'

export type ObjectClass<T extends RevudaObjectBase = RevudaObjectBase> = new (initial?: never) => T

export const logger = new RevudaLogger('RevudaObjectBase')

/** Logs an error on its way up. */
export const logged = (error: unknown) => {
  logger.warn((error as Error).message)
  return error
}

let catalogue: object = {}

/** Where to find the types whose files haven't loaded yet. */
export const setCatalogue = (types: object) => {
  catalogue = types
}

/** Reading a name from the catalogue loads its file. Own properties only: the names come from the network. */
export const findInCatalogue = (name: string): unknown =>
  Object.hasOwn(catalogue, name) ? catalogue[name as keyof typeof catalogue] : undefined

/** Each file of types registers its classes when it loads, which is when one of them is first used. */
class TypeRegister extends Map<string, ObjectClass> {
  override get(name: string) {
    return super.get(name) ?? (findInCatalogue(name) ? super.get(name) : undefined)
  }

  override has(name: string) {
    return this.get(name) !== undefined
  }
}

/** From `objectType` name to class. */
export const typesMappingStorage = new TypeRegister()

export const createByName = (name = '') => {
  const Class = typesMappingStorage.get(name)
  return Class && new Class()
}

/** The service may name a type that this client doesn't know yet: the declared type is the fallback. */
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
