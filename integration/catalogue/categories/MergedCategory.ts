import type { RevudaAsset, RevudaCategoryTree, RevudaMediaImage, RevudaTranslationToken } from '../../../service-client'
import { QeLConfig } from '../../foundation/client/QeLConfig'
import { CATEGORY_ID_SYSTEM_NAME } from '../../foundation/constants/metadata'
import {
  normalizeCategoryMetas,
  normalizeCategoryTags,
  type PlainMetas,
  type PlainTags,
  type UnwrappedTags,
  unwrapCategoryTags,
} from '../../foundation/metadata/plainMetadata'

/** A category of the service's tree merged with the metas and tags of its virtual asset. */
export interface MergedCategory {
  name?: string
  multilingualName: RevudaTranslationToken[]
  id: number
  images: Pick<RevudaMediaImage, 'url' | 'imageTypeId' | 'ratio'>[]
  metas: PlainMetas
  /** Ids of the collections that fill it. */
  channels: number[]
  unifiedChannels: { id: number; name?: string }[]
  tags: UnwrappedTags
  /** The same tags, each as a list. */
  originTags: PlainTags
  children: MergedCategory[]
  structId?: number
  virtualAssetId?: number
  referenceId: string
}

const findVirtualAssets = (assets: readonly RevudaAsset[]) => {
  const byCategory = new Map<number, RevudaAsset>()
  for (const asset of assets) {
    const id = Number(normalizeCategoryMetas(asset.metas)[CATEGORY_ID_SYSTEM_NAME])
    if (!byCategory.has(id)) byCategory.set(id, asset)
  }
  return byCategory
}

/** Whether the operator hides the node on devices of this brand. */
const isDenied = ({ originTags }: MergedCategory) => {
  const brandId = QeLConfig('brandId')
  return brandId !== undefined && originTags.device_brand_denial_list_for_ui_components?.includes(String(brandId))
}

const mergeItem = (item: RevudaCategoryTree, asset: RevudaAsset | undefined): MergedCategory => {
  const { id = 0, name, multilingualName, images = [], virtualAssetId, referenceId } = item
  const unifiedChannels = (item.unifiedChannels ?? []).map(({ id = 0, name }) => ({ id, name }))
  return {
    name,
    multilingualName,
    id,
    images: asset?.images?.length ? [...asset.images] : images,
    metas: normalizeCategoryMetas(asset?.metas),
    channels: unifiedChannels.map(channel => channel.id),
    unifiedChannels,
    tags: unwrapCategoryTags(asset?.tags),
    originTags: normalizeCategoryTags(asset?.tags),
    children: [],
    structId: asset?.type,
    virtualAssetId,
    referenceId: referenceId || String(id),
  }
}

/** Joins categories and their virtual assets. A node that is denied to the device's brand is dropped with its subtree. */
export const setUidaToCategoryTree = (
  items: readonly RevudaCategoryTree[],
  assets: readonly RevudaAsset[],
): MergedCategory[] => {
  const virtualAssets = findVirtualAssets(assets)
  const merge = (items: readonly RevudaCategoryTree[]): MergedCategory[] =>
    items.flatMap(item => {
      const node = mergeItem(item, virtualAssets.get(Number(item.id)))
      return isDenied(node) ? [] : { ...node, children: merge(item.children ?? []) }
    })
  return merge(items)
}
