import { appStore } from '@integration'
import { useState, useSyncExternalStore } from 'react'
import { reportActiveTabPress } from '@/navigation/activeTabPress'
import { navigationServices } from '@/navigation/navigationServices'
import type { RouteParams } from '@/navigation/RouteParams'
import { Screens } from '@/navigation/Screens'
import { openMenuItem } from '@/pages/openMenuItem'
import { findMenuItem } from '@/stores/findMenuItem'
import { getMenuStore } from '@/stores/getMenuStore'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { noop } from '@/utils/noop'
import { FIRST_MORE_INDEX, getTabs, type Tab } from './getTabs'

const TAB_BAR_SCREENS: readonly string[] = [
  Screens.BaseScreen,
  Screens.EPGScreen,
  Screens.RecordingsScreen,
  Screens.SearchScreen,
  Screens.GridScreen,
  Screens.DetailsScreen,
]

const getLinkItems = () => getMenuStore().items.map(item => item.data.linkItem)

const subscribeToScreen = (onChange: () => void) => navigationServices.onScreenChange(onChange) ?? noop

const isOnTabBarScreen = () => TAB_BAR_SCREENS.includes(navigationServices.getCurrentScreen())

const getCurrentLink = () => {
  const { name, params } = navigationServices.getCurrentRoute() ?? {}
  // The guide opens on a channel, not by its link.
  if (name === Screens.EPGScreen) return appStore.rootStore?.guidePage?.referenceId
  if (name === Screens.SearchScreen) return name
  if (name === Screens.GridScreen) {
    const { menuItem } = params as RouteParams<'GridScreen'>
    // A rail's "show all" opens a grid, too, and stays on the rail's tab.
    return getLinkItems().find(item => item?.id === menuItem.id)?.inAppLink
  }
  return params && 'link' in params && typeof params.link === 'string' ? params.link : undefined
}

/** Undefined on a screen that no tab leads to, such as a film's details. */
const findTabLink = (tabs: readonly Tab[], link: string | undefined): string | undefined => {
  if (link === undefined || tabs.some(tab => tab.inAppLink === link)) return link
  return findMenuItem(link) && Screens.MoreScreen
}

const openTab = ({ id, inAppLink, typeOfAppLink }: Tab) => {
  if (inAppLink && inAppLink === getCurrentLink()) {
    reportActiveTabPress()
    return
  }
  if (typeOfAppLink !== 'internal') {
    const item = getLinkItems().find(item => item?.id === id)
    if (item) openMenuItem(item)
  } else if (inAppLink === Screens.MoreScreen) {
    const items = getLinkItems().filter(item => item !== undefined)
    navigationServices.navigate(Screens.MoreScreen, { items: items.slice(FIRST_MORE_INDEX), theme: getRootTheme() })
  } else {
    navigationServices.navigate(Screens.SearchScreen, { link: Screens.SearchScreen, theme: getRootTheme() })
  }
}

/** A reboot, as after a language change, leaves no tree for a while: the tab stays. */
const hasSearch = () => !appStore.rootStore || appStore.rootStore.search !== undefined

export const useBottomTabMenu = () => {
  const tabs = getTabs(getLinkItems(), hasSearch())
  const tabLink = findTabLink(tabs, useSyncExternalStore(subscribeToScreen, getCurrentLink))
  const [selectedLink, setSelectedLink] = useState(tabLink)
  if (tabLink !== undefined && tabLink !== selectedLink) setSelectedLink(tabLink)
  return {
    isShown: useSyncExternalStore(subscribeToScreen, isOnTabBarScreen),
    /** The tab that led here. */
    selectedLink,
    tabs,
    theme: getRootTheme(),
    openTab,
  }
}
