/*
 * Turns a parsed query into a function that tells whether an asset matches. compileQuery walks the
 * nested terms and hands each condition to compileCondition, which joins two parts: a reader from
 * readField that knows where an asset keeps the field, and a test built from the operator and
 * value. A reader succeeds if one of the field's values passes the test. Numbers, times and field
 * spellings are resolved while compiling, so a bad number fails before an asset is looked at.
 */
import { toEnglishTag } from '../operator/germanTags'
import { splitList } from '../server/params'
import type { WireAsset } from '../wire'
import { assetKind } from './assetKind'
import { catalogueText, toLower, toWords } from './foldText'
import { type Condition, type Operator, type Query, queryError } from './parseQuery'
import { toSeconds } from './queryTime'

export type AssetTest = (asset: WireAsset) => boolean

/** Why the viewer may watch an asset. */
export type Access = 'free' | 'subscription' | 'rented'

export interface QueryContext {
  now: number
  /** The names under which assets carry a field that a query gives in lower case. */
  spellings(field: string): { metas: string[]; tags: string[] }
  accessTo(asset: WireAsset): Access | undefined
}

type FieldValue = string | number | boolean | undefined
type ValueTest = (value: FieldValue) => boolean

/** Compiles a query into a predicate, so that it is interpreted once and not per asset. */
export const compileQuery = (query: Query, text: string, context: QueryContext): AssetTest => {
  if (query.kind === 'condition') return compileCondition(query, text, context)
  const tests = query.terms.map(term => compileQuery(term, text, context))
  // The result that ends the loop early: true for an or, false otherwise. Without terms, an or
  // gives false and an and gives true.
  const decisive = query.kind === 'or'
  return asset => {
    for (const test of tests) if (test(asset) === decisive) return decisive
    return !decisive
  }
}

const compileCondition = (condition: Condition, text: string, context: QueryContext): AssetTest => {
  const { field, operator, value } = condition
  const hasValue = readField(field, context)
  if (TIMES.includes(field)) {
    // The context's now is read once here, so a compiled test that is kept goes on using the old
    // time. For times, the operators : and ^ fall back to equality.
    const test = compareNumber(operator, toSeconds(readNumber(condition, text), context.now))
    return asset => hasValue(asset, test)
  }
  switch (operator) {
    case '=':
    case '!=': {
      // Not used for an empty value, which instead matches assets that have no filled value in the
      // field.
      const equals = testEqual(toEnglishTag(field, value))
      const isEqual: AssetTest = value
        ? asset => hasValue(asset, equals)
        : asset => !hasValue(asset, found => found !== undefined && found !== '')
      // Negates the whole answer, so an asset with the tags a and b fails != a, although b
      // differs.
      return operator === '=' ? isEqual : asset => !isEqual(asset)
    }
    case ':': {
      const tests = splitList(value).map(item => testEqual(toEnglishTag(field, item)))
      return asset => hasValue(asset, found => tests.some(test => test(found)))
    }
    case '^': {
      const words = toWords(value)
      return asset =>
        hasValue(asset, found => found !== undefined && catalogueText.toWords(String(found)).includes(words))
    }
    default: {
      const test = compareNumber(operator, readNumber(condition, text))
      return asset => hasValue(asset, test)
    }
  }
}

const readNumber = ({ value, position }: Condition, text: string) => {
  const number = Number(value)
  // Number turns blank text into 0, so blanks need their own check.
  if (!value.trim() || Number.isNaN(number)) throw queryError(text, position, 'expected a number')
  return number
}

const compareNumber = (operator: Operator, target: number): ValueTest => {
  const compare: Partial<Record<Operator, (value: number) => boolean>> = {
    '<': value => value < target,
    '<=': value => value <= target,
    '>': value => value > target,
    '>=': value => value >= target,
    '!=': value => value !== target,
  }
  const test = compare[operator] ?? (value => value === target)
  // Missing and empty values fail every operator, != included. Without the check Number would make
  // empty text a 0, which passes < 5.
  return value => value !== undefined && value !== '' && test(Number(value))
}

