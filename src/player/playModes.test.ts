import { analyticsEvents, appStore, assertPresence, clearEpgCacheDays, Linear, Program, stores } from '@integration'
import { autorun, reaction, runInAction } from 'mobx'
import { describe, expect, it, onTestFinished, vi } from 'vitest'
import { ONE_HOUR_MILLISECONDS } from '@/localization/time'
import { navigationServices } from '@/navigation/navigationServices'
import { appStateStore } from '@/stores/appStateStore'
import { connectivityStore } from '@/stores/connectivityStore'
import { featureFlags } from '@/stores/featureFlags'
import { programRecord } from '../../integration/testing/entityRecords'
import { setVolume, stop } from './bridge/nativeCommands'
import { buildPlayerOptions } from './buildPlayerOptions'
import { playLive } from './control/play'
import { playAsset } from './control/playAsset'
import { backToLive, pause, replay, resumePlaying, togglePlayerPlayPause } from './control/playbackControls'
import { playCatchup, playStartOver, playTutorial, playVOD } from './control/playEntries'
import { reloadPlayerWithExistingAsset } from './control/reloadPlayerWithExistingAsset'
import { fastForward, rewind } from './control/skip'
import { stopAndHidePlayer } from './control/stopAndHidePlayer'
import { getSeekThreshold } from './events/getSeekThreshold'
import { handlePlayerEvent } from './handlePlayerEvent'
import { navigateToPlayerScreen } from './navigateToPlayerScreen'
import { playerStore } from './PlayerStore'
import { waitUntil, withPlayer } from './testing/withPlayer'
import { getTranslatedTracks } from './tracks/getTranslatedTracks'
import { getCurrentPlayerTrackId } from './tracks/playerTracks'
import { TextTrack } from './tracks/Track'

const player = withPlayer()
const FILM = 20116

const getProgramsOfChannelOne = async () => {
  const programs = await player.getPrograms(player.getChannel(1).id)
  const index = programs.findIndex(({ endDate }) => endDate > Date.now())
  const at = (offset: number) => assertPresence(programs[index + offset])
  return { previous: at(-1), current: at(0), next: at(1) }
}

const playChannelOne = () => {
  playLive({ id: player.getChannel(1).id })
  return player.startStream({ clockMs: Date.now() - 10_000 })
}

const replaceProgram = (record: Program['data']) =>
  runInAction(() => {
    if (playerStore.asset instanceof Linear) playerStore.asset.currentProgram = new Program(record)
  })

const followPositions = (stream: Awaited<ReturnType<typeof playChannelOne>>) => {
  const advanceUntil = (check: () => boolean) =>
    waitUntil(() => {
      stream.advance(1)
      return check()
    })
  const waitForPosition = () => {
    const { progress } = playerStore
    return advanceUntil(() => playerStore.progress > progress)
  }
  return { advanceUntil, waitForPosition }
}

