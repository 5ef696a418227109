import { CATEGORY_TYPE, IMAGE_TYPES } from '../catalogue/mediaTypes'
import { toMetas, toTags } from '../catalogue/wireValues'
import type { Catalogue, WireAsset, WireObject } from '../wire'
import { buildAside } from './buildAside'
import { buildFooter, buildMenu } from './buildMenus'
import { buildPages, COMPUTER } from './buildPages'
import type { Category, CategorySettings, Screen } from './Category'
import { rootDesign } from './design'
import { germanNames } from './germanNames'
import { imageTypeId } from './pictures'

/** Ids of the roots. Their descendants are numbered upwards from there. */
export const ROOT_IDS: Record<Screen, number> = { television: 2000, handheld: 3000 }

const VIRTUAL_ASSETS = 80_000

const buildRoot = (screen: Screen): Category => ({
  name: 'Lumo',
  type: 'root/container',
  settings: {
    ...rootDesign(screen),
    recommendation_fields: ['Genre', 'Director'],
    prime_time: 19,
    present_player: true,
    purchase_device_brand_denial_list: [COMPUTER],
  },
  children: [buildMenu(screen), ...buildPages(screen), buildFooter(), buildAside(screen)],
})

interface NumberedCategory extends Category {
  id: number
  children: NumberedCategory[]
}

const numberFrom = (next: { id: number }, category: Category): NumberedCategory => ({
  ...category,
  id: next.id++,
  children: (category.children ?? []).map(child => numberFrom(next, child)),
})

const trees: Record<Screen, NumberedCategory> = {
  television: numberFrom({ id: ROOT_IDS.television }, buildRoot('television')),
  handheld: numberFrom({ id: ROOT_IDS.handheld }, buildRoot('handheld')),
}

const flatten = (category: NumberedCategory): NumberedCategory[] => [category, ...category.children.flatMap(flatten)]

const categories = new Map(
  Object.values(trees)
    .flatMap(flatten)
    .map(category => [category.id, category]),
)

export const findCategory = (id: number) => categories.get(id)

interface Caller {
  /** The origin of the request. */
  address: string
  /** The service's language code for the names. */
  language?: string
}

/** A category with its descendants, as `categorytree` sends it. */
export const toCategoryTree = (category: NumberedCategory, catalogue: Catalogue, caller: Caller): WireObject => {
  const { id, name, reference, collections = [], children } = category
  const translate = (text: string) => (caller.language === 'de' && germanNames[text]) || text
  return {
    objectType: 'RevudaCategoryTree',
    id,
    name: translate(name),
    isActive: true,
    type: String(CATEGORY_TYPE),
    virtualAssetId: VIRTUAL_ASSETS + id,
    referenceId: reference,
    images: toCategoryImages(category, caller.address),
    unifiedChannels: collections.map(collection => ({
      objectType: 'RevudaUnifiedChannelInfo',
      id: collection,
      type: 'Internal',
      name: translate(catalogue.collections.get(collection)?.name ?? ''),
    })),
    children: children.map(child => toCategoryTree(child, catalogue, caller)),
  }
}

const toCategoryImages = ({ id, icon, picture }: NumberedCategory, address: string): WireObject[] => {
  const image = (type: number | undefined, url: string) => ({
    objectType: 'RevudaImage',
    id: VIRTUAL_ASSETS + id,
    imageTypeId: type,
    imageTypeName: IMAGE_TYPES.find(({ id }) => id === type)?.systemName,
    url,
  })
  if (picture) return [image(imageTypeId(picture[1]), `/pictures/${picture.join('/')}`)]
  return icon ? [image(imageTypeId('1x1'), `${address}/icons/${icon}`)] : []
}

/** Lists become tags, single values metas. */
const sortSettings = (settings: CategorySettings) => {
  const metas: Parameters<typeof toMetas>[0] = {}
  const tags: Record<string, string[]> = {}
  for (const [name, value] of Object.entries(settings)) {
    if (typeof value === 'object') tags[name] = value.map(String)
    else metas[name] = value
  }
  return { metas: toMetas(metas), tags: toTags(tags) }
}

/** A category's settings are kept in a virtual asset, whose meta "CategoryId" names the category. */
const toVirtualAsset = ({ id, name, type, settings }: NumberedCategory): WireAsset => {
  const [structure = '', presentation = ''] = type.split('/')
  return {
    objectType: 'RevudaMediaAsset',
    id: VIRTUAL_ASSETS + id,
    type: CATEGORY_TYPE,
    name,
    images: [],
    mediaFiles: [],
    ...sortSettings({
      CategoryId: id,
      UIDA_structure_type: [structure],
      UIDA_presentation_type: [presentation],
      ...settings,
    }),
    createDate: 0,
    updateDate: 0,
    externalId: `category-${id}`,
  }
}

/** The catalogue with the assets of all categories, so that the asset lists find them. */
export const withVirtualAssets = (catalogue: Catalogue): Catalogue => {
  const assets = new Map(catalogue.assets)
  for (const category of categories.values()) assets.set(VIRTUAL_ASSETS + category.id, toVirtualAsset(category))
  return { ...catalogue, assets }
}
