/*
 * Turns plain values into the typed objects of the wire format: single values into metas, lists of
 * text into tags, and image type names into picture records. Tags are read back with `firstTag`,
 * which relies on the `objects` array that `toTags` writes. Nothing here keeps state, so the
 * helpers can be called in any order.
 */
import type { WireAsset, WireObject } from '../wire'
import { IMAGE_TYPES, type ImageTypeName, ratioOf } from './mediaTypes'

type MetaValue = string | number | boolean | undefined

/**
 * Keyed by the results of `typeof`. `toMetas` drops `undefined` before it looks a type up, so
 * these three keys cover what is left.
 */
const metaTypes = { string: 'RevudaStringValue', number: 'RevudaDoubleValue', boolean: 'RevudaBooleanValue' }

/** Metas without a value are left out, as the service leaves them out. */
export const toMetas = (values: Record<string, MetaValue>): Record<string, WireObject> => {
  const metas: Record<string, WireObject> = {}
  for (const name in values) {
    const value = values[name]
    // A plain truthiness test would also drop `0` and `false`, which are real values.
    if (value !== undefined && value !== '')
      metas[name] = { objectType: metaTypes[typeof value as keyof typeof metaTypes], value }
  }
  return metas
}

export const toTags = (values: Record<string, readonly string[] | undefined>): Record<string, WireObject> => {
  const tags: Record<string, WireObject> = {}
  for (const name in values) {
    const texts = values[name]
    // Skips a missing list and an empty one alike, so a tag that exists has at least one object.
    if (!texts?.length) continue
    const objects = texts.map(value => ({ objectType: 'RevudaMultilingualStringValue', value }))
    tags[name] = { objectType: 'RevudaMultilingualStringValueArray', objects }
  }
  return tags
}

export const firstTag = ({ tags }: WireAsset, name: string) =>
  (tags[name]?.objects as { value: string }[] | undefined)?.[0]?.value

/** The addresses lack the host: the server puts the address that the caller used in front of every `/pictures/…`. */
export const toImages = (subject: string, names: readonly ImageTypeName[]): WireObject[] =>
  IMAGE_TYPES.filter(({ systemName }) => names.includes(systemName)).map(({ id, systemName }) => ({
    objectType: 'RevudaMediaImage',
    id: `${subject}-${systemName}`,
    imageTypeId: id,
    imageTypeName: systemName,
    ratio: ratioOf(systemName),
    url: `/pictures/${subject}/${systemName}`,
    version: 1,
    isDefault: false,
  }))
