/*
 * Exercises the meta tools against a local account, and checks the emitted results together with
 * the requests sent or the metas that the account then holds. The later groups provoke refusals as
 * well, to show which ones stop a run, which become values and what a repeated run completes.
 */
import { lastValueFrom, toArray } from 'rxjs'
import { describe, expect, it } from 'vitest'
import { RevudaMetaDataType, RevudaStringValue } from '../../service-client'
import {
  ALL_QEL_METAS,
  createInitialMetas,
  createMeta,
  deleteMeta,
  getMetasList,
  type MetaTable,
  syncMetasDynamicData,
  updateMeta,
} from '..'
import { run, setUpLocalAccount } from '../testing/localAccount'

const account = setUpLocalAccount()

const dataType = RevudaMetaDataType.string

/**
 * Entries keep the order of ALL_QEL_METAS, not that of the arguments, and createInitialMetas gives
 * its results in that order. A name that the table lacks is dropped silently.
 */
const pick = (...names: string[]): MetaTable =>
  Object.fromEntries(Object.entries(ALL_QEL_METAS).filter(([name]) => names.includes(name)))

/**
 * Reads the account's state directly, so it adds no request to those that a test inspects.
 * Undefined if there is no such meta.
 */
const stored = (name: string) => [...account.partner.metas.values()].find(({ systemName }) => systemName === name)

it.each([
  [undefined, 'qelmanaged'],
  ['metadata', 'metadata,qelmanaged'],
  ['qelmanaged,metadata', 'qelmanaged,metadata'],
])('creates a meta with the features %s as %s, in all languages', async (features, sent) => {
  await run(createMeta({ systemName: 'new', dataType, features }))
  await run(getMetasList())
  // Only the creation goes out for all languages, as '*'; the list request keeps a single
  // language.
  expect(account.sent('meta/add')).toMatchObject([{ language: '*', meta: { features: sent } }])
  expect(account.sent('meta/list')).toMatchObject([{ language: 'de' }])
})

it('lists only managed metas unless told otherwise', async () => {
  // Nothing is created in this test: of the 11 metas present one is managed, and totalCount has to
  // follow the filter.
  expect(await run(getMetasList())).toMatchObject({ totalCount: 1, objects: [{ systemName: 'CategoryId' }] })
  expect(await run(getMetasList(undefined, false))).toMatchObject({ totalCount: 11 })
})

it('updates and deletes a meta', async () => {
  const id = Number((await run(createMeta({ systemName: 'new', dataType }))).id)
  // An update sends the features as given: 'own' comes back without the 'qelmanaged' that
  // createMeta would add.
  expect(await run(updateMeta(id, { helpText: 'Help', features: 'own' }))).toMatchObject({ features: 'own' })
  expect(await run(deleteMeta(id))).toBe(true)
  expect(stored('new')).toBeUndefined()
})

describe('createInitialMetas', () => {
  it('creates the values of enumerations, and dynamic data as texts', async () => {
    const table = pick('linear_channels_batches_presentation_order', 'search_main_discovery_attributes', 'image_height')
    // One entry for each meta of the table: the list of tags for an enumeration, 'emty' for
    // others.
    expect(await run(createInitialMetas(table))).toMatchObject([
      'emty',
      [{ tag: 'name' }, { tag: 'original_name' }, { tag: 'actors' }, { tag: 'director' }],
      'emty',
    ])
    expect(stored('image_height')?.dynamicData).toMatchObject({ required: { value: 'true' } })
  })

  it('goes on after a refused meta, and after an enumeration without values', async () => {
    const refused = { name: 'Refused', dataType: '' as RevudaMetaDataType }
    // An enumeration without tags must give an empty list. If it completed without a value,
    // forkJoin would drop the results of the whole table.
    const table = { refused, bare: { name: 'Bare', dataType, features: ['enumeration_type'] } }
    expect(await run(createInitialMetas(table))).toMatchObject([{ code: '500003' }, []])
    expect(console.error).toHaveBeenCalledExactlyOnceWith('Basic Metas', expect.any(Error))
  })

  it('finishes what a run that broke off has left', async () => {
    const table = pick('search_main_discovery_attributes', 'image_height')
    // The meta itself is created before its tags are refused, so the first run leaves an
    // incomplete enumeration. That run has to use up both refusals, or the repeat would meet one.
    account.service.addFault({ action: 'tag/add', code: '77', times: 2 })
    await expect(lastValueFrom(createInitialMetas(table))).rejects.toMatchObject({ code: '77' })
    // CategoryId exists from the start, so its creation is refused too and the existing meta is
    // used instead.
    expect(await run(createInitialMetas({ ...table, ...pick('CategoryId') }))).toMatchObject([
      [{ tag: 'name' }, { tag: 'original_name' }, { tag: 'actors' }, { tag: 'director' }],
      'emty',
      'emty',
    ])
    // Sorted, because the order depends on which tags the first run managed to add. Each name
    // occurs once, so the repeat made no duplicates.
    expect(stored('search_main_discovery_attributes')?.tags.toSorted()).toEqual([
      'actors',
      'director',
      'name',
      'original_name',
    ])
    // A refusal that is resolved by finding the existing meta is not logged.
    expect(console.error).not.toHaveBeenCalled()
  })

  it('fails for a refused tag', async () => {
    account.service.addFault({ action: 'tag/add', code: '77' })
    // Tags are created after the step that turns failures into values, so their errors end the
    // whole run.
    await expect(lastValueFrom(createInitialMetas(pick('asset_image_source')))).rejects.toMatchObject({ code: '77' })
  })

  it('gives no value for an empty table', async () => {
    // toArray makes a completion without any value visible as an empty list; lastValueFrom alone
    // would reject.
    expect(await run(createInitialMetas({}).pipe(toArray()))).toEqual([])
  })
})

describe('syncMetasDynamicData', () => {
  // The entry 'own' is in no definition, so its survival shows that a sync merges and doesn't
  // replace.
  const create = (systemName: string) =>
    run(createMeta({ systemName, dataType, dynamicData: { own: new RevudaStringValue({ value: 'x' }) } }))

  it('updates only the widget metas that define dynamic data, and keeps other entries', async () => {
    // hide_adult_assets defines dynamic data but belongs to the content metas, so it must not be
    // counted. Only asset_image_height is updated.
    for (const name of ['present_player', 'hide_adult_assets', 'asset_image_height']) await create(name)
    expect(await run(syncMetasDynamicData())).toHaveLength(1)
    expect(stored('asset_image_height')?.dynamicData).toMatchObject({
      own: { value: 'x' },
      defaultValue: { value: '200' },
      required: { value: 'true' },
    })
    // The updates travel in a multirequest and must leave out the fields that a sync doesn't
    // change.
    expect(JSON.stringify(account.sent('multirequest'))).not.toMatch(/systemName|dataType/)
  })

  it.each(['meta/list', 'meta/update'])('gives a failure of %s as its value', async action => {
    await create('asset_image_height')
    account.service.addFault({ action, code: '77' })
    expect(await lastValueFrom(syncMetasDynamicData())).toMatchObject({ code: '77' })
    expect(console.error).toHaveBeenCalledOnce()
  })
})