describe('a channel', () => {
  it('goes on as start-over where it was paused, and finds back to live', async () => {
    const { current } = await getProgramsOfChannelOne()
    vi.setSystemTime(current.startDate + 300_000)
    ;(await playChannelOne()).advance(1)
    await waitUntil(() => playerStore.progress > 0)
    pause()
    await waitUntil(() => playerStore.isPaused)

    resumePlaying()
    const { media } = await player.startStream()
    expect(media).toMatchObject({ url: expect.stringContaining(`/programme/${current.id}/`), startPosition: 291 })
    expect(playerStore).toMatchObject({ currentPlayMode: 'STARTOVER', prevPlayMode: 'LIVE', isLive: true })

    backToLive()
    expect((await player.startStream()).media.url).toContain(`/live/${player.getChannel(1).id}/`)
    replay()
    expect((await player.startStream()).media.startPosition).toBe(0)
  })

  it('shows the corrected title and times of its programme, but takes no notice when that is loaded again as it was', async () => {
    const { current } = await getProgramsOfChannelOne()
    // Within the programme: the end of the one before would be a change, too.
    vi.setSystemTime(current.startDate + 300_000)
    const stream = await playChannelOne()
    const { advanceUntil, waitForPosition } = followPositions(stream)
    await waitForPosition()

    // The controls show at each lock.
    const onLock = vi.fn()
    onTestFinished(reaction(() => playerStore.timeEventLock, onLock))
    replaceProgram(current)
    await waitForPosition()
    // By the next one, the first has been dealt with.
    await waitForPosition()
    expect(onLock).not.toHaveBeenCalled()

    const title = 'Corrected'
    replaceProgram({ ...current, title })
    await advanceUntil(() => playerStore.metas.title === title)
    const endDate = current.endDate + 600_000
    replaceProgram({ ...current, title, endDate })
    await advanceUntil(() => playerStore.currentProgramEndDate === endDate)
  })

  it('takes no notice of the end of a gap in the guide until it knows what follows', async () => {
    const { current } = await getProgramsOfChannelOne()
    // From the start, so that no search is still under way when the guide is forgotten.
    player.service.addFault({ action: 'asset/list', status: 502 })
    const { advanceUntil, waitForPosition } = followPositions(await playChannelOne())
    const endDate = Date.now() + 60_000
    replaceProgram({ ...current, endDate, notFound: true })
    await advanceUntil(() => playerStore.currentProgramEndDate === endDate && !playerStore.timeEventLock)

    clearEpgCacheDays()
    const onLock = vi.fn()
    onTestFinished(reaction(() => playerStore.timeEventLock, onLock))
    vi.setSystemTime(endDate + 1000)
    // The first asks for what follows.
    for (let count = 0; count < 3; count++) await waitForPosition()
    expect(onLock).not.toHaveBeenCalled()
  })

  it('passes a programme boundary on the same stream', async () => {
    const { next } = await getProgramsOfChannelOne()
    const stream = await playChannelOne()
    vi.setSystemTime(next.startDate + 1000)
    await waitUntil(() => {
      stream.advance(1)
      return playerStore.currentProgramId === next.id && !playerStore.timeEventLock
    })
    expect(playerStore).toMatchObject({ metas: { title: next.title }, isPlaying: true, isLoading: false })
    expect(player.engine.streams).toEqual([stream])
  })

  it.each([
    { what: 'goes on behind the guide', isStopped: false },
    { what: 'stops there for operators who want no picture', isUnwanted: true, isStopped: true },
    { what: 'stops there when it is muted, as on phones', volume: 0, isStopped: true },
  ])('$what', async ({ isUnwanted = false, volume = 1, isStopped }) => {
    vi.spyOn(featureFlags, 'DISABLE_PLAYER_ON_EPG_BG', 'get').mockReturnValue(isUnwanted)
    const stream = await playChannelOne()
    setVolume(volume)
    navigationServices.navigate('EPGScreen')
    expect(stream.isClosed).toBe(isStopped)
    navigationServices.goBack()
    if (isStopped) await player.startStream()
    expect(player.engine.streams).toHaveLength(isStopped ? 2 : 1)
    setVolume(1)
  })

  it('stays live when play or pause is pressed while it loads', async () => {
    playLive({ id: player.getChannel(1).id })
    await waitUntil(() => player.getOpenStreams().length > 0)
    togglePlayerPlayPause()
    await player.startStream({ clockMs: Date.now() - 10_000 })
    expect(playerStore.currentPlayMode).toBe('LIVE')
  })

  it('steps back from its picture, which runs behind the clock, and forward to live', async () => {
    const { current } = await getProgramsOfChannelOne()
    vi.setSystemTime(current.startDate + 300_000)
    ;(await playChannelOne()).advance(1)
    await waitUntil(() => playerStore.livePlaybackRealProgress > 0)
    rewind(10_000)
    const startOver = await player.startStream({ duration: 290, clockMs: current.startDate + 281_000 })
    expect(startOver.media.startPosition).toBe(281)
    rewind(10_000)
    await waitUntil(() => startOver.progress.position === 271 && !playerStore.timeEventLock)
    fastForward(10_000)
    await waitUntil(() => startOver.progress.position === 281 && !playerStore.timeEventLock)
    fastForward(10_000)
    expect((await player.startStream()).media.url).toContain('/live/')
  })

  it('neither pauses nor rewinds without the right to start over, and follows a catch-up live', async () => {
    const channel = player.getChannel(14)
    playLive({ id: channel.id })
    const stream = await player.startStream({ clockMs: Date.now() - 10_000 })
    togglePlayerPlayPause()
    rewind(10_000)
    replay()
    expect([playerStore.isPlaying, playerStore.isLoading, stream.isPaused]).toEqual([true, false, false])

    // As a headset that is unplugged does.
    stream.listener.onInterrupted()
    await waitUntil(() => playerStore.isPaused)
    togglePlayerPlayPause()
    expect((await player.startStream()).media.url).toContain(`/live/${channel.id}/`)

    const programs = await player.getPrograms(channel.id)
    const previous = assertPresence(programs.findLast(({ endDate }) => endDate <= Date.now()))
    playCatchup({ id: previous.id })
    ;(await player.startStream({ duration: previous.duration / 1000 })).listener.onEnded()
    expect((await player.startStream()).media.url).toContain(`/live/${channel.id}/`)
  })

  it('remembers the channel before it', async () => {
    await playChannelOne()
    playLive({ id: player.getChannel(2).id })
    await player.startStream()
    expect(playerStore.prevChannel).toBe(player.getChannel(1).id)

    // After a pause the viewer is behind the broadcast, on the same channel.
    togglePlayerPlayPause()
    togglePlayerPlayPause()
    await player.startStream()
    expect(playerStore.currentPlayMode).toBe('STARTOVER')
    for (const reload of [1, 2]) {
      playLive({ id: player.getChannel(3).id, resetStore: reload === 1 })
      await player.startStream()
      expect(playerStore.prevChannel).toBe(player.getChannel(2).id)
    }

    // A film in between changes nothing.
    for (const { next, previous } of [
      { next: 3, previous: 2 },
      { next: 4, previous: 3 },
    ]) {
      playVOD({ id: FILM })
      await player.startStream()
      playLive({ id: player.getChannel(next).id })
      await player.startStream()
      expect(playerStore.prevChannel).toBe(player.getChannel(previous).id)
    }
  })
})

