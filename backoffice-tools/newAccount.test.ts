/*
 * Runs the tools end to end against a local service: an empty account gets its metas, structs and
 * configuration, and then a tree is exported and imported. The first test exports from the demo
 * account, signs in to the empty one, and compares the two trees as the application loads them.
 * The second copies a tree within one account, to check that struct names come back as category
 * types. Both call setUpAccount before they create or import categories.
 */
import { concat, toArray } from 'rxjs'
import { expect, it } from 'vitest'
import { getFullCategoryTree, type MergedCategory, qelUpdateConfig } from '../integration'
import * as tools from '.'
import { named, run, setUpLocalAccount, signIn } from './testing/localAccount'

const account = setUpLocalAccount()

const TELEVISION_ROOT = 2000

/**
 * The order matters: structs refer to metas by id, so the metas must exist and be listed first,
 * and the types are made from the created structs.
 */
const setUpAccount = async () => {
  const created = await run(tools.createInitialMetas(tools.ALL_QEL_METAS))
  expect(created.filter(value => value instanceof Error)).toEqual([])
  const { objects: metas } = await run(tools.getMetasList())
  const structs = []
  for (const [systemName, definition] of Object.entries(tools.BASIC_CATEGORY_STRUCTS)) {
    // A name without a meta in the account adds nothing: a, x, b with only a = 1 and b = 2 known
    // gives "1,2".
    const metaIds = definition.metas.flatMap(name => metas.find(meta => meta.systemName === name)?.id ?? []).join(',')
    const { name, isProtected } = definition
    structs.push(await run(tools.createCategoryStruct({ ...named(name), systemName, isProtected, metaIds })))
  }
  await run(tools.initCategoryVirtualAssetConfig())
  // The configuration has to be written before types are added to it. The table's first struct is
  // not among them.
  await run(tools.addExtendedVirtualTypes(structs.slice(1)))
}

/** What the application reads of a tree, without ids. Only metas of the tables are copied, in the tables' data types. */
const withoutIds = ({
  id,
  name,
  referenceId,
  metas,
  originTags,
  channels,
  images,
  children,
}: MergedCategory): object => ({
  name,
  reference: referenceId === String(id) ? undefined : referenceId,
  metas: Object.entries(metas)
    .filter(([name]) => name !== 'CategoryId' && name in tools.ALL_QEL_METAS)
    .map(([name, value]) => [name, tools.ALL_QEL_METAS[name]?.dataType === 'STRING' ? String(value) : value]),
  originTags,
  channels,
  images: images.map(({ url, imageTypeId }) => ({ url, imageTypeId })),
  children: children.map(withoutIds),
})

const loadAsApplication = async (id?: number) => {
  const tree = await run(getFullCategoryTree(id))
  if (!tree) throw new Error(`There is no tree ${id}`)
  return tree
}

it('sets up an empty account, and copies the demo’s tree into it so that the application finds the same pages', async () => {
  // The import below writes its texts in this language, while the account is set up with German;
  // both trees must be read in the same one.
  qelUpdateConfig({ language: 'eng' })
  const original = await loadAsApplication(TELEVISION_ROOT)
  // Exported while still signed in to the demo account. The detour through a string shows that
  // plain JSON is enough for an import.
  const exported = JSON.stringify(await run(tools.exportCategoryTree(TELEVISION_ROOT)))

  await signIn('admin-empty')
  expect(await run(tools.getMetasList())).toMatchObject({ totalCount: 0 })
  await setUpAccount()
  expect(await run(tools.getMetasList())).toMatchObject({ totalCount: 126 })
  const { objects: structs } = await run(tools.getCategoryStructsList())
  expect(structs.map(({ systemName }) => systemName)).toEqual(Object.keys(tools.BASIC_CATEGORY_STRUCTS))
  expect(structs.filter(({ typeExists }) => typeExists)).toHaveLength(36)

  const batches = tools.importTreeV2(JSON.parse(exported), [], 'eng', true, true, true)
  // The batches run one after another, so the first value is that of the root.
  const [root] = await run(concat(...batches).pipe(toArray()))
  const copy = await loadAsApplication(Array.isArray(root) ? root[0]?.category.id : undefined)

  // A new id proves that the copy was loaded, and not the original again.
  expect(copy.id).not.toBe(original.id)
  expect(copy.children.find(({ name }) => name === 'Films')?.children.length).toBeGreaterThan(3)
  expect(withoutIds(copy)).toEqual(withoutIds(original))
  expect(console.error).not.toHaveBeenCalled()
  expect(account.partner.categories.has(copy.id)).toBe(false)
})

it('exports the struct of each category, and imports it as the category’s type', async () => {
  await signIn('admin-empty')
  await setUpAccount()
  const { id = 0 } = await run(tools.createRootCategory({ ...named('Root'), type: 'root_category' }))
  await run(tools.createTreeItem({ ...named('Rail'), type: 'hero_widget' }, id, {}))

  const tree = await run(tools.exportCategoryTree(id))
  // Here the last value counts: attaching the rail gives the updated parent, whose id is that of
  // the copied root.
  const parent = await run(concat(...tools.importTreeV2(tree)))

  const copy = await run(tools.getCategoryTreeWithAssetById(Array.isArray(parent) ? 0 : Number(parent.id)))
  expect(copy).toMatchObject({ type: 'root_category', children: [{ name: 'Rail', type: 'hero_widget' }] })
  // Its 52 names, less one without a definition, and CategoryId.
  expect(copy.metas).toHaveLength(52)
})
