import {
  appStore,
  assertPresence,
  clearEpgCacheDays,
  endOfDay,
  firstValue,
  getEpgDataV2,
  type Linear,
  startOfDay,
  updateShownTime,
} from '@integration'
import { describe, expect, it, vi } from 'vitest'
import { callbackManager } from '@/navigation/callbackManager'
import { navigationServices } from '@/navigation/navigationServices'
import { followAgeThreshold } from '@/parental/followAgeThreshold'
import { getAssetRestrictions } from '@/parental/getAssetRestrictions'
import { EnterPinPopupCallbackId } from '@/parental/pinConstants'
import { sessionStore } from '@/parental/sessionStore'
import { picture } from '@/picture/picture'
import { CONNECTION_ERROR } from '@/platform/player/events'
import { appStateStore } from '@/stores/appStateStore'
import { film } from '../../integration/testing/demoTitles'
import { applyNewAgeLimit } from './applyNewAgeLimit'
import { playLive } from './control/play'
import { playAsset } from './control/playAsset'
import { backToLive, pause, resumePlaying } from './control/playbackControls'
import { playCatchup, playLiveOnMaxi, playVOD } from './control/playEntries'
import { togglePlayerScreen } from './control/togglePlayerScreen'
import { playerStore } from './PlayerStore'
import { isPlayerAssetRestricted } from './playerRestriction'
import { waitUntil, withPlayer } from './testing/withPlayer'

const player = withPlayer()

const FILM_RATED_16 = 20116
const ADULT_CHANNEL = 99
const CRIME_CHANNEL = 105
const AUCTION_CHANNEL = 70
const AGE_LIMIT = 7

const expectNothingPlays = () => {
  expect(player.getOpenStreams()).toEqual([])
  expect(playerStore.isPlayerVisible).toBe(false)
}

const failGuideSearches = (times: number) => {
  const send = globalThis.fetch
  let failures = 0
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) =>
    String(init?.body).includes("asset_type='epg'") && failures++ < times
      ? new Response(undefined, { status: 502 })
      : send(url, init),
  )
}

interface GuideReply {
  result: { objects: { tags: Record<string, unknown> }[] }
}

/** Changes what the searches in the guide find. */
const editGuide = (edit: (reply: GuideReply) => unknown) => {
  const send = globalThis.fetch
  const spy = vi.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    const reply = await send(url, init)
    if (!String(init?.body).includes("asset_type='epg'")) return reply
    const content = await reply.json()
    await edit(content)
    return new Response(JSON.stringify(content))
  })
  return () => spy.mockRestore()
}

const findNothing = ({ result }: GuideReply) => {
  result.objects = []
}

const rate =
  (age: number) =>
  ({ result }: GuideReply) => {
    const objects = [{ objectType: 'RevudaMultilingualStringValue', value: `${age}` }]
    for (const { tags } of result.objects)
      tags.ParentalRating = { objectType: 'RevudaMultilingualStringValueArray', objects }
  }

/** Opens the guide's row of a channel. */
const loadDay = ({ id }: Linear) => {
  const day = { startTime: startOfDay(), endTime: endOfDay(), linearIdList: [id], loadMosaicPrograms: true }
  return firstValue(getEpgDataV2(day))
}

const loadDayHoursAgo = async (channel: Linear) => {
  const now = Date.now()
  vi.setSystemTime(now - 4 * 3_600_000)
  clearEpgCacheDays()
  await loadDay(channel)
  vi.setSystemTime(now)
}

/** Two programmes in a row on channel 1, of which only the second is above the age limit. */
const findRestrictedBoundary = async () => {
  const channel = player.getChannel(1)
  const programs = await player.getPrograms(channel.id)
  const index = programs.findIndex(
    ({ parentalRating = 0 }, i) => parentalRating > AGE_LIMIT && (programs[i - 1]?.parentalRating ?? 99) <= AGE_LIMIT,
  )
  return { channel, before: assertPresence(programs[index - 1]), restricted: assertPresence(programs[index]) }
}

