import { appStore, assertPresence, clearEpgCacheDays, HeroRailStoreV2, Linear, serviceReturn } from '@integration'
import { runInAction, when } from 'mobx'
import { describe, expect, it, vi } from 'vitest'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { navigationServices } from '@/navigation/navigationServices'
import { getPageStores } from '@/pages/getPageStores'
import { picture } from '@/picture/picture'
import { CONNECTION_ERROR } from '@/platform/player/events'
import type { ScriptedStream } from '@/platform/player/testing/ScriptedStream'
import { AppStoreState } from '@/stores/AppStoreState'
import { appStateStore } from '@/stores/appStateStore'
import { connectivityStore } from '@/stores/connectivityStore'
import { runState } from '@/stores/runState'
import { playLive } from './control/play'
import { playAsset } from './control/playAsset'
import { pause, replay, resumePlaying } from './control/playbackControls'
import { playCatchup, playStartOver, playVOD } from './control/playEntries'
import { stopAndHidePlayer } from './control/stopAndHidePlayer'
import { togglePlayerScreen } from './control/togglePlayerScreen'
import { isPictureInView, isPictureSeen, setPictureInView } from './isPictureSeen'
import { keepChannelRunning } from './keepPicture'
import { playerStore } from './PlayerStore'
import { waitUntil, withPlayer } from './testing/withPlayer'
import { changePlayerTrack } from './tracks/playerSettingsNavigation'

const player = withPlayer()
const FILM = 20116
const AGE_LIMIT = 7

const leaveAndReturn = () => {
  appStateStore.setAppState('background')
  appStateStore.setAppState('active')
}

const wait = globalThis.setTimeout

/** Shortens all timers of this length. Those of Node.js itself pass arguments. */
const hasten = (length: number) => {
  const start = (run: (...args: unknown[]) => void, ms?: number, ...args: unknown[]) =>
    wait(run, ms === length ? 50 : ms, ...args)
  vi.spyOn(globalThis, 'setTimeout').mockImplementation(start as typeof setTimeout)
}

const getLanguages = ({ tracks }: ScriptedStream) =>
  [tracks.audio, tracks.text].map(list => list.find(({ isSelected }) => isSelected)?.language)

describe('a picture comes back by itself', () => {
  it.each(['PlayerScreen', 'BaseScreen'])('after six short ones, on %s', async screen => {
    vi.spyOn(Math, 'random').mockReturnValue(0)
    const channel = player.getChannel(1)
    const close = screen === 'BaseScreen' ? keepChannelRunning({ items: [channel] }) : player.openPlayerScreen()
    playLive({ id: channel.id })
    for (let death = 1; death <= 6; death++) (await player.startStream()).listener.onError(CONNECTION_ERROR)
    await waitUntil(() => !playerStore.isPlaying)
    await player.startStream()
    close?.()
  })

  it('on the home page once the programme above the age limit is over', async () => {
    await player.setAgeLimit(AGE_LIMIT)
    const channel = player.getChannel(1)
    const programs = await player.getPrograms(channel.id)
    const isLocked = ({ parentalRating = 0 }) => parentalRating > AGE_LIMIT
    const start = programs.findIndex(isLocked)
    const end = programs.findIndex((program, index) => index > start && !isLocked(program))
    // The look at the lock, each minute.
    hasten(60_000)
    vi.setSystemTime(assertPresence(programs[start]).startDate - 60_000)
    playLive({ id: channel.id })
    const stream = await player.startStream({ clockMs: Date.now() })
    const close = keepChannelRunning({ items: [channel] })
    vi.setSystemTime(assertPresence(programs[start]).startDate + 1000)
    await waitUntil(() => {
      stream.advance(1)
      return stream.isClosed
    })
    await new Promise(resolve => wait(resolve, 300))
    expect(player.engine.streams).toHaveLength(1)
    vi.setSystemTime(assertPresence(programs[end]).startDate + 60_000)
    await player.startStream()
    expect(navigationServices.getCurrentScreen()).toBe('BaseScreen')
    close()
  })
})

it('the picture comes back after a stop that nothing has followed', async () => {
  vi.spyOn(Math, 'random').mockReturnValue(0)
  hasten(20_000)
  player.openPlayerScreen()
  playVOD({ id: FILM })
  const stream = await player.startStream()
  stream.advance(90)
  await waitUntil(() => playerStore.progress > 0)
  stopAndHidePlayer()
  expect([playerStore.isPlaying, playerStore.isLoading]).toEqual([false, true])
  expect((await player.startStream()).media.startPosition).toBe(90)
})

