import { Linear } from '../../integration'
import { navigationServices } from '../navigation/navigationServices'
import { Screens } from '../navigation/Screens'
import { getFrontScreen } from '../navigation/screenLists'
import { appStateStore } from '../stores/appStateStore'
import { featureFlags } from '../stores/featureFlags'
import { isBaseScreenWithMaxiPLayer } from './control/heroAssets'
import { letsPictureThrough } from './letsPictureThrough'
import { playerStore } from './PlayerStore'
import { isPlayerAssetRestricted } from './playerRestriction'

const PLAYERS: readonly string[] = [Screens.PlayerScreen, Screens.MosaicScreen, Screens.TutorialScreen]

/** A channel misses nothing: its sound goes on behind the pages, where the viewer may hear it and the operator wants it. */
const isHeardBehind = (page: string): boolean =>
  playerStore.volume > 0 &&
  !isPlayerAssetRestricted() &&
  !(page === Screens.EPGScreen && featureFlags.DISABLE_PLAYER_ON_EPG_BG)

/** Whether the page in front shows no picture, so that it would play on for nobody. */
const isPictureCovered = (): boolean => {
  // A player screen that has just opened has yet to take the picture over from the page below.
  const page = getFrontScreen(playerStore.maxiActive ? Screens.PlayerScreen : undefined)
  if (!page || !playerStore.asset || PLAYERS.includes(page.name) || letsPictureThrough(page)) return false
  if (playerStore.asset instanceof Linear && (playerStore.isPaused || isHeardBehind(page.name))) return false
  const link = page.params && 'link' in page.params ? String(page.params.link) : undefined
  return page.name !== Screens.BaseScreen || (link !== undefined && !isBaseScreenWithMaxiPLayer(link))
}

/** Observable. */
export const isPictureSeen = (): boolean => {
  navigationServices.observeScreen()
  return appStateStore.appState !== 'background' && !isPictureCovered()
}
