import { appStore, HeroRailStoreV2 } from '@integration'
import { reaction } from 'mobx'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { removeAllFocusableScreenHistory } from '@/focus/focusRegistry'
import { logger } from '@/logging/logger'
import { navigateToBaseScreen } from '@/navigation/navigateToBaseScreen'
import { getPageStores } from '@/pages/getPageStores'
import { playLiveOnMaxi } from '@/player/control/playEntries'
import { playerStore } from '@/player/PlayerStore'
import { appStateStore } from '@/stores/appStateStore'
import { runState } from '@/stores/runState'
import { findContentPage } from '../hooks/getContentPage'
import { areFirstRailsReady, getIsRailsReady, hasIdleRails, initRails, initRailsInOrder } from '../rails/pageRails'
import { initTimeouts } from './initTimeouts'

/** Building the page map sets the home page's link, which a sign-out has cleared. */
const getHomePage = () => getPageStores() && findContentPage(runState.homePageLink)

/** The home page can do without any single step. A step that rejects without an error was cancelled by the viewer. */
const attempt = (step: Promise<unknown> | undefined) => step?.catch(error => error && logger.error(error))

const getHomeWidgets = () => getHomePage()?.internalWidgets ?? []

export const promoScreenInit = async (): Promise<void> => {
  // An earlier viewer's place means nothing to this one.
  removeAllFocusableScreenHistory()
  await attempt(getHomePage()?.init())
  // Looked up again: the page's `init` may have rebuilt the tree.
  void initRailsInOrder(getHomeWidgets())
  await attempt(appStore.rootStore?.zapper?.init({ shouldLoadPrograms: false }))
  await attempt(appStore.preloadAfterLoad())
}

/** A moment in the background resets rails that the start waits for. Loads them again, until its disposer is called. */
export const keepRailsLoading = (): (() => void) =>
  reaction(
    () => appStateStore.isInFront && hasIdleRails(getHomeWidgets()),
    isIdle => isIdle && initRails(getHomeWidgets()),
  )

export const areHomeRailsReady = (): boolean => getIsRailsReady(getHomeWidgets())

export const canHomeOpen = (): boolean => areFirstRailsReady(getHomeWidgets())

export const continueLoading = (): void => {
  initTimeouts()
  const [first] = getHomeWidgets()
  if (first instanceof HeroRailStoreV2) playLiveOnMaxi(first)
}

/**
 * The channel list is there, and the first channel is being loaded, has failed or was never started. The page shows its
 * preview until the first picture comes; before the load, a PIN may have to be asked for.
 */
export const isHomeComplete = (): boolean => {
  const { initialVideoLoaded, isLoading, state } = playerStore
  const hasStartedChannel = initialVideoLoaded || !isLoading || state !== 'IDLE'
  const { isReadyTvChannel = true, hasNoChannels = false } = appStore.rootStore?.zapper ?? {}
  return hasNoChannels || (isReadyTvChannel && hasStartedChannel)
}

export const leaveForHome = (): void => {
  if (getHomePage()) navigateToBaseScreen()
  else errorStore.addError({ type: ErrorType.Critical, disablePopup: true })
}
