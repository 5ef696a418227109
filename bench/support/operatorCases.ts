/*
 * Builds the list of operators to try: the demo as it is, then variants that each leave out or
 * alter one thing. The names and groupings come from static demo data, so listing the cases
 * changes no service. A variant of the category tree or of the configuration carries a `change`
 * that acts on the service passed to it, and must run before the application starts. A variant of
 * the flags carries only values and leaves the service alone.
 */
import type { Flags } from '../../integration'
import type { Screen } from '../../local-service/operator/Category'
import { DEMO_CATEGORIES, ROOT_IDS } from '../../local-service/operator/categoryTree'
import { buildConfiguration } from '../../local-service/operator/configuration'
import { deleteCategory, findCategory } from '../../local-service/partner/categories'
import type { LocalService } from '../../local-service/startLocalService'

/** An operator that differs from the demo's in one thing. */
export interface OperatorCase {
  name: string
  /**
   * No case below sets both this and `change`; the plain demo sets neither.
   */
  flags?: Partial<Flags>
  /** Changes the service before the application starts. */
  change?(service: LocalService): unknown
}

type Category = (typeof DEMO_CATEGORIES)[number]

/**
 * The demo tree only supplies the id. What gets deleted is the category that this service holds
 * under it.
 */
const leaveOut = ({ id }: Category, { state: { partner } }: LocalService) =>
  deleteCategory(findCategory(partner, id), partner)

/** What tells the application where a category belongs, as opposed to how it is shown. */
const IDENTITY = /^(CategoryId|UIDA_structure_type|UIDA_presentation_type|anchors|asset_struct)$/

/**
 * The category stays in the tree and loses only what its asset says beyond its identity.
 */
const clearSettings = ({ id }: Category, { state: { partner } }: LocalService) => {
  const asset = partner.assets.get(findCategory(partner, id).virtualAssetId)
  // Metas and tags may be absent, and then come out as an empty record.
  const keep = <Value>(values: Record<string, Value> = {}) =>
    Object.fromEntries(Object.entries(values).filter(([name]) => IDENTITY.test(name)))
  // Saves a copy with new records instead of editing the stored asset. A category without an asset
  // is left as it is.
  if (asset) partner.saveAsset({ ...asset, metas: keep(asset.metas), tags: keep(asset.tags) })
}

/**
 * Does nothing until it is given a service, so a case can be listed long before it runs.
 */
const toAll =
  (branches: Category[], change: (branch: Category, service: LocalService) => unknown) => (service: LocalService) => {
    for (const branch of branches) change(branch, service)
  }

/** Branches of a kind that an operator has all of, or none. */
const TOGETHER: Record<string, string> = {
  'menu/menu_item': 'entries of the menu',
  'widget/asset_details_page': 'details pages',
  'widget/grid': 'grids',
}
/** Whose children are left out one by one, too. The rails of a page are its content. */
const FOLDERS = ['menu/menu', 'aside/folder', 'page/settings']

/** Without these there is nothing to show, and the start says so. */
const REQUIRED_BRANCHES = ['aside/folder', 'widget/login']

const treeCases = (screen: Screen): OperatorCase[] => {
  const root = DEMO_CATEGORIES.find(({ id }) => id === ROOT_IDS[screen])
  // Folders are flattened before the required branches are skipped. So an `aside/folder` gets no
  // case of its own, but its children still do.
  const branches = root?.children.flatMap(branch => [branch, ...(FOLDERS.includes(branch.type) ? branch.children : [])])
  const groups = new Map<string, Category[]>()
  for (const branch of branches ?? []) {
    if (REQUIRED_BRANCHES.includes(branch.type)) continue
    const [kind] = branch.type.split('/')
    const name = TOGETHER[branch.type] ?? `${kind} "${branch.name}"`
    // Branches with the same name share one case: two of type `widget/grid` both land in “grids”
    // and are left out together. The map keeps the order in which names first appear.
    groups.set(name, [...(groups.get(name) ?? []), branch])
  }
  return [...groups].flatMap(([name, branches]) => {
    const isShown = branches.every(({ type }) => !type.startsWith('menu/'))
    // Identity keys don't count. A branch whose only setting is `anchors` gets no second case,
    // since clearing it would change nothing.
    const hasSettings = branches.some(({ settings = {} }) => Object.keys(settings).some(key => !IDENTITY.test(key)))
    const without = { name: `without ${name}`, change: toAll(branches, leaveOut) }
    const bare = { name: `no settings for ${name}`, change: toAll(branches, clearSettings) }
    return isShown && hasSettings ? [without, bare] : [without]
  })
}

