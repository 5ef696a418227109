import { layoutOf } from './layout'
import type { Property } from './properties'
import type { RevudaObjectBase } from './RevudaObjectBase'
import { createWithFallback } from './registry'
import { setOwn, type WireRecord } from './wireRecord'

export const isNumeric = (value: unknown) =>
  Number.isFinite(Number(value)) && Number.isFinite(Number.parseFloat(String(value)))

/** Fills an object from a reply's record. Properties that the record lacks are left unchanged. */
export const readFields = (object: RevudaObjectBase, record: object) => {
  for (const { name, property } of layoutOf(object).readable) {
    const raw = (record as WireRecord)[name]
    if (raw === undefined || raw === null) continue
    const value = readProperty(name, property, raw)
    if (value !== undefined) (object as unknown as WireRecord)[name] = value
  }
}

/** Parses one property of a reply; undefined when the value is unusable. */
export const readProperty = (name: string, { type, subType = '' }: Property, raw: unknown): unknown => {
  switch (type) {
    case 'b': {
      if (typeof raw === 'boolean') return raw
      const text = String(raw)
      return text === '1' ? true : text === '0' ? false : undefined
    }
    case 's':
    case 'es':
      return String(raw)
    case 'n':
    case 'en':
      return Number(raw)
    case 'o': {
      const { objectType } = raw as WireRecord
      if (!objectType)
        throw new Error(
          `Failed to create revuda object for property '${name}' (type '${subType}'). provided response object is missing property 'objectType'.`,
        )
      const object = readObject(raw as WireRecord, subType)
      if (!object)
        throw new Error(`Failed to create revuda object of type '${objectType}' (fallback type '${subType}')`)
      return object
    }
    case 'm': {
      if (typeof raw !== 'object')
        throw new Error(`failed to parse property '${name}. Expected type object, got type '${typeof raw}`)
      const result: WireRecord = {}
      for (const key of Object.keys(raw as object)) {
        const object = readObject((raw as WireRecord)[key], subType)
        if (!object) throw new Error(`Failed to create revuda object for type '${subType}'`)
        setOwn(result, key, object)
      }
      return result
    }
    case 'a':
      if (!Array.isArray(raw))
        throw new Error(`failed to parse property '${name}. Expected type array, got type '${typeof raw}`)
      return raw.map(item => {
        const object = readObject(item, subType)
        if (!object)
          throw new Error(
            `Failed to create revuda object for type '${item?.objectType}' and for fallback type '${subType}'`,
          )
        return object
      })
    case 'd':
      if (!isNumeric(raw))
        throw new Error(`failed to parse property '${name}. Expected type date, got type '${typeof raw}`)
      return Number(raw) === 0 ? undefined : new Date(Number(raw) * 1000)
  }
}

const readObject = (raw: unknown, fallbackType: string) => {
  if (raw === null) return undefined
  const object = createWithFallback((raw as WireRecord).objectType as string, fallbackType)
  object?.fromResponseObject(raw as object)
  return object
}
