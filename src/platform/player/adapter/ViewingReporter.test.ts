import { appStore } from '@integration'
import { describe, expect, it, vi } from 'vitest'
import type { OttAnalyticsConfig } from '../commands'
import { type ScriptedPlayer, scriptPlayer, TOKEN } from '../testing/scriptPlayer'

let test: ScriptedPlayer
scriptPlayer(created => {
  test = created
})

const HIT_MS = 30_000

const reporting = (config: Partial<OttAnalyticsConfig> = {}) => ({
  plugins: {
    ottAnalytics: {
      partnerId: 3001,
      baseUrl: 'https://marks.example/api_v3/',
      zs: TOKEN,
      timerInterval: 30,
      ...config,
    },
  },
})

const readBookmarks = async (): Promise<string[]> => {
  await test.settle()
  return test.requests.flatMap(({ body }) => {
    const bookmark = body.bookmark as { position: number; playerData: { action: string } } | undefined
    return bookmark ? `${bookmark.playerData.action} ${bookmark.position}` : []
  })
}

describe('viewing', () => {
  it.each([
    { config: {}, sent: ['FIRST_PLAY 600', 'HIT 630', 'PAUSE 630', 'PAUSE 900', 'PLAY 900', 'STOP 900'] },
    { config: { disableMediaHit: true }, sent: ['FIRST_PLAY 600', 'PAUSE 630', 'PAUSE 900', 'PLAY 900', 'STOP 900'] },
    { config: { disableMediaMark: true }, sent: ['HIT 630'] },
  ])('is reported with $config', async ({ config, sent }) => {
    const stream = await test.start({ ...reporting(config), startPosition: 600 })
    stream.advance(30.7)
    await vi.advanceTimersByTimeAsync(HIT_MS)
    test.player.pause()
    await vi.advanceTimersByTimeAsync(2 * HIT_MS)
    test.player.seekTo(900)
    test.player.play()
    test.player.stop()
    await vi.advanceTimersByTimeAsync(2 * HIT_MS)
    expect(await readBookmarks()).toEqual(sent)
  })

  it.each([
    { how: 'the next load', end: () => test.load(), last: 'STOP 20' },
    { how: 'destroy', end: () => test.player.destroy(), last: 'STOP 20' },
    {
      how: 'an error',
      end: () => test.engine.getStream().listener.onError({ errorType: 'IO_ERROR', errorCode: '1' }),
      last: 'STOP 20',
    },
    { how: 'its end', end: () => test.engine.getStream().listener.onEnded(), last: 'FINISH 3600' },
  ])('is closed once by $how', async ({ end, last }) => {
    const stream = await test.start(reporting())
    stream.advance(20)
    await end()
    test.player.stop()
    expect(await readBookmarks()).toEqual(['FIRST_PLAY 0', last])
  })

  it('of a channel that has broken off, as for all its viewers, is closed a little later by chance', async () => {
    vi.spyOn(Math, 'random').mockReturnValue(0.5)
    const stream = await test.start({ ...reporting(), isChannel: true })
    stream.listener.onError({ errorType: 'IO_ERROR', errorCode: '1' })
    await test.start({ ...reporting(), isChannel: true })
    expect(await readBookmarks()).toEqual(['FIRST_PLAY 0'])
    await vi.advanceTimersByTimeAsync(2000)
    expect(await readBookmarks()).toEqual(['FIRST_PLAY 0', 'STOP 0', 'FIRST_PLAY 0'])
  })

  it.each([
    { what: 'film', isChannel: false },
    { what: 'channel', isChannel: true },
  ])('of a $what that ends without a network is sent later only if it has a place', async ({ isChannel }) => {
    await test.start({ ...reporting(), isChannel })
    await test.settle()
    test.answer = () => Promise.reject(new TypeError('Failed to fetch'))
    test.player.stop()
    await test.settle()
    await vi.advanceTimersByTimeAsync(HIT_MS)
    expect(appStore.missingLoads.isMissing('place in 7')).toBe(!isChannel)
    appStore.missingLoads.dropAll()
  })

  it('leaves the bookmark alone when nothing has played', async () => {
    await test.load(reporting())
    test.player.pause()
    test.player.stop()
    expect(await readBookmarks()).toEqual([])
  })

  it.each([
    { experimentalLiveMediaHit: true, sent: ['FIRST_PLAY 0', 'HIT 0'] },
    { experimentalLiveMediaHit: false, sent: ['FIRST_PLAY 0'] },
  ])('of a channel names the programme and sends $sent', async ({ experimentalLiveMediaHit, sent }) => {
    await test.start({ ...reporting({ epgId: 55, experimentalLiveMediaHit }), isChannel: true }, { position: 50 })
    await vi.advanceTimersByTimeAsync(HIT_MS)
    expect(await readBookmarks()).toEqual(sent)
    expect(test.requests.at(-1)).toMatchObject({
      url: expect.stringContaining('https://marks.example/api_v3/service/bookmark/action/add'),
      body: { zs: TOKEN, bookmark: { id: '7', type: 'media', programId: 55, playerData: { fileId: 71 } } },
    })
  })

  it('leaves the place alone after a long pause, when another device may have gone on', async () => {
    const stream = await test.start(reporting())
    stream.advance(20)
    test.player.pause()
    await vi.advanceTimersByTimeAsync(4 * HIT_MS)
    test.player.stop()
    expect(await readBookmarks()).toEqual(['FIRST_PLAY 0', 'PAUSE 20'])
  })

  it('keeps its order behind a bookmark that gets no answer, and playback goes on', async () => {
    await test.start(reporting())
    test.answer = () => new Promise(() => {})
    test.player.pause()
    test.player.play()
    expect(await readBookmarks()).toEqual(['FIRST_PLAY 0', 'PAUSE 0'])
    await vi.advanceTimersByTimeAsync(HIT_MS / 2)
    expect(await readBookmarks()).toEqual(['FIRST_PLAY 0', 'PAUSE 0', 'PLAY 0'])
    expect(await test.takeNames()).toEqual(['pause', 'play', 'playing'])
  })
})
