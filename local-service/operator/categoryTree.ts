import { CATEGORY_TYPE, type ImageTypeName } from '../catalogue/mediaTypes'
import { toMetas, toTags } from '../catalogue/wireValues'
import type { CategoryImage, CategoryItem } from '../partner/Partner'
import type { WireAsset } from '../wire'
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

/** The categories of both trees, as the demo operator's account has them at the start. */
export const DEMO_CATEGORIES = Object.values(trees).flatMap(flatten)

export const toCategoryItem = (category: NumberedCategory, structName: string): CategoryItem => {
  const { id, name, reference, collections = [], children } = category
  return {
    id,
    multilingualName: [
      { language: 'eng', value: name },
      { language: 'de', value: germanNames[name] ?? name },
    ],
    type: structName,
    isActive: true,
    virtualAssetId: VIRTUAL_ASSETS + id,
    referenceId: reference,
    images: toImages(category),
    unifiedChannels: collections.map(id => ({ id, type: 'Internal' })),
    childrenIds: children.map(({ id }) => id),
  }
}

const toImages = ({ id, icon, picture }: NumberedCategory): CategoryImage[] => {
  const image = (type: ImageTypeName, url: string) => ({ id: VIRTUAL_ASSETS + id, imageTypeId: imageTypeId(type), url })
  if (picture) return [image(picture[1], `/pictures/${picture.join('/')}`)]
  return icon ? [image('1x1', `/icons/${icon}`)] : []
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
export const toVirtualAsset = ({ id, name, type, settings }: NumberedCategory): WireAsset => {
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
