import { expect, onTestFinished } from 'vitest'
import { assertPresence } from '../../integration'
import { buildCatalogue } from '../../local-service/catalogue/buildCatalogue'
import { shiftDate } from '../../scripts/testClock'
import type { PlayerScreenParams } from '../../src/player/PlayerScreenParams'
import type { PlayMode } from '../../src/player/PlayMode'
import { type Application, type Device, type OpenOptions, waitFor } from '../harness'

const catalogue = buildCatalogue(new Date())
const NOON_S = new Date().setHours(12, 0, 0, 0) / 1000
const LONG_ENOUGH_S = 30 * 60

const findChannel = (name: string) => assertPresence(catalogue.channels.find(channel => channel.name === name))

const getProgrammes = (channel: string) =>
  catalogue
    .programmes(findChannel(channel).id)
    .map(({ startDate = 0, endDate = 0, ...programme }) => ({ ...programme, startDate, endDate }))

const findPast = (channel: string, matches: (programme: { tags?: object }) => boolean = () => true) =>
  assertPresence(getProgrammes(channel).findLast(programme => programme.endDate < NOON_S && matches(programme)))

const afternoon = getProgrammes('Lumo One').filter(({ startDate }) => startDate >= NOON_S)
const runningIndex = afternoon.findIndex(({ startDate, endDate }) => endDate - startDate >= LONG_ENOUGH_S)

export const assets = {
  channel: findChannel('Lumo One'),
  crimeChannel: findChannel('Nightfall'),
  /** On the crime channel, and rated 16. */
  pastCrime: findPast('Nightfall', ({ tags }) => JSON.stringify(tags).includes('"value":"16"')),
  film: assertPresence([...catalogue.assets.values()].find(({ name }) => name === 'Harbour Lights')),
  running: assertPresence(afternoon[runningIndex]),
  preceding: assertPresence(
    getProgrammes('Lumo One').find(({ endDate }) => endDate === afternoon[runningIndex]?.startDate),
  ),
  following: assertPresence(afternoon[runningIndex + 1]),
  past: findPast('Lumo One'),
  /** Its channel bans fast-forward. */
  unskippable: findPast('Plaza'),
  mosaicChannel: findChannel('Arena Multiview'),
  pastMosaic: findPast('Arena Multiview', ({ tags = {} }) => 'MosaicChannelsInfo' in tags),
}

type Playout = Parameters<typeof lumo.appStore.playoutStoreV2.init>[0]

/** Opens the application while `assets.running` is on the air, ten minutes in unless `atSeconds` says otherwise. */
export const startWatching = async (
  application: Application,
  device: Device,
  options: OpenOptions & { atSeconds?: number } = {},
) => {
  const { atSeconds = assets.running.startDate + 600, ...rest } = options
  const clockShiftSeconds = Math.round(atSeconds - Date.now() / 1000)
  application.service.reset()
  application.service.shiftClock(clockShiftSeconds)
  const viewer = await application.open(device, { account: 'alex', clockShiftSeconds, ...rest })
  onTestFinished(viewer.close)
  const { page } = viewer

  const read = () =>
    page.evaluate(() => {
      const { currentPlayMode, isLoading, timeEventLock, metas, progress } = lumo.store.player
      const video = document.querySelector('video')
      return {
        mode: currentPlayMode,
        isRunning: Boolean(video && !video.paused && video.readyState > 2) && !isLoading && !timeEventLock,
        isPaused: video?.paused,
        isWaiting: isLoading || timeEventLock,
        title: metas.title,
        channel: metas.channelNumber,
        seconds: progress / 1000,
      }
    })
  type State = Awaited<ReturnType<typeof read>>
  const expectState = (state: Partial<State>) => waitFor(async () => expect(await read()).toMatchObject(state))

  return {
    ...viewer,
    read,
    expectState,
    expectPlaying: (mode: PlayMode, state: Partial<State> = {}) => expectState({ mode, isRunning: true, ...state }),

    /** Waits until the picture runs within a few seconds after the position. */
    expectPosition: (seconds: number) =>
      waitFor(async () => {
        const state = await read()
        expect(state.isRunning, JSON.stringify(state)).toBe(true)
        expect(state.seconds).toBeGreaterThan(seconds - 3)
        expect(state.seconds).toBeLessThan(seconds + 15)
      }),

    /** The video must reach its end, and that must close the player. */
    expectEnd: async (seekToEnd: () => Promise<void>) => {
      await page.evaluate(`globalThis.hasEnded = false; addEventListener('ended', () => { hasEnded = true }, true)`)
      await seekToEnd()
      await viewer.expectScreen('BaseScreen')
      expect(await page.evaluate('hasEnded')).toBe(true)
    },

    /** Moves the clocks of service and page on. */
    skipTime: async (seconds: number) => {
      application.service.shiftClock(clockShiftSeconds + seconds)
      await page.evaluate(shiftDate(seconds))
    },

    /** Opens the player as a card or a details button does. */
    play: async (id: number, type: `${NonNullable<Playout['type']>}`, params: PlayerScreenParams = {}) => {
      await page.evaluate(
        async ({ playout, params }) => {
          await lumo.appStore.playoutStoreV2.init(playout)
          lumo.navigateToPlayerScreen({ asset: lumo.appStore.playoutStoreV2.mosaicAsset, ...params })
        },
        { playout: { id, type } as Playout, params },
      )
      await viewer.expectScreen('PlayerScreen')
    },

    /** Opens the first finished recording that needs no PIN. */
    playRecording: async () => {
      await page.evaluate(async () => {
        const recordings = lumo.appStore.rootStore?.recordingsPage
        await recordings?.initRecordsPage()
        const asset = recordings?.totalRecordsRail?.items.find(
          item => 'record' in item && item.record?.isSingleRecord && item.data.endDate < Date.now() && !item.isAdult,
        )
        if (asset && 'record' in asset) lumo.navigateToPlayerScreen({ asset, startPosition: { type: 'BEGINNING' } })
      })
      await viewer.expectScreen('PlayerScreen')
    },

    readTrack: (kind: 'audioTracks' | 'textTracks') =>
      page.evaluate(kind => lumo.store.player[kind].find(track => track.isSelected)?.language, kind),
  }
}

export type Watching = Awaited<ReturnType<typeof startWatching>>

export const at = (timeSeconds: number): PlayerScreenParams => ({ startPosition: { type: 'TIME', timeSeconds } })