it('a channel that is found just when the application returns is not loaded as the programme before it', async () => {
  const channel = player.getChannel(1)
  const current = (await player.getPrograms(channel.id)).find(({ endDate }) => endDate > Date.now())
  player.openPlayerScreen()
  playStartOver({ id: current?.id })
  await player.startStream()
  playLive({ id: channel.id, resetStore: false })
  const found = when(() => playerStore.asset instanceof Linear)
  appStateStore.setAppState('background')
  await found
  appStateStore.setAppState('active')
  expect((await player.startStream()).media.url).toContain(`/live/${channel.id}/`)
})

describe('after an outage of the service', () => {
  const goThroughOutage = async (whileAway: () => unknown) => {
    runInAction(() => {
      runState.appStoreState = AppStoreState.LOADED
    })
    const outage = vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('fetch failed'))
    await whileAway()
    outage.mockRestore()
    await serviceReturn.look()
  }

  it('the film comes that was asked for, although its lookup was given up', async () => {
    player.openPlayerScreen()
    playLive({ id: player.getChannel(1).id })
    await player.startStream()
    await goThroughOutage(async () => {
      playVOD({ id: FILM })
      // As the failure of another call does.
      for (const waiting of (await waitUntil(() => appStore.apiError)).values()) waiting.onCancel()
      await waitUntil(() => picture.state.failures > 0)
    })
    expect((await player.startStream()).media.url).toContain(`/${FILM}/`)
  })

  it('a film whose lookup has waited for the service doesn’t come over the channel that was chosen meanwhile', async () => {
    player.openPlayerScreen()
    playLive({ id: player.getChannel(1).id })
    await player.startStream()
    const { id } = player.getChannel(2)
    await goThroughOutage(async () => {
      playVOD({ id: FILM })
      await waitUntil(() => appStore.apiError)
      playLive({ id })
      await waitUntil(() => playerStore.asset?.id === id)
    })
    expect((await player.startStream()).media.url).toContain(`/${id}/`)
    expect(appStore.apiError).toBeNull()
    expect(appStore.playoutStoreV2.currentAsset?.id).toBe(id)
  })

  it.each([
    { what: 'for everybody', isLocked: false },
    { what: 'above the age limit', isLocked: true },
  ])('the programme $what comes that a channel shows after a long standby', async ({ isLocked }) => {
    await player.setAgeLimit(AGE_LIMIT)
    const channel = player.getChannel(1)
    const [, ...later] = (await player.getPrograms(channel.id)).filter(({ endDate }) => endDate > Date.now())
    const program = assertPresence(later.find(({ parentalRating = 0 }) => parentalRating > AGE_LIMIT === isLocked))
    player.openPlayerScreen()
    playLive({ id: channel.id })
    await player.startStream()
    appStateStore.setAppState('background')
    vi.setSystemTime(program.startDate + 1000)
    clearEpgCacheDays()
    await goThroughOutage(async () => {
      appStateStore.setAppState('active')
      await waitUntil(() => appStore.apiError)
    })
    if (isLocked) await player.enterPin()
    await player.startStream()
    expect(playerStore.currentProgramId).toBe(program.id)
  })

  it('the programme comes that follows a catch-up', async () => {
    const programs = await player.getPrograms(player.getChannel(1).id)
    const [program, next] = programs.filter(({ endDate }) => endDate < Date.now()).slice(-2)
    player.openPlayerScreen()
    playCatchup({ id: program?.id })
    const stream = await player.startStream({ duration: assertPresence(program).duration / 1000 })
    clearEpgCacheDays()
    await goThroughOutage(async () => {
      stream.listener.onEnded()
      await waitUntil(() => appStore.apiError)
      expect(playerStore.isLoading).toBe(true)
    })
    expect((await player.startStream()).media.url).toContain(`/${next?.id}/`)
  })

  it('the programme comes that follows a start-over, although its stream has run on without asking again', async () => {
    const programs = await player.getPrograms(player.getChannel(1).id)
    const [program, next] = programs.filter(({ endDate }) => endDate > Date.now())
    player.openPlayerScreen()
    playStartOver({ id: program?.id })
    const stream = await player.startStream({ duration: 7200 })
    vi.setSystemTime(assertPresence(program).endDate + 60_000)
    await goThroughOutage(async () => {
      stream.advance(assertPresence(program).duration / 1000 + 5)
      await waitUntil(() => appStore.apiError)
      const readLookups = () => vi.mocked(fetch).mock.calls.filter(([url]) => String(url).includes('/asset/'))
      const before = readLookups().length
      for (let tick = 0; tick < 8; tick++) {
        await new Promise(resolve => setTimeout(resolve, 250))
        stream.advance(0.25)
      }
      expect(readLookups()).toHaveLength(before)
    })
    await player.startStream()
    expect(playerStore.asset?.id).toBe(next?.id)
  })
})

