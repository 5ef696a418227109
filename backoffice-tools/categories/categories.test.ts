/*
 * Runs the category tools against a local account and checks three things: the values that the
 * streams give, the records that the account then holds, and the requests that it received.
 * Categories are created through the tools themselves, while `MENU` is one that the account
 * already has.
 */
import { lastValueFrom } from 'rxjs'
import { describe, expect, it } from 'vitest'
import { RevudaCategoryItemSearchFilter, RevudaDoubleValue, RevudaStringValue } from '../../service-client'
import * as tools from '..'
import { named, run, setUpLocalAccount } from '../testing/localAccount'

const account = setUpLocalAccount()

const MENU = 2001
const dynamicData = { note: new RevudaStringValue({ value: 'x' }) }

/**
 * `fields` come after the name, so they could override it.
 */
const create = async (name: string, fields: tools.CategoryRecord = {}) =>
  Number((await run(tools.createRootCategory({ ...named(name), ...fields }))).id)

it('appends children in order, and keeps the parent’s name', async () => {
  // The awaits in the list run one after another, so the ids are handed out in this order.
  const [parentId, a, b, c] = [await create('Parent'), await create('a'), await create('b'), await create('c')]
  await run(tools.updateCategory({ id: a, parentId }, true))
  // `childrenIds` go before `childId`, so c lands ahead of b although b is named first.
  await run(tools.addChildCategoryToParent({ parentId, childId: b, childrenIds: [c] }))
  const parent = await run(tools.createChildCategory({ ...named('d'), parentId }))
  // The name survives because the attachment sends the parent's multilingual name back along with
  // the list.
  expect(parent).toMatchObject({ name: 'Parent', childrenIds: expect.stringMatching(`^${a},${c},${b},\\d+$`) })
})

it('clears dynamic data with an empty map only', async () => {
  const id = await create('a', { dynamicData })
  // Leaving the field out keeps the note. Only the explicit empty map below, which
  // `allowEmptyObject` lets through, removes it.
  expect((await run(tools.updateCategory({ id, isActive: false }))).dynamicData).toHaveProperty('note')
  expect((await run(tools.updateCategory({ id, dynamicData: {} }))).dynamicData).toEqual({})
})

it('links an asset in place of other dynamic data, and deletes it with the category', async () => {
  const { id: assetId = 0 } = await run(tools.createAsset({ ...named('Link'), type: 610 }))
  // Both are given: `assignAssetToCategory` builds a new map, so the note is lost and the link
  // remains.
  const id = await create('a', { assetId, dynamicData })
  expect(Object.keys(account.partner.categories.get(id)?.dynamicData ?? {})).toEqual(['assetId'])

  // One result for each request, in the order sent: the category's deletion, then the asset's.
  expect(await run(tools.deleteCategory(id))).toEqual([undefined, true])
  expect(account.partner.assets.has(assetId)).toBe(false)
  expect(await run(tools.getCategoryById(id))).toBeUndefined()
})

it('creates a tree item and its settings in one request, leaving the link to the service', async () => {
  // The `CategoryId` of 1 is a decoy. `toVirtualAsset` removes it, so the asset read back below
  // must hold the new category's id instead.
  const metas = { CategoryId: new RevudaDoubleValue({ value: 1 }), prime_time: new RevudaDoubleValue({ value: 20 }) }
  const { id = 0 } = await run(tools.createTreeItem(named('Item'), MENU, { metas }))

  // Key 2 is the second call. Its id points at the first call's result, which `setDependency`
  // counts as 0 and the request text as 1.
  expect(account.sent('multirequest')).toMatchObject([
    { language: '*', 2: { id: '{1:result:virtualAssetId}', asset: { status: true } } },
  ])
  expect(account.partner.categories.get(MENU)?.childrenIds.at(-1)).toBe(id)
  expect(await run(tools.getCategoryTreeWithAssetById(id))).toMatchObject({
    asset: { metas: { CategoryId: { value: id }, prime_time: { value: 20 } } },
    metas: [{ systemName: 'CategoryId' }],
  })
})

it('logs the index of a category that a multi request can’t create, and fails', async () => {
  // The middle item has no name, so the call at index 1 is the one refused.
  const items = [named('a'), {}, named('c')].map(category => ({ category, assetMetadata: {} }))
  await expect(lastValueFrom(tools.createMultiCategoryV2(items))).rejects.toThrow('name of the category is missing')
  expect(console.warn).toHaveBeenCalledExactlyOnceWith('Request ID 1 have ERROR --> \n', expect.any(Error))
})

it('duplicates a subtree as a new root', async () => {
  const copy = await run(tools.duplicateCategory('Second menu', MENU))
  // Only roots are listed, so the copy shows up here just because it has no parent.
  const filter = new RevudaCategoryItemSearchFilter({ rootOnly: true })
  const { objects: roots } = await run(tools.getCategoryList({ filter }))
  expect(roots.map(({ name }) => name)).toEqual(['Lumo', 'Lumo', 'Second menu'])
  const item = await run(tools.getCategoryTreeWithAssetById(Number(copy.children[0]?.id)))
  expect(item.asset?.metas).toMatchObject({ in_app_link: { value: 'homepage' } })
})

describe('getCategoryTreeWithAssetById', () => {
  it('gives the tree without metas when they can’t be listed', async () => {
    // Only the list of metas fails: the tree and its asset must still arrive.
    account.service.addFault({ action: 'meta/list', code: '77' })
    expect(await run(tools.getCategoryTreeWithAssetById(MENU))).toMatchObject({
      asset: { name: 'Menu' },
      metas: undefined,
    })
  })

  // `JSON.parse` returns `any`, which lets a text through where the type asks for a number. 1.5
  // and NaN are numbers, but their texts are not digits only.
  it.each([JSON.parse(`"1' name~'"`), 1.5, Number.NaN])('sends nothing for the id %s', async id => {
    expect(await lastValueFrom(tools.getCategoryTreeWithAssetById(id))).toBeInstanceOf(Error)
    // `toCategoryId` throws before either request is built, so the account sees no action.
    expect(account.actions()).toEqual([])
  })
})
