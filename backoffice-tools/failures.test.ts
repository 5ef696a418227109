/*
 * Runs one operation per table row against a local account whose service refuses one action with
 * code 77, and checks how the refusal reaches the caller. Rows of the first table get it as the
 * emitted value, with one log entry; rows of the second get it as an error of the observable. Some
 * operations stand in both tables, because the outcome depends on the request that is refused or
 * on the arguments: deleteCategory gives a refused delete as its value but fails when its list
 * request is refused.
 */
import { lastValueFrom, type Observable } from 'rxjs'
import { expect, it } from 'vitest'
import * as tools from '.'
import { named, setUpLocalAccount } from './testing/localAccount'

const account = setUpLocalAccount()

const MENU = 2001

/** An operation, and the action that the service refuses. */
type Case = [name: string, action: string, start: () => Observable<unknown>]

// The operation is wrapped in a function because the rows are built before the tests run, while
// the refusal has to be registered before the operation starts.
it.each<Case>([
  ['getMetasList', 'meta/list', () => tools.getMetasList()],
  ['updateMeta', 'meta/update', () => tools.updateMeta(1, {})],
  ['deleteMeta', 'meta/delete', () => tools.deleteMeta(1)],
  ['createAsset', 'asset/add', () => tools.createAsset({})],
  ['updateAsset', 'asset/update', () => tools.updateAsset(1, {})],
  ['initCategoryVirtualAssetConfig', 'meta/list', () => tools.initCategoryVirtualAssetConfig()],
  ['addExtendedVirtualTypes', 'partnerconfiguration/list', () => tools.addExtendedVirtualTypes([])],
  ['getCategoryByIds', 'categoryitem/list', () => tools.getCategoryByIds('1')],
  ['getCategoryTreeWithAssetById', 'categorytree/get', () => tools.getCategoryTreeWithAssetById(MENU)],
  ['duplicateCategory', 'categorytree/duplicate', () => tools.duplicateCategory('Copy', MENU)],
  ['updateCategory', 'categoryitem/update', () => tools.updateCategory({ id: MENU })],
  ['createChildCategory', 'categoryitem/add', () => tools.createChildCategory({ parentId: MENU })],
  ['deleteCategory', 'categoryitem/delete', () => tools.deleteCategory(MENU)],
  ['createTreeItem', 'asset/update', () => tools.createTreeItem(named('a'), MENU, {})],
  ['createTreeItem', 'categoryitem/update', () => tools.createTreeItem(named('a'), MENU, {})],
])('%s logs a refusal of %s and gives it as its value', async (_name, action, start) => {
  account.service.addFault({ action, code: '77' })
  // lastValueFrom rejects on an error and on an empty stream, so this also proves that the refusal
  // came as a value.
  expect(await lastValueFrom(start())).toMatchObject({ code: '77' })
  // Exactly one entry: an operation made of several steps must not log the same refusal again
  // further out.
  expect(console.error).toHaveBeenCalledOnce()
})

it.each<Case>([
  ['createMeta', 'meta/add', () => tools.createMeta({})],
  ['createCategoryStruct', 'meta/list', () => tools.createCategoryStruct({})],
  ['getCategoryStructsList', 'partnerconfiguration/list', () => tools.getCategoryStructsList()],
  ['updateCategory with a parent', 'categoryitem/update', () => tools.updateCategory({ id: 1, parentId: MENU }, true)],
  ['createChildCategory', 'categoryitem/update', () => tools.createChildCategory({ ...named('a'), parentId: MENU })],
  ['deleteCategory', 'categoryitem/list', () => tools.deleteCategory(MENU)],
  ['exportCategoryTree', 'asset/list', () => tools.exportCategoryTree(MENU)],
])('%s fails when %s is refused', async (_name, action, start) => {
  account.service.addFault({ action, code: '77' })
  // A refusal that is given as a value would resolve the promise and fail this check.
  await expect(lastValueFrom(start())).rejects.toMatchObject({ code: '77' })
})
