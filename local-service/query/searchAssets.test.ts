/*
 * Runs whole searches, from query text to ordered assets, against a test catalogue built for the
 * same fixed moment that the search context uses as now. The context also supplies made-up access
 * rights and one recording. Most cases compare lists of ids, so they check the order of the
 * results along with the matches. The grouping tests start from the result of such a search.
 */
import { describe, expect, it } from 'vitest'
import { buildTestCatalogue } from '../testCatalogue'
import type { WireAsset } from '../wire'
import { groupAssets } from './groupAssets'
import { type AssetSearch, queryContext, type SearchContext, searchAssets } from './searchAssets'

const NOW = 1_700_000_000
const catalogue = buildTestCatalogue(new Date(NOW * 1000))
/**
 * Shares its id with programme 11004, so tests that must tell the two apart look at more than the
 * id.
 */
const recorded = { ...(catalogue.programme(11_004) as WireAsset), objectType: 'RevudaRecordingAsset', recordingId: '7' }
const context: SearchContext = {
  catalogue,
  now: NOW,
  // Film 21 is out of reach, 22 comes with a subscription and everything else is free; the
  // entitled_assets cases depend on this.
  accessTo: ({ id }) => (id === 21 ? undefined : id === 22 ? 'subscription' : 'free'),
  recordings: () => [recorded],
}
const search = (search: AssetSearch) => searchAssets(search, context).map(({ id }) => id)
/**
 * Gives epoch seconds. They are far above the limit for relative times, so the query takes them as
 * they are, whereas '-18000' means five hours before NOW.
 */
const moment = (hours: number) => NOW + hours * 3600

describe('searchAssets', () => {
  // Without an order or a searched text, results keep the order of the candidates:
  // media_id:'24,21' gives 24 first. An empty or finds nothing alone but is ignored beside another
  // term.
  it.each([
    ["(and SeriesId='light' SEASONNUMBER='1' EpisodeNumber>'1')", [32, 40]],
    ["Genre='drama'", [21]],
    ["(and asset_type='601' Genre!='drama')", [22, 23, 24]],
    ["Genre='Rock%27n%27Roll'", [23]],
    ["(and asset_type='601' adult!='1')", [21, 22, 24]],
    ["(and asset_type='600' adult='0')", [11]],
    ["(and asset_type='601' Year='')", [23]],
    ["(and asset_type='601' Year!='')", [21, 22, 24]],
    ["(and asset_type='601' Year>='2010')", [22, 24]],
    ["media_id:'24,21'", [24, 21]],
    ["(or media_id='22' media_id='21' )", [22, 21]],
    ["(or externalId='ext-21' externalId='ext-11004')", [21, 11_004]],
    ["(and asset_type='601' entitled_assets='entitledSubscriptions')", [22]],
    ["(and asset_type='601' (or entitled_assets='entitledSubscriptions' entitled_assets='free') )", [22, 23, 24]],
    ["CategoryId = '5'", [90]],
    ["constructor='1'", []],
    ['(or )', []],
    ['(and (or ) (or ))', []],
    ["(and Genre='drama' (or ))", [21]],
  ])('finds assets by %s', (wsql, expected) => {
    expect(search({ wsql: [wsql] })).toEqual(expected)
  })

  it.each([
    ['what begins with the text first', "(or name^'sea' actors^'sea')", [22, 21, 24]],
    ['words by their beginnings only', "name^'ea'", []],
    ['without accents and punctuation', "name^'l ete'", [23]],
    ['phrases', "name^'open se'", [21]],
  ])('searches texts: %s', (_, wsql, expected) => {
    expect(search({ wsql: [wsql] })).toEqual(expected)
  })

  // For what is on air, the two date conditions narrow the scope to the single moment NOW. The
  // recorded case expects 11004 once, because asset_type='recording' rules out the programme with
  // the same id.
  it.each([
    ['on air now', "(and linear_media_id:'11,12' start_date<='0' end_date>'0')", [11_024, 12_024]],
    [
      'in a stretch of time',
      `(and linear_media_id:'11' (or ( and start_date <= '${moment(2)}' end_date  >= '${moment(2)}') ( and start_date >= '${moment(2)}' start_date  <= '${moment(4)}')) asset_type='epg' auto_fill= true)`,
      [11_026, 11_027, 11_028],
    ],
    ['of the last hours', "(and asset_type='0' SeriesID='reef' start_date>'-18000' end_date<'0')", [11_020, 12_020]],
    ['by id', 'epg_id: 12003,11001', [12_003, 11_001]],
    ['recorded', "(and epg_id='11004' (and asset_type='recording' start_date <'0' end_date < '-900'))", [11_004]],
    ['by recording', "recording_id='7'", [11_004]],
  ])('finds programmes %s', (_, wsql, expected) => {
    expect(search({ wsql: [wsql] })).toEqual(expected)
  })

  // An epg_id fits programmes and recordings alike, but recordings are left out unless the query
  // names recording_id or the recording type.
  it('shows recordings only to those who ask for them', () => {
    const found = searchAssets({ wsql: ["epg_id='11004'"] }, context)
    expect(found.map(({ objectType }) => objectType)).toEqual(['RevudaProgramAsset'])
    expect(searchAssets({ wsql: ["recording_id='7'"] }, context)).toEqual([recorded])
  })

  // The ids are listed as 22, 24, 21, which is also what the last row expects when no order is
  // given.
  it.each([
    [{ orderBy: 'NAME_ASC' }, [24, 22, 21]],
    [{ orderBy: 'NAME_DESC' }, [21, 22, 24]],
    [{ dynamicOrderBy: { name: 'year', orderBy: 'META_DESC' } }, [22, 24, 21]],
    [{ dynamicOrderBy: { name: 'genre', orderBy: 'META_ASC' } }, [21, 22, 24]],
    [{}, [22, 24, 21]],
  ])('orders by %j', (order, expected) => {
    expect(search({ wsql: ["media_id:'22,24,21'"], ...order })).toEqual(expected)
  })

  // Without a direction the order ascends. The types filter applies on top of the query and, as it
  // lacks 0, also skips the guide.
  it('orders numbers by size', () => {
    const order = { dynamicOrderBy: { name: 'EpisodeNumber' } }
    expect(search({ wsql: ["SeriesId='light'"], types: [603], ...order })).toEqual([31, 32, 40])
  })

  // The text parses, so the error comes from a later step, which uses the offset kept in the
  // condition: the opening quote is the 17th character.
  it('says where a value is no number', () => {
    expect(() => search({ wsql: ["(and start_date>'today')"] })).toThrow(
      expect.objectContaining({ args: { position: 17 } }),
    )
  })
})

// The field is given in capitals because groupAssets must ignore its case.
describe('groupAssets', () => {
  const films = searchAssets({ wsql: ["asset_type='601'"] }, context)
  const group = (withoutValue: 'alone' | 'omitted') =>
    groupAssets(films, 'GENRE', queryContext(context), withoutValue).map(({ value, assets }) => [value, assets.length])

  // Three films with a genre fill four groups, so one of them is counted twice. The groups follow
  // the order of the films, not the alphabet.
  it('puts an asset into the group of each of its values', () => {
    expect(group('omitted')).toEqual([
      ['Drama', 1],
      ['Adventure', 1],
      ['Thriller', 1],
      ["Rock'n'Roll", 1],
    ])
  })

  // The film without a genre forms a group of its own with no value.
  it('leaves assets without a value alone if asked', () => {
    expect(group('alone').at(-1)).toEqual([undefined, 1])
  })
})
