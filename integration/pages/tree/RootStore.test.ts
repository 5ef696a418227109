/*
 * Checks how category nodes become stores and how the root ties them together. The `getChildren`
 * cases cover the choice of class, the nodes that are dropped and the denial by customer type. The
 * `RootStore` cases cover the required login node, the menus and footers copied into pages, and
 * the fallbacks for detail templates and grids. The small helpers build trees that contain just
 * what a case is about.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import type { MergedCategory } from '../../catalogue/categories/MergedCategory'
import { stores } from '../../container'
import { QeLDms } from '../../foundation/dms/QeLDms'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { category, toNode } from '../../testing/categoryNode'
import { freshStores } from '../../testing/freshStores'
import { startScriptedService } from '../../testing/scriptedService'
import { testParameters } from '../../testing/testApplication'
import { getChildren } from './getChildren'
import { RootStore } from './RootStore'

/**
 * Gives a node an image height. A `widget/hero` without one is logged and dropped, as a case below
 * shows.
 */
const CARDS = { metas: { asset_image_height: 200 } }
const deniedTo = (...types: string[]) => ({ originTags: { user_type_denial_list_for_ui_components: types } })
const aside = (...children: MergedCategory[]) => category('aside/folder', { children })
/**
 * Adds the aside folder with a login node, without which `RootStore` throws.
 */
const rootOf = (...children: MergedCategory[]) =>
  new RootStore(toNode(category('root/container', { children: [aside(category('widget/login')), ...children] })))
/**
 * The name doubles as the link target, so "Home" leads to `/page/Home`. `fields` is spread last
 * and replaces `metas` or `tags` as a whole instead of merging them.
 */
const entry = (name: string, fields: Partial<MergedCategory> = {}) =>
  category('menu/menu_item', { name, metas: { in_app_link: name }, tags: { type_of_app_link: 'page' }, ...fields })
const classesOf = (children: MergedCategory[], customerType = '') =>
  getChildren(toNode(category('root/container', { children })), customerType).map(store => store.constructor.name)

// The cases write to the shared `stores`, so they start from fresh ones. `console.error` is
// silenced but keeps recording, which lets a case check what was logged.
beforeEach(() => {
  startScriptedService()
  freshStores().dmsStore.dms = QeLDms
  vi.spyOn(console, 'error').mockImplementation(() => {})
})
afterEach(() => {
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
})

describe('getChildren', () => {
  it.each([
    ['page/container', 'PageStore'],
    ['page/settings', 'PageStore'],
    ['page/npvr', 'PageStore'],
    ['page/epg', 'EpgStore'],
    ['menu/menu', 'MenuStore'],
    ['menu/footer', 'FooterStore'],
    ['widget/hero', 'HeroRailStoreV2'],
    ['widget/cw', 'ContinueRailStoreV2'],
    ['widget/npvr', 'RecordsStoreV2'],
    ['widget/collection', 'CollectionRailStoreV2'],
    ['widget/apps', 'AppsRailStoreV2'],
    ['widget/zapper', 'ZapperStore'],
    ['widget/channel_api', 'ChannelApiRailStoreV2'],
    ['widget/suggested', 'RecommendationsRailStoreV2'],
    ['widget/series_catch_up', 'SeriesRailStoreV2'],
    ['widget/tvod', 'RentalsRailStoreV2'],
    ['subpage/subscription', 'SubscriptionStore'],
    ['subpage/parental_control', 'ParentalControlStore'],
    ['subpage/link_list', 'SelfServiceStore'],
    ['subpage/preferred_video_quality', 'VideoStore'],
    ['subpage/favorites', 'FavoritesStore'],
    ['subpage/devices', 'DeviceSubpageStore'],
    ['subpage/language', 'SubpageStore'],
  ])('builds %s as a %s', (kind, name) => {
    expect(classesOf([category(kind, CARDS)])).toEqual([name])
  })

  it.each([
    { kind: 'page/search' },
    { kind: 'menu/menu_item' },
    { kind: 'widget/grid' },
    { kind: 'widget/constructor' },
    { kind: 'aside/folder' },
    { kind: 'widget/hero', logged: 'Height is not defined' },
    { kind: 'banner/wide', logged: 'wide (banner) is not defined' },
  ])('drops $kind and logs $logged', ({ kind, logged }) => {
    // The second node shows that a dropped sibling does not stop the rest from being built.
    expect(classesOf([category(kind), category('widget/apps')])).toEqual(['AppsRailStoreV2'])
    // Compares the first argument of the logged calls. Kinds without a `logged` text have to be
    // dropped silently.
    expect(vi.mocked(console.error).mock.calls.map(([line]) => line)).toEqual(logged ? [logged] : [])
  })

  // Customer types are compared as whole values: "12" contains both denied types but equals
  // neither, so the page is built. An empty type is not denied either.
  it.each([
    { customerType: '1', denied: ['1', '2'], count: 0 },
    { customerType: '12', denied: ['1', '2'], count: 1 },
    { customerType: '', denied: ['1'], count: 1 },
  ])('builds $count for customer type "$customerType" when $denied are denied', ({ customerType, denied, count }) => {
    expect(classesOf([category('page/container', deniedTo(...denied))], customerType)).toHaveLength(count)
  })

  it('builds the mini guide when the design asks for it', () => {
    const { designParams } = testParameters('')
    // The same `page/epg` node gives an `EpgStore` in the table above, so the design parameter
    // alone decides.
    stores.appParamsStore.params = { designParams: { ...designParams, epgMini: true } }
    expect(classesOf([category('page/epg')])).toEqual(['EpgMiniStore'])
  })
})