const REQUIRED_BLOCKS = ['Gateways', 'MediaTypes', 'FilesFormat', 'RootCategoryID', 'apiVersion']

const configurationCases = async (screen: Screen): Promise<OperatorCase[]> => {
  // Only the keys and the types of the values are used from this one. The configuration to be
  // served is built anew in `change`, where the service's address is known.
  const demo = Object.entries(await buildConfiguration(screen, '')).filter(([key]) => !REQUIRED_BLOCKS.includes(key))
  const without = (name: string, left: string[]): OperatorCase => ({
    name: `configuration without ${name}`,
    change: async service => {
      const served = Object.entries(await buildConfiguration(screen, service.url))
      // Required blocks are never in `left`, so they are served in every case.
      const body = { params: Object.fromEntries(served.filter(([key]) => !left.includes(key))) }
      // Status 200 makes this an ordinary successful reply that merely lacks some keys, not a
      // failed call.
      service.addFault({ action: 'configurations/serveByDevice', status: 200, body })
    },
  })
  // Arrays and null count as blocks too, as `typeof` gives “object” for them.
  const blocks = demo.filter(([, value]) => typeof value === 'object').map(([key]) => key)
  const values = demo.map(([key]) => key).filter(key => !blocks.includes(key))
  // With blocks A and B and single values x and y this gives four cases: without A, B, x and y;
  // without x and y; without A; without B.
  return [
    without('all that may be missing', [...blocks, ...values]),
    without('single values', values),
    ...blocks.map(key => without(key, [key])),
  ]
}

/** The other value of each flag that changes what a signed-in viewer has. Those of a kind stand together. */
const OTHER_FLAGS: Partial<Flags>[] = [
  { FEATURE_MULTILANGUAGE: false },
  { FEATURE_nPVR: false },
  { NEW_NPVR: true },
  { ZAPPER_ENABLED: false },
  { QEL_MOSAIC_ENABLED: false },
  { QEL_REFRESH_HS: true },
  { DISABLE_PLAYER_ON_EPG_BG: true },
  { PIN_LAST_WATCHED_CHANNEL_TO_THE_TOP_OF_EPG: true },
  { CREDIT_CARD_INDICATOR: false, ANALYTICS: false },
  { keyboardsStaticPath: '' },
  { predefined_wsql: "(and name!='nothing')" },
  { pageSizeForCategoryTree: 7 },
  { refresh_data_ttl: 2000 },
  {
    PERFORMANCE_PRELOAD_AFTER_LOAD: false,
    PERFORMANCE_LAST_WATCHED: false,
    PERFORMANCE_RECORDS: false,
    PERFORMANCE_PRODUCT_PRICE_HERO_EPG: false,
    PERFORMANCE_FOLLOW_FIRST_PROGRAM_HERO: false,
  },
  { ZAPPER_BACKGROUND_DOWNLOAD_CHANNELS_RANGE: 2, EPG_MINI_BACKGROUND_DOWNLOAD_CHANNELS_RANGE: 2 },
  { epgCacheChannelPerDay: -1, persistCachingTtl: 0, SUBSCRIPTION_SETS_TTL: 0, DOWNLOAD_TRANSLATION_FILE: false },
  { NUMBER_OF_SAVED_PAGES_IN_RAIL: 1, REMOVE_INVISIBLE_TV_CHANNELS: true, enablePersistentEPGCache: false },
  { DEBUG_NETWORK: true, sentryLogger: true },
]

/**
 * Flags that stand together become one case with a joined name, such as “CREDIT_CARD_INDICATOR:
 * false, ANALYTICS: false”.
 */
const flagCases = OTHER_FLAGS.map(
  (flags): OperatorCase => ({
    name: Object.entries(flags)
      .map(([name, value]) => `${name}: ${JSON.stringify(value)}`)
      .join(', '),
    flags,
  }),
)

/** The first is the demo operator as it is. */
export const listOperatorCases = async (screen: Screen): Promise<OperatorCase[]> => [
  { name: 'as the demo is' },
  ...treeCases(screen),
  ...(await configurationCases(screen)),
  ...flagCases,
]
