import { type Entry, type Layout, layoutOf, setDefaults } from './layout'
import { createByName, createWithFallback, logged, logger } from './registry'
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

const complaints = new Set<string>()

/** What can't be read in a list or a map costs itself, not the reply. The same record comes again: it's logged once. */
export const leaveOut = ({ name, property: { subType } }: Entry, error: unknown): undefined => {
  const complaint = `Left out of '${name}' (type '${subType}'): ${(error as Error).message}`
  if (!complaints.has(complaint)) logger.warn(complaint)
  complaints.add(complaint)
}

export const unreadable = (raw: unknown) => new Error(`${raw === null ? 'null' : typeof raw} in place of an object`)

type ReadItem = (entry: Entry, raw: unknown) => object | undefined

const readItem = (entry: Entry, raw: unknown, read: ReadItem) => {
  try {
    return read(entry, raw) ?? leaveOut(entry, unreadable(raw))
  } catch (error) {
    return leaveOut(entry, error)
  }
}

/** Puts objects in the place of their records, in the list itself. */
export const readList = (entry: Entry, items: unknown[], read: ReadItem, start = 0) => {
  let length = start
  for (let index = start; index < items.length; index++) {
    const object = readItem(entry, items[index], read)
    if (object) items[length++] = object
  }
  items.length = length
  return items
}

/** Puts the objects of a map's records into the target, under the same keys. */
export const readMap = (entry: Entry, items: WireRecord, target: WireRecord, read: ReadItem, keys: string[]) => {
  for (const key of keys) {
    const object = readItem(entry, items[key], read)
    if (object) setOwn(target, key, object)
    else delete target[key]
  }
  return target
}

/** Something else in place of a list or a map: an object has none then, and as the result itself it is a failure. */
const refuse = (entry: Entry, expected: string, raw: unknown) => {
  const error = new Error(`failed to parse property '${entry.name}. Expected type ${expected}, got type '${typeof raw}`)
  if (!entry.name) throw error
  return leaveOut(entry, error)
}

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
    case 'm':
      if (typeof raw === 'object')
        return readMap(entry, raw as WireRecord, {}, copyObject, Object.keys(raw as WireRecord))
      return refuse(entry, 'object', raw)
    case 'a':
      if (Array.isArray(raw)) return readList(entry, [...raw], copyObject)
      return refuse(entry, 'array', raw)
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
    if (typeof raw !== 'object' || Array.isArray(raw)) return undefined
    const fallback = createWithFallback(typeName, entry.property.subType)
    fallback?.fromResponseObject(raw)
    return fallback
  }
  const object = new layout.Blank()
  readFields(object, layout, raw as WireRecord)
  setDefaults(object, layout)
  return object
}
