import { Linear } from '../../../integration'
import { navigationServices } from '../../navigation/navigationServices'
import { Screens } from '../../navigation/Screens'
import { getFrontScreen } from '../../navigation/screenLists'
import { appStateStore } from '../../stores/appStateStore'
import { featureFlags } from '../../stores/featureFlags'
import { isBaseScreenWithMaxiPLayer } from '../control/heroAssets'
import { playerStore } from '../PlayerStore'

const PLAYERS: readonly string[] = [Screens.PlayerScreen, Screens.MosaicScreen, Screens.TutorialScreen]

/**
 * Whether the page in front shows no picture, so that a film would play on unseen. A channel misses nothing: it goes
 * on behind the pages, except behind the guide of operators who don't want that.
 */
const isPictureCovered = (): boolean => {
  // A player screen that has just opened has yet to take the picture over from the page below.
  const page = getFrontScreen(playerStore.maxiActive ? Screens.PlayerScreen : undefined)
  if (!page || !playerStore.asset || PLAYERS.includes(page.name)) return false
  if (playerStore.asset instanceof Linear)
    return page.name === Screens.EPGScreen && featureFlags.DISABLE_PLAYER_ON_EPG_BG
  const link = page.params && 'link' in page.params ? String(page.params.link) : undefined
  return page.name !== Screens.BaseScreen || (link !== undefined && !isBaseScreenWithMaxiPLayer(link))
}

/** Observable. */
export const isPictureSeen = (): boolean => {
  navigationServices.observeScreen()
  return appStateStore.appState !== 'background' && !isPictureCovered()
}