describe('a programme', () => {
  it('is followed by the one on the air, as start-over', async () => {
    const { previous, current } = await getProgramsOfChannelOne()
    playCatchup({ id: previous.id })
    ;(await player.startStream({ duration: previous.duration / 1000 })).listener.onEnded()
    const { media } = await player.startStream()
    expect(media).toMatchObject({ url: expect.stringContaining(`/programme/${current.id}/`), startPosition: 0 })
    expect(playerStore).toMatchObject({ currentPlayMode: 'STARTOVER', isLive: true })
    expect(player.engine.streams).toHaveLength(2)
  })

  it('does not inherit a throttled position from the stream before it', async () => {
    const { previous } = await getProgramsOfChannelOne()
    playCatchup({ id: previous.id })
    await player.startStream()
    const reportPosition = (position: number) =>
      handlePlayerEvent(JSON.stringify({ type: 'timeUpdate', position, bufferPosition: position }))
    reportPosition(60)
    reportPosition(61)
    handlePlayerEvent(JSON.stringify({ type: 'loadMediaSuccess' }))
    reportPosition(1)
    expect(playerStore.progress).toBe(1000)
  })

  it('is reloaded as catch-up when it has ended during the start-over', async () => {
    const { current } = await getProgramsOfChannelOne()
    playStartOver({ id: current.id, startPosition: { type: 'TIME', timeSeconds: 12.5 } })
    await player.startStream()
    vi.setSystemTime(current.endDate + 1000)
    void reloadPlayerWithExistingAsset()
    await player.startStream()
    expect(playerStore.playerParams).toMatchObject({ playbackContextType: 'catchup', startPosition: 13 })
    expect(playerStore).toMatchObject({ currentPlayMode: 'CATCHUP', isLive: false })
  })

  it('plays from its recording, and is followed by its channel in the inline player', async () => {
    await player.signInAs('alex')
    const { data } = await waitUntil(() =>
      [...stores.recordRepository.records.values()].find(record => record.data.status === 'RECORDED'),
    )
    // A programme of the guide, which itself is no recording.
    playAsset(
      new Program(programRecord({ id: assertPresence(data.assetId), endDate: Date.now() - ONE_HOUR_MILLISECONDS })),
    )
    const stream = await player.startStream()
    expect(stream.media.url).toContain(`/recording/${data.id}/`)
    const { currentLinearId } = playerStore
    stream.listener.onEnded()
    expect((await player.startStream()).media.url).toContain(`/live/${currentLinearId}/`)
  })

  it.each([
    { when: 'before it was opened', isOpen: false },
    { when: 'after it was left', isOpen: true },
  ])('is caught up on when another device has deleted its recording $when', async ({ isOpen }) => {
    await player.signInAs('alex')
    await waitUntil(() => stores.recordRepository.records.size > 0)
    const households = [...player.service.state.households.values()]
    const { programme } = assertPresence(
      households
        .flatMap(({ recordings }) => [...recordings.values()])
        .find(({ programme: { id, enableCatchUp } }) => {
          const record = stores.recordRepository.getSingleRecord(id)
          return enableCatchUp && record?.data.status === 'RECORDED'
        }),
    )
    const asset = new Program(programRecord({ id: programme.id, endDate: Date.now() - ONE_HOUR_MILLISECONDS }))
    if (isOpen) {
      playAsset(asset)
      await player.startStream()
      stopAndHidePlayer()
    }
    for (const { recordings } of households) recordings.clear()
    playAsset(asset)
    expect((await player.startStream()).media.url).toContain(`/programme/${programme.id}/`)
    expect(playerStore.currentPlayMode).toBe('CATCHUP')
    await waitUntil(() => stores.recordRepository.records.size === 0)
  })
})

