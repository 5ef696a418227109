import { ServiceError } from '../server/ServiceError'

export type Operator = '=' | '!=' | '<' | '<=' | '>' | '>=' | '^' | ':'

export interface Condition {
  kind: 'condition'
  /** In lower case: queries spell one field in several ways. */
  field: string
  operator: Operator
  value: string
  /** The value's offset in the query text, for error messages. */
  position: number
}

export interface Group {
  kind: 'and' | 'or'
  terms: Query[]
}

export type Query = Condition | Group

const NO_MATCH: Group = { kind: 'or', terms: [] }

const BLANKS = /\s*/y
const NAME = /[^\s()=!<>^:'"]+/y
const OPERATOR = /!=|<=|>=|[=<>^:]/y
const QUOTED = /'([^']*)'|"([^"]*)"/y
const BARE = /[^\s()'"]*/y
const KEYWORD = /(and|or)(?=[\s()]|$)/iy

/** Far more than any page needs, and too few to overflow the stack. */
const MAX_DEPTH = 500

export const queryError = (text: string, position: number, expected: string) =>
  new ServiceError(
    '4004',
    `The query can't be read at position ${position + 1}, ${
      position < text.length ? `before "${text.slice(position, position + 20)}"` : 'its end'
    }: ${expected}`,
    { position: position + 1 },
  )

/** Reads a query such as `(and asset_type='0' (or start_date>'-3600' Popular='1'))`; undefined if it is empty. */
export const parseQuery = (text: string): Query | undefined => {
  let position = 0
  let depth = 0

  const take = (pattern: RegExp) => {
    pattern.lastIndex = position
    const found = pattern.exec(text)
    if (found) position = pattern.lastIndex
    return found
  }

  const fail = (expected: string): never => {
    throw queryError(text, position, expected)
  }

  const readTerms = (): Query | undefined => {
    take(BLANKS)
    const kind = take(KEYWORD)?.[1]?.toLowerCase() === 'or' ? 'or' : 'and'
    const terms: Query[] = []
    let hasEmptyOr = false
    for (take(BLANKS); position < text.length && text[position] !== ')'; take(BLANKS)) {
      const term = text[position] === '(' ? readGroup() : readCondition()
      if (term === NO_MATCH) hasEmptyOr = true
      else if (term) terms.push(term)
    }
    // Beside other terms an empty `(or )` is ignored, as callers expect. Alone it is a list of no ids.
    if (!terms.length && (kind === 'or' || hasEmptyOr)) return NO_MATCH
    return terms.length > 1 ? { kind, terms } : terms[0]
  }

  const readGroup = () => {
    if (depth === MAX_DEPTH) fail('too many brackets inside one another')
    const start = position++
    depth++
    const group = readTerms()
    if (text[position] !== ')') throw queryError(text, start, 'this bracket is never closed')
    position++
    depth--
    return group
  }

  const readCondition = (): Condition => {
    const field = take(NAME)?.[0].toLowerCase() ?? fail('expected a field name or a bracket')
    take(BLANKS)
    const operator = (take(OPERATOR)?.[0] ?? fail(`expected an operator after "${field}"`)) as Operator
    take(BLANKS)
    const start = position
    return { kind: 'condition', field, operator, value: readValue(operator), position: start }
  }

  const readValue = (operator: Operator) => {
    const isQuoted = text[position] === "'" || text[position] === '"'
    const found = isQuoted ? (take(QUOTED) ?? fail('this quote is never closed')) : take(BARE)
    const value = (isQuoted ? (found?.[1] ?? found?.[2]) : found?.[0]) ?? ''
    // An id list may be empty: the caller had no ids.
    if (!value && !isQuoted && operator !== ':') fail('expected a value')
    return value.replaceAll('%27', "'").replaceAll('%22', '"')
  }

  const query = readTerms()
  if (position < text.length) fail('this bracket closes nothing')
  return query
}
