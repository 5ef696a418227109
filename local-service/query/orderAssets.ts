/*
 * Sorts search results by a meta or tag, by name or a date, or by how well names match the
 * searched words. A field in dynamicOrderBy wins over orderBy; relevance applies when orderBy is
 * absent or asks for it. Each sort reduces an asset to one key for sortBy, which leaves the given
 * array untouched and keeps the given order among equal keys.
 */
import type { WireAsset } from '../wire'
import type { QueryContext } from './compileQuery'
import { readField } from './compileQuery'
import { catalogueText, toWords } from './foldText'
import type { Query } from './parseQuery'

export interface AssetOrder {
  /** `NAME_ASC`, `START_DATE_DESC` … */
  orderBy?: string
  /** Orders by a meta or tag: numbers by size, texts alphabetically, assets without it last. */
  dynamicOrderBy?: { name?: string; orderBy?: string }
}

type SortKey = string | number | undefined

const KEYS: Record<string, (asset: WireAsset) => SortKey> = {
  NAME: asset => asset.name,
  START_DATE: asset => asset.startDate,
  CREATE_DATE: asset => asset.createDate,
  UPDATE_DATE: asset => asset.updateDate,
}

/**
 * "Part 2" comes before "Part 10", and case, accents and punctuation make no difference.
 */
const alphabet = new Intl.Collator('en', { numeric: true, sensitivity: 'base', ignorePunctuation: true })

/** Keeps the given order if no rule applies: the catalogue lists the most popular first. */
export const orderAssets = (
  assets: WireAsset[],
  { orderBy, dynamicOrderBy }: AssetOrder,
  query: Query | undefined,
  context: QueryContext,
) => {
  if (dynamicOrderBy?.name) {
    const hasValue = readField(dynamicOrderBy.name.toLowerCase(), context)
    return sortBy(assets, asset => firstValue(asset, hasValue), dynamicOrderBy.orderBy === 'META_DESC')
  }
  // START_DATE_DESC splits into START_DATE and DESC. Text of another form leaves the name empty,
  // which KEYS doesn't have.
  const [, name = '', direction] = /^(\w+)_(ASC|DESC)$/.exec(orderBy ?? '') ?? []
  if (Object.hasOwn(KEYS, name))
    return sortBy(assets, KEYS[name] as (asset: WireAsset) => SortKey, direction === 'DESC')
  return orderBy && name !== 'RELEVANCY' ? assets : orderByRelevance(assets, query)
}

const firstValue = (asset: WireAsset, hasValue: ReturnType<typeof readField>) => {
  let key: SortKey
  hasValue(asset, value => {
    if (value === undefined || value === '') return false
    // "2010" becomes 2010 and compares by size. A text of blanks stays text, though Number would
    // make it 0.
    key = typeof value === 'string' && value.trim() && !Number.isNaN(Number(value)) ? Number(value) : toKey(value)
    return true
  })
  return key
}

const toKey = (value: string | number | boolean) => (typeof value === 'boolean' ? Number(value) : value)

const sortBy = (assets: WireAsset[], toSortKey: (asset: WireAsset) => SortKey, isDescending: boolean) => {
  const sign = isDescending ? -1 : 1
  return assets
    .map(asset => ({ asset, key: toSortKey(asset) }))
    .sort((a, b) => {
      // Decided before the sign applies, so assets without a key stay last in descending order
      // too.
      if (a.key === undefined || b.key === undefined) return Number(a.key === undefined) - Number(b.key === undefined)
      return sign * compareKeys(a.key, b.key)
    })
    .map(({ asset }) => asset)
}

const compareKeys = (a: string | number, b: string | number) =>
  typeof a === 'number' && typeof b === 'number' ? a - b : alphabet.compare(String(a), String(b))

/** A search for "sea" shows "Sea Fever" first, then "The Open Sea", then "High Season", then what an actor's name found. */
const orderByRelevance = (assets: WireAsset[], query: Query | undefined) => {
  const searched = query ? searchedWords(query) : []
  if (!searched.length) return assets
  const rank = ({ name }: WireAsset) => {
    const words = catalogueText.toWords(name)
    return Math.min(...searched.map(text => rankOf(words, text)))
  }
  return sortBy(assets, rank, false)
}

/**
 * Both texts start with a blank, so a match begins at a word: " high season" contains " sea". The
 * blanks added at the end demand whole words.
 */
const rankOf = (words: string, text: string) => {
  if (words.startsWith(text)) return 0
  if (`${words} `.includes(`${text} `)) return 1
  return words.includes(text) ? 2 : 3
}

/**
 * Takes the texts of ^ conditions on whichever field, so a search by actor is ranked against the
 * name as well.
 */
const searchedWords = (query: Query): string[] => {
  if (query.kind !== 'condition') return query.terms.flatMap(searchedWords)
  return query.operator === '^' && query.value ? [toWords(query.value)] : []
}