it('a film that a PIN has unlocked runs on through a short loss of the network and a notification', async () => {
  await player.setAgeLimit(12)
  player.openPlayerScreen()
  playVOD({ id: FILM })
  await player.enterPin()
  const stream = await player.startStream()
  connectivityStore.setIsConnectedToNetwork(false)
  connectivityStore.setIsConnectedToNetwork(true)
  appStateStore.setAppState('inactive')
  appStateStore.setAppState('active')
  expect([navigationServices.getCurrentScreen(), stream.isClosed]).toEqual(['PlayerScreen', false])
})

it('who comes back without a connection reads why there is no picture, until there is one', async () => {
  player.openPlayerScreen()
  playVOD({ id: FILM })
  await player.startStream()
  appStateStore.setAppState('background')
  const outage = vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('fetch failed'))
  connectivityStore.setIsConnectedToNetwork(false)
  appStateStore.setAppState('active')
  await waitUntil(() => errorStore.hasError(ErrorType.PlayerNoConnectionError))
  outage.mockRestore()
  connectivityStore.setIsConnectedToNetwork(true)
  await player.startStream()
})

it.each([
  { page: 'PlayerSettings', end: 'PlayerScreen' },
  { page: 'DetailsScreen', end: 'DetailsScreen' },
] as const)('a channel that breaks off below $page leaves the viewer on $end', async ({ page, end }) => {
  player.openPlayerScreen()
  playLive({ id: player.getChannel(1).id })
  const stream = await player.startStream()
  navigationServices.navigate(page)
  vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('fetch failed'))
  stream.listener.onError(CONNECTION_ERROR)
  await waitUntil(() => errorStore.hasError(ErrorType.PlayerNoConnectionError))
  expect(navigationServices.getCurrentScreen()).toBe(end)
})

it('a film that a lost connection has locked again asks for the PIN when the network is back', async () => {
  vi.spyOn(Math, 'random').mockReturnValue(0)
  await player.setAgeLimit(12)
  player.openPlayerScreen()
  playVOD({ id: FILM })
  await player.enterPin()
  const stream = await player.startStream()
  const outage = vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('fetch failed'))
  stream.listener.onError(CONNECTION_ERROR)
  await waitUntil(() => picture.state.failures === 7)
  expect(navigationServices.getCurrentScreen()).toBe('PlayerScreen')
  outage.mockRestore()
  connectivityStore.setIsConnectedToNetwork(false)
  connectivityStore.setIsConnectedToNetwork(true)
  await player.enterPin()
  await player.startStream()
})

it('a film that is refused the sound, as during a phone call, waits paused instead of loading for ever', async () => {
  player.openPlayerScreen()
  playVOD({ id: FILM })
  const stream = await waitUntil(() => player.getOpenStreams()[0])
  stream.isPaused = true
  stream.start()
  const repeat = setInterval(() => stream.listener.onActivity('paused'), 250)
  await waitUntil(() => !playerStore.isLoading)
  clearInterval(repeat)
  expect(playerStore.isPaused).toBe(true)
})

