import type { RevudaListResponse } from '../types'
import { toServerDate } from './dates'
import { off, type Properties, Property } from './properties'
import { RevudaLogger } from './RevudaLogger'
import { type ObjectClass, typesMappingStorage } from './registry'

const logger = new RevudaLogger('RevudaObjectBase')

/** A parameter that takes its value from an earlier result of the same multi request. */
export interface Dependency {
  property: string
  /** Position of the earlier request, from 0. */
  request: number
  targetPath?: string
}
type DependencyArgument = Dependency | [property: string, request: number, targetPath?: string]

/** What a class is made of, worked out once from the property tables along its bases. */
interface Layout {
  owner: unknown
  properties: Properties
  entries: [name: string, property: Property][]
  arrays: string[]
  falsehoods: string[]
}

type WriteResult = { status: 'exists'; value: unknown } | { status: 'removed' } | { status: 'missing' }
const MISSING: WriteResult = { status: 'missing' }
const REMOVED: WriteResult = { status: 'removed' }

type Record_ = Record<string, unknown>

/** The classes' hidden half: what `type()`, `action()` and `register()` hang onto them. */
export interface ClassFacts {
  /** The class's own properties, without those of its bases. */
  ownProperties?: Properties
  /** The registered name. */
  typeName?: string
}

const layoutKey = Symbol('layout')

const buildLayout = (owner: ClassFacts): Layout => {
  const levels: Properties[] = []
  let typeName: string | undefined
  for (let level: ClassFacts | null = owner; level; level = Object.getPrototypeOf(level)) {
    typeName ??= Object.hasOwn(level, 'typeName') ? level.typeName : undefined
    if (Object.hasOwn(level, 'ownProperties') && level.ownProperties) levels.unshift(level.ownProperties)
  }
  const properties: Record<string, Property> = {
    relatedObjects: new Property('m', 'RevudaListResponse', true),
  }
  if (typeName) properties.objectType = new Property('c', undefined, undefined, typeName)
  Object.assign(properties, ...levels)
  const entries = Object.entries(properties)
  const namesWhere = (test: (property: Property) => boolean) =>
    entries.filter(([, property]) => test(property)).map(([name]) => name)
  return {
    owner,
    properties,
    entries,
    arrays: namesWhere(({ type }) => type === 'a'),
    falsehoods: namesWhere(property => property === off),
  }
}

const layoutOf = (object: RevudaObjectBase): Layout => {
  const prototype = Object.getPrototypeOf(object)
  const known: Layout | undefined = prototype[layoutKey]
  // A subclass finds its base's layout here until it has its own.
  if (known?.owner === object.constructor) return known
  const layout = buildLayout(object.constructor as ClassFacts)
  Object.defineProperty(prototype, layoutKey, { value: layout })
  return layout
}

const setOwn = (record: Record_, key: string, value: unknown) => {
  // Keys come from the network: a plain assignment to this one would change the prototype.
  if (key === '__proto__') Object.defineProperty(record, key, { value, enumerable: true, writable: true })
  else record[key] = value
}

/**
 * Base of everything that travels to or from the service. One property table per class says how its
 * objects are written into requests and rebuilt from replies.
 */
export class RevudaObjectBase {
  _allowedEmptyArray: string[]
  _allowedEmptyObject: string[]
  _dependentProperties: Record<string, Dependency>
  relatedObjects: Record<string, RevudaListResponse>

  constructor(initial?: object | null) {
    this._allowedEmptyArray = []
    this._allowedEmptyObject = []
    this._dependentProperties = {}
    if (initial) Object.assign(this, initial)
    this.relatedObjects ??= {}
    const { arrays, falsehoods } = layoutOf(this)
    for (const name of arrays) (this as unknown as Record_)[name] ??= []
    for (const name of falsehoods)
      if ((this as unknown as Record_)[name] === undefined) (this as unknown as Record_)[name] = false
  }

  allowEmptyObject(...names: string[]) {
    for (const name of names) {
      const property = layoutOf(this).properties[name]
      if (!property)
        logger.warn(
          `ignore property '${name}' flagged to allow empty object as it doesn't not exists on type (did you set the right property in method 'allowEmptyObject'?)`,
        )
      else if (property.type === 'o' || property.type === 'm') this._allowedEmptyObject.push(name)
      else
        logger.warn(
          `ignore property '${name}' flagged to allow empty array as it is not of type object (did you set the right property in method 'allowEmptyObject'?)`,
        )
    }
    return this
  }

