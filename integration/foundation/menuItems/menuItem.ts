import { type DisplayType, PREDEFIENED_REFERENCES, TypeOfApplicationLink } from '../constants/categoryTree'
import type { ImageMap } from '../images/imageMap'

/** A destination inside or outside the application: an entry of a menu, a "show more", a key of the remote control. */
export interface MenuItem {
  /** The id of the category node or asset that the item comes from. */
  id: number
  referenceId: string
  name: string
  /** A page's reference, an asset's id, a grid's category or reference, or an address outside. */
  inAppLink?: string
  typeOfAppLink?: TypeOfApplicationLink | string
  /** The route that leads there. */
  link?: string
  image?: string
  images: ImageMap
  /** The collection that a grid shows. */
  attachedCollectionId?: string | number
  displayType?: DisplayType | string
}

export const generateMenuLink = (type?: string, inAppLink?: string, gridId?: string | number) => {
  switch (type) {
    case TypeOfApplicationLink.page:
    case TypeOfApplicationLink.asset:
      return `/${type}/${inAppLink}`
    case TypeOfApplicationLink.grid:
      return `/${type}/${inAppLink || PREDEFIENED_REFERENCES.grid}/${gridId}`
    case TypeOfApplicationLink.external:
      return inAppLink
    default:
      console.warn('TypeOfApplicationLink is not defined', type)
      return inAppLink
  }
}

export const generateMenuItem = (
  typeOfAppLink?: string,
  inAppLink?: string,
  id = 0,
  referenceId = '',
  name = '',
  image?: string,
  images: ImageMap = {},
  attachedCollectionId?: string | number,
  displayType?: string,
): MenuItem => ({
  id,
  referenceId,
  name,
  inAppLink,
  typeOfAppLink,
  link: generateMenuLink(typeOfAppLink, inAppLink, attachedCollectionId || referenceId),
  image,
  images,
  attachedCollectionId,
  displayType,
})
