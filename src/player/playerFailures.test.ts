import { appStore, assertPresence, clearEpgCacheDays, HeroRailStoreV2, Linear, stores } from '@integration'
import { runInAction } from 'mobx'
import { describe, expect, it, vi } from 'vitest'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { navigationServices } from '@/navigation/navigationServices'
import { getPageStores } from '@/pages/getPageStores'
import { picture } from '@/picture/picture'
import { CONNECTION_ERROR } from '@/platform/player/events'
import { unmountPlayerScreen } from '@/screens/player/hooks/playerScreenMounting'
import { appStateStore } from '@/stores/appStateStore'
import { lookStore } from '@/stores/lookStore'
import { runState } from '@/stores/runState'
import { playLive } from './control/play'
import { pause } from './control/playbackControls'
import { playCatchup, playLiveOnMaxi, playVOD } from './control/playEntries'
import { reloadPlayerWithExistingAsset } from './control/reloadPlayerWithExistingAsset'
import { resetPlayerStore } from './control/resetPlayerStore'
import { stopAndHidePlayer } from './control/stopAndHidePlayer'
import { togglePlayerScreen } from './control/togglePlayerScreen'
import { handlePlayerEvent } from './handlePlayerEvent'
import { keepChannelRunning } from './keepPicture'
import { playerStore } from './PlayerStore'
import { waitUntil, withPlayer } from './testing/withPlayer'

const player = withPlayer()

const NETWORK_MODE_URL = 'https://network.example/mode'
const FILM = 20116
const DECODER_ERROR = { errorType: 'RENDERER_ERROR', errorCode: '3016' }

const waitForError = async (type: ErrorType) => {
  const error = await waitUntil(() => errorStore.getError(type))
  expect(playerStore.isPlayerInLoadingState).toBe(false)
  return error
}

const playFilm = () => {
  player.openPlayerScreen()
  playVOD({ id: FILM })
  return player.startStream()
}

describe('a stream that dies', () => {
  it.each([DECODER_ERROR, CONNECTION_ERROR])('is reloaded five times and then reported: $errorType', async error => {
    ;(await playFilm()).advance(90)
    await waitUntil(() => playerStore.progress > 0)
    navigationServices.navigate('PlayerSettings')
    for (let load = 0; load < 6; load++) (await waitUntil(() => player.engine.streams[load])).listener.onError(error)

    expect(await waitForError(ErrorType.PlayerError)).toMatchObject({ errorCode: error.errorCode, disablePopup: true })
    expect(player.engine.streams.map(({ media }) => media.startPosition ?? 0)).toEqual([0, 90, 90, 90, 90, 90])
    expect(navigationServices.getCurrentScreen()).toBe('PlayerScreen')
    // The first reload is for a hiccup, and asks nobody.
    expect(player.service.requests.filter(({ action }) => action === 'asset/getPlaybackContext')).toHaveLength(5)

    const retry = reloadPlayerWithExistingAsset()
    await player.startStream()
    expect(await retry).toBe(true)
    expect(playerStore.retryTimes).toBe(0)
    expect(playerStore.onEvent.eventNames()).toEqual([])
  })

  it.each([
    { seconds: 1, isReported: true },
    { seconds: 60, isReported: false },
  ])('six times, $seconds s after its first picture: reported is $isReported', async ({ seconds, isReported }) => {
    const clock = vi.spyOn(performance, 'now')
    let stream = await playFilm()
    for (let death = 1; death <= 6; death++) {
      if (death > 1) stream = await player.startStream()
      clock.mockReturnValue(performance.now() + seconds * 1000)
      stream.listener.onError(DECODER_ERROR)
    }
    if (isReported) await waitForError(ErrorType.PlayerError)
    else await player.startStream()
    expect(errorStore.hasError(ErrorType.PlayerError)).toBe(isReported)
  })

  it('is not reloaded without a network', async () => {
    const stream = await playFilm()
    vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('fetch failed'))
    stream.listener.onError(CONNECTION_ERROR)
    await waitForError(ErrorType.PlayerNoConnectionError)
    expect(playerStore).toMatchObject({ isPlaying: false, retryTimes: 0 })
  })

  it('comes back by itself after an outage, and takes its message away', async () => {
    vi.spyOn(Math, 'random').mockReturnValue(0)
    await playFilm()
    for (let load = 0; load < 6; load++)
      (await waitUntil(() => player.engine.streams[load])).listener.onError(CONNECTION_ERROR)
    await waitForError(ErrorType.PlayerError)
    await player.startStream()
    await waitUntil(() => !errorStore.hasError(ErrorType.PlayerError))
  })

  it('is reported when the unicast fallback dies too', async () => {
    await playFilm()
    picture.send({ type: 'replaced' })
    const fallback = await waitUntil(() => player.engine.streams[1])
    fallback.listener.onError(DECODER_ERROR)
    await waitForError(ErrorType.PlayerError)
  })
})