/** Plays channel 1 a minute before a restricted programme. */
const playBeforeBoundary = async () => {
  await player.setAgeLimit(AGE_LIMIT)
  const { channel, restricted } = await findRestrictedBoundary()
  vi.setSystemTime(restricted.startDate - 60_000)
  playLive({ id: channel.id })
  const stream = await player.startStream({ clockMs: Date.now() })
  const crossBoundary = async (running = stream) => {
    vi.setSystemTime(restricted.startDate + 1000)
    await waitUntil(() => {
      running.advance(1)
      return running.isClosed
    })
  }
  return { channel, restricted, stream, crossBoundary }
}

describe('restricted content', () => {
  it.each([
    { what: 'a film', start: () => playVOD({ id: FILM_RATED_16 }), subType: 'parental', level: 16 },
    {
      what: 'an adult channel',
      start: () => playLive({ id: player.getChannel(ADULT_CHANNEL).id }),
      subType: 'adult',
      level: 1001,
    },
  ])('is not even requested before the PIN: $what', async ({ start, subType, level }) => {
    await player.setAgeLimit(12)
    player.openPlayerScreen()
    start()
    await player.waitForPinPopup()
    expect(navigationServices.getCurrentRoute()?.params).toEqual({ type: 'access', subType, parentalRating: level })
    expect(player.service.requests.filter(({ action }) => action === 'asset/getPlaybackContext')).toEqual([])

    await player.enterPin()
    await player.startStream()
    expect(sessionStore.ageRestrictionLevel).toBe(level)
    togglePlayerScreen(false)
    expect(sessionStore.ageRestrictionLevel).toBe(12)
  })

  it('is what the service has on air, wherever the device’s clock stands', async () => {
    const { channel, restricted } = await findRestrictedBoundary()
    const onAir = restricted.startDate + 60_000
    vi.setSystemTime(onAir - 50 * 60_000)
    player.service.shiftClock(50 * 60)
    await player.setAgeLimit(AGE_LIMIT)
    player.openPlayerScreen()
    playLive({ id: channel.id })
    await player.waitForPinPopup()
    expectNothingPlays()
  })

  it('stops the channel before it on a channel key, and is locked again after the next one', async () => {
    player.openPlayerScreen()
    const zap = (number: number) => playLive({ id: player.getChannel(number).id })
    zap(1)
    await player.startStream()
    zap(ADULT_CHANNEL)
    await player.waitForPinPopup()
    expectNothingPlays()
    await player.enterPin()
    await player.startStream()
    zap(1)
    await player.startStream()
    zap(ADULT_CHANNEL)
    await player.waitForPinPopup()
    expectNothingPlays()
  })

  it('is asked for again after a zap to a programme for everybody, but not from one restricted programme to another', async () => {
    await player.setAgeLimit(AGE_LIMIT)
    player.openPlayerScreen()
    playVOD({ id: FILM_RATED_16 })
    await player.enterPin()
    await player.startStream()
    playLive({ id: player.getChannel(CRIME_CHANNEL).id })
    await player.startStream()
    playVOD({ id: film('Harbour Lights').id })
    await player.startStream()
    playVOD({ id: FILM_RATED_16 })
    await player.waitForPinPopup()
    expectNothingPlays()
  })

  it('stays unlocked for a rated film that the adult PIN has let through, and for nothing above it', async () => {
    await player.setAgeLimit(12)
    player.openPlayerScreen()
    playLive({ id: player.getChannel(ADULT_CHANNEL).id })
    await player.waitForPinPopup()
    await player.enterPin()
    await player.startStream()
    playVOD({ id: FILM_RATED_16 })
    await player.startStream()
    expect(sessionStore.ageRestrictionLevel).toBe(16)
  })

  it.each([
    { what: 'the first search for the programme fails', times: 1, subType: 'parental' },
    { what: 'every search in the guide fails', times: Number.POSITIVE_INFINITY, subType: 'adult' },
  ])('is not taken for a gap in the guide when $what', async ({ times, subType }) => {
    await player.setAgeLimit(AGE_LIMIT)
    player.openPlayerScreen()
    clearEpgCacheDays()
    failGuideSearches(times)
    playLive({ id: player.getChannel(CRIME_CHANNEL).id })
    await player.waitForPinPopup()
    expect(navigationServices.getCurrentRoute()?.params).toMatchObject({ subType })
    expect(isPlayerAssetRestricted()).toBe(true)
    expectNothingPlays()
  })

  it.each([
    { later: 'the service has it again', isAway: false, subType: 'parental' },
    { later: 'no search is answered', isAway: true, subType: 'adult' },
  ])('is not taken for a gap that a hiccup has left in the guide, when $later', async ({ isAway, subType }) => {
    await player.setAgeLimit(AGE_LIMIT)
    player.openPlayerScreen()
    const channel = player.getChannel(CRIME_CHANNEL)
    clearEpgCacheDays()
    const endHiccup = editGuide(findNothing)
    await loadDay(channel)
    endHiccup()
    if (isAway) failGuideSearches(Number.POSITIVE_INFINITY)
    playLive({ id: channel.id })
    await waitUntil(() => {
      // The picture may have begun before the answer.
      for (const stream of player.getOpenStreams()) {
        stream.start()
        stream.advance(1)
      }
      return navigationServices.getCurrentScreen() === 'EnterPinPopup'
    })
    expect(navigationServices.getCurrentRoute()?.params).toMatchObject({ subType })
    expectNothingPlays()
  })

  it.each([
    { where: 'on the player screen', open: () => player.openPlayerScreen(), screen: 'EnterPinPopup' },
    { where: 'on the home page', open: () => {}, screen: 'BaseScreen' },
  ])('stops $where when the service corrects what the guide has known for hours', async ({ open, screen }) => {
    await player.setAgeLimit(AGE_LIMIT)
    const channel = player.getChannel(AUCTION_CHANNEL)
    await loadDayHoursAgo(channel)
    let answer = () => {}
    const answered = new Promise<void>(resolve => {
      answer = resolve
    })
    editGuide(async reply => {
      await answered
      rate(16)(reply)
    })
    open()
    playLive({ id: channel.id })
    const stream = await player.startStream({ clockMs: Date.now() })
    answer()
    await waitUntil(() => {
      stream.advance(1)
      return stream.isClosed
    })
    await waitUntil(() => navigationServices.getCurrentScreen() === screen)
    expectNothingPlays()
  })

  it('is not asked for when only the old guide knows a restricted programme, however long the service takes', async () => {
    await player.setAgeLimit(AGE_LIMIT)
    const channel = player.getChannel(CRIME_CHANNEL)
    await loadDayHoursAgo(channel)
    editGuide(async reply => {
      await new Promise(resolve => setTimeout(resolve, 500))
      rate(0)(reply)
    })
    player.openPlayerScreen()
    playLive({ id: channel.id })
    await player.startStream()
    expect(navigationServices.getCurrentScreen()).toBe('PlayerScreen')
  })

  it.each([
    { what: 'that the PIN had opened', isEntered: true, screen: 'PlayerScreen' },
    { what: 'whose PIN nobody has entered', isEntered: false, screen: 'PlayerScreen' },
    { what: 'whose PIN nobody has entered over a list', isEntered: false, screen: 'PlayerSettings' },
  ] as const)('asks nobody after standby for a programme $what and that is over', async ({ isEntered, screen }) => {
    await player.setAgeLimit(AGE_LIMIT)
    const { channel, restricted } = await findRestrictedBoundary()
    const programs = await player.getPrograms(channel.id)
    const isLater = ({ startDate, parentalRating = 0 }: (typeof programs)[number]) =>
      startDate > restricted.startDate && parentalRating <= AGE_LIMIT
    vi.setSystemTime(restricted.startDate + 1000)
    player.openPlayerScreen()
    navigationServices.navigate(screen)
    playLive({ id: channel.id })
    await player.waitForPinPopup()
    if (isEntered) {
      await player.enterPin()
      await player.startStream()
    }
    appStateStore.setAppState('background')
    vi.setSystemTime(assertPresence(programs.find(isLater)).startDate + 1000)
    appStateStore.setAppState('active')
    await player.startStream()
    expect(navigationServices.getCurrentScreen()).toBe(screen)
  })

  it('is no longer asked for when its programme is over, even if the stream broke off once before it', async () => {
    player.openPlayerScreen()
    const { channel, restricted, stream, crossBoundary } = await playBeforeBoundary()
    stream.listener.onError(CONNECTION_ERROR)
    await crossBoundary(await player.startStream({ clockMs: Date.now() }))
    await player.waitForPinPopup()
    const following = (await player.getPrograms(channel.id)).find(
      ({ startDate, parentalRating = 0 }) => startDate > restricted.startDate && parentalRating <= AGE_LIMIT,
    )
    vi.setSystemTime(assertPresence(following).startDate + 1000)
    updateShownTime()
    await player.startStream()
    expect(navigationServices.getCurrentScreen()).toBe('PlayerScreen')
  })

  it('is asked for on, after its programme is over, where the viewer had paused it', async () => {
    player.openPlayerScreen()
    const { restricted, crossBoundary } = await playBeforeBoundary()
    await crossBoundary()
    await player.enterPin()
    await player.startStream({ clockMs: Date.now() })
    pause()
    appStateStore.setAppState('background')
    appStateStore.setAppState('active')
    await player.waitForPinPopup()
    vi.setSystemTime(restricted.endDate + 1000)
    updateShownTime()
    expect(picture.state.obstacle).toBe('locked')
  })

  it('is not loaded by a PIN that answers an overtaken request', async () => {
    player.openPlayerScreen()
    playLive({ id: player.getChannel(ADULT_CHANNEL).id })
    await player.waitForPinPopup()
    playLive({ id: player.getChannel(1).id })
    await player.enterPin()
    await player.startStream()
    expect(player.engine.streams).toHaveLength(1)
    expect(sessionStore.ageRestrictionLevel).toBe(1000)
  })

  it.each(['PlayerScreen', 'PlayerSettings'] as const)('stops at a programme boundary under %s', async screen => {
    player.openPlayerScreen()
    const { restricted, crossBoundary } = await playBeforeBoundary()
    navigationServices.navigate(screen)
    await crossBoundary()
    await player.waitForPinPopup()
    expect(player.getOpenStreams()).toEqual([])
    await player.enterPin()
    await player.startStream()
    expect(playerStore.currentProgramId).toBe(restricted.id)
  })

  it('stops at a programme boundary in the inline player, without asking', async () => {
    const { crossBoundary } = await playBeforeBoundary()
    await crossBoundary()
    expectNothingPlays()
    expect(navigationServices.getCurrentScreen()).toBe('BaseScreen')
  })

  it('is not heard behind a page that the PIN has not opened', async () => {
    playLive({ id: player.getChannel(ADULT_CHANNEL).id })
    await player.enterPin()
    await player.startStream()
    navigationServices.navigate('EPGScreen')
    expectNothingPlays()
  })

  it('is asked for when a paused channel goes back to live after the boundary', async () => {
    player.openPlayerScreen()
    const { restricted } = await playBeforeBoundary()
    pause()
    await waitUntil(() => playerStore.isPaused)
    vi.setSystemTime(restricted.startDate + 60_000)
    backToLive()
    await player.waitForPinPopup()
    expectNothingPlays()
  })

  it('is asked for when catch-up runs into it', async () => {
    await player.setAgeLimit(AGE_LIMIT)
    const { before, restricted } = await findRestrictedBoundary()
    vi.setSystemTime(restricted.endDate + 60_000)
    player.openPlayerScreen()
    playCatchup({ id: before.id })
    const stream = await player.startStream({ duration: before.duration / 1000 })
    // The update before the end makes the throttle hold back the very last one.
    stream.advance(1)
    stream.listener.onEnded()
    await player.waitForPinPopup()
    expectNothingPlays()
    await player.enterPin()
    expect((await player.startStream()).media.url).toContain(`/programme/${restricted.id}/`)
  })

  it.each([
    { where: 'the player screen', screen: 'PlayerScreen' },
    { where: 'an overlay', screen: 'PlayerSettings' },
  ] as const)('is asked for again after the background, on $where', async ({ screen }) => {
    await player.setAgeLimit(12)
    player.openPlayerScreen()
    playVOD({ id: FILM_RATED_16 })
    await player.enterPin()
    ;(await player.startStream()).advance(754)
    await waitUntil(() => playerStore.progress > 0)
    navigationServices.navigate(screen)

    appStateStore.setAppState('background')
    appStateStore.setAppState('active')
    expect(navigationServices.getCurrentScreen()).toBe('EnterPinPopup')
    expectNothingPlays()
    await player.enterPin()
    expect((await player.startStream()).media.startPosition).toBe(754)
  })

  it('is asked for when another device has set an age limit meanwhile', async () => {
    const disposers = [followAgeThreshold(), applyNewAgeLimit()]
    player.openPlayerScreen()
    playVOD({ id: FILM_RATED_16 })
    await player.startStream()
    const viewer = [...player.service.state.users.values()].find(({ username }) => username === 'nightowl')
    viewer?.dynamicData.set('age_threshold', '12')
    await appStore.userStore.loadUserData()
    await player.waitForPinPopup()
    expectNothingPlays()
    for (const dispose of disposers) dispose()
  })

  it('stays stopped in the inline player after the background', async () => {
    playLive({ id: player.getChannel(ADULT_CHANNEL).id })
    await player.enterPin()
    await player.startStream()
    appStateStore.setAppState('background')
    appStateStore.setAppState('active')
    expect(navigationServices.getCurrentScreen()).toBe('BaseScreen')
    expect(playerStore.isLoading).toBe(false)
    expectNothingPlays()
  })

  it('does not resume without the PIN once the level has fallen back', async () => {
    await player.setAgeLimit(12)
    player.openPlayerScreen()
    playVOD({ id: FILM_RATED_16 })
    await player.enterPin()
    await player.startStream()
    togglePlayerScreen(false)
    pause()
    await waitUntil(() => playerStore.isPaused)
    resumePlaying()
    await player.waitForPinPopup()
    expectNothingPlays()
  })

  it('is asked for again when a channel that ran on behind the home page is reopened', async () => {
    await player.setAgeLimit(AGE_LIMIT)
    const { channel, restricted } = await findRestrictedBoundary()
    vi.setSystemTime(restricted.startDate + 60_000)
    player.openPlayerScreen()
    playAsset(channel)
    await player.enterPin()
    await player.startStream({ clockMs: Date.now() })
    togglePlayerScreen(false)

    togglePlayerScreen(true)
    playAsset(channel)
    expectNothingPlays()
    await player.enterPin()
    await player.startStream()
  })

  it('leads home when the PIN is declined, where the same channel does not ask again by itself', async () => {
    const channel = player.getChannel(ADULT_CHANNEL)
    player.openPlayerScreen()
    playLive({ id: channel.id })
    await player.waitForPinPopup()
    callbackManager.propagate(EnterPinPopupCallbackId.goBack)
    playLiveOnMaxi({ items: [channel] })
    expect(navigationServices.getCurrentScreen()).toBe('BaseScreen')
    expect(playerStore).toMatchObject({ asset: undefined, isLoading: false })
    expect(player.engine.streams).toEqual([])
  })

  it.each<{ what: string; start: (channel: Linear) => void }>([
    { what: 'the start', start: channel => playLiveOnMaxi({ items: [channel] }) },
    { what: 'a start that learns of it late', start: ({ id }) => playLive({ id, isUnasked: true }) },
  ])('is not asked for by $what on the home page', async ({ start }) => {
    await player.setAgeLimit(AGE_LIMIT)
    start(player.getChannel(CRIME_CHANNEL))
    await waitUntil(() => !playerStore.isLoading)
    expect(navigationServices.getCurrentScreen()).toBe('BaseScreen')
    expectNothingPlays()
  })

  it.each([
    { what: 'goes on loading', startHome: () => {} },
    { what: 'is first on the home page', startHome: (items: Linear[]) => playLiveOnMaxi({ items }) },
  ])('is not asked for at home when a channel that was left before it played $what', async ({ startHome }) => {
    await player.setAgeLimit(AGE_LIMIT)
    const channel = player.getChannel(CRIME_CHANNEL)
    player.openPlayerScreen()
    playAsset(channel)
    navigationServices.goBack()
    togglePlayerScreen(false)
    startHome([channel])
    await waitUntil(() => !playerStore.isLoading)
    expect(navigationServices.getCurrentScreen()).toBe('BaseScreen')
    expect(player.engine.streams).toEqual([])

    player.openPlayerScreen()
    playAsset(channel)
    await player.waitForPinPopup()
  })
})

