import { c, m, off, type Properties, type Property, ro } from './properties'

/** What `type()`, `action()` and `register()` hang onto a class. */
export interface ClassFacts {
  /** The class's own properties, without those of its bases. */
  ownProperties?: Properties
  /** The registered name. */
  typeName?: string
}

interface Entry {
  name: string
  property: Property
}

/** What a class is made of: the property tables along its bases, put together at its first object. */
export interface Layout {
  prototype: object
  properties: Properties
  entries: Entry[]
  /** What a reply can fill. */
  readable: Entry[]
  /** Arrays start empty. */
  arrays: string[]
  /** Some booleans start false. */
  falsehoods: string[]
}

const layoutKey = Symbol('layout')

/** The property tables along the bases of an object's class, from the root down. */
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
  const entries = Object.entries(properties).map(([name, property]) => ({ name, property }))
  const namesWhere = (test: (property: Property) => boolean) =>
    entries.filter(({ property }) => test(property)).map(({ name }) => name)
  return {
    prototype,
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
  // A subclass finds its base's layout here until it has its own.
  if (known && known.prototype === prototype) return known
  const layout = buildLayout(prototype, object._getMetadata().properties)
  Object.defineProperty(prototype, layoutKey, { value: layout })
  return layout
}
