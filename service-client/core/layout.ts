import { c, type Kind, m, off, type Properties, type Property, ro } from './properties'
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
  /** The `typeof` of a value that is used as it comes in a reply; undefined for objects, lists and the like. */
  plainType: string | undefined
  /** The layout of the object last read for this property; the next one mostly has the same. */
  lastRead: Layout
  /** The property that came after this one in the last record; it mostly does in the next, too. */
  next: Entry
}

/** The merged property tables of a class and its bases, built when its first instance is. */
export interface Layout {
  /** Empty for actions. */
  typeName: string
  prototype: object
  /** Makes an instance without running the constructors of the class and its bases. */
  Blank: new () => WireRecord
  properties: Properties
  entries: Entry[]
  /** The properties that are read from a reply. */
  readable: Entry[]
  /** The entries that a record may hold, by name. */
  byName: Record<string, Entry | undefined>
  /** Stands before the first property of a record. */
  start: Entry
  /** Lists start empty, and some booleans false. */
  defaults: Entry[]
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

const PLAIN_TYPES: { [K in Kind]?: string } = {
  c: 'string',
  s: 'string',
  es: 'string',
  n: 'number',
  en: 'number',
  b: 'boolean',
}

/** Until something was read. No record has such a type or such a field, so that readers need only compare. */
const NO_LAYOUT = { typeName: Symbol('none') } as unknown as Layout
const NO_ENTRY = { name: Symbol('none') } as unknown as Entry

export const toEntry = (name: string, property: Property): Entry => ({
  name,
  property,
  plainType: PLAIN_TYPES[property.type],
  lastRead: NO_LAYOUT,
  next: NO_ENTRY,
})

const buildLayout = (prototype: object, properties: Properties): Layout => {
  const entries = Object.entries(properties).map(([name, property]) => toEntry(name, property))
  // Engines allocate through a function of its own several times faster than through `Object.create`.
  function blank() {}
  blank.prototype = prototype
  // Without a prototype: the names come from the network.
  const byName: Layout['byName'] = Object.create(null)
  for (const entry of entries) if (entry.property.type !== 'f') byName[entry.name] = entry
  return {
    typeName: properties.objectType?.default ?? '',
    prototype,
    Blank: blank as unknown as Layout['Blank'],
    properties,
    entries,
    readable: entries.filter(({ property: { type } }) => type !== 'c' && type !== 'f'),
    byName,
    start: toEntry('', c('')),
    defaults: entries.filter(({ property }) => property.type === 'a' || property === off),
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
export const setDefaults = (values: WireRecord, { defaults }: Layout) => {
  for (let index = 0; index < defaults.length; index++) {
    const { name, property } = defaults[index] as Entry
    if (values[name] === undefined) values[name] = property.type === 'a' ? [] : false
  }
}