describe('a load that fails', () => {
  it('reports the stream limit', async () => {
    await player.signInAs('busy')
    player.openPlayerScreen()
    playLive({ id: player.getChannel(1).id })
    await waitForError(ErrorType.PlayerConcurrencyError)
    expect(errorStore.hasError(ErrorType.PlayerError)).toBe(false)
  })

  it('reports a title that the service refuses, without a reload', async () => {
    playLive({ id: player.getChannel(31).id })
    const message = { disablePopup: false, errorTitle: 'This isn’t part of your plan' }
    expect(await waitForError(ErrorType.PlayerError)).toMatchObject(message)
    expect(playerStore.retryTimes).toBe(0)
  })

  it('is repeated for a film that is paid, until the right to watch it is there', async () => {
    vi.spyOn(Math, 'random').mockReturnValue(0)
    const refusal = {
      objectType: 'RevudaPlaybackContext',
      actions: [{ objectType: 'RevudaAccessControlBlockAction', type: 'BLOCK' }],
      messages: [{ objectType: 'RevudaAccessControlMessage', code: 'NotEntitled' }],
    }
    const fault = { action: 'asset/getPlaybackContext', status: 200, body: { result: refusal }, times: 2 }
    player.service.addFault(fault)
    await playFilm()
    expect(errorStore.errors).toEqual([])
  })

  it('comes back by itself after a general refusal, which answers nothing', async () => {
    vi.spyOn(Math, 'random').mockReturnValue(0)
    const restore = player.service.addFault({ action: 'asset/getPlaybackContext', code: '1' })
    player.openPlayerScreen()
    playLive({ id: player.getChannel(1).id })
    await waitForError(ErrorType.PlayerError)
    restore()
    await player.startStream()
    await waitUntil(() => !errorStore.hasError(ErrorType.PlayerError))
  })

  it("names the lost connection, and not the client's own code, when a reload gets no answer", async () => {
    await playFilm()
    runInAction(() => {
      picture.state = { ...picture.state, stream: 'loading', isOwnTry: true, failures: 5 }
    })
    handlePlayerEvent({ type: 'loadMediaFailed', code: 'client::request-network-error', name: 'RequestError' })
    expect(await waitForError(ErrorType.PlayerError)).toMatchObject({ errorCode: CONNECTION_ERROR.errorCode })
  })

  it('does not play the previous asset in place of one that is not found', async () => {
    await playFilm()
    playLive({ externalId: 'no-such-channel' })
    await waitForError(ErrorType.PlayerError)
    expect(player.getOpenStreams()).toEqual([])
  })

  it('falls back from multicast to unicast', async () => {
    const { filesFormat, multicastParams } = assertPresence(appStore.dms)
    const channel = player.getChannel(1)
    filesFormat.LIVE = [assertPresence(filesFormat.LIVE?.[0]), 'multicast']
    multicastParams.multicastEndpoint = NETWORK_MODE_URL
    multicastParams.multicastIndicationKey = 'mode'
    const { fetch } = globalThis
    vi.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) =>
      url === NETWORK_MODE_URL ? Response.json({ mode: 'IPTV' }) : fetch(url, init),
    )
    playLive({ id: channel.id })
    await waitUntil(() => playerStore.isLoadingRetry)
    await player.startStream()
    expect(playerStore.isMulticastAvailable).toBe(false)
    expect(playerStore.playerParams).toMatchObject({ protocol: 'https', streamerType: 'mpegdash' })
    expect(playerStore.playerParams).not.toHaveProperty('adapterData')
    expect(errorStore.hasError(ErrorType.PlayerError)).toBe(false)
  })

  it('is not restarted by the multicast watchdog after a stop', () => {
    playerStore.startMulticastWatchdog()
    stopAndHidePlayer()
    expect(playerStore.multicastWatchdogTimeout).toBeUndefined()
  })
})

