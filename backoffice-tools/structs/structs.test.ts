/*
 * Checks the struct tools against a local service: the names in the struct table, creation, the
 * three ways to change meta ids, and the category types. Several checks read the requests that the
 * service received, because the exact string of ids matters and not just the reply.
 */
import { lastValueFrom } from 'rxjs'
import { expect, it } from 'vitest'
import { RevudaMeta } from '../../service-client'
import * as tools from '..'
import { named, run, setUpLocalAccount, signIn } from '../testing/localAccount'

const account = setUpLocalAccount()

/**
 * The features given here are meant to be overridden; the test of creation expects the tools' mark
 * instead.
 */
const createStruct = (systemName: string, metaIds?: string) =>
  run(tools.createCategoryStruct({ ...named(systemName), systemName, metaIds, features: 'own' }))

it('has a definition for all but five of the names in the struct table', () => {
  const names = Object.values(tools.BASIC_CATEGORY_STRUCTS).flatMap(({ metas }) => metas)
  // Counts a name once for each struct that uses it, not once overall.
  expect(names).toHaveLength(737)
  expect(names.filter(name => !tools.ALL_QEL_METAS[name])).toEqual([
    'PlayerLanguageCodes',
    'presentation_type',
    'show_more_deep_link',
    'show_more_target_action',
    'grid_lines_limit',
  ])
})

it('starts a struct with the basic metas and marks it as managed', async () => {
  await createStruct('page', '3,1')
  // Ids 1 to 11 are the basic metas. The struct's own 3 and 1 follow in their given order,
  // although both are there already.
  expect(account.sent('assetstruct/add')).toMatchObject([
    { language: '*', assetStruct: { features: 'qelmanaged', metaIds: '1,2,3,4,5,6,7,8,9,10,11,3,1' } },
  ])
})

// Each case starts from 1,2,3. Appending repeats the 1, removing takes a meta object and a number,
// and "five" leaves the gap in "5,,6".
it.each([
  { change: tools.appendMetasToCategoryStruct, metas: [4, '1'], metaIds: '1,2,3,4,1' },
  { change: tools.removeMetasFromCategoryStruct, metas: [new RevudaMeta({ id: '1' }), 3], metaIds: '2' },
  { change: tools.setMetasOnCategoryStruct, metas: [5, 'five', '6'], metaIds: '5,,6' },
])('$change.name sends $metaIds', async ({ change, metas, metaIds }) => {
  const { id: structId = 0 } = await createStruct('page')
  await run(tools.setMetasOnCategoryStruct({ structId, metas: [1, 2, 3] }))
  expect(await run(change({ structId, metas }))).toMatchObject({ features: 'qelmanaged' })
  // The preparation has sent an update too, so the one under test is the last.
  expect(account.sent('assetstruct/update').at(-1)).toMatchObject({ assetStruct: { metaIds } })
})

it('adds category types to those that exist, and lists which structs are types', async () => {
  const [a, b, c] = [await createStruct('a'), await createStruct('b'), await createStruct('c')]
  await run(tools.addExtendedVirtualTypes([a]))
  // A separate second call shows that the first type is kept.
  await run(tools.addExtendedVirtualTypes([b]))

  expect(await run(tools.getCategoryVirtualAssetConfig())).toMatchObject({ assetStructId: 610, metaId: 11 })
  const { objects } = await run(tools.getCategoryStructsList({ idIn: [a.id, b.id, c.id].join() }))
  expect(objects.map(({ typeExists }) => typeExists)).toEqual([true, true, false])
  expect(await run(tools.deleteCategoryStruct(Number(c.id)))).toBe(true)
})

it('writes no configuration for an account without the main struct', async () => {
  await signIn('admin-empty')
  // Not run, which would throw the error instead of returning it.
  expect(await lastValueFrom(tools.initCategoryVirtualAssetConfig())).toBeInstanceOf(Error)
  expect(account.sent('partnerconfiguration/update')).toEqual([])
})
