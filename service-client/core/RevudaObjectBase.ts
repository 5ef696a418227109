import type { RevudaListResponse } from '../types'
import { toServerDate } from './dates'
import { declaredProperties, layoutOf, setDefaults, toEntry } from './layout'
import type { Kind, Properties, Property } from './properties'
import { isNumeric, readFields, readProperty } from './readProperty'
import { createByName, createWithFallback, logged, logger } from './registry'
import { setOwn, type WireRecord } from './wireRecord'

/** A property that takes its value from an earlier result of the same multi request. */
export interface Dependency {
  property: string
  /** Index of the earlier request: 0-based as an argument, 1-based when stored and sent. */
  request: number
  targetPath?: string
}
type DependencyArgument = Dependency | [property: string, request: number, targetPath?: string]

export type WriteResult = { status: 'exists'; value: unknown } | { status: 'removed' } | { status: 'missing' }
const MISSING: WriteResult = { status: 'missing' }
const REMOVED: WriteResult = { status: 'removed' }

export interface RevudaObjectBase {
  /** Lists that the service attached to this object, by the name of the response profile that asked for them. */
  relatedObjects: Record<string, RevudaListResponse>
  _allowedEmptyArray: string[]
  _allowedEmptyObject: string[]
  _dependentProperties: Record<string, Dependency>
}

/**
 * Base class of all requests and reply objects. One property table per class says how its
 * objects are written into requests and rebuilt from replies.
 */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: `defineLazyField` adds these fields.
export class RevudaObjectBase {
  constructor(initial?: object | null) {
    if (initial) Object.assign(this, initial)
    setDefaults(this as unknown as WireRecord, layoutOf(this))
  }

  allowEmptyObject(...names: string[]) {
    for (const name of names) {
      const type = layoutOf(this).properties[name]?.type
      if (type === 'o' || type === 'm') this._allowedEmptyObject.push(name)
      else if (type)
        logger.warn(
          `ignore property '${name}' flagged to allow empty array as it is not of type object (did you set the right property in method 'allowEmptyObject'?)`,
        )
      else
        logger.warn(
          `ignore property '${name}' flagged to allow empty object as it doesn't not exists on type (did you set the right property in method 'allowEmptyObject'?)`,
        )
    }
    return this
  }

  allowEmptyArray(...names: string[]) {
    for (const name of names) {
      const type = layoutOf(this).properties[name]?.type
      if (type === 'a') this._allowedEmptyArray.push(name)
      else if (type)
        logger.warn(
          `ignore property '${name}' flaged to allow empty array as it is not of type array (did you set the right property in method 'allowEmptyArray'?)`,
        )
      else
        logger.warn(
          `ignore property '${name}' flaged to allow empty array as it doesn't not exists on type (did you set the right property in method 'allowEmptyArray'?)`,
        )
    }
    return this
  }

  setData(fn?: (object: this) => void) {
    fn?.(this)
    return this
  }

  /** The registered name; actions have none. */
  getTypeName(): string | undefined {
    return layoutOf(this).properties.objectType?.default
  }

  hasMetadataProperty(name: string) {
    return Object.hasOwn(layoutOf(this).properties, name)
  }

  /** Override it to extend the base's property table where `type()` and `action()` aren't enough. */
  _getMetadata(): { properties: Properties } {
    return { properties: declaredProperties(this) }
  }

  setDependency(...dependencies: DependencyArgument[]) {
    for (const dependency of dependencies) {
      const { property, request, targetPath } = Array.isArray(dependency)
        ? {
            property: dependency[0],
            request: dependency[1],
            targetPath: dependency.length === 3 ? dependency[2] : undefined,
          }
        : dependency
      this._dependentProperties[property] = { property, request: request + 1, targetPath }
    }
    return this
  }

  toRequestObject(): WireRecord {
    const record: WireRecord = {}
    try {
      for (const { name, property } of layoutOf(this).entries) {
        const result = this._createRequestPropertyValue(name, property)
        if (result.status === 'exists') record[name] = result.value
        else if (result.status === 'removed') record[`${name}__null`] = ''
      }
    } catch (error) {
      throw logged(error)
    }
    return record
  }

  fromResponseObject(record: object) {
    readFields(this as unknown as WireRecord, layoutOf(this), record as WireRecord)
  }

  _isNumeric(value: unknown) {
    return isNumeric(value)
  }