describe('a film', () => {
  it.each([
    { session: 'lasts', meanwhile: () => {} },
    { session: 'expires', meanwhile: () => player.service.expireSessions() },
  ])('resumes where it was left if the session $session, and closes the player at its end', async ({ meanwhile }) => {
    player.openPlayerScreen()
    playVOD({ id: FILM })
    ;(await player.startStream()).advance(600)
    meanwhile()
    stopAndHidePlayer()
    await waitUntil(() =>
      [...player.service.state.users.values()].some(user =>
        [...user.bookmarks.values()].some(({ position }) => position === 600),
      ),
    )

    playVOD({ id: FILM, startPosition: { type: 'BOOKMARK' } })
    const stream = await player.startStream()
    expect(stream.media.startPosition).toBe(600)
    stream.listener.onEnded()
    await waitUntil(() => navigationServices.getCurrentScreen() === 'BaseScreen')
    expect(playerStore.asset).toBeUndefined()
  })

  it('goes on where it was paused when its details open it again', async () => {
    playVOD({ id: FILM })
    ;(await player.startStream()).advance(600)
    await waitUntil(() => playerStore.progress === 600_000)
    pause()
    await waitUntil(() => playerStore.isPaused)
    playAsset(assertPresence(playerStore.asset), { type: 'BOOKMARK' })
    expect((await player.startStream()).media.startPosition).toBe(600)
  })

  it('counts the first step from where it resumes, before any time update', async () => {
    playVOD({ id: FILM, startPosition: { type: 'TIME', timeSeconds: 1500 } })
    const stream = await player.startStream()
    fastForward(30_000)
    expect(stream.progress.position).toBe(1530)
  })

  it('obeys each of two quick presses of play and pause', async () => {
    playVOD({ id: FILM })
    const stream = await player.startStream()
    togglePlayerPlayPause()
    togglePlayerPlayPause()
    expect(stream.isPaused).toBe(false)
    togglePlayerPlayPause()
    await waitUntil(() => playerStore.isPaused)
    togglePlayerPlayPause()
    togglePlayerPlayPause()
    expect(stream.isPaused).toBe(true)
  })

  it('plays after two presses of play and pause during its load, even if the stream before was paused', async () => {
    playVOD({ id: FILM })
    await player.startStream()
    pause()
    playVOD({ id: FILM })
    await waitUntil(() => player.getOpenStreams().length > 0)
    togglePlayerPlayPause()
    togglePlayerPlayPause()
    expect((await player.startStream()).isPaused).toBe(false)
  })

  it('shows its first picture when it was paused during its load, and plays on from there', async () => {
    playVOD({ id: FILM })
    const stream = await waitUntil(() => player.getOpenStreams()[0])
    pause()
    stream.start()
    await waitUntil(() => !playerStore.isLoading)
    expect(playerStore).toMatchObject({ isPaused: true, isPlaying: false, isPlayerVisible: true, timeEventLock: false })
    resumePlaying()
    stream.advance(1)
    await waitUntil(() => playerStore.progress === 1000)
  })

  it('changes nothing observable but its position as it runs', async () => {
    playVOD({ id: FILM })
    const stream = await player.startStream()
    stream.advance(1)
    await waitUntil(() => playerStore.progress === 1000)
    const others = Object.getOwnPropertyNames(Object.getPrototypeOf(playerStore)).filter(
      name => !name.startsWith('progress'),
    )
    const readOthers = vi.fn(() => others.map(name => Reflect.get(playerStore, name)))
    const dispose = autorun(readOthers)
    stream.advance(1)
    await waitUntil(() => playerStore.progress === 2000)
    dispose()
    expect(readOthers).toHaveBeenCalledOnce()
  })

  it("takes the viewer's languages", async () => {
    await appStore.localizationStore.setAudioLanguage('de')
    await appStore.localizationStore.setSubTitleLanguage('en')
    playVOD({ id: FILM })
    await player.startStream()
    const languageOf = (tracks: TextTrack[]) =>
      tracks.find(({ id }) => id === getCurrentPlayerTrackId(tracks))?.language
    await expect.poll(() => [playerStore.audioTracks, playerStore.textTracks].map(languageOf)).toEqual(['de', 'en'])
    expect(playerStore).toMatchObject({ lowestBitrate: 1e6, noTracksToSelect: false })
  })
})

