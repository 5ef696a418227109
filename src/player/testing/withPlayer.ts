import { appStore, assertPresence, firstValue, getEpgDataV2, stores } from '@integration'
import { runInAction, when } from 'mobx'
import { afterAll, afterEach, beforeAll, beforeEach, expect, vi } from 'vitest'
import { config } from '@/config/config'
import { getEnvironmentIdFromConfig } from '@/environment/environment'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { routeFailures } from '@/errors/useVORDALListener'
import { callbackManager } from '@/navigation/callbackManager'
import { navigationServices } from '@/navigation/navigationServices'
import { createTestNavigator } from '@/navigation/testing/createTestNavigator'
import { getPageStores } from '@/pages/getPageStores'
import { followOpenedScreens } from '@/parental/openedScreens'
import { getParentalControlStore } from '@/parental/parentalStores'
import { EnterPinPopupCallbackId } from '@/parental/pinConstants'
import { sessionStore } from '@/parental/sessionStore'
import { picture } from '@/picture/picture'
import { NOTHING } from '@/picture/recover'
import { localStorage } from '@/platform/localStorage'
import { replacePlayerEngine } from '@/platform/player/bindings'
import type { EngineProgress } from '@/platform/player/PlayerEngine'
import { ScriptedEngine } from '@/platform/player/testing/ScriptedEngine'
import { appStateStore } from '@/stores/appStateStore'
import { connectivityStore } from '@/stores/connectivityStore'
import { runState } from '@/stores/runState'
import { signIn, startTestApplication } from '../../../integration/testing/testApplication'
// biome-ignore lint/style/noRestrictedImports: only tests import this file.
import { type LocalService, startLocalService } from '../../../local-service/startLocalService'
import { playRequests } from '../control/playRequests'
import { resetPlayerStore } from '../control/resetPlayerStore'
import { togglePlayerScreen } from '../control/togglePlayerScreen'
import { handleTimeUpdateEvent } from '../events/handleTimeUpdateEvent'
import { followAppState } from '../followAppState'
import { endRests } from '../homeChannel'
import { nativePlayerDestroy, nativePlayerInit } from '../nativePlayerLifecycle'
import { playerStore } from '../PlayerStore'

/** A Wednesday afternoon. The clock stands still until a test moves it; timers run as usual. */
const NOW = new Date(2026, 2, 11, 15, 10)
const HALF_DAY_MS = 12 * 3_600_000

export const waitUntil = <T>(check: () => T) => vi.waitUntil(check, { interval: 5 })

/** For a test file: play control on the scripted engine, with a viewer signed in at the local service. */
export const withPlayer = () => {
  let service: LocalService
  let engine: ScriptedEngine
  let stopFollowing: () => void

  const signInAs = async (account: string) => {
    await startTestApplication(service.url)
    await signIn(account)
    await when(() => stores.linearRepository.linears.length > 0)
    runState.resetStore()
    getPageStores()
    runState.currentPageLink = runState.homePageLink
    sessionStore.ageRestrictionLevel = 1000
  }

  beforeAll(async () => {
    vi.setSystemTime(NOW)
    service = await startLocalService({ port: 0 })
    // The browser's binding rewrites local addresses by the page's own.
    vi.stubGlobal('window', { location: { hostname: 'localhost' } })
    config.ENDPOINT = service.url
    runState.environmentId = getEnvironmentIdFromConfig()
    localStorage.init()
  })

  beforeEach(async () => {
    for (const level of ['log', 'warn', 'error'] as const) vi.spyOn(console, level).mockReturnValue()
    vi.setSystemTime(NOW)
    service.reset()
    await signInAs('nightowl')
    navigationServices.setNavigator(
      createTestNavigator([
        'BaseScreen',
        'PlayerScreen',
        'PlayerSettings',
        'EnterPinPopup',
        'MosaicScreen',
        'SearchScreen',
        'EPGScreen',
        'DetailsScreen',
      ]),
    )
    engine = new ScriptedEngine()
    replacePlayerEngine(engine)
    nativePlayerInit()
    appStateStore.setAppState('active')
    connectivityStore.setIsConnectedToNetwork(true)
    const stops = [followOpenedScreens(), followAppState(), routeFailures()]
    stopFollowing = () => {
      for (const stop of stops) stop()
    }
  })

  afterEach(() => {
    stopFollowing()
    playRequests.dropPending()
    handleTimeUpdateEvent.cancel()
    nativePlayerDestroy()
    resetPlayerStore()
    endRests()
    togglePlayerScreen(false)
    runInAction(() => {
      picture.state = NOTHING
    })
    for (const type of Object.values(ErrorType)) errorStore.clearErrors(type)
    callbackManager.listeners.clear()
    appStore.rootStore?.dispose()
    vi.restoreAllMocks()
  })

  afterAll(() => service.close())

  const getOpenStreams = () => engine.streams.filter(stream => !stream.isClosed)
  const waitForPinPopup = () => waitUntil(() => navigationServices.getCurrentScreen() === 'EnterPinPopup')

  return {
    get service() {
      return service
    },
    get engine() {
      return engine
    },
    signInAs,
    getOpenStreams,
    waitForPinPopup,

    /** What the player screen does when it mounts. */
    openPlayerScreen() {
      navigationServices.navigate('PlayerScreen')
      togglePlayerScreen(true)
    },

    /** Waits for the next stream to be opened, and shows its first frame. */
    async startStream(progress: Partial<EngineProgress> = {}) {
      const stream = await waitUntil(() => playerStore.isLoading && getOpenStreams().find(open => !started.has(open)))
      started.add(stream)
      stream.start(progress)
      await waitUntil(() => playerStore.isPlaying && !playerStore.isLoading)
      return stream
    },

    async setAgeLimit(age: number) {
      await assertPresence(getParentalControlStore()).setAgeThresholdValue(String(age))
      sessionStore.ageRestrictionLevel = age
      expect(appStore.parentalPinStoreDepreciated.ageThreshold).toBe(age)
    },

    /** What the popup does after the correct PIN. */
    async enterPin() {
      await waitForPinPopup()
      navigationServices.goBack()
      callbackManager.propagate(EnterPinPopupCallbackId.confirm)
    },

    getChannel: (number: number) =>
      assertPresence(stores.linearRepository.linears.find(channel => channel.channelNumber === number)),

    /** The channel's programmes around now, in order of time. */
    async getPrograms(channelId: number, loadMosaicPrograms = false) {
      const day = { startTime: Date.now() - HALF_DAY_MS, endTime: Date.now() + HALF_DAY_MS }
      return (await firstValue(getEpgDataV2({ ...day, loadMosaicPrograms, linearIdList: [channelId] }))) ?? []
    },
  }
}

const started = new WeakSet<object>()
