import { concat, lastValueFrom, toArray } from 'rxjs'
import { describe, expect, it } from 'vitest'
import { RevudaBooleanValue, RevudaDoubleValue, RevudaLongValue, RevudaMetaDataType } from '../../service-client'
import { createAsset, exportCategoryTree, getMetaType, type ImportNode, importTree, importTreeV2 } from '..'
import { named, run, setUpLocalAccount } from '../testing/localAccount'

const account = setUpLocalAccount()

const MENU = 2001

const node = (id: number, oldParentId?: number, children: ImportNode[] = []): ImportNode => ({
  id,
  oldParentId,
  name: `n${id}`,
  typeSystemName: 'Category',
  isActive: false,
  referenceId: `ref${id}`,
  images: [{ imageTypeId: 308, url: `https://pictures.example/${id}` }],
  unifiedChannels: [{ id: 7 }],
  dynamicData: { note: { value: 'kept' } },
  asset: {
    name: `asset${id}`,
    metas: { CategoryId: { value: id }, prime_time: { value: 20 }, undefined_meta: { value: 1 } },
    tags: { any_tag: { objects: [{ value: 'a' }, { value: 'b' }] } },
  },
  children,
})

const tree = () => node(10, undefined, [node(11, 10, [node(13, 11)]), node(12, 10)])

const copies = () => [...account.partner.categories.values()].filter(({ id }) => id > 900_000)
const nameOf = (id: number) => account.partner.categories.get(id)?.multilingualName[0]?.value
/** Each new category with its children, in the order of creation. */
const layout = () => copies().map(({ id, childrenIds }) => `${nameOf(id)}:${childrenIds.map(nameOf)}`)

describe('exportCategoryTree', () => {
  it('finds all virtual assets in one search, and links each node to its asset and parent', async () => {
    const menu = await run(exportCategoryTree(MENU))
    const terms = [menu, ...menu.children].map(({ id }) => `CategoryId = '${id}' `)

    expect(account.sent('asset/list')).toMatchObject([
      { filter: { wSql: `(and (or ${terms.join('')})(or ))` }, pager: { pageSize: terms.length, pageIndex: 1 } },
    ])
    expect(menu).not.toHaveProperty('oldParentId')
    expect(menu.children[0]).toMatchObject({
      oldParentId: MENU,
      typeSystemName: 'Category',
      asset: { typeSystemName: 'Category', metas: { CategoryId: { value: MENU + 1 } } },
    })
  })

  it('gives a failed tree read as its value and asks no more', async () => {
    expect(await lastValueFrom(exportCategoryTree(1))).toMatchObject({ code: '4064' })
    expect(account.actions()).toEqual(['categorytree/get'])
  })

  it('fails for a category without a virtual asset', async () => {
    account.partner.deleteAsset(Number(account.partner.categories.get(MENU + 1)?.virtualAssetId))
    await expect(lastValueFrom(exportCategoryTree(MENU))).rejects.toThrow('The category 2002 has no virtual asset')
  })
})

describe.each([
  { name: 'importTreeV2', build: importTreeV2, count: 3, order: ['n10:n11,n12', 'n11:n13', 'n12:', 'n13:'] },
  { name: 'importTree', build: importTree, count: 4, order: ['n10:n11,n12', 'n11:n13', 'n13:', 'n12:'] },
])('$name', ({ build, count, order }) => {
  const importAll = async (...flags: boolean[]) => {
    for (const operation of build(tree(), undefined, 'de', ...flags)) await run<unknown>(operation)
  }

  it('sends nothing until its operations run', async () => {
    expect(build(tree())).toHaveLength(count)
    await run(exportCategoryTree(MENU))
    expect(copies()).toEqual([])
  })

  it('rebuilds the tree with all tags and the defined metas', async () => {
    await importAll()
    const [root] = copies()
    const asset = account.partner.assets.get(Number(root?.virtualAssetId))

    expect(layout()).toEqual(order)
    expect(root).toMatchObject({ multilingualName: [{ language: 'de', value: 'n10' }], images: [] })
    expect([root?.unifiedChannels, root?.dynamicData]).toEqual([undefined, undefined])
    expect(asset?.tags).toMatchObject({ any_tag: { objects: [{ value: 'a' }, { value: 'b' }] } })
    expect(asset?.metas).toEqual({
      CategoryId: { objectType: 'RevudaDoubleValue', value: root?.id },
      prime_time: { objectType: 'RevudaDoubleValue', value: 20 },
    })
  })

  it('copies channels, images and dynamic data on request', async () => {
    await importAll(true, true, true)
    expect(copies()[0]).toMatchObject({
      unifiedChannels: [{ id: 7 }],
      images: [{ imageTypeId: 308, url: 'https://pictures.example/10' }],
      dynamicData: { note: { value: 'kept' } },
    })
  })

  it('goes on after a refused image', async () => {
    account.service.addFault({ action: 'image/add', code: '1' })
    await importAll(false, true)
    expect(layout()).toEqual(order)
  })
})