describe('what the viewer has paused', () => {
  const leaveAndReturn = () => {
    appStateStore.setAppState('background')
    appStateStore.setAppState('active')
  }

  const expectPausedAgain = async (url: string) => {
    const stream = await waitUntil(() => player.getOpenStreams()[0])
    stream.start()
    await waitUntil(() => !playerStore.isLoading)
    expect(stream.media).toMatchObject({ url: expect.stringContaining(url), startPosition: 291 })
    expect([stream.isPaused, playerStore.isPaused]).toEqual([true, true])
    resumePlaying()
    expect(stream.isPaused).toBe(false)
  }

  it('is still paused when the application comes back, and left alone when only the network does', async () => {
    player.openPlayerScreen()
    playVOD({ id: FILM })
    const stream = await player.startStream()
    stream.advance(291)
    await waitUntil(() => playerStore.progress === 291_000)
    pause()
    await waitUntil(() => playerStore.isPaused)
    connectivityStore.setIsConnectedToNetwork(false)
    connectivityStore.setIsConnectedToNetwork(true)
    expect([stream.isClosed, playerStore.isLoading]).toEqual([false, false])
    leaveAndReturn()
    await expectPausedAgain('/vod/')
  })

  it('keeps its place on a channel, too', async () => {
    const { current } = await getProgramsOfChannelOne()
    vi.setSystemTime(current.startDate + 300_000)
    player.openPlayerScreen()
    ;(await playChannelOne()).advance(1)
    await waitUntil(() => playerStore.livePlaybackRealProgress > 0)
    pause()
    await waitUntil(() => playerStore.isPaused)
    leaveAndReturn()
    await expectPausedAgain(`/programme/${current.id}/`)
  })
})

