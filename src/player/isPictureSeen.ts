import { Linear } from '@integration'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { getFrontScreen } from '@/navigation/screenLists'
import { picture } from '@/picture/picture'
import { appStateStore } from '@/stores/appStateStore'
import { featureFlags } from '@/stores/featureFlags'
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

type Page = NonNullable<ReturnType<typeof getFrontScreen>>

/** The page where the viewer is, also behind a popup. */
const getPage = (): Page | undefined =>
  // A player screen that has just opened has yet to take the picture over from the page below.
  getFrontScreen(playerStore.maxiActive ? Screens.PlayerScreen : undefined)

const hasPlace = (page: Page): boolean => {
  if (page.name !== Screens.BaseScreen) return PLAYERS.includes(page.name) || letsPictureThrough(page)
  const link = page.params && 'link' in page.params ? String(page.params.link) : undefined
  return link === undefined || isBaseScreenWithMaxiPLayer(link)
}

/** Whether the page in front shows no picture, so that it would play on for nobody. */
const isPictureCovered = (): boolean => {
  const page = getPage()
  if (!page || !playerStore.asset || hasPlace(page)) return false
  return !(playerStore.asset instanceof Linear && (playerStore.isPaused || isHeardBehind(page.name)))
}

/** Observable. */
export const isPictureSeen = (): boolean => {
  navigationServices.observeScreen()
  return appStateStore.appState !== 'background' && !isPictureCovered()
}

/** The viewer is where a picture is shown, whether or not there is one. Observable. */
export const isAtPicture = (): boolean => {
  navigationServices.observeScreen()
  const page = getPage()
  return page !== undefined && hasPlace(page)
}

/** The viewer has a picture in front of them, be it a paused one. Observable. */
export const isPictureInFront = (): boolean =>
  (playerStore.isPlaying || picture.state.stream === 'still') && isAtPicture()