describe('an evening at one channel, with an age limit of 7', () => {
  const HOUR_MS = 3_600_000
  const channel = () => player.getChannel(CRIME_CHANNEL)

  const ACTS = {
    'tunes the channel': () => playAsset(channel()),
    'watches on': () => {},
    pauses: async () => {
      pause()
      await waitUntil(() => playerStore.isPaused)
      resumePlaying()
    },
    'leaves the room': () => {
      appStateStore.setAppState('background')
      appStateStore.setAppState('active')
    },
    'zaps away and back': async () => {
      playAsset(player.getChannel(1))
      await player.startStream()
      playAsset(channel())
    },
    'looks at the home page': () => {
      navigationServices.goBack()
      togglePlayerScreen(false)
      player.openPlayerScreen()
      playAsset(channel())
    },
  }

  /** Lets the picture run until the player has dealt with what is on now. */
  const followPicture = () =>
    waitUntil(() => {
      if (navigationServices.getCurrentScreen() === 'EnterPinPopup') return 'asks'
      const stream = player.getOpenStreams().at(-1)
      if (stream && playerStore.isLoading) stream.start({ clockMs: Date.now() })
      else stream?.advance(1)
      const { isPlaying, isLoading, timeEventLock, currentProgramEndDate } = playerStore
      return isPlaying && !isLoading && !timeEventLock && currentProgramEndDate > Date.now() && 'plays on'
    })

  it('asks for the PIN once for each need of it', async () => {
    await player.setAgeLimit(AGE_LIMIT)
    player.openPlayerScreen()
    const midnight = new Date().setHours(0, 0, 0, 0)
    const evening: [hour: number, act: keyof typeof ACTS, rating: number, outcome: string][] = [
      [15.8, 'tunes the channel', 12, 'asks'],
      [15.9, 'leaves the room', 12, 'asks'],
      [16.0, 'zaps away and back', 12, 'asks'],
      [16.1, 'looks at the home page', 12, 'asks'],
      [17.6, 'watches on', 16, 'asks'],
      [18.4, 'watches on', 16, 'plays on'],
      [18.5, 'pauses', 16, 'plays on'],
      [19.2, 'tunes the channel', 16, 'plays on'],
      [26.2, 'watches on', 7, 'plays on'],
      [28.1, 'watches on', 16, 'asks'],
      [28.8, 'watches on', 0, 'plays on'],
      [29.1, 'watches on', 12, 'asks'],
    ]
    for (const [hour, act, rating, outcome] of evening) {
      vi.setSystemTime(midnight + hour * HOUR_MS)
      await ACTS[act]()
      expect(await followPicture(), `${act} at ${hour}`).toBe(outcome)
      expect(getAssetRestrictions(playerStore.asset).parentalRating).toBe(rating)
      if (outcome === 'asks') {
        expectNothingPlays()
        await player.enterPin()
        await followPicture()
      }
      expect(isPlayerAssetRestricted()).toBe(false)
    }
  })
})