it('reports a stop to the analytics unless it is silent', async () => {
  await playChannelOne()
  const send = vi.spyOn(appStore.qelAnalytics, 'send')
  stop(true)
  expect(send).not.toHaveBeenCalled()
  stop()
  expect(send.mock.calls.map(([event]) => event)).toEqual([expect.any(analyticsEvents.PlaybackEventArgs)])
})

it('plays what has been rented above the player in that player', () => {
  player.openPlayerScreen()
  navigationServices.navigate('DetailsScreen')
  navigationServices.navigate('EPGScreen')
  navigateToPlayerScreen({ replace: true })
  expect(navigationServices.getCurrentScreen()).toBe('PlayerScreen')
  expect(navigationServices.isInHistory('DetailsScreen')).toBe(false)
  // A player in front makes room for a new one, as any other screen does.
  const before = navigationServices.getCurrentRoute()
  navigateToPlayerScreen({ replace: true })
  expect(navigationServices.getCurrentRoute()).toMatchObject({ name: 'PlayerScreen', params: { replace: true } })
  expect(navigationServices.getCurrentRoute()?.key).not.toBe(before?.key)
})

it('reports one stop for each channel that is left', async () => {
  await playChannelOne()
  const send = vi.spyOn(appStore.qelAnalytics, 'send')
  for (const number of [2, 3]) {
    navigateToPlayerScreen({ asset: player.getChannel(number) })
    playLive({ id: player.getChannel(number).id })
    await player.startStream()
  }
  const stops = send.mock.calls.map(([{ data }]) => data).filter(data => JSON.stringify(data).includes('STOP'))
  expect(stops).toMatchObject([1, 2].map(number => ({ mediaId: player.getChannel(number).id })))
})

it('plays the tutorial without reporting bookmarks', async () => {
  playTutorial()
  expect((await player.startStream()).media.url).toContain('/vod/72001/')
  expect(playerStore.playerParams?.plugins?.ottAnalytics).toMatchObject({
    disableMediaMark: true,
    disableMediaHit: true,
  })
})

it("lays the operator's player settings over the defaults", () => {
  runInAction(() =>
    Object.assign(assertPresence(appStore.dms).playerSettings, {
      lowLatencyConfig: { targetOffsetMs: 4000 },
      warmupUrls: ['https://first.example'],
    }),
  )
  expect(buildPlayerOptions()).toMatchObject({
    lowLatencyConfig: { targetOffsetMs: 4000, minPlaybackSpeed: 1, maxPlaybackSpeed: 1 },
    warmupUrls: ['https://first.example', expect.stringMatching(/crossdomain/), expect.stringMatching(/version$/)],
    trackSelection: { audioLanguage: 'en', textLanguage: '' },
  })
})

it('labels tracks by their language', () => {
  const labels = {
    de: 'Deutsch',
    none: 'None',
    off: 'as given',
    mul: 'Several languages',
    '': 'Unknown language',
    'de-XX': 'Deutsch (de-XX)',
    qq: 'Language “qq”',
  }
  const tracks = Object.keys(labels).map(
    language => new TextTrack({ id: '', isSelected: false, label: 'as given', language }),
  )
  expect(getTranslatedTracks(tracks).map(({ label }) => label)).toEqual(Object.values(labels))
})

it('seeks further with a held key in a longer asset', () => {
  expect([0, 600_000, 7_200_000].map(getSeekThreshold)).toEqual([30_000, 30_000, 259_200])
})
