import type { RevudaObjectBase } from './RevudaObjectBase'

export type ObjectClass<T extends RevudaObjectBase = RevudaObjectBase> = new (initial?: never) => T

/** From `objectType` name to class. Filled while the catalogue loads, only read afterwards. */
export const typesMappingStorage = new Map<string, ObjectClass>()
