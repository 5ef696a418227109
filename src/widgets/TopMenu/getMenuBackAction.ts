import { Screens } from '@/navigation/Screens'

export type MenuBackAction = 'focusContent' | 'askToExit' | 'leaveIconPage' | 'fallback' | 'openHome'

export interface MenuBackState {
  /** The links of the left items. */
  links: readonly (string | undefined)[]
  /** Where an operator without a menu has its home page. Otherwise it is the first item. */
  homeLink: string | undefined
  highlightIndex: number
  currentRouteLink: string | undefined
  currentScreen: string
  isLauncher: boolean
  hasFallback: boolean
  /** False on an empty page, which can't take the focus. */
  hasContent: boolean
}

/** They stand at the right end of the bar as icons. */
const ICON_PAGES: readonly string[] = [Screens.ProfileScreen, Screens.AppGameRailScreen]

/** What Back does while the bar has the focus. */
export const getMenuBackAction = (state: MenuBackState): MenuBackAction => {
  const { links, highlightIndex, currentRouteLink } = state
  const isHome = currentRouteLink === (links.length ? links[0] : state.homeLink)
  const isElsewhere = links.length > 0 && currentRouteLink !== links[highlightIndex]
  const isIconPage = ICON_PAGES.includes(state.currentScreen)
  // Opened by its icon. Its content sends Back to the bar, so sending it back there would never lead out.
  if (isIconPage && !links.includes(currentRouteLink)) return 'leaveIconPage'
  if (isHome || (state.hasContent && isElsewhere))
    return state.isLauncher || highlightIndex !== 0 ? 'focusContent' : 'askToExit'
  if (isIconPage) return 'leaveIconPage'
  return state.hasFallback && !links.includes(currentRouteLink) ? 'fallback' : 'openHome'
}
