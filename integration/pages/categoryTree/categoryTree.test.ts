/*
 * Checks the steps that turn a raw category tree into finished nodes: collecting ids, merging
 * virtual assets, then filling in defaults and inherited filters. Most tests pass small trees
 * built by the helpers straight to the functions. The last suite loads through the real client
 * instead, with replies queued on a scripted fetch, and counts the requests made.
 */
import { firstValueFrom, lastValueFrom, toArray } from 'rxjs'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { RevudaCategoryTree, RevudaMediaAsset, RevudaMultilingualStringValueArray } from '../../../service-client'
import { type MergedCategory, setUidaToCategoryTree } from '../../catalogue/categories/MergedCategory'
import { qelSetConfig } from '../../foundation/client/QeLConfig'
import { scriptFetch } from '../../testing/scriptedFetch'
import { categoryItemsIdList, getFullCategoryTree } from './getCategoryTree'
import { adjustFilteredCategoryTree, createFakeCategoryTree, getFilteredCategoryTree } from './getFilteredCategoryTree'

const category = (id: number, children: RevudaCategoryTree[] = [], isActive = true) => {
  const item = new RevudaCategoryTree()
  return Object.assign(item, { id, name: `Category ${id}`, isActive, children })
}

const tag = (...texts: string[]) =>
  Object.assign(new RevudaMultilingualStringValueArray(), { objects: texts.map(value => ({ value })) })

/**
 * The CategoryId meta ties the asset to its category: virtualAsset(2, …) supplies the tags of
 * category 2.
 */
const virtualAsset = (id: number, tags: Record<string, RevudaMultilingualStringValueArray>) =>
  Object.assign(new RevudaMediaAsset(), { metas: { CategoryId: { value: id } }, tags })

const merged = (fields: Partial<MergedCategory>): MergedCategory => ({
  multilingualName: [],
  id: 7,
  images: [],
  metas: {},
  channels: [],
  unifiedChannels: [],
  tags: {},
  originTags: {},
  children: [],
  referenceId: '7',
  ...fields,
})

it('collects ids depth first and leaves out what is not active with all below it', () => {
  // Category 2 is inactive and takes the active 3 with it. Id 0 is left out as empty, but its
  // subtree is still walked, so 5 is collected.
  const items = [category(1, [category(2, [category(3)], false), category(4), category(0, [category(5)])])]
  expect(categoryItemsIdList(items)).toEqual([1, 4, 5])
  expect(categoryItemsIdList(items, false)).toEqual([1, 2, 3, 4, 5])
})

describe('setUidaToCategoryTree', () => {
  const tree = [category(1, [category(2, [category(3)])])]

  // Denial compares whole values: brand 2 isn't hit by '12', though that contains a 2. Without a
  // brand nothing is denied.
  it.each([
    { brandId: 2, denied: ['12'], isKept: true },
    { brandId: 2, denied: ['2'], isKept: false },
    { brandId: 2, denied: ['1', '2'], isKept: false },
    { brandId: undefined, denied: ['2'], isKept: true },
  ])('keeps a node for brand $brandId denied to $denied: $isKept', ({ brandId, denied, isKept }) => {
    qelSetConfig({ brandId })
    const asset = virtualAsset(2, { device_brand_denial_list_for_ui_components: tag(...denied) })
    const [root] = setUidaToCategoryTree(tree, [asset])
    expect(root?.children.map(({ id }) => id)).toEqual(isKept ? [2] : [])
  })

  it('gives a node its asset’s tags in both forms, and no tags without one', () => {
    const asset = virtualAsset(1, { one: tag('a'), two: tag('a', 'b') })
    const [root] = setUidaToCategoryTree(tree, [asset])
    // A single value becomes a plain string in tags, while originTags keeps the array. Category 2
    // has no asset here, so its tags and metas are empty.
    expect(root).toMatchObject({
      metas: { CategoryId: 1 },
      tags: { one: 'a', two: ['a', 'b'] },
      originTags: { one: ['a'], two: ['a', 'b'] },
      referenceId: '1',
      children: [{ tags: {}, metas: {} }],
    })
  })
})