describe('what a page without a picture covers', () => {
  const advanceTo = async (stream: ScriptedStream, seconds: number) => {
    stream.advance(seconds)
    await waitUntil(() => playerStore.progress === seconds * 1000)
  }

  it('stops and keeps its place, and goes on where it can be seen', async () => {
    player.openPlayerScreen()
    playVOD({ id: FILM })
    const stream = await player.startStream()
    await advanceTo(stream, 600)
    navigationServices.navigate('DetailsScreen')
    expect(stream.isClosed).toBe(true)
    navigationServices.replaceRoot('BaseScreen')
    expect((await player.startStream()).media.startPosition).toBe(600)
  })

  it('stops, too, when the page in front has scrolled it out of sight', async () => {
    hasten(5000)
    const link = runState.homePageLink
    const [hero] = getPageStores()?.get(link)?.store.internalWidgets ?? []
    if (hero instanceof HeroRailStoreV2) await hero.init()
    navigationServices.replaceRoot('BaseScreen', { link })
    playVOD({ id: FILM })
    const stream = await player.startStream()
    await advanceTo(stream, 600)
    setPictureInView(link, false)
    // Its messages go with it at once.
    expect([isPictureInView(), isPictureSeen()]).toEqual([false, true])
    await waitUntil(() => stream.isClosed)
    setPictureInView(link, true)
    expect((await player.startStream()).media.startPosition).toBe(600)
  })

  it('goes on from there when the page itself opens it again', async () => {
    player.openPlayerScreen()
    playVOD({ id: FILM })
    await advanceTo(await player.startStream(), 600)
    navigationServices.replaceRoot('DetailsScreen')
    togglePlayerScreen(false)
    navigationServices.navigate('PlayerScreen')
    playAsset(assertPresence(playerStore.asset), { type: 'BOOKMARK' })
    togglePlayerScreen(true)
    expect((await player.startStream()).media.startPosition).toBe(600)
    expect(player.engine.streams).toHaveLength(2)
  })

  it.each([
    { button: 'resume', press: resumePlaying, seconds: 600 },
    { button: 'from the beginning', press: replay, seconds: 0 },
  ])('plays at $seconds s when the details above the player are left by "$button"', async ({ press, seconds }) => {
    player.openPlayerScreen()
    playVOD({ id: FILM })
    await advanceTo(await player.startStream(), 600)
    pause()
    await waitUntil(() => playerStore.isPaused)
    navigationServices.navigate('DetailsScreen')
    press()
    navigationServices.goBack()
    expect((await player.startStream()).media.startPosition).toBe(seconds)
    expect(player.engine.streams).toHaveLength(2)
  })

  it('does not start a film that was left while it loaded', async () => {
    player.openPlayerScreen()
    playVOD({ id: FILM })
    await waitUntil(() => playerStore.asset)
    navigationServices.replaceRoot('DetailsScreen')
    togglePlayerScreen(false)
    await waitUntil(() => playerStore.isMetasLoaded)
    await new Promise(resolve => setTimeout(resolve, 50))
    expect(player.getOpenStreams()).toEqual([])
  })
})

it('a paused channel is still paused, at its place, when the full screen opens again', async () => {
  const channel = player.getChannel(1)
  const fullScreen = { type: 'TIME', timeSeconds: 900 } as const
  playLive({ id: channel.id })
  const stream = await player.startStream()
  pause()
  await waitUntil(() => playerStore.isPaused)
  playAsset(channel, fullScreen)
  expect([stream.isPaused, playerStore.isLoading]).toEqual([true, false])
  playAsset(channel)
  await player.startStream()
  expect(playerStore.isPaused).toBe(false)
})

describe('sound and subtitles', () => {
  const choose = (tracks: { language: string }[], language: string) => {
    navigationServices.navigate('PlayerSettings')
    changePlayerTrack(assertPresence(tracks.find(track => track.language === language)) as never)
  }

  it('stay as the viewer has chosen them when the film is loaded again', async () => {
    player.openPlayerScreen()
    playVOD({ id: FILM })
    const first = await player.startStream()
    await waitUntil(() => playerStore.textTracks.length > 0)
    choose(playerStore.audioTracks, 'de')
    choose(playerStore.textTracks, 'de')
    expect(getLanguages(first)).toEqual(['ger', 'ger'])
    leaveAndReturn()
    const second = await player.startStream()
    await waitUntil(() => getLanguages(second).join() === 'ger,ger')
  })

  it('change at once with the settings', async () => {
    playLive({ id: player.getChannel(1).id })
    const stream = await player.startStream()
    await waitUntil(() => playerStore.textTracks.length > 0)
    await appStore.localizationStore.setSubTitleLanguage('de')
    await appStore.localizationStore.setAudioLanguage('de')
    expect(getLanguages(stream)).toEqual(['ger', 'ger'])
  })
})
