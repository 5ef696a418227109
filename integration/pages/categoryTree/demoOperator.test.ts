/*
 * Runs the category tree code against a local service and checks that the demo operator's data
 * holds what the application looks up: addresses, texts, named pages, filters, rails and card
 * sizes. beforeAll loads the configuration, then the tree whose root it names, and flattens that
 * tree once into the nodes that the tests search. The last test installs the phone's configuration
 * globally and leaves it there, so a test that relies on the television's must come before it.
 */
import { firstValueFrom } from 'rxjs'
import { afterAll, beforeAll, describe, expect, it } from 'vitest'
import { type LocalService, startLocalService } from '../../../local-service/startLocalService'
import { getAssetsByChannelId } from '../../catalogue/assets/getAssetsByChannelId'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import { qelUpdateConfig } from '../../foundation/client/QeLConfig'
import { getDms } from '../../foundation/dms/getDms'
import { qelSetDMS } from '../../foundation/dms/QeLDms'
import type { DmsRecord } from '../../foundation/dms/toDmsRecord'
import { getRatioByType } from '../../foundation/images/imageTypes'
import { signIn, startTestApplication } from '../../testing/testApplication'
import { getLoginAssets } from '../login/getLoginAssets'
import { parseMenuItemFromCategory } from '../menu/parseMenuItemFromCategory'
import { getFullCategoryTree } from './getCategoryTree'
import { adjustFilteredCategoryTree, createFakeCategoryTree, getFilteredCategoryTree } from './getFilteredCategoryTree'

let service: LocalService

const loadDms = async (kind: string) => {
  // Only the application name differs between the kinds of device; the platform stays the same for
  // both.
  const device = { applicationName: `lumo.${kind}`, clientVersion: '1.0.0', platform: 'android', udid: 'test' }
  const dms = await firstValueFrom(getDms({ ...device, partnerId: 1 }))
  // The tree request reads the device family from this global record when it has no id, so the
  // record must be set before loadRoot is called without one.
  qelSetDMS(dms)
  return dms
}

/** By id or, without one, the operator's tree for the device. */
const loadRoot = async (id?: number) => {
  const tree = await firstValueFrom(getFullCategoryTree(id, 100))
  // A fixed number keeps the resulting filters predictable. It reappears in the filter expected of
  // 'Missed last night?'.
  const templates = { PLAYABLE_CATCHUP_BUFFER_TIME: () => '604800' }
  const [root] = getFilteredCategoryTree({ categoryTree: tree ? [tree] : [], templates })
  if (!root) throw new Error('The tree has no root')
  return adjustFilteredCategoryTree(root)
}

/**
 * Parents come before their children, depth first, so a search for a name that occurs twice finds
 * the earlier node in that order.
 */
const flatten = (node: CategoryNode): CategoryNode[] => [node, ...node.children.flatMap(flatten)]

let dms: DmsRecord
let root: CategoryNode
let nodes: CategoryNode[]

beforeAll(async () => {
  // Port 0 conventionally leaves the choice of a free port to the system, so the address has to be
  // taken from service.url.
  service = await startLocalService({ port: 0 })
  await startTestApplication(service.url)
  await signIn()
  dms = await loadDms('androidtv')
  root = await loadRoot(dms.rootCategoryID)
  nodes = flatten(root)
})
afterAll(() => service.close())

const node = (name: string) => {
  const found = nodes.find(node => node.referenceId === name || node.name === name)
  // Throwing here names the missing node, where returning undefined would only fail later on some
  // property.
  if (!found) throw new Error(`There is no node ${name}`)
  return found
}

describe('the configuration', () => {
  it('names addresses that answer, beginning as the caller’s did', async () => {
    expect(dms.endpointUrl).toBe(service.url)
    const files = [
      dms.pingServerUrl,
      ...Object.values(dms.translationLinks),
      ...['English', 'German', 'Special'].flatMap(name => [
        `${dms.staticAssetsUrl}assets/stb/keyboards/${name}.json`,
        `${dms.staticAssetsUrl}assets/smart/keyboards/${name}.json`,
      ]),
      `${dms.staticAssetsUrl}assets/stb/common/default-image-portrait.png`,
      `${dms.staticAssetsUrl}assets/stb/rating-provider/star.png`,
      `${dms.staticAssetsUrl}assets/stb/rating-provider/brelo.png`,
      dms.loadingAnimationUrl,
    ]
    const replies = await Promise.all(files.map(url => fetch(String(url))))
    // fetch also resolves for error statuses, hence the check of ok. Comparing the addresses
    // rather than a count shows which ones failed.
    expect(replies.filter(({ ok }) => !ok).map(({ url }) => url)).toEqual([])
    // Shows that the service doesn't simply answer every path, which would make the check above
    // meaningless.
    expect((await fetch(`${dms.staticAssetsUrl}assets/stb/keyboards/Klingon.json`)).status).toBe(404)
  })

  it('has every text in both languages, with the same parameters', async () => {
    const load = async (key: string) =>
      (await (await fetch(String(dms.translationLinks[key]))).json()) as Record<string, string>
    const [english, german] = [await load('dictionary_url_eng'), await load('dictionary_url_de')]
    // Maps each key to its sorted placeholders, so "{b} of {a}" and "{a}: {b}" agree although the
    // word order differs. A key that only one language has also fails the comparison.
    const parameters = (texts: Record<string, string>) =>
      Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, (text.match(/{\w+}/g) ?? []).sort()]))
    expect(parameters(german)).toEqual(parameters(english))
    expect(Object.values({ ...english, ...german }).every(text => text.length > 0)).toBe(true)
  })
})