describe('RootStore', () => {
  // These trees are built without `rootOf`, because it would add the missing nodes.
  it.each([
    { without: 'an aside folder', children: [] },
    { without: 'a login node', children: [aside()] },
  ])('fails without $without', ({ children }) => {
    expect(() => new RootStore(toNode(category('root/container', { children })))).toThrow('resource is undefined')
  })

  it('has its own details store', () => {
    expect(rootOf().detailsStore).not.toBe(rootOf().detailsStore)
  })

  it('gives each page of rails its own menu and footer, unless the page has one', () => {
    // The footer stands first and the menu last, to show that their place in the root does not
    // decide where a page puts them.
    const root = rootOf(
      category('menu/footer'),
      category('page/container', { referenceId: 'plain', children: [category('widget/apps')] }),
      category('page/container', { referenceId: 'own', children: [category('menu/menu', { name: 'Own menu' })] }),
      category('page/settings'),
      category('menu/menu'),
    )
    const childNames = root.pages.map(({ children }) => children.map(({ name }) => name))
    // The plain page gets the menu in front and the footer at the end. The second keeps its own
    // menu and gains just the footer. The settings page gets neither, because pages copy them only
    // for the container and applications subtypes.
    expect(childNames).toEqual([['menu/menu', 'widget/apps', 'menu/footer'], ['Own menu', 'menu/footer'], []])
    expect(root.homePage).toBe(root.getPage('plain'))
    expect(root.homePage?.menu).not.toBe(root.menu)
  })

  it('fills the menu synchronously, without hidden entries and those that lead nowhere', () => {
    // Set before the tree is built, because the denied entry is judged by this type.
    stores.userStore.customerType = '1'
    const group = category('menu/menu_sub', { children: [entry('Kids')] })
    // Of these four, "Bills" is denied to type "1" and the bare item has no link. The group does
    // not appear itself; its child "Kids" takes its place.
    const entries = [entry('Home'), entry('Bills', deniedTo('1')), category('menu/menu_item'), group]
    const menu = assertPresence(rootOf(category('menu/menu', { children: entries })).menu)
    // Deliberately not awaited: the checks below run before any promise callback could, so the
    // items must already be there.
    void menu.init()
    expect(menu.isReady).toBe(true)
    expect(menu.items.map(({ data }) => [data.title, data.linkItem?.link])).toEqual([
      ['Home', '/page/Home'],
      ['Kids', '/page/Kids'],
    ])
  })

  it('shows only the first sub-menu of the footer', async () => {
    // "Help" is alone in the result for two reasons: its neighbour has no link, and "Imprint"
    // belongs to the second sub-menu.
    const subMenus = [[entry('Help'), category('menu/menu_item')], [entry('Imprint')]]
    const children = subMenus.map(entries => category('menu/menu_sub', { children: entries }))
    const footer = assertPresence(rootOf(category('menu/footer', { children })).footer)
    await footer.init()
    expect(footer.items.map(({ name }) => name)).toEqual(['Help'])
  })

  it('falls back to the default template and the default grid', async () => {
    const template = (name: string, asset_struct?: string) =>
      category('widget/asset_details_page', { name, metas: asset_struct ? { asset_struct } : {} })
    const folder = aside(
      category('widget/login'),
      template('first', 'Movie'),
      template('second', 'Movie'),
      template('default'),
      category('widget/grid', { referenceId: 'default_grid' }),
      category('widget/grid', { referenceId: 'posters' }),
    )
    // Built directly, since this case needs its own aside folder.
    const { assetDetailsPages: pages, grid } = new RootStore(toNode(category('root/container', { children: [folder] })))
    // The lookup by type ignores case and takes the first of the two "Movie" templates. "Series"
    // has no template and gets the default. So does 601, because the templates receive their asset
    // type ids in `pages.init` further down.
    expect(
      [pages.getByType('movie'), pages.getByType('Series'), pages.getById(601)].map(page => page?.tree.name),
    ).toEqual(['first', 'default', 'default'])
    await pages.init(assertPresence(stores.dmsStore.dms))
    // The template without an `asset_struct` gets -1.
    expect(pages.list.map(({ assetTypeId }) => assetTypeId)).toEqual([601, 601, -1])
    expect(grid?.getByReferenceId('posters')).toMatchObject({ referenceId: 'posters', anchors: ['default_grid'] })
    // An unknown reference gives the default grid instead of undefined.
    expect(grid?.getByReferenceId('unknown')?.referenceId).toBe('default_grid')
  })
})