  _createRequestPropertyValue(name: string, property: Property): WriteResult {
    if (property.type === 'c') return property.default ? { status: 'exists', value: property.default } : MISSING
    if (Object.hasOwn(this._dependentProperties, name)) {
      const { request, targetPath } = this._dependentProperties[name] as Dependency
      return { status: 'exists', value: `{${request}:result${targetPath ? `:${targetPath}` : ''}}` }
    }
    if (property.readOnly) return MISSING
    const value = (this as unknown as WireRecord)[name]
    if (value === undefined) return MISSING
    if (value === null) return REMOVED
    const written = writeValue(this, name, property.type, value)
    return written === undefined ? MISSING : { status: 'exists', value: written }
  }

  /** With an empty name, the record itself is read. */
  _parseResponseProperty(name: string, property: Property, record: unknown): unknown {
    const raw = name ? (record as WireRecord)[name] : record
    return raw === undefined || raw === null ? undefined : readProperty(toEntry(name, property), raw)
  }

  _createRevudaObject(objectType?: string, fallbackType?: string) {
    return createWithFallback(objectType, fallbackType)
  }
}

/**
 * A large reply has ten thousand objects, and almost none needs these fields. Creating them eagerly would take twice as
 * long as parsing the whole reply.
 */
const defineLazyField = (name: keyof RevudaObjectBase, make: () => object) => {
  const keep = (object: object, value: unknown, enumerable: boolean) =>
    Object.defineProperty(object, name, { value, enumerable, configurable: true, writable: true })
  Object.defineProperty(RevudaObjectBase.prototype, name, {
    get() {
      const value = make()
      // Not enumerable, so that reading the field changes neither equality nor logging.
      keep(this, value, false)
      return value
    },
    set(value) {
      if (value !== undefined) keep(this, value, true)
    },
  })
}
defineLazyField('relatedObjects', () => ({}))
defineLazyField('_allowedEmptyArray', () => [])
defineLazyField('_allowedEmptyObject', () => [])
defineLazyField('_dependentProperties', () => ({}))

/** Serialises a value for the request; undefined leaves the property out. */
const writeValue = (object: RevudaObjectBase, name: string, type: Kind, value: unknown): unknown => {
  switch (type) {
    case 'b':
      return value
    case 's':
      return String(value)
    case 'n':
    case 'en': {
      const number = Number(value)
      // JSON turns NaN and Infinity into null, so a delete would be sent without its id.
      if (!Number.isFinite(number)) throw new Error(`failed to parse property. Expected '${name} to be number`)
      return number
    }
    case 'es':
      return typeof value === 'string' ? value : undefined
    case 'o':
      if (!(value instanceof RevudaObjectBase))
        throw new Error(`failed to parse property. Expected '${name} to be revuda object`)
      return value.toRequestObject()
    case 'a': {
      if (!Array.isArray(value)) throw new Error(`failed to parse property. Expected '${name} to be Array`)
      const objects = value.filter(item => item instanceof RevudaObjectBase)
      if (objects.length === 0 && !object._allowedEmptyArray.includes(name)) return undefined
      if (objects.length < value.length)
        throw new Error(`failed to parse array. Expected all '${name} items to be revuda object`)
      return objects.map(item => item.toRequestObject())
    }
    case 'm': {
      if (typeof value !== 'object') throw new Error(`failed to parse property. Expected '${name} to be revuda object`)
      const items = Object.entries(value as object)
      if (items.length === 0 && !object._allowedEmptyObject.includes(name)) return undefined
      const record: WireRecord = {}
      for (const [key, item] of items) {
        if (!(item instanceof RevudaObjectBase))
          throw new Error(`failed to parse map. Expected all '${name} items to be revuda object`)
        setOwn(record, key, item.toRequestObject())
      }
      return record
    }
    case 'd':
      if (!(value instanceof Date)) throw new Error(`failed to parse property. Expected '${name} to be date`)
      return toServerDate(value)
    case 'f':
      return typeof FormData !== 'undefined' && value instanceof FormData ? value : undefined
  }
}

export const RevudaObjectBaseFactory = {
  /** A new, empty instance of the class registered under a name, or of another instance's class. */
  createObject(typeOrName: unknown): RevudaObjectBase | undefined {
    const name = typeOrName instanceof RevudaObjectBase ? typeOrName.getTypeName() : typeOrName
    return typeof name === 'string' ? createByName(name) : undefined
  },
}
