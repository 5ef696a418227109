import { Linear } from '../../../integration'
import { navigationServices } from '../../navigation/navigationServices'
import { Screens } from '../../navigation/Screens'
import { appStateStore } from '../../stores/appStateStore'
import { featureFlags } from '../../stores/featureFlags'
import { hasInlinePlayer } from '../control/heroAssets'
import { playerStore } from '../PlayerStore'

const OPAQUE_PAGES: readonly string[] = [
  Screens.DetailsScreen,
  Screens.DetailsScreenOverlay,
  Screens.EPGScreen,
  Screens.GridScreen,
  Screens.RecordingsScreen,
  Screens.SearchScreen,
  Screens.ProfileScreen,
  Screens.AppGameRailScreen,
]
const PLAYERS: readonly string[] = [Screens.PlayerScreen, Screens.MosaicScreen, Screens.TutorialScreen]

/** Popups don't count, nor does a player screen that has yet to take the picture over: the page below them does. */
const getPageInFront = () =>
  navigationServices.findRoute(({ name }) => {
    if (name === Screens.PlayerScreen) return !playerStore.maxiActive
    return name === Screens.BaseScreen || OPAQUE_PAGES.includes(name) || PLAYERS.includes(name)
  })

/**
 * Whether the page in front shows no picture, so that a film would play on unseen. A channel misses nothing: it goes
 * on behind the pages, except behind the guide of operators who don't want that. Observable.
 */
export const isPictureCovered = (): boolean => {
  navigationServices.observeScreen()
  const page = getPageInFront()
  if (!page || !playerStore.asset || PLAYERS.includes(page.name)) return false
  if (playerStore.asset instanceof Linear)
    return page.name === Screens.EPGScreen && featureFlags.DISABLE_PLAYER_ON_EPG_BG
  const link = page.params && 'link' in page.params ? String(page.params.link) : undefined
  return page.name !== Screens.BaseScreen || (link !== undefined && !hasInlinePlayer(link))
}

export const isPictureSeen = (): boolean => appStateStore.appState !== 'background' && !isPictureCovered()
