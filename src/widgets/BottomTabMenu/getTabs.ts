import type { MenuItem } from '@integration'
import { i18n } from '@/localization/i18n'
import { Screens } from '@/navigation/Screens'
import type { IconName } from '@/ui/icons/icons'

export interface Tab extends Pick<MenuItem, 'name' | 'id' | 'image' | 'inAppLink' | 'displayType' | 'typeOfAppLink'> {
  /** Only the application's own tabs have one. */
  icon?: IconName
}

const MAX_PAGE_TABS = 4
/** With more items than that, the last place goes to "More", which lists those from this index on. */
export const FIRST_MORE_INDEX = MAX_PAGE_TABS - 1

const internalTab = (name: string | undefined, id: number, inAppLink: string, icon: IconName): Tab => ({
  name: name ?? '',
  id,
  inAppLink,
  typeOfAppLink: 'internal',
  displayType: 'icon',
  image: icon,
  icon,
})

/** The first pages of the menu, the search if the operator has one and, when pages are left over, "More". */
export const getTabs = (items: readonly (MenuItem | undefined)[], hasSearch = true): Tab[] => {
  const hasMore = items.length > MAX_PAGE_TABS
  const pages = items
    .slice(0, hasMore ? FIRST_MORE_INDEX : MAX_PAGE_TABS)
    .flatMap(item => (item?.displayType ? [item] : []))
  const search = internalTab(i18n.t('page.BottomTabMenu.search'), -9999999, Screens.SearchScreen, 'search')
  const more = internalTab(i18n.t('page.ProgramDetails.more'), -9999998, Screens.MoreScreen, 'more')
  return [...pages, ...(hasSearch ? [search] : []), ...(hasMore ? [more] : [])]
}
