import type { ClassFacts } from './layout'
import type { Fields, Initial, Properties } from './properties'
import type { RevudaObjectBase } from './RevudaObjectBase'
import { type ObjectClass, typesMappingStorage } from './registry'

// biome-ignore lint/suspicious/noExplicitAny: each base class has its own type of initial record.
export type BaseClass = new (...initial: any[]) => RevudaObjectBase

type TypeClass<B extends BaseClass, T extends Properties> = new (
  initial?: Exclude<ConstructorParameters<B>[0], undefined> & Initial<T>,
) => InstanceType<B> & Fields<T>

/**
 * The base class of a catalogue type: `class RevudaX extends type(RevudaBase, { id: s }) {}`.
 * Declare no fields and no constructor in the class body: objects of a reply are made without them.
 */
export const type = <B extends BaseClass, const T extends Properties>(base: B, properties: T) => {
  const Class = class extends base {}
  ;(Class as ClassFacts).ownProperties = properties
  return Class as unknown as TypeClass<B, T>
}

/** Gives each class its key as `objectType`: release builds shorten class names. Every family ends with this call. */
export const register = (classes: Record<string, ObjectClass>) => {
  for (const [name, Class] of Object.entries(classes)) {
    ;(Class as ClassFacts).typeName = name
    typesMappingStorage.set(name, Class)
  }
}
