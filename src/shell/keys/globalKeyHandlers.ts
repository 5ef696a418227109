import { analyticsEvents, appStore, InitiatedBy } from '@integration'
import { deviceEvents } from '@/analytics/deviceEvents'
import { performanceAnalytics } from '@/analytics/performanceAnalytics'
import { focusRegistry } from '@/focus/focusRegistry'
import { navigateToBaseScreen } from '@/navigation/navigateToBaseScreen'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import {
  getScreensList,
  isInBlockedScreens,
  isPopupOnScreen,
  PLAYBACK_SCREENS,
  ScreensListEnum,
} from '@/navigation/screenLists'
import { getGuideParams, openPage } from '@/pages/openPage'
import { closePinPopup } from '@/parental/closePinPopup'
import { getAssetRestrictions } from '@/parental/getAssetRestrictions'
import { sessionStore } from '@/parental/sessionStore'
import { getLastWatchedAsset } from '@/player/control/heroAssets'
import { playLastWatchedLive } from '@/player/control/play'
import { isTutorialAsset } from '@/player/isTutorialAsset'
import { navigateToPlayerScreen } from '@/player/navigateToPlayerScreen'
import { playerStore } from '@/player/PlayerStore'
import { AppStoreState } from '@/stores/AppStoreState'
import { getMenuStore } from '@/stores/getMenuStore'
import { runState } from '@/stores/runState'
import { createAssetNavigationParams, createNextChannelParams } from './playerNavigationParams'

const { Service, Playback, Epg } = ScreensListEnum
const PREMIUM_TITLES = ['premium', 'extra']

/** The sign-in's popups and the offline stack are in no list, and no key may start playback or open a page there. */
const isSignedIn = () => runState.appStoreState === AppStoreState.LOADED && !appStore.loginStore.isAnonymous

const isBlockedOn = (...kinds: ScreensListEnum[]) => !isSignedIn() || isInBlockedScreens(getScreensList(kinds))

/** The tutorial belongs to its own screen: on the player's, no key would lead on from it. */
const openPlayer = (playing: Partial<Parameters<typeof navigateToPlayerScreen>[0]> | undefined) => {
  const params =
    playing?.asset && !isTutorialAsset(playing.asset.id)
      ? { ...playing, asset: playing.asset }
      : createNextChannelParams(playerStore.currentLinearId)
  if (!params) return
  closePinPopup()
  navigateToPlayerScreen(params)
}

/** Shows what is playing on the full screen. An adult programme gives way to the last watched channel. */
export const handleTvKey = (): void => {
  if (isBlockedOn(Service, Playback) || isPopupOnScreen(PLAYBACK_SCREENS)) return
  const { asset, isPlaying, currentPlayMode } = playerStore
  const shown = getAssetRestrictions(asset).isAdult ? getLastWatchedAsset() : asset
  const startPosition = currentPlayMode === 'LIVE' ? undefined : ({ type: 'BOOKMARK' } as const)
  openPlayer(createAssetNavigationParams(shown, startPosition, isPlaying))
}

export const handleChannelKey = (): void => {
  if (isBlockedOn(Service, Playback, Epg) || isPopupOnScreen(PLAYBACK_SCREENS)) return
  const { asset, isPlaying, currentPlayMode } = playerStore
  openPlayer(createAssetNavigationParams(asset, undefined, isPlaying && currentPlayMode === 'LIVE'))
}

export const handleEpgKey = (): void => {
  if (isBlockedOn(Service, Epg)) return
  const guide = appStore.rootStore?.guidePage
  if (!guide || guide.parentalPinProtected) {
    openPage({ link: guide?.referenceId, isTopMenu: true })
    return
  }
  sessionStore.removeAdultPermission()
  navigationServices.replaceRoot(Screens.EPGScreen, getGuideParams())
}

export const handleSearchKey = (): void => {
  if (isBlockedOn(Service, Playback)) return
  closePinPopup()
  navigationServices.navigate(Screens.SearchScreen)
}

export const handleMenuKey = (): void => {
  if (isBlockedOn(Service)) return
  focusRegistry.removeAllFocusableScreenHistory()
  performanceAnalytics.emitEvent({ type: 'homePageReady', stage: 'start' })
  navigateToBaseScreen()
  if (!playerStore.asset) playLastWatchedLive()
}

export const handlePremiumKey = (): void => {
  if (isBlockedOn(Service)) return
  const item = getMenuStore().items.find(({ data }) => PREMIUM_TITLES.includes((data.title ?? '').trim().toLowerCase()))
  const link = item?.data.linkItem?.inAppLink
  if (link) openPage({ link, onSuccess: closePinPopup })
}

export const handlePowerKey = (): void => {
  deviceEvents.sendAnalytics({ action: analyticsEvents.DeviceAction.shutdown, data: { param1: InitiatedBy.User } })
}
