import { CATEGORY_TYPE, MEDIA_TYPES } from '../catalogue/mediaTypes'
import { isTutorial } from '../catalogue/tutorial'
import type { Catalogue, WireAsset } from '../wire'
import { assetKind } from './assetKind'
import { CatalogueIndex } from './CatalogueIndex'
import { type Access, compileQuery, type QueryContext } from './compileQuery'
import { type AssetOrder, orderAssets } from './orderAssets'
import { parseQuery, type Query } from './parseQuery'
import { EPG, MEDIA, queryScope, RECORDING, type Scope } from './queryScope'

export interface AssetSearch extends AssetOrder {
  /** All of these must hold. */
  wsql?: (string | undefined)[]
  /** Media type numbers; 0 stands for programmes and 1 for recordings. */
  types?: number[]
  /** Looks among these instead of the whole catalogue, and keeps their order. */
  among?: WireAsset[]
}

export interface SearchContext {
  catalogue: Catalogue
  now: number
  accessTo(asset: WireAsset): Access | undefined
  /** The household's recordings as assets. */
  recordings(): WireAsset[]
}

export const queryContext = ({ catalogue, now, accessTo }: SearchContext): QueryContext => {
  const index = CatalogueIndex.of(catalogue)
  return { now, accessTo, spellings: field => index.spellings(field) }
}

export const searchAssets = (search: AssetSearch, context: SearchContext): WireAsset[] => {
  const texts = (search.wsql ?? []).filter(text => text?.trim()) as string[]
  const queries = texts.map(text => ({ text, query: parseQuery(text) }))
  const terms = queries.flatMap(({ query }) => query ?? [])
  const query: Query | undefined = terms.length > 1 ? { kind: 'and', terms } : terms[0]

  const scope = queryScope(query, context.now)
  // Most searches by type are for films or series: they skip the guide.
  if (search.types?.length && !search.types.includes(PROGRAMME_TYPE)) scope.kinds &= ~EPG
  const candidates = search.among ?? findCandidates(scope, query, context)
  if (search.among || scope.ids || scope.kinds & RECORDING)
    CatalogueIndex.of(context.catalogue).registerSpellings(candidates)
  // After finding the candidates, because that registers the spellings of their metas and tags in the index.
  const details = queryContext(context)
  const tests = queries.flatMap(({ text, query }) => (query ? compileQuery(query, text, details) : []))
  if (search.types?.length) tests.push(asset => hasType(asset, search.types as number[]))
  const found = tests.length ? candidates.filter(asset => tests.every(test => test(asset))) : candidates
  return orderAssets(found, search, query, details)
}

const PROGRAMME_TYPE = 0
const RECORDING_TYPE = 1

const hasType = (asset: WireAsset, types: number[]) =>
  types.includes(asset.type) || (assetKind(asset) === 'recording' && types.includes(RECORDING_TYPE))

const findCandidates = (scope: Scope, query: Query | undefined, context: SearchContext) => [
  ...(scope.kinds & MEDIA ? findMedia(scope, query, context.catalogue) : []),
  ...(scope.kinds & EPG ? findProgrammes(scope, context.catalogue) : []),
  ...(scope.kinds & RECORDING ? context.recordings() : []),
]

const findMedia = ({ ids }: Scope, query: Query | undefined, { assets }: Catalogue) => {
  if (ids) return [...ids].flatMap(id => assets.get(id) ?? [])
  const hidden = [...UNLISTED_TYPES]
    .filter(([type, field]) => !query || !names(query, type, field))
    .map(([type]) => type)
  return [...assets.values()].filter(({ id, type }) => !hidden.includes(type) && !isTutorial(id))
}

/**
 * Category nodes and subscriptions are assets too, but a search for "Home" must not find them. They match only if the
 * query names their type or the field given here.
 */
const UNLISTED_TYPES = new Map<number, string>([
  [CATEGORY_TYPE, 'categoryid'],
  [MEDIA_TYPES.Package, 'subscriptionid'],
])

const names = (query: Query, type: number, field: string): boolean =>
  query.kind === 'condition'
    ? query.field === field || (query.field === 'asset_type' && query.value === String(type))
    : query.terms.some(term => names(term, type, field))

const findProgrammes = ({ ids, channels, from, to }: Scope, catalogue: Catalogue) => {
  if (ids) return [...ids].flatMap(id => catalogue.programme(id) ?? [])
  const index = CatalogueIndex.of(catalogue)
  const channelIds = channels ? [...channels] : catalogue.channels.map(({ id }) => id)
  return channelIds.flatMap(id => index.programmes(id, from, to))
}
