import { type MenuItem, TypeOfApplicationLink } from '@integration'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { type OpenPageOptions, openPage } from './openPage'

/** Opens the grid or the page that an item of a menu, or a link card, leads to. */
export const openMenuItem = (menuItem: MenuItem, options: Omit<OpenPageOptions, 'link'> = {}): void => {
  if (menuItem.typeOfAppLink === TypeOfApplicationLink.grid) {
    navigationServices.navigate(Screens.GridScreen, { menuItem })
    options.onSuccess?.()
  } else openPage({ ...options, link: menuItem.inAppLink })
}