describe('a batch', () => {
  it('copies activity and reference, and gives the asset a new external id', async () => {
    await run(concat(...importTreeV2(node(10))))
    expect(copies()).toMatchObject([{ isActive: false, referenceId: 'ref10' }])
    expect(account.partner.assets.get(Number(copies()[0]?.virtualAssetId))?.externalId).toMatch(/^[A-Za-z\d]{16}$/)
  })

  const runRootOnly = async (source = tree()) => {
    const batches = importTreeV2(source, [], 'eng', false, false, true)
    await run(concat(...batches.slice(0, 1)))
    return concat(...batches.slice(1))
  }

  const FAULTS = [
    { what: 'a broken connection', fault: { action: 'multirequest', drop: true } },
    { what: 'a refused category', fault: { action: 'categoryitem/add', code: '77' } },
    { what: 'a refused asset', fault: { action: 'asset/update', code: '77' } },
    { what: 'a refused attachment', fault: { action: 'categoryitem/update', code: '77' } },
  ]

  it.each(FAULTS)('is tried again after $what, without duplicates', async ({ fault }) => {
    const rest = await runRootOnly()
    account.service.addFault({ ...fault, times: 1 })
    await run(rest)
    expect(layout()).toEqual(['n10:n11,n12', 'n11:n13', 'n12:', 'n13:'])
    expect(console.info).toHaveBeenCalledExactlyOnceWith('retrying...')
  })

  it.each(FAULTS)('ends with the error of $what that lasts, and leaves nothing of itself', async ({ fault }) => {
    const rest = await runRootOnly()
    account.service.addFault(fault)
    await expect(lastValueFrom(rest)).rejects.toMatchObject({
      code: fault.code ?? 'client::multi-request-network-error',
    })
    expect(layout()).toEqual(['n10:'])
    expect(console.info).toHaveBeenCalledTimes(4)
  })

  it('creates no second copy while the first can’t be deleted', async () => {
    const rest = await runRootOnly()
    account.service.addFault({ action: 'asset/update', code: '77' })
    account.service.addFault({ action: 'categoryitem/delete', code: '78' })
    await expect(lastValueFrom(rest)).rejects.toMatchObject({ code: '78' })
    expect(layout()).toEqual(['n10:', 'n11:', 'n12:'])
  })

  it('keeps the asset that a deleted copy links to', async () => {
    const { id } = await run(createAsset({ ...named('Linked'), type: 610 }))
    const child = { ...node(11, 10), dynamicData: { assetId: { value: String(id) } } }
    const rest = await runRootOnly(node(10, undefined, [child]))
    account.service.addFault({ action: 'categoryitem/update', code: '77', times: 1 })
    await run(rest)
    expect(account.partner.assets.has(Number(id))).toBe(true)
  })
})

describe('the older import', () => {
  it('leaves out the children of a node without a list of images', () => {
    expect(importTree({ ...tree(), images: undefined })).toHaveLength(1)
    expect(importTree({ ...tree(), images: [] })).toHaveLength(4)
  })

  it('asks again for the virtual asset', async () => {
    account.service.addFault({ action: 'asset/list', code: '77', times: 2 })
    expect(await run(concat(...importTree(node(10))))).toMatchObject({
      asset: { metas: { prime_time: { value: 20 } } },
    })
    expect(console.info).toHaveBeenCalledWith('retrying...', 'n10')
  })

  it('gives the children of a failed node to no copy of an earlier import', async () => {
    await run(concat(...importTree(tree())))
    const operations = importTree(tree())
    await run(concat(...operations.slice(0, 1)))
    account.service.addFault({ action: 'categoryitem/add', code: '77', times: 1 })
    await lastValueFrom(concat(...operations.slice(1)))
    expect(layout()).toEqual(['n10:n11,n12', 'n11:n13', 'n13:', 'n12:', 'n10:n12', 'n13:', 'n12:'])
  })

  it('gives up after five tries, deletes the category and gives the error', async () => {
    account.service.addFault({ action: 'asset/list', code: '77' })
    expect(await lastValueFrom(concat(...importTree(node(10))).pipe(toArray()))).toMatchObject([{ code: '77' }])
    expect(account.sent('asset/list')).toHaveLength(5)
    expect(copies()).toEqual([])
  })
})

const EXTRA = {
  when: { name: 'When', dataType: RevudaMetaDataType.date },
  related: { name: 'Related', dataType: RevudaMetaDataType.releatedEntity },
  hide_prices: { name: 'Overridden', dataType: RevudaMetaDataType.string },
}

it.each([
  ['CategoryId', 5, new RevudaDoubleValue({ value: 5 })],
  ['hide_prices', false, new RevudaBooleanValue({ value: false })],
  ['when', 9, new RevudaLongValue({ value: 9 })],
  ['related', 1, undefined],
  ['constructor', 1, undefined],
])('getMetaType wraps %s', (name, value, expected) => {
  expect(getMetaType(name, value, EXTRA)).toStrictEqual(expected)
})
