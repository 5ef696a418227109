/*
 * Replies with a category and all its descendants nested inside it: one asked for by id, the root
 * for a device family, or a fresh copy. Each way ends in `toCategoryTree`, which calls itself for
 * every child id. The stored ids must therefore never form a circle, or the recursion wouldn't
 * end.
 */
import { IMAGE_TYPES } from '../catalogue/mediaTypes'
import { ROOT_IDS } from '../operator/categoryTree'
import { DEVICE_FAMILIES } from '../operator/configuration'
import { translate } from '../operator/germanNames'
import { copyCategory, findCategory } from '../partner/categories'
import type { CategoryImage, CategoryItem } from '../partner/Partner'
import { invalid } from '../partner/records'
import { textIn } from '../partner/translations'
import type { ServiceActions, SessionContext } from '../server/ServiceActions'
import { wireObject } from '../server/wireObject'
import type { WireObject } from '../wire'

export const categorytree: ServiceActions = {
  get: ({ categoryItemId }: { categoryItemId?: number }, context) =>
    toCategoryTree(findCategory(context.partner, categoryItemId), context),

  getByVersion: ({ deviceFamilyId }: { deviceFamilyId?: number }, context) => {
    // The id may arrive as text, hence the conversion. A missing family, or one other than
    // handheld, gets the television root.
    const isHandheld = Number(deviceFamilyId) === DEVICE_FAMILIES.handheld
    return toCategoryTree(findCategory(context.partner, isHandheld ? ROOT_IDS.handheld : ROOT_IDS.television), context)
  },

  duplicate: {
    admin: ({ categoryItemId, name }: { categoryItemId?: number; name?: string }, context) => {
      // Checked first, so that a call without a name doesn't make a copy.
      if (!name) throw invalid('The name of the copy is missing')
      const copy = copyCategory(findCategory(context.partner, categoryItemId), context)
      // Replaces the names in every language by this single one, marked as English. Only the top
      // category of the copy is renamed.
      copy.multilingualName = [{ language: 'eng', value: name }]
      return toCategoryTree(copy, context)
    },
  },
}

const toCategoryTree = (category: CategoryItem, context: SessionContext): WireObject => {
  // The fields taken out here need a form of their own in the reply; the rest is passed on as
  // stored. A category without `unifiedChannels` gets an empty list.
  const { multilingualName, childrenIds, images, unifiedChannels = [], ...fields } = category
  const { partner, catalogue, address, options } = context
  return wireObject('RevudaCategoryTree', {
    ...fields,
    name: textIn(multilingualName, options.language),
    images: images.flatMap(image => toImage(image, address) ?? []),
    unifiedChannels: unifiedChannels.map(({ id, type }) =>
      wireObject('RevudaUnifiedChannelInfo', {
        id,
        type,
        name: translate(catalogue.collections.get(id)?.name ?? '', options.language),
      }),
    ),
    children: childrenIds.map(id => toCategoryTree(findCategory(partner, id), context)),
  })
}

/**
 * An image has no address between `image/add` and `image/setContent`, and the undefined result
 * lets the caller's `flatMap` leave it out. A path such as `/a.png` gets the server's address in
 * front, while a full address stays as it is.
 */
const toImage = ({ id, imageTypeId, url }: CategoryImage, address: string) =>
  url === undefined
    ? undefined
    : wireObject('RevudaImage', {
        id,
        imageTypeId,
        imageTypeName: IMAGE_TYPES.find(({ id }) => id === imageTypeId)?.systemName,
        url: url.startsWith('/') ? `${address}${url}` : url,
      })