describe('the category tree', () => {
  it('has the pages that the application finds by name, and what stands aside', () => {
    const kinds = (parent: CategoryNode) => parent.children.map(({ type, subtype }) => `${type}/${subtype}`)
    // Sets ignore order and repetition, but a kind of page that isn't listed here fails the test
    // too.
    expect(new Set(kinds(root))).toEqual(
      new Set(['menu/menu', 'menu/footer', 'page/container', 'page/epg', 'page/npvr', 'page/settings', 'aside/folder']),
    )
    const subtypes = node('Aside').children.map(({ subtype }) => subtype)
    for (const subtype of ['login', 'zapper', 'search', 'grid', 'asset_details_page', 'applications', 'top_shelf'])
      expect(subtypes).toContain(subtype)
    for (const reference of ['homepage', 'epg_page', 'recordings_page', 'search_page', 'default_grid'])
      expect(node(reference).referenceId).toBe(reference)
  })

  it('hands colours and filters down', () => {
    const [kids, small] = [node('kids_page'), node('Small explorers')]
    // The background comes from the page and everything else from the root, which shows that
    // values travel down through more than one level.
    expect(small.uiDesignElements).toEqual({
      ...root.uiDesignElements,
      backgroundColor: kids.uiDesignElements.backgroundColor,
    })
    expect(kids.uiDesignElements.backgroundColor).not.toBe(root.uiDesignElements.backgroundColor)
    expect(small.aggregatedWSQL).toBe(kids.aggregatedWSQL)
    // The node's own "(and …)" clause stays nested, because only the inherited base is unwrapped.
    expect(node('Missed last night?').aggregatedWSQL).toBe("(and start_date>'-604800' (and adult!='1'))")
  })

  it('leads from every entry of the menu to a page or a grid', () => {
    const items = node('Menu').children.map(parseMenuItemFromCategory)
    expect(items.length).toBeGreaterThanOrEqual(5)
    // The lookup itself is the check: node throws for an entry without a link or with one that
    // leads nowhere.
    for (const item of items) expect(node(String(item?.inAppLink))).toBeDefined()
  })

  it('fills each rail with something to watch', async () => {
    const rails = nodes.filter(({ type, channels }) => type === 'widget' && channels.length)
    const counts = await Promise.all(
      rails.map(async ({ name, channels: [channelId], aggregatedWSQL }) => {
        // Uses the rail's first channel with its full inherited filter, so a filter that excludes
        // everything shows up as an empty rail.
        const list = await firstValueFrom(getAssetsByChannelId({ channelId, wSql: aggregatedWSQL }))
        return { name, isEmpty: !list.totalCount }
      }),
    )
    expect(counts.filter(({ isEmpty }) => isEmpty)).toEqual([])
    const [channelId] = node('Sign in').channels
    const buttons = await firstValueFrom(getLoginAssets(Number(channelId)))
    expect(buttons.map(({ type }) => type)).toEqual(['login', 'sign_up'])
  })

  it('knows the size of every card', () => {
    const sized = ['hero', 'cw', 'collection', 'suggested', 'series_catch_up', 'grid', 'tvod']
    for (const { subtype = '', railImageProperty: property } of nodes.filter(({ type }) => type === 'widget')) {
      if (!sized.includes(subtype)) continue
      expect(property.assetImageHeight).toBeGreaterThan(0)
      // The image type and the ratio are separate properties of a card and must agree.
      expect(getRatioByType(property.assetPresentationImageType)).toBe(property.assetPresentationRatio)
    }
  })

  it('gives every property of a node a use somewhere', () => {
    // Flattens nested objects into pairs of path and JSON text: { a: { b: 1 } } gives ['.a.b',
    // '1']. Arrays count as single values, and undefined becomes an empty text.
    const leaves = (value: unknown, path = ''): [string, string][] =>
      typeof value === 'object' && value !== null && !Array.isArray(value)
        ? Object.entries(value).flatMap(([key, inner]) => leaves(inner, `${path}.${key}`))
        : [[path, JSON.stringify(value) ?? '']]
    const unused = new Map(leaves(createFakeCategoryTree()))
    // Starts from the properties of a blank node and strikes out each path for which some node has
    // another value. What is left over is a property that no node sets.
    for (const [path, value] of nodes.flatMap(node => leaves(node))) if (unused.get(path) !== value) unused.delete(path)
    // Computed later, from the image's ratio.
    expect([...unused.keys()]).toEqual(['.assetDetailsPageProperty.imageWidth'])
  })

  it('is laid out anew for phones, and reads German', async () => {
    const handheld = await loadDms('mobile')
    expect(handheld.rootCategoryID).not.toBe(dms.rootCategoryID)
    qelUpdateConfig({ language: 'de' })
    // Without an id the tree is chosen by device family, and it must turn out to be the one that
    // the phone's configuration names.
    const phone = await loadRoot()
    qelUpdateConfig({ language: undefined })
    expect(phone.id).toBe(handheld.rootCategoryID)
    expect(phone.uiDesignElements.fontSize).toBeLessThan(Number(root.uiDesignElements.fontSize))
    expect(phone.children.find(({ referenceId }) => referenceId === 'films_page')?.name).toBe('Filme')
  })
})
