/*
 * Checks the WSQL text built for searches and the round trip of the search history through an
 * operator's slot. The WSQL cases compare whole strings, spaces included. The history cases run
 * against a scripted service, so they can compare both the emitted values and the requests that
 * were sent.
 */
import { firstValueFrom, lastValueFrom } from 'rxjs'
import { afterEach, describe, expect, it, vi } from 'vitest'
import { wireObject } from '../../../local-service/server/wireObject'
import { refuse, startScriptedService } from '../../testing/scriptedService'
import { getAggregatedWsql, getAggregatedWsqlForPersons } from './getAggregatedWsql'
import { getSearchHistoryList, setSearchHistoryList } from './searchHistory'

// The single attribute `original_name` yields two terms, the second one spelled `originalname`,
// while a list yields one term per attribute. The apostrophe arrives as %27, so it cannot end the
// quoted value early.
it.each([
  { searchAttributes: ['name', 'actors'] as const, terms: "name^'it%27s'  actors^'it%27s' " },
  { searchAttributes: 'original_name' as const, terms: "original_name^'it%27s' originalname^'it%27s' " },
])('searches in $searchAttributes', ({ searchAttributes, terms }) => {
  // The filters nest instead of standing side by side: the `or` group is joined with `wSql`, and
  // that result is joined with `providerWsql`.
  const search = { searchString: "it's", searchAttributes, wSql: "(and a='1')", providerWsql: "(or p='2')" }
  expect(getAggregatedWsql(search)).toBe(`(and (and (or ${terms}) (and a='1')) (or p='2'))`)
})

// An empty `wSql` still leaves the blank before the closing bracket.
it.each([
  ['', "(and name^'%22x%22' asset_type='606' )"],
  ["(or b='1')", "(and name^'%22x%22' asset_type='606' (or b='1'))"],
])('searches for people among %j', (wSql, text) => {
  expect(getAggregatedWsqlForPersons({ searchString: '"x"', assetTypes: { Person: 606 }, wSql })).toBe(text)
})

describe('the search history', () => {
  afterEach(() => {
    vi.unstubAllGlobals()
    vi.restoreAllMocks()
  })

  it('is kept in the operator’s slot, if there is one', async () => {
    const film = wireObject('RevudaMediaAsset', { id: 7, type: 601, name: 'Sea' })
    const { requests } = startScriptedService({
      'asset/listPersonalSelection': [film],
      'asset/personalSelectionUpsert': true,
    })
    // Without a slot the list emits an empty array and the setter completes without a value.
    // `lastValueFrom` rejects on an empty observable, hence the `defaultValue`.
    expect(await firstValueFrom(getSearchHistoryList())).toEqual([])
    await lastValueFrom(setSearchHistoryList(7, 'media'), { defaultValue: undefined })
    expect(requests).toEqual([])

    await lastValueFrom(setSearchHistoryList(7, 'media', 3))
    expect(await firstValueFrom(getSearchHistoryList(3))).toMatchObject([{ id: 7, mediaType: 'Movie' }])
    const filter = {
      objectType: 'RevudaPersonalAssetSelectionFilter',
      orderBy: 'ASSET_SELECTION_DATE_DESC',
      slotNumberEqual: 3,
    }
    expect(requests).toEqual([
      ['asset/personalSelectionUpsert', { assetId: 7, assetType: 'media', slotNumber: 3 }],
      ['asset/listPersonalSelection', { filter }],
    ])
  })

  it('gives a failure as its value', async () => {
    vi.spyOn(console, 'error').mockReturnValue()
    startScriptedService({ 'asset/listPersonalSelection': refuse('500') })
    // `firstValueFrom` resolves here because the refusal is emitted as a value; an errored
    // observable would reject.
    expect(await firstValueFrom(getSearchHistoryList(3))).toMatchObject({ code: '500' })
  })
})
