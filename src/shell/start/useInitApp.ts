import { appStore } from '@integration'
import { action, reaction } from 'mobx'
import { AppState } from 'react-native'
import { analyticsService } from '@/analytics/analyticsService'
import { deviceEvents } from '@/analytics/deviceEvents'
import { isAnalyticsFeatureEnabled } from '@/analytics/isAnalyticsFeatureEnabled'
import { performanceAnalytics } from '@/analytics/performanceAnalytics'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { offerRestart } from '@/errors/offerRestart'
import { rcu } from '@/focus/keys/rcu'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { logger } from '@/logging/logger'
import { performanceMeasurementTool } from '@/logging/performanceMeasurementTool'
import { sentry } from '@/logging/sentry'
import { useDevtoolsFlag } from '@/navigation/useDevtoolsFlag'
import { getPageStores } from '@/pages/getPageStores'
import { followAgeThreshold } from '@/parental/followAgeThreshold'
import { keepLockOut } from '@/parental/keepLockOut'
import { followOpenedScreens } from '@/parental/openedScreens'
import { isTV } from '@/platform/device'
import { QelAndroidLauncherLibrary } from '@/platform/nativeModules/QelAndroidLauncherLibrary'
import { beforeRestart } from '@/platform/restart/restartApp'
import { setUncaughtErrorHandler } from '@/platform/uncaughtErrors'
import { applyNewAgeLimit } from '@/player/applyNewAgeLimit'
import { nativePlayerDestroy, nativePlayerInit } from '@/player/nativePlayerLifecycle'
import { AppStoreState } from '@/stores/AppStoreState'
import { appStateStore } from '@/stores/appStateStore'
import { featureFlags } from '@/stores/featureFlags'
import { startNotificationUpdates } from '@/stores/notificationStore'
import { runState } from '@/stores/runState'
import { useAppConnectivity } from '@/stores/useAppConnectivity'
import { useAppState } from '@/stores/useAppState'
import { useFeatureFlags } from '@/stores/useFeatureFlags'
import { keepButtonColors } from '@/ui/theme/lastButtonColors'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { noop } from '@/utils/noop'
import { keyboards } from '@/widgets/keyboard/keyboards'
import { useGlobalRCU } from '../keys/useGlobalRCU'
import { initAppStore } from './initAppStore'
import { keepDataCurrent } from './keepDataCurrent'
import { forgetPlayed, leaveActivity } from './newActivity'

beforeRestart(nativePlayerDestroy)

/** Outlasts the views: Android can end them while the program runs on. */
let hasBooted = false

const initLauncher = () => {
  QelAndroidLauncherLibrary?.registerAppsUpdate()
  startNotificationUpdates()
}

/** Returns the function that stops the key service. */
const startAppInitialization = () => {
  forgetPlayed()
  sentry.init(runState.environmentId ?? '')
  const stopKeys = rcu.init()
  initLauncher()
  // `undefined` is a failed boot, which the error routing has shown already.
  initAppStore().catch(error => error !== undefined && offerRestart(error))
  return stopKeys
}

const showScreens = action((): void => {
  runState.appStoreState = AppStoreState.LOADED
})

/** Starts the program, and returns the function that ends all that it started. */
const startApp = () => {
  setUncaughtErrorHandler((error, isFatal) => (isFatal ? offerRestart(error) : logger.error(error)))
  let isStartPending = AppState.currentState === 'background'
  let stopKeys = noop
  let stopAnalytics = noop

  const prepareScreens = () => {
    getPageStores()
    keepButtonColors(getRootTheme())
    // Only the television's sign-in has them. The boot after a sign-out gets here again.
    if (isTV && appStore.loginStore.isAnonymous) void keyboards.getKeyboardsData()
    // Before analytics subscribe to the player's events: it removes all listeners.
    nativePlayerInit()
    if (isAnalyticsFeatureEnabled()) {
      stopAnalytics()
      stopAnalytics = analyticsService.init()
    }
  }

  /** Runs after every boot: a sign-out and a change of language boot again. */
  const initAfterVORDALIsReady = () => {
    prepareScreens()
    logger.setCategoriesFilter(featureFlags.LOGGER_CATEGORIES_FILTER)
    deviceEvents.onDeviceStart(!hasBooted)
    hasBooted = true
    // An earlier start may have failed.
    errorStore.clearErrors(ErrorType.Critical)
    errorStore.clearErrors(ErrorType.Offline)
    showScreens()
  }

  const stopWatchingAppState = reaction(
    () => appStateStore.appState,
    appState => {
      if (appState !== 'active') {
        if (!appStore.isReady) isStartPending = true
        performanceAnalytics.resetAllEvents()
        return
      }
      if (isStartPending && !appStore.isReady) stopKeys = startAppInitialization()
      isStartPending = false
    },
  )

  const stopWatchingBoot = reaction(
    () => appStore.isReady,
    isReady => {
      try {
        if (isReady) initAfterVORDALIsReady()
      } catch (error) {
        offerRestart(error)
      }
    },
  )

  const stopFollowingAgeThreshold = followAgeThreshold()
  const stopApplyingAgeLimit = applyNewAgeLimit()
  const stopKeepingDataCurrent = keepDataCurrent()
  const stopKeepingLockOut = keepLockOut()
  const stopFollowingScreens = followOpenedScreens()

  const isNewActivity = appStore.isReady && runState.appStoreState === AppStoreState.NOT_INITIALIZED
  if (isNewActivity) {
    stopKeys = rcu.init()
    prepareScreens()
    showScreens()
  } else if (!isStartPending) stopKeys = startAppInitialization()
  const stopPhaseLog = isStartPending ? noop : performanceMeasurementTool.init()

  return () => {
    leaveActivity()
    nativePlayerDestroy()
    stopPhaseLog()
    stopKeys()
    stopAnalytics()
    stopWatchingAppState()
    stopWatchingBoot()
    stopFollowingAgeThreshold()
    stopApplyingAgeLimit()
    stopKeepingDataCurrent()
    stopKeepingLockOut()
    stopFollowingScreens()
  }
}

/** The start-up logic of the root view. */
export const useInitApp = (): void => {
  useRunOnMount(startApp)
  useAppState()
  useAppConnectivity()
  useGlobalRCU()
  useDevtoolsFlag()
  useFeatureFlags()
}