  allowEmptyArray(...names: string[]) {
    for (const name of names) {
      const property = layoutOf(this).properties[name]
      if (!property)
        logger.warn(
          `ignore property '${name}' flaged to allow empty array as it doesn't not exists on type (did you set the right property in method 'allowEmptyArray'?)`,
        )
      else if (property.type === 'a') this._allowedEmptyArray.push(name)
      else
        logger.warn(
          `ignore property '${name}' flaged to allow empty array as it is not of type array (did you set the right property in method 'allowEmptyArray'?)`,
        )
    }
    return this
  }

  setData(fn?: (object: this) => void) {
    fn?.(this)
    return this
  }

  getTypeName(): string | undefined {
    return layoutOf(this).properties.objectType?.default
  }

  hasMetadataProperty(name: string) {
    return Object.hasOwn(layoutOf(this).properties, name)
  }

  _getMetadata(): { properties: Properties } {
    return { properties: layoutOf(this).properties }
  }

  setDependency(...dependencies: DependencyArgument[]) {
    for (const dependency of dependencies) {
      const { property, request, targetPath } = Array.isArray(dependency)
        ? { property: dependency[0], request: dependency[1], targetPath: dependency[2] }
        : dependency
      this._dependentProperties[property] = { property, request: request + 1, targetPath }
    }
    return this
  }

  toRequestObject(): Record_ {
    const record: Record_ = {}
    try {
      for (const [name, property] of layoutOf(this).entries) {
        const written = this._createRequestPropertyValue(name, property)
        if (written.status === 'exists') record[name] = written.value
        else if (written.status === 'removed') record[`${name}__null`] = ''
      }
    } catch (error) {
      logger.warn((error as Error).message)
      throw error
    }
    return record
  }

  fromResponseObject(record: object) {
    try {
      for (const [name, property] of layoutOf(this).entries) {
        const value = this._parseResponseProperty(name, property, record)
        if (value !== undefined && value !== null) (this as unknown as Record_)[name] = value
      }
    } catch (error) {
      logger.warn((error as Error).message)
      throw error
    }
  }

  _isNumeric(value: unknown) {
    return Number.isFinite(Number.parseFloat(String(value)))
  }

  _createRequestPropertyValue(name: string, property: Property): WriteResult {
    if (property.type === 'c') return property.default ? { status: 'exists', value: property.default } : MISSING
    const dependency = Object.hasOwn(this._dependentProperties, name) ? this._dependentProperties[name] : undefined
    if (dependency) {
      const path = dependency.targetPath ? `:${dependency.targetPath}` : ''
      return { status: 'exists', value: `{${dependency.request}:result${path}}` }
    }
    if (property.readOnly) return MISSING
    const value = (this as unknown as Record_)[name]
    if (value === undefined) return MISSING
    if (value === null) return REMOVED
    switch (property.type) {
      case 'b':
        return { status: 'exists', value }
      case 's':
        return { status: 'exists', value: String(value) }
      case 'n':
      case 'en': {
        const number = Number(value)
        // JSON has no such number: it would go out as null, and a delete would lose its id.
        if (!Number.isFinite(number)) throw new Error(`failed to parse property. Expected '${name} to be number`)
        return { status: 'exists', value: number }
      }
      case 'es':
        return typeof value === 'string' ? { status: 'exists', value } : MISSING
      case 'o':
        if (!(value instanceof RevudaObjectBase))
          throw new Error(`failed to parse property. Expected '${name} to be revuda object`)
        return { status: 'exists', value: value.toRequestObject() }
      case 'a': {
        if (!Array.isArray(value)) throw new Error(`failed to parse property. Expected '${name} to be Array`)
        const objects = value.filter(item => item instanceof RevudaObjectBase)
        if (objects.length === 0 && !this._allowedEmptyArray.includes(name)) return MISSING
        if (objects.length < value.length)
          throw new Error(`failed to parse array. Expected all '${name} items to be revuda object`)
        return { status: 'exists', value: objects.map(item => item.toRequestObject()) }
      }
      case 'm': {
        if (typeof value !== 'object')
          throw new Error(`failed to parse property. Expected '${name} to be revuda object`)
        const items = Object.entries(value)
        if (items.length === 0)
          return this._allowedEmptyObject.includes(name) ? { status: 'exists', value: {} } : MISSING
        const record: Record_ = {}
        for (const [key, item] of items) {
          if (!(item instanceof RevudaObjectBase))
            throw new Error(`failed to parse map. Expected all '${name} items to be revuda object`)
          setOwn(record, key, item.toRequestObject())
        }
        return { status: 'exists', value: record }
      }
      case 'd':
        if (!(value instanceof Date)) throw new Error(`failed to parse property. Expected '${name} to be date`)
        return { status: 'exists', value: toServerDate(value) }
      case 'f':
        return typeof FormData !== 'undefined' && value instanceof FormData ? { status: 'exists', value } : MISSING
      default:
        return MISSING
    }
  }

