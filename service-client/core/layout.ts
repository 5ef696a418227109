import { c, m, off, type Properties, type Property, ro } from './properties'
import type { WireRecord } from './wireRecord'

/** The static fields that `type()`, `action()` and `register()` set on a class. */
export interface ClassFacts {
  /** The class's own properties, without those of its bases. */
  ownProperties?: Properties
  /** The registered name. */
  typeName?: string
}

export interface Entry {
  name: string
  property: Property
  /** The type of the object last read for this property; the next one mostly has the same. */
  lastRead?: { typeName: string; layout: Layout }
}

/** The merged property tables of a class and its bases, built when its first instance is. */
export interface Layout {
  prototype: object
  /** Makes an instance without running the constructors of the class and its bases. */
  Blank: new () => WireRecord
  properties: Properties
  entries: Entry[]
  /** The properties that are read from a reply. */
  readable: Entry[]
  /** Arrays start empty. */
  arrays: string[]
  /** Some booleans start false. */
  falsehoods: string[]
}

const layoutKey = Symbol('layout')

/** The property tables of an object's class and its bases, the root class first. */
export const declaredProperties = (object: object): Properties => {
  const levels: Properties[] = []
  let typeName: string | undefined
  for (let level = object.constructor as ClassFacts | null; level; level = Object.getPrototypeOf(level)) {
    if (Object.hasOwn(level, 'typeName')) typeName ??= level.typeName
    if (Object.hasOwn(level, 'ownProperties')) levels.unshift(level.ownProperties as Properties)
  }
  return Object.assign(
    { relatedObjects: ro(m('RevudaListResponse')) },
    typeName && { objectType: c(typeName) },
    ...levels,
  )
}

const buildLayout = (prototype: object, properties: Properties): Layout => {
  const entries = Object.entries(properties).map(([name, property]) => ({ name, property, lastRead: undefined }))
  const namesWhere = (test: (property: Property) => boolean) =>
    entries.filter(({ property }) => test(property)).map(({ name }) => name)
  // Engines allocate through a function of its own several times faster than through `Object.create`.
  function blank() {}
  blank.prototype = prototype
  return {
    prototype,
    Blank: blank as unknown as Layout['Blank'],
    properties,
    entries,
    readable: entries.filter(({ property: { type } }) => type !== 'c' && type !== 'f'),
    arrays: namesWhere(({ type }) => type === 'a'),
    falsehoods: namesWhere(property => property === off),
  }
}

export const layoutOf = (object: { _getMetadata(): { properties: Properties } }): Layout => {
  const prototype = Object.getPrototypeOf(object)
  const known: Layout | undefined = prototype[layoutKey]
  // Static fields are inherited: a subclass sees its base's layout until it has its own.
  if (known && known.prototype === prototype) return known
  const layout = buildLayout(prototype, object._getMetadata().properties)
  Object.defineProperty(prototype, layoutKey, { value: layout })
  return layout
}

/** Null is kept: it tells the service to clear the property. */
export const setDefaults = (values: WireRecord, { arrays, falsehoods }: Layout) => {
  for (const name of arrays) if (values[name] === undefined) values[name] = []
  for (const name of falsehoods) if (values[name] === undefined) values[name] = false
}
