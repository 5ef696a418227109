import type { MenuItem } from '@integration'
import { getMenuStore } from './getMenuStore'

/** The entry of the main menu that leads to a page. */
export const findMenuItem = (link: string): MenuItem | undefined =>
  getMenuStore().items.find(({ data }) => data.linkItem?.inAppLink === link)?.data.linkItem
