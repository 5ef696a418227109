import { type Entry, type Layout, setDefaults, toEntry } from './layout'
import type { Property } from './properties'
import { copyObject, getLayout, leaveOut, readList, readMap, readProperty, unreadable } from './readProperty'
import { logged } from './registry'
import { setOwn, type WireRecord } from './wireRecord'

// Looked up once.
const { setPrototypeOf } = Object

/** Lists and maps are read in plain loops. Only behind an item that can't be read the others are read one by one. */
const adoptValue = (entry: Entry, value: unknown): unknown => {
  if (value === null) return undefined
  const { type } = entry.property
  if (type === 'a' && Array.isArray(value)) {
    let index = 0
    try {
      for (; index < value.length; index++) {
        const item = value[index]
        const object = adoptObject(entry, item)
        if (object === item) continue
        if (!object) throw unreadable(item)
        value[index] = object
      }
      return value
    } catch (error) {
      leaveOut(entry, error)
      value.splice(index, 1)
      return readList(entry, value, adoptObject, index)
    }
  }
  if (type === 'm' && typeof value === 'object' && !Array.isArray(value)) {
    const map = value as WireRecord
    let key = ''
    try {
      for (key in map) {
        const item = map[key]
        const object = adoptObject(entry, item)
        if (object === item) continue
        if (!object) throw unreadable(item)
        setOwn(map, key, object)
      }
      return map
    } catch (error) {
      leaveOut(entry, error)
      const keys = Object.keys(map)
      delete map[key]
      return readMap(entry, map, map, adoptObject, keys.slice(keys.indexOf(key) + 1))
    }
  }
  if (type === 'o' && (value as WireRecord).objectType) {
    const object = adoptObject(entry, value)
    if (object) return object
  }
  return readProperty(entry, value)
}

const adoptObject = (entry: Entry, raw: unknown): object | undefined => {
  if (raw === null) return undefined
  const record = raw as WireRecord
  const typeName = record.objectType as string
  let layout = entry.lastRead
  if (layout.typeName !== typeName) {
    const known = getLayout(entry, typeName)
    if (!known) return copyObject(entry, raw)
    layout = known
  }

  let isExact = true
  let field = layout.start
  for (const key in record) {
    let next = field.next
    if (next.name !== key) {
      if (key === 'objectType') continue
      next = layout.byName[key] as Entry
      if (next === undefined) {
        isExact = false
        continue
      }
      field.next = next
    }
    field = next
    const value = record[key]
    if (typeof value === field.plainType) continue
    const read = adoptValue(field, value)
    if (read === value) continue
    record[key] = read
    if (read === undefined) isExact = false
  }
  // The class knows its type. Deleting the field would make the object slow.
  record.objectType = undefined
  if (!isExact) return copyKnownFields(record, layout)
  // `setDefaults`, without the call.
  const { defaults } = layout
  for (let index = 0; index < defaults.length; index++) {
    const { name, property } = defaults[index] as Entry
    if (record[name] === undefined) record[name] = property.type === 'a' ? [] : false
  }
  return setPrototypeOf(record, layout.prototype)
}

/** For a record with fields that are unknown, null or unusable: the object must not have them. */
const copyKnownFields = (record: WireRecord, layout: Layout) => {
  const object = new layout.Blank()
  for (const { name } of layout.readable) if (record[name] !== undefined) object[name] = record[name]
  setDefaults(object, layout)
  return object
}

/**
 * Turns the records of a reply into the objects that they describe, by giving them their types' prototypes. That takes
 * a third of the time of copying them, but is only for a reply that nobody else holds. These functions run a hundred
 * thousand times for a day of the guide, on an engine that doesn't compile: hence the plain loops.
 */
export const adoptReply = (declared: Property, raw: unknown) => {
  try {
    return adoptValue(toEntry('', declared), raw)
  } catch (error) {
    throw logged(error)
  }
}
