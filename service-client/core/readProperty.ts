import { type Entry, type Layout, layoutOf, setDefaults } from './layout'
import { createByName, createWithFallback, logged } from './registry'
import { setOwn, type WireRecord } from './wireRecord'

export const isNumeric = (value: unknown) =>
  Number.isFinite(Number(value)) && Number.isFinite(Number.parseFloat(String(value)))

/** Fills an object from a reply's record. Properties that the record lacks are left unchanged. */
export const readFields = (object: WireRecord, { readable }: Layout, record: WireRecord) => {
  try {
    for (let index = 0; index < readable.length; index++) {
      const entry = readable[index] as Entry
      const raw = record[entry.name]
      if (raw === undefined || raw === null) continue
      // Most fields are texts and numbers that need no conversion.
      const { type } = entry.property
      const isReady = type === 's' ? typeof raw === 'string' : type === 'n' && typeof raw === 'number'
      const value = isReady ? raw : readProperty(entry, raw)
      if (value !== undefined) object[entry.name] = value
    }
  } catch (error) {
    throw logged(error)
  }
}

export const unknownItem = ({ property }: Entry, item: unknown) =>
  new Error(
    `Failed to create revuda object for type '${(item as WireRecord | null)?.objectType}' and for fallback type '${property.subType}'`,
  )

export const unknownMapItem = ({ property }: Entry) =>
  new Error(`Failed to create revuda object for type '${property.subType}'`)

/** Parses one property of a reply; undefined when the value is unusable. */
export const readProperty = (entry: Entry, raw: unknown): unknown => {
  const { name } = entry
  const { type, subType = '' } = entry.property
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
      const object = copyObject(entry, raw)
      if (!object)
        throw new Error(`Failed to create revuda object of type '${objectType}' (fallback type '${subType}')`)
      return object
    }
    case 'm': {
      if (typeof raw !== 'object')
        throw new Error(`failed to parse property '${name}. Expected type object, got type '${typeof raw}`)
      const result: WireRecord = {}
      for (const key in raw) {
        const object = copyObject(entry, (raw as WireRecord)[key])
        if (!object) throw unknownMapItem(entry)
        setOwn(result, key, object)
      }
      return result
    }
    case 'a':
      if (!Array.isArray(raw))
        throw new Error(`failed to parse property '${name}. Expected type array, got type '${typeof raw}`)
      return raw.map(item => {
        const object = copyObject(entry, item)
        if (!object) throw unknownItem(entry, item)
        return object
      })
    case 'd':
      if (!isNumeric(raw))
        throw new Error(`failed to parse property '${name}. Expected type date, got type '${typeof raw}`)
      return Number(raw) === 0 ? undefined : new Date(Number(raw) * 1000)
  }
}

const layouts = new Map<string, Layout>()

/** The layout of the type with that name; undefined when there is none. */
const findLayout = (typeName: string) => {
  const known = layouts.get(typeName)
  if (known) return known
  const sample = createByName(typeName)
  if (!sample) return undefined
  const layout = layoutOf(sample)
  layouts.set(typeName, layout)
  return layout
}

/** The layout of a record that is read for the entry's property; undefined when its type is unknown. */
export const getLayout = (entry: Entry, typeName: string) => {
  if (entry.lastRead.typeName === typeName) return entry.lastRead
  const layout = findLayout(typeName)
  if (layout) entry.lastRead = layout
  return layout
}

/** A page of the guide has twenty thousand objects, so those of a known type are made without their constructors. */
export const copyObject = (entry: Entry, raw: unknown): object | undefined => {
  if (raw === null) return undefined
  const typeName = (raw as WireRecord).objectType as string
  const layout = getLayout(entry, typeName)
  if (!layout) {
    const fallback = createWithFallback(typeName, entry.property.subType)
    fallback?.fromResponseObject(raw as object)
    return fallback
  }
  const object = new layout.Blank()
  readFields(object, layout, raw as WireRecord)
  setDefaults(object, layout)
  return object
}
