import { splitList } from '../server/params'
import type { Condition, Query } from './parseQuery'
import { toSeconds } from './queryTime'

export const MEDIA = 1
export const EPG = 2
export const RECORDING = 4

/**
 * Bounds on a query's matches, derived from the query alone. They may be too wide but never too narrow, because
 * the query is still applied to every candidate.
 */
export interface Scope {
  kinds: number
  /** Asset ids, in the query's order. */
  ids?: Set<number>
  /** The channels of programmes and recordings. */
  channels?: Set<number>
  /** Programmes must overlap this interval. */
  from: number
  to: number
}

const UNBOUNDED: Scope = { kinds: MEDIA | EPG | RECORDING, from: -Infinity, to: Infinity }

/** Recordings duplicate programmes, so they are included only if the query asks for recordings. */
export const queryScope = (query: Query | undefined, now: number): Scope => {
  const scope = query ? scopeOf(query, now) : UNBOUNDED
  return query && namesRecordings(query) ? scope : { ...scope, kinds: scope.kinds & ~RECORDING }
}

const scopeOf = (query: Query, now: number): Scope => {
  if (query.kind === 'condition') return { ...UNBOUNDED, ...conditionScope(query, now) }
  if (!query.terms.length) return { ...UNBOUNDED, kinds: 0 }
  return query.terms.map(term => scopeOf(term, now)).reduce(query.kind === 'and' ? narrow : widen)
}

const narrow = (a: Scope, b: Scope): Scope => ({
  kinds: a.kinds & b.kinds,
  ids: intersect(a.ids, b.ids),
  channels: intersect(a.channels, b.channels),
  from: Math.max(a.from, b.from),
  to: Math.min(a.to, b.to),
})

const widen = (a: Scope, b: Scope): Scope => ({
  kinds: a.kinds | b.kinds,
  ids: a.ids && b.ids && new Set([...a.ids, ...b.ids]),
  channels: a.channels && b.channels && new Set([...a.channels, ...b.channels]),
  from: Math.min(a.from, b.from),
  to: Math.max(a.to, b.to),
})

const intersect = (a: Set<number> | undefined, b: Set<number> | undefined) =>
  a && b ? new Set([...a].filter(id => b.has(id))) : (a ?? b)

const conditionScope = ({ field, operator, value }: Condition, now: number): Partial<Scope> | undefined => {
  if (field === 'start_date' || field === 'end_date') {
    const time = toSeconds(Number(value), now)
    return {
      // A programme starts before it ends, so either date bounds the interval on both sides.
      ...(['>', '>=', '='].includes(operator) && { from: time }),
      ...(['<', '<=', '='].includes(operator) && { to: time }),
    }
  }
  if (operator !== '=' && operator !== ':') return
  const ids = () => new Set(splitList(value).map(Number))
  switch (field) {
    case 'asset_type':
      return { kinds: splitList(value).reduce((kinds, type) => kinds | kindOfType(type), 0) }
    // Only media have a category. The application asks for these at start-up, which mustn't build the guide.
    case 'categoryid':
      return { kinds: MEDIA }
    case 'media_id':
      return { kinds: MEDIA, ids: ids() }
    case 'epg_id':
      return { kinds: EPG | RECORDING, ids: ids() }
    case 'recording_id':
      return { kinds: RECORDING }
    case 'linear_media_id':
      return { kinds: EPG | RECORDING, channels: ids() }
  }
}

const kindOfType = (type: string) => {
  if (type === '0' || type === 'epg') return EPG
  return type === 'recording' ? RECORDING : MEDIA
}

const namesRecordings = (query: Query): boolean => {
  if (query.kind !== 'condition') return query.terms.some(namesRecordings)
  return (
    query.field === 'recording_id' || (query.field === 'asset_type' && splitList(query.value).includes('recording'))
  )
}
