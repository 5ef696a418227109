import { firstValueFrom } from 'rxjs'
import shaka from 'shaka-player/dist/shaka-player.dash-es2021'
import { resolveSource } from '../../src/platform/player/adapter/resolveSource'
import { createServiceCaller } from '../../src/platform/player/adapter/serviceClient'
import { SHAKA_CONFIGURATION } from '../../src/platform/player/browser/shakaConfiguration'
import { getVideoElement } from '../../src/platform/player/browser/videoElement'
import type { SetupOptions } from '../../src/platform/player/commands'
import { MEDIA } from '../../src/platform/player/testing/playerParams'
import { playerNative } from '../../src/player/bridge/playerNative'

export interface Account {
  partnerId: number
  zs: string
  options: SetupOptions
}

/** Plays a channel, and gives the milliseconds until its first frame. */
type Zap = (channelId: number) => Promise<{ frameMs: number; serviceMs?: number }>

declare global {
  var setUp: Record<'layer' | 'bare', (account: Account) => Promise<Zap>>
  var zap: Zap
}

const video = getVideoElement()

const timeFirstFrame = (load: () => unknown): Promise<number> =>
  new Promise(resolve => {
    const start = performance.now()
    const onFrame = () => resolve(performance.now() - start)
    video.addEventListener('loadedmetadata', () => video.requestVideoFrameCallback(onFrame), { once: true })
    load()
  })

const whenIdle = () => new Promise(resolve => requestIdleCallback(resolve))

globalThis.setUp = {
  layer: async ({ partnerId, zs, options }) => {
    playerNative.setup(partnerId, options)
    const ottAnalytics = { partnerId, zs, baseUrl: `${options.serverUrl}/api_v3/`, timerInterval: 30 }
    // The engine creates its player when the page is idle.
    await whenIdle()
    await whenIdle()
    return async id => ({
      frameMs: await timeFirstFrame(() => {
        playerNative.stop()
        playerNative.loadMedia(id, zs, { ...MEDIA, plugins: { ottAnalytics } })
      }),
    })
  },

  bare: async ({ partnerId, zs, options }) => {
    const player = new shaka.Player()
    player.configure(SHAKA_CONFIGURATION)
    player.configure('streaming.bufferingGoal', 50)
    await player.attach(video)
    await whenIdle()
    const callService = createServiceCaller({ endpointUrl: options.serverUrl, partnerId, zs })
    return async id => {
      const start = performance.now()
      const result = await firstValueFrom(
        resolveSource(callService, String(id), MEDIA, { streamerType: 'mpegdash', keySystems: [] }),
      )
      const serviceMs = performance.now() - start
      if ('failure' in result) throw new Error(`Channel ${id} doesn't play: ${result.failure.code}`)
      // The next load may abort this call of play.
      const play = () => video.play().catch(() => {})
      return { serviceMs, frameMs: await timeFirstFrame(() => player.load(result.source.url).then(play)) }
    }
  },
}
