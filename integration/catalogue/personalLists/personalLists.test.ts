/*
 * Checks the personal-list calls by the requests they send to a scripted service and by the values
 * they emit. Each test starts with a service that has no script of its own and may replace it by
 * calling `start` again. The request log belongs to the service started last, so expectations
 * about requests have to come before the next `start`.
 */
import { lastValueFrom, toArray } from 'rxjs'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { wireObject } from '../../../local-service/server/wireObject'
import { refuse, type Script, startScriptedService } from '../../testing/scriptedService'
import { addFullPersonalList, addPersonalList, addToPersonalList } from './addPersonalList'
import { deleteAllPersonalList } from './deletePersonalList'
import { assetToProgram } from './lightProgram'

let service: ReturnType<typeof startScriptedService>
const start = (script?: Script) => {
  service = startScriptedService(script)
}
/**
 * The name is the id as text, enough to tell entries apart.
 */
const entry = (id: number) => wireObject('RevudaPersonalList', { id, name: `${id}` })

beforeEach(() => {
  start()
  vi.spyOn(console, 'error').mockReturnValue()
})
afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

describe('a recommendation', () => {
  it('looks for the programme’s tags', async () => {
    start({ 'personallist/add': entry(1) })
    // `Other` isn't among the requested fields and `None` isn't among the tags, so neither may
    // show up in the query. The apostrophes have to be encoded, as they would end the quoted
    // value.
    const tags = { Genre: ["Rock'n'Roll", 'Jazz'], Mood: ['Calm'], Other: ['x'] }
    const added = addPersonalList({ id: 12, tags }, ['Genre', 'None', 'Mood'], 5)
    expect(await lastValueFrom(added as NonNullable<typeof added>)).toMatchObject({ id: 1 })
    const personalList = {
      objectType: 'RevudaPersonalList',
      name: 'saved_recomendation_item_12',
      wsql: "(or Genre='Rock%27n%27Roll' Genre='Jazz' Mood='Calm')",
      partnerListType: 5,
    }
    expect(service.requests).toEqual([['personallist/add', { personalList }]])
    // With no usable tag there is nothing to subscribe to: the caller gets undefined, not an empty
    // stream.
    expect(addPersonalList({ id: 12, tags }, ['None'], 5)).toBeUndefined()
  })

  const settings = {
    partnerListId: 5,
    recommendationFields: ['Genre'],
    typeArr: [0, 601],
    suggestedCalculationByLastXItems: 3,
  }

  // Three items were watched. The second has no tags and is skipped without a request, and the
  // first is refused. That leaves two add requests and two replies, the refusal being an `Error`
  // value that doesn't end the stream.
  it('is made of each programme that was watched lately, one after another, whatever becomes of the others', async () => {
    const watched = [1, 2, 3]
    const genre = (value: string) => ({
      Genre: wireObject('RevudaMultilingualStringValueArray', {
        objects: [wireObject('RevudaMultilingualStringValue', { value })],
      }),
    })
    start({
      'assethistory/list': watched.map(assetId => wireObject('RevudaAssetHistory', { assetId, assetType: 'epg' })),
      'asset/list': watched.map(id =>
        wireObject('RevudaProgramAsset', { id, name: 'x', type: 0, tags: id === 2 ? {} : genre(`g${id}`) }),
      ),
      'personallist/add': ({ personalList }) => (personalList.wsql.includes('g1') ? refuse() : entry(9)),
    })
    const replies = await lastValueFrom(addFullPersonalList(settings).pipe(toArray()))
    expect(replies).toMatchObject([{ code: '4711' }, { id: 9 }])
    // The first two requests are the history and its assets. The adds follow from index 2.
    expect(service.requests.slice(0, 2)).toMatchObject([
      ['assethistory/list', { filter: { typeIn: '0,601' }, pager: { pageSize: 3 } }],
      ['asset/list', { filter: { wSql: "(or epg_id='1' epg_id='2' epg_id='3' )" } }],
    ])
    expect(service.requests.slice(2).map(([, { personalList }]) => (personalList as { wsql: string }).wsql)).toEqual([
      "(or Genre='g1')",
      "(or Genre='g3')",
    ])
  })

  it('is made of nothing when nothing was watched', async () => {
    // Nothing is emitted here, and `lastValueFrom` would reject such a stream. `toArray` turns it
    // into an empty array.
    await lastValueFrom(addFullPersonalList(settings).pipe(toArray()))
    expect(service.actions()).toEqual(['assethistory/list'])
    start({ 'assethistory/list': refuse('500') })
    // Unlike a refused entry, a failed history rejects the whole call, since no assets are known
    // without it.
    await expect(lastValueFrom(addFullPersonalList(settings))).rejects.toMatchObject({ code: '500' })
  })
})

it.each([
  [0, "epg_id='12'"],
  [601, "media_id='12'"],
])('remembers a choice of the type %s as %s', async (assetType, wsql) => {
  await lastValueFrom(addToPersonalList({ assetType, assetId: '12', partnerListType: 3 }))
  expect(service.requests[0]?.[1]).toMatchObject({ personalList: { name: 'Chosen_Search_Item_12', wsql } })
})

it('deletes the first fifty entries of a list, also after one that fails', async () => {
  start({
    'personallist/list': Array.from({ length: 60 }, (_, id) => entry(id)),
    'personallist/delete': ({ personalListId }) => (personalListId === 3 ? refuse() : true),
  })
  // The list is asked for with the default page size of 50, so of the ids 0 to 59 only 0 to 49 are
  // reached. Entry 3 is refused but its request is still logged, which is why it counts below.
  await lastValueFrom(deleteAllPersonalList({ partnerListId: 5 }))
  const deleted = service.requests.slice(1).map(([, { personalListId }]) => personalListId)
  expect(deleted).toEqual(Array.from({ length: 50 }, (_, id) => id))
  start()
  // An empty list emits one empty array, so the caller still gets a value.
  expect(await lastValueFrom(deleteAllPersonalList({ partnerListId: 5 }))).toEqual([])
})

it('shows a programme by the picture that is asked for, else by its first one', () => {
  const images = [
    { url: 'a', ratio: '16x9', imageTypeId: 1 },
    { url: 'b', ratio: '2x3', imageTypeId: 2 },
  ]
  const programme = { id: 1, type: 0, images } as never
  // Type 2 finds "b". Type 7 matches no picture and falls back to the first, "a". Type 0 counts as
  // not given, so the ratio 2x3 decides and gives "b".
  const found = [assetToProgram(programme, 2), assetToProgram(programme, 7), assetToProgram(programme, 0, '2x3')]
  expect(found.map(({ originImage }) => originImage)).toEqual(['b', 'a', 'b'])
})
