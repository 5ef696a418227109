/*
 * Gives categories their images in two steps: `add` stores a record without an address, and
 * `setContent` supplies the address later. In between, the category tree leaves the image out.
 */
import { findCategory } from '../partner/categories'
import { findRecord, invalid } from '../partner/records'
import { forAdministrators } from '../server/ServiceActions'
import { wireObject } from '../server/wireObject'

interface ImageFields {
  imageTypeId?: number
  imageObjectId?: number
  imageObjectType?: string
}

export const image = forAdministrators({
  add: (
    { image: { imageTypeId, imageObjectId, imageObjectType } = {} }: { image?: ImageFields },
    { partner, state },
  ) => {
    if (imageObjectType !== 'CATEGORY') throw invalid('The local service only takes images of categories')
    const added = { id: state.nextId(), imageTypeId }
    // The category's own list is where the image is kept, so `setContent` has to gather the images
    // of all categories to find one by id.
    findCategory(partner, imageObjectId).images.push(added)
    return wireObject('RevudaImage', { ...added, imageObjectId, imageObjectType, status: 'PENDING' })
  },

  /** Keeps the address and fetches nothing. */
  setContent: ({ id, content }: { id?: number; content?: { url?: string } }, { partner }) => {
    if (!content?.url) throw invalid('The address of the image is missing')
    const images = [...partner.categories.values()].flatMap(({ images }) => images)
    // The map is built just for this lookup, but it holds the stored records themselves, so
    // setting `url` changes the category's image.
    findRecord(new Map(images.map(image => [image.id, image])), id, 'image').url = String(content.url)
  },
})
