/*
 * Turns a node of an export tree into what an import creates: a category record, the fields of its
 * virtual asset and, if wanted, its images. The work starts in toImportItem, which hands the asset
 * to assetJsonIntoObject; there plain values are wrapped into service objects and the asset gets a
 * new external id. The options decide which optional parts are copied and which language the names
 * and tags are written in.
 */
import { normalizeCategoryMetas } from '../../integration'
import {
  type RevudaImage,
  RevudaMultilingualStringValue,
  RevudaMultilingualStringValueArray,
  RevudaStringValue,
  RevudaUnifiedChannel,
} from '../../service-client'
import type { AssetRecord } from '../assets/assets'
import type { CategoryRecord } from '../categories/CategoryRecord'
import type { MultiCategoryItem } from '../categories/createWithVirtualAsset'
import { randString } from '../common/randString'
import { stringToTranslationToken } from '../common/stringToTranslationToken'
import { getMetaType } from '../metas/getMetaType'

export type SourceImage = Pick<RevudaImage, 'imageTypeId' | 'url'>

interface SourceAsset {
  name?: string
  /** Each has a `value`. */
  metas?: Record<string, object>
  tags?: Record<string, { objects?: readonly { value?: string }[] }>
}

/** What an import reads of an export tree. Plain records will do, as they come back from JSON. */
export interface ImportNode {
  /**
   * The id in the source account. The import maps it to the id of the copy, so that children can
   * find their new parent.
   */
  id?: number
  /**
   * Without it, or if that parent has no known copy, the new category stays a root.
   */
  oldParentId?: number
  typeSystemName?: string
  name?: string
  isActive?: boolean
  referenceId?: string
  unifiedChannels?: readonly Pick<RevudaUnifiedChannel, 'id' | 'type'>[]
  dynamicData?: Record<string, { value?: string }>
  /**
   * Also steers importTree, which skips the children of a node without this list, even when images
   * are not copied.
   */
  images?: readonly SourceImage[]
  children?: readonly ImportNode[]
  asset: SourceAsset
}

export interface ImportOptions {
  /** The language in which all texts are written. */
  language: string
  withChannels: boolean
  withImages: boolean
  withDynamicData: boolean
}

/**
 * Images travel beside the category record because they can be added only once the category has an
 * id.
 */
export interface ImportItem extends MultiCategoryItem {
  images?: readonly SourceImage[]
}

const EXTERNAL_ID_LENGTH = 16

/**
 * Each value becomes an object of its own with one translation, so a tag with two values gives two
 * objects.
 */
const toTag = (values: readonly { value?: string }[], language: string) =>
  new RevudaMultilingualStringValueArray({
    objects: values.map(
      ({ value }) =>
        new RevudaMultilingualStringValue({ multilingualValue: [stringToTranslationToken(value, language)] }),
    ),
  })

/** The fields of the new virtual asset: all tags, but only the metas that the tables define. */
export const assetJsonIntoObject = ({ name, metas, tags }: SourceAsset, language: string): AssetRecord => ({
  multilingualName: [stringToTranslationToken(name, language)],
  externalId: randString(EXTERNAL_ID_LENGTH),
  metas: Object.fromEntries(
    Object.entries(normalizeCategoryMetas(metas)).flatMap(([systemName, value]) => {
      // Gives nothing for a name that the tables don't define, and the empty list then drops that
      // meta.
      const wrapped = getMetaType(systemName, value)
      return wrapped ? [[systemName, wrapped]] : []
    }),
  ),
  tags: Object.fromEntries(
    Object.entries(tags ?? {}).map(([tag, { objects }]) => [tag, toTag(objects ?? [], language)]),
  ),
})

/** What both imports copy of a node. */
export const toImportItem = (node: ImportNode, options: ImportOptions): ImportItem => {
  const category: CategoryRecord = {
    type: node.typeSystemName,
    multilingualName: [stringToTranslationToken(node.name, options.language)],
  }
  // With the flag off the field is not set at all. Otherwise the channels are rebuilt from id and
  // type alone.
  if (options.withChannels)
    category.unifiedChannels = node.unifiedChannels?.map(({ id, type }) => new RevudaUnifiedChannel({ id, type }))
  if (options.withDynamicData && node.dynamicData)
    category.dynamicData = Object.fromEntries(
      Object.entries(node.dynamicData).map(([key, { value }]) => [key, new RevudaStringValue({ value })]),
    )
  // Images left undefined become an empty list in addImagesToCategory, so nothing is uploaded.
  return {
    category,
    assetMetadata: assetJsonIntoObject(node.asset, options.language),
    images: options.withImages ? node.images : undefined,
  }
}