describe('getFilteredCategoryTree', () => {
  it('fills in defaults for whatever is empty', () => {
    // A refresh frequency of 0 counts as empty and gives way to 300, and a boundary that isn't a
    // number is dropped.
    const [node] = getFilteredCategoryTree({
      categoryTree: [merged({ metas: { program_refresh_frequency: 0, rental_badge_boundary: 'soon' } })],
    })
    expect(node).toMatchObject({
      displayName: '',
      link: { displayType: 'text' },
      railImageProperty: { assetPresentationRatio: '1x1' },
      epgProperty: { presentationRatio: '16x9', maxEpgDateForward: 7, primeTime: 20 },
      assetDetailsPageProperty: { struct: 'Default', presentationRatio: '16x9', rentalBadgeBoundary: undefined },
      railProperty: { programRefreshFrequency: 300, defaultChannel: 0 },
      aggregatedWSQL: '',
      uiDesignElements: {},
    })
  })

  it('starts the queries with the predefined one, its templates replaced', () => {
    // The root has no clause of its own and gets (and a='1'). The child unwraps that to a='1',
    // appends its own b='2' and wraps the two once more.
    const [root] = getFilteredCategoryTree({
      categoryTree: [merged({ children: [merged({ metas: { filtering_wSQL: "b='2'" } })] })],
      predefinedWSQL: "(and a='%A%')",
      templates: { A: () => 1 },
    })
    expect(root?.children[0]?.aggregatedWSQL).toBe("(and a='1' b='2')")
  })

  it('tells the root the portal of its last grandchild that has one', () => {
    const portal = (external_portal_url?: string, children: MergedCategory[] = []) =>
      merged({ metas: { external_portal_url }, children })
    // Only the grandchildren of the root count: 'too high' sits on a page and 'too deep' one level
    // further down. The remaining portals are 'a' and 'b' in that order, and the last one wins.
    const pages = [portal(undefined, [portal('a'), portal('b', [portal('too deep')])]), portal('too high', [portal()])]
    const [root] = getFilteredCategoryTree({ categoryTree: [merged({ children: pages })] })
    expect(root && adjustFilteredCategoryTree(root).assetDetailsPageProperty.externalPortalUrl).toBe('b')
  })

  it('makes nodes for rails outside the tree', () => {
    const { id, referenceId, children } = createFakeCategoryTree()
    // The id is random, from 1 to 100000. It is never 0, which the id collection would leave out.
    expect(id).toBeGreaterThan(0)
    expect({ referenceId, children }).toEqual({ referenceId: String(id), children: [] })
  })
})

describe('getFullCategoryTree', () => {
  const fetch = scriptFetch()
  const answer = (...results: object[]) => {
    // Each result answers one request, in the order given, so the tree must come before its
    // assets.
    for (const result of results) fetch.mockResolvedValueOnce(new Response(JSON.stringify({ result })))
  }
  const tree = { objectType: 'RevudaCategoryTree', id: 5, isActive: true, children: [] }

  beforeEach(() => {
    vi.spyOn(console, 'error').mockReturnValue()
  })
  afterEach(() => {
    vi.restoreAllMocks()
  })

  it('gives nothing for the tree that the caller has, without asking for its assets', async () => {
    answer(tree)
    // The stream emits one undefined and completes, which differs from emitting nothing: that
    // would give an empty array.
    await expect(lastValueFrom(getFullCategoryTree(5, 100, 5).pipe(toArray()))).resolves.toEqual([undefined])
    expect(fetch).toHaveBeenCalledOnce()
  })

  it.each([
    ['no virtual asset', [tree, { objectType: 'RevudaAssetListResponse', totalCount: 0, objects: [] }]],
    // Asking for the assets of no category would ask for the whole catalogue.
    ['no active category', [{ ...tree, isActive: false }]],
    ['a refusal', [{ error: { objectType: 'RevudaAPIException', code: '500016', message: 'expired' } }]],
  ])('fails for %s', async (_, results) => {
    answer(...results)
    await expect(firstValueFrom(getFullCategoryTree(5))).rejects.toThrow()
    // One request per queued reply. An inactive root leaves no ids, so loading fails after the
    // tree's own request, and the assets are never asked for.
    expect(fetch).toHaveBeenCalledTimes(results.length)
  })
})