describe('the end of a catch-up', () => {
  const endCatchUp = async () => {
    const programs = await player.getPrograms(player.getChannel(1).id)
    const [program] = programs.filter(({ endDate }) => endDate < Date.now()).slice(-2)
    player.openPlayerScreen()
    playCatchup({ id: program?.id })
    const stream = await player.startStream({ duration: assertPresence(program).duration / 1000 })
    clearEpgCacheDays()
    return () => stream.listener.onEnded()
  }

  it.each(['asset/list', 'asset/get'])('leads to the next programme although %s was refused once', async action => {
    const end = await endCatchUp()
    player.service.addFault({ action, code: '500001', times: 1 })
    end()
    expect((await player.startStream()).media.url).toContain('/programme/')
    expect(errorStore.errors).toEqual([])
  })

  it('is reported when nothing can follow, and "try again" goes on once the service answers', async () => {
    const end = await endCatchUp()
    const restore = player.service.addFault({ action: 'asset/*', code: '500001' })
    end()
    await waitForError(ErrorType.PlayerError)
    restore()
    void reloadPlayerWithExistingAsset()
    const stream = await player.startStream()
    stream.listener.onEnded()
    await waitUntil(() => player.getOpenStreams().some(open => open !== stream))
  })
})

it('reports a slow connection after the sampling period at the lowest rendition, until the picture recovers', async () => {
  await playFilm()
  assertPresence(appStore.dms).slowConnectionSamplingPeriod = 0.01
  const reportBitrate = (videoBitrate: number) =>
    handlePlayerEvent({ type: 'playbackInfoUpdated', audioBitrate: 0, videoBitrate })
  reportBitrate(1e6)
  expect(errorStore.hasError(ErrorType.PlayerSlowConnection)).toBe(false)
  await waitForError(ErrorType.PlayerSlowConnection)
  reportBitrate(-1)
  expect(errorStore.hasError(ErrorType.PlayerSlowConnection)).toBe(true)
  reportBitrate(6e6)
  expect(errorStore.hasError(ErrorType.PlayerSlowConnection)).toBe(false)
})

describe('overlapping requests', () => {
  it('end on the last of thirty quick channel keys, with one stream', async () => {
    player.openPlayerScreen()
    const channels = [1, 2, 3, 4, 5, 6, 7].map(player.getChannel)
    for (let key = 0; key < 30; key++) {
      playLive({ id: channels[key % channels.length]?.id })
      // Some keys come at once, some during the lookup, some when the stream has been opened.
      if (key % 3 === 1) await new Promise(resolve => setTimeout(resolve))
      if (key % 5 === 3) await waitUntil(() => playerStore.state === 'LOADING' && playerStore.asset)
    }
    const last = channels[29 % channels.length]
    const stream = await waitUntil(() =>
      player.getOpenStreams().find(({ media }) => media.url.includes(`/${last?.id}/`)),
    )
    stream.start()
    await waitUntil(() => playerStore.isPlaying)
    expect(player.getOpenStreams()).toEqual([stream])
    expect(playerStore).toMatchObject({ currentlyPlayingId: last?.id, isLoading: false, isPlayerVisible: true })
    expect(playerStore.metas.channelName).toBe(last?.data.title)
    expect(errorStore.hasError(ErrorType.PlayerError)).toBe(false)
  })

  it('wait for the foreground when the application is left during the lookup', async () => {
    playVOD({ id: FILM })
    appStateStore.setAppState('background')
    await waitUntil(() => playerStore.isMetasLoaded)
    expect(playerStore.state).not.toBe('LOADING')
    appStateStore.setAppState('active')
    await player.startStream()
    expect(player.engine.streams).toHaveLength(1)
  })

  it('do not start a film whose player was closed during the lookup', async () => {
    player.openPlayerScreen()
    playVOD({ id: FILM })
    togglePlayerScreen(false)
    await waitUntil(() => !appStore.playoutStoreV2.isOpening)
    await new Promise(resolve => setTimeout(resolve))
    expect(playerStore).toMatchObject({ asset: undefined, isLoading: false })
  })
})