const testEqual = (target: string): ValueTest => {
  const text = toLower(target)
  const number = target.trim() ? Number(target) : Number.NaN
  // A target of 1 can match the text 1, the number 1 or true, depending on the value's type.
  const flag = text === '1' || text === 'true' ? true : text === '0' || text === 'false' ? false : undefined
  return value => {
    switch (typeof value) {
      case 'string':
        return catalogueText.toLower(value) === text
      case 'number':
        return value === number
      default:
        // Without the first check a missing value would equal the undefined flag of a target such
        // as drama.
        return value !== undefined && value === flag
    }
  }
}

/** Whether one of an asset's values of a field passes a test. An asset without the field has one value, undefined. */
type FieldReader = (asset: WireAsset, test: ValueTest) => boolean

const TIMES = ['start_date', 'end_date', 'create_date', 'update_date']

/**
 * Other names, apart from those that readField handles itself, are looked up among metas and tags.
 * media_id and epg_id exclude each other, and a recording answers to epg_id.
 */
const FIELDS = new Map<string, (asset: WireAsset) => FieldValue>([
  ['start_date', asset => asset.startDate],
  ['end_date', asset => asset.endDate],
  ['create_date', asset => asset.createDate],
  ['update_date', asset => asset.updateDate],
  ['name', asset => asset.name],
  ['description', asset => asset.description],
  ['externalid', asset => asset.externalId],
  ['external_id', asset => asset.externalId],
  ['media_id', asset => (assetKind(asset) === 'media' ? asset.id : undefined)],
  ['epg_id', asset => (assetKind(asset) === 'media' ? undefined : asset.id)],
  ['recording_id', asset => asset.recordingId as string | undefined],
  ['linear_media_id', asset => asset.linearAssetId as number | undefined],
])

export const readField = (field: string, context: QueryContext): FieldReader => {
  // `auto_fill` asks for placeholders in the guide's gaps. It is ignored: the demo's gaps are intended.
  if (field === 'auto_fill') return () => true
  if (field === 'asset_type') return (asset, test) => test(assetKind(asset)) || test(asset.type)
  if (field === 'entitled_assets') return (asset, test) => ACCESS_NAMES[context.accessTo(asset) ?? 'none'].some(test)

  const read = FIELDS.get(field)
  if (read) return (asset, test) => test(read(asset))

  // For a field unknown at this point the lists stay empty, so asset spellings must be registered
  // before a query is compiled.
  const { metas, tags } = context.spellings(field)
  const hasValue: FieldReader = (asset, test) => {
    for (const name of metas) if (someText(asset.metas[name] as LocalizedValue | undefined, test)) return true
    for (const name of tags) {
      const values = asset.tags[name]?.objects as LocalizedValue[] | undefined
      if (values?.some(value => someText(value, test))) return true
    }
    return false
  }
  // An asset without the field is not for adults only.
  if (field === 'adult') return (asset, test) => (hasValue(asset, isPresent) ? hasValue(asset, test) : test(false))
  return hasValue
}

const ACCESS_NAMES: Record<Access | 'none', string[]> = {
  free: ['free', 'entitled'],
  subscription: ['entitledSubscriptions', 'entitled'],
  rented: ['entitled'],
  none: ['not_entitled'],
}

interface LocalizedValue {
  value?: FieldValue
  multilingualValue?: { value: string }[]
}

/**
 * 0 and false count as present, so an adult value of 0 is tested itself and not replaced.
 */
const isPresent: ValueTest = value => value !== undefined && value !== ''

/**
 * Passes if the plain value or the text in any language does.
 */
const someText = (wrapper: LocalizedValue | undefined, test: ValueTest) =>
  wrapper !== undefined && (test(wrapper.value) || !!wrapper.multilingualValue?.some(token => test(token.value)))