  /** With an empty name, the record itself is read. */
  _parseResponseProperty(name: string, property: Property, record: unknown): unknown {
    const raw = name ? (record as Record_)[name] : record
    if (raw === undefined || raw === null) return undefined
    const subType = property.subType ?? ''
    switch (property.type) {
      case 'b':
        if (typeof raw === 'boolean') return raw
        return String(raw) === '0' ? false : String(raw) === '1' ? true : undefined
      case 's':
      case 'es':
        return String(raw)
      case 'n':
      case 'en':
        return Number(raw)
      case 'o': {
        const objectType = (raw as Record_).objectType as string | undefined
        if (!objectType)
          throw new Error(
            `Failed to create revuda object for property '${name}' (type '${subType}'). provided response object is missing property 'objectType'.`,
          )
        const object = this._createRevudaObject(objectType, subType)
        if (!object)
          throw new Error(`Failed to create revuda object of type '${objectType}' (fallback type '${subType}')`)
        object.fromResponseObject(raw)
        return object
      }
      case 'm': {
        if (typeof raw !== 'object')
          throw new Error(`failed to parse property '${name}. Expected type object, got type '${typeof raw}`)
        const result: Record_ = {}
        for (const key of Object.keys(raw)) {
          const item = (raw as Record_)[key] as Record_ | null
          const object = item ? this._createRevudaObject(item.objectType as string, subType) : undefined
          if (!object) throw new Error(`Failed to create revuda object for type '${subType}'`)
          object.fromResponseObject(item as Record_)
          setOwn(result, key, object)
        }
        return result
      }
      case 'a': {
        if (!Array.isArray(raw))
          throw new Error(`failed to parse property '${name}. Expected type array, got type '${typeof raw}`)
        return raw.map((item: Record_) => {
          const object = this._createRevudaObject(item.objectType as string, subType)
          if (!object)
            throw new Error(
              `Failed to create revuda object for type '${item.objectType}' and for fallback type '${subType}'`,
            )
          object.fromResponseObject(item)
          return object
        })
      }
      case 'd':
        if (!this._isNumeric(raw))
          throw new Error(`failed to parse property '${name}. Expected type date, got type '${typeof raw}`)
        return Number(raw) === 0 ? undefined : new Date(Number(raw) * 1000)
      default:
        return undefined
    }
  }

  _createRevudaObject(objectType?: string, fallbackType?: string): RevudaObjectBase | undefined {
    const named = objectType ? RevudaObjectBaseFactory.createObject(objectType) : undefined
    if (named) return named
    const fallback = fallbackType ? RevudaObjectBaseFactory.createObject(fallbackType) : undefined
    const hint = '(Did you remember to set your accepted object types in the request “config.acceptedTypes” attribute?)'
    logger.warn(
      fallback
        ? `[revuda-client]: Could not find object type '${objectType}', Falling back to '${fallbackType}' object type. ${hint}`
        : `[revuda-client]: Could not find object type '${objectType}'. ${hint}`,
    )
    return fallback
  }
}

export const RevudaObjectBaseFactory = {
  /** A new, empty instance of the class registered under a name, or of another instance's class. */
  createObject(typeOrName: unknown): RevudaObjectBase | undefined {
    const name = typeOrName instanceof RevudaObjectBase ? typeOrName.getTypeName() : typeOrName
    const Class: ObjectClass | undefined = typeof name === 'string' ? typesMappingStorage.get(name) : undefined
    return Class && new Class()
  },
}