describe('the home page', () => {
  const playCrimeProgram = async () => {
    const programs = await player.getPrograms(player.getChannel(105).id)
    const past = programs.findLast(({ endDate, parentalRating = 0 }) => endDate < Date.now() && parentalRating > 7)
    playCatchup({ id: assertPresence(past).id })
  }

  it('goes back to its channel after a playback that has failed, and tries until it runs', async () => {
    const channel = player.getChannel(1)
    playLive({ id: player.getChannel(31).id })
    await waitForError(ErrorType.PlayerError)
    // As on a television that has never slept.
    runInAction(() => {
      appStateStore.appState = undefined
    })
    const stop = keepChannelRunning({ items: [channel] })
    player.service.addFault({ action: 'asset/get', code: '1', times: 1 })
    await player.startStream()
    expect(playerStore.asset?.id).toBe(channel.id)
    stop()
  })

  const home = (numbers: number[]) => {
    vi.spyOn(Math, 'random').mockReturnValue(0)
    const items = numbers.map(player.getChannel)
    playLiveOnMaxi({ items })
    return { items, stop: keepChannelRunning({ items }) }
  }

  it('goes on to another channel when the first one is no longer in the plan', async () => {
    const { items, stop } = home([31, 2])
    await player.startStream()
    expect(playerStore.asset?.id).toBe(items[1]?.id)
    // Neither does it come back with the viewer.
    resetPlayerStore()
    playLiveOnMaxi({ items })
    await player.startStream()
    expect(playerStore.asset?.id).toBe(items[1]?.id)
    expect(stores.lastWatchedLinearStore.lastLinear?.id).not.toBe(items[1]?.id)
    stop()
  })

  it('tries two other channels when streams are dead, and then waits for the first one', async () => {
    const { items, stop } = home([1, 2, 3, 4])
    const played: unknown[] = []
    for (let load = 0; load < 5; load++) {
      const stream = await waitUntil(() => player.engine.streams[load])
      played.push(items.findIndex(({ id }) => stream.media.url.includes(`/${id}/`)))
      stream.listener.onError(CONNECTION_ERROR)
    }
    expect(played).toEqual([0, 1, 2, 0, 0])
    stop()
  })

  it('takes a screen that has become free only while somebody is there', async () => {
    await player.signInAs('busy')
    const countRequests = () =>
      player.service.requests.filter(({ action }) => action === 'asset/getPlaybackContext').length
    const { stop } = home([1])
    await waitForError(ErrorType.PlayerConcurrencyError)
    const tries = countRequests()
    vi.spyOn(performance, 'now').mockReturnValue(performance.now() + 600_000)
    await waitUntil(() => picture.state.failures > 7)
    expect(countRequests()).toBe(tries)
    lookStore.notePresence()
    await waitUntil(() => countRequests() > tries)
    stop()
  })

  it.each([
    { what: 'a film that needs the PIN again', limit: 7, start: () => playVOD({ id: FILM }) },
    { what: 'a programme that is free meanwhile', limit: 1000, start: playCrimeProgram },
  ])('shows its channel in place of $what', async ({ limit, start }) => {
    await player.setAgeLimit(7)
    player.openPlayerScreen()
    await start()
    await player.enterPin()
    await player.startStream()
    navigationServices.replaceRoot('BaseScreen')
    unmountPlayerScreen()
    await player.setAgeLimit(limit)
    const { items, stop } = home([1])
    expect(playerStore.isLoading).toBe(true)
    await player.startStream()
    expect(playerStore.asset?.id).toBe(items[0]?.id)
    stop()
  })

  it('plays whichever channel needs no PIN first, also after one that a PIN had opened', async () => {
    await player.setAgeLimit(7)
    // It then begins with the channel watched last.
    const [rail] = getPageStores()?.get(runState.homePageLink)?.store.internalWidgets ?? []
    if (rail instanceof HeroRailStoreV2) await rail.init()
    const [crime, other] = [player.getChannel(105), player.getChannel(2)]
    player.openPlayerScreen()
    playLive({ id: crime.id })
    await player.enterPin()
    await player.startStream()
    navigationServices.replaceRoot('BaseScreen')
    unmountPlayerScreen()
    const restricted = playerStore.asset instanceof Linear ? playerStore.asset.currentProgram : undefined
    Object.assign(crime, { currentProgram: restricted })
    Object.assign(other, { currentProgram: restricted })
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
    const { stop } = home([105, 2])
    await vi.advanceTimersByTimeAsync(60_000)
    expect(picture.state.obstacle).toBe('locked')
    other.currentProgram = undefined
    await vi.advanceTimersByTimeAsync(60_000)
    vi.useRealTimers()
    expect(picture.state.wish?.request.playoutParams?.id).toBe(other.id)
    stop()
  })

  it('leaves a locked channel alone, and one that the viewer has paused', async () => {
    const stop = keepChannelRunning({ items: [player.getChannel(1)] })
    await player.startStream()
    pause()
    await waitUntil(() => playerStore.isPaused)
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
    await vi.advanceTimersByTimeAsync(120_000)
    vi.useRealTimers()
    expect(player.engine.streams).toHaveLength(1)
    stop()
  })
})
