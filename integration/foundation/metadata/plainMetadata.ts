import type { RevudaMultilingualStringValue, RevudaMultilingualStringValueArray } from '../../../service-client'

export type MetaValue = string | number | boolean | undefined
export type PlainMetas = Record<string, MetaValue>

/** Each tag's texts. */
export type PlainTags = Record<string, string[]>

/** A tag with exactly one value is that text, so that it can be compared at once. */
export type UnwrappedTags = Record<string, string | string[] | undefined>

type ServiceMetas = Record<string, { value?: MetaValue }>
type ServiceTag = Pick<RevudaMultilingualStringValueArray, 'objects'>
type ServiceTags = Record<string, ServiceTag>

// A plain loop: this runs for every programme of the guide, and `Object.fromEntries` costs several times as much.
const mapValues = <V, R>(record: Record<string, V> | null | undefined, convert: (value: V) => R) => {
  const result: Record<string, R> = {}
  for (const name in record) if (name !== '__proto__') result[name] = convert(record[name] as V)
  return result
}

/** Takes the service's values out of their wrappers. */
export const normalizeCategoryMetas = (metas?: object | null): PlainMetas =>
  mapValues(metas as ServiceMetas | undefined, meta => meta?.value)

/** Without a text in the language asked for, the last translation counts. */
const textOf = ({ value, multilingualValue }: Partial<RevudaMultilingualStringValue>) =>
  value || multilingualValue?.at(-1)?.value

export const normalizeCategoryTagGroup = (tag?: ServiceTag | null): string[] => {
  const texts = (tag?.objects ?? []).map(item => textOf(item) || '')
  return texts.includes('') ? texts.filter(text => text) : texts
}

export const normalizeCategoryTags = (tags?: ServiceTags | null): PlainTags =>
  mapValues(tags, normalizeCategoryTagGroup)

/** For the category tree and its links: see `UnwrappedTags`. Translations are not used as a fallback here. */
export const unwrapCategoryTags = (tags?: ServiceTags | null): UnwrappedTags =>
  mapValues(tags, tag => {
    const texts = (tag?.objects ?? []).map(({ value }) => value as string)
    return texts.length === 1 ? texts[0] : texts
  })
