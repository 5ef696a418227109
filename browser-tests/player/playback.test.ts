import { firstValueFrom } from 'rxjs'
import { afterAll, describe, expect, it } from 'vitest'
import { BookmarkListAction, RevudaBookmarkFilter } from '../../service-client'
import { START_SEQUENCE } from '../../src/platform/player/testing/describeEvents'
import { CATCH_UP, MEDIA, RECORDING, START_OVER } from '../../src/platform/player/testing/playerParams'
import { type OpenedPlayer, openPlayer, PATIENCE } from './openPlayer'
import { startPlayerSite } from './startPlayerSite'

const site = await startPlayerSite('browser-tests/pages/player.ts')
afterAll(site.close)
const { film, channel, running, past, encrypted, tutorial } = site.assets

const readSubtitle = ({ evaluate }: OpenedPlayer) =>
  evaluate<string>(`[...document.querySelector('video').textTracks]
    .filter(track => track.mode === 'showing').flatMap(track => [...track.activeCues]).map(cue => cue.text).join()`)

/** The loudest note of each language's chord. */
const PITCH_HERTZ = { en: 220, de: 294 }

/** The loudest frequency of the sound, in hertz. */
const readPitch = ({ evaluate }: OpenedPlayer) =>
  evaluate<number>(`{
    if (!globalThis.analyser) {
      const context = new AudioContext()
      globalThis.analyser = new AnalyserNode(context, { fftSize: 8192, smoothingTimeConstant: 0 })
      context.createMediaElementSource(document.querySelector('video')).connect(analyser).connect(context.destination)
    }
    const levels = new Float32Array(analyser.frequencyBinCount)
    analyser.getFloatFrequencyData(levels)
    levels.indexOf(Math.max(...levels)) * analyser.context.sampleRate / analyser.fftSize
  }`)

const waitForSound = (player: OpenedPlayer, language: keyof typeof PITCH_HERTZ) =>
  expect.poll(async () => Math.abs((await readPitch(player)) - PITCH_HERTZ[language]), PATIENCE).toBeLessThan(10)

const KINDS = [
  { kind: 'a film', asset: film, params: MEDIA, target: 600 },
  { kind: 'a channel', asset: channel, params: { ...MEDIA, isChannel: true }, target: 20 },
  { kind: 'a start-over', asset: running, params: START_OVER, target: 120 },
  { kind: 'a catch-up', asset: past, params: CATCH_UP, target: 120 },
]

describe.each(KINDS)('$kind', ({ asset, params, target }) => {
  const isLive = asset === channel

  it("starts, seeks, pauses and resumes, with the frame's clock", async () => {
    const player = await openPlayer(site)
    const loadTimeMs = site.getNowMs()
    await player.play(asset, params)
    expect((await player.readNames()).slice(0, START_SEQUENCE.length)).toEqual(START_SEQUENCE)
    const first = (await player.readEvents()).find(event => event.type === 'timeUpdate')
    const { duration } = await player.waitFor('durationChanged')
    expect(duration).toBeGreaterThan(target)
    if (isLive) {
      expect(first?.currentProgramTime).toBeGreaterThan(loadTimeMs - 20_000)
      expect(first?.currentProgramTime).toBeLessThan(site.getNowMs() - 5000)
    } else expect(first?.position).toBeLessThan(10)

    await player.call('seekTo', target)
    await player.waitFor('playing')
    const names = (await player.readNames()).filter(name => name !== 'durationChanged')
    expect(names.slice(0, 4)).toEqual(['seeking', 'BUFFERING', 'READY', 'playing'])
    await player.waitFor('timeUpdate', ({ position }) => Math.abs(position - target) < 10)
    // An update from before the command may still have been queued.
    const events = await player.readEvents()
    const sinceSeeking = events.slice(events.findIndex(({ type }) => type === 'seeking'))
    const after = sinceSeeking.find(event => event.type === 'timeUpdate')
    const { position = 0, currentProgramTime } = after ?? {}
    expect(Math.abs(position - target)).toBeLessThan(10)
    if (asset === film) expect(currentProgramTime).toBeUndefined()
    else if (isLive) expect(currentProgramTime).toBeLessThan(site.getNowMs() - 30_000)
    else expect(Math.abs(Number(currentProgramTime) / 1000 - Number(asset.startDate) - position)).toBeLessThan(0.5)

    await player.call('pause')
    await player.waitFor('pause')
    expect(await player.readVideo('paused')).toBe(true)
    await player.call('play')
    await player.waitFor('timeUpdate')
    expect(await player.readNames()).toEqual(expect.arrayContaining(['play', 'playing']))
  })

  it('switches sound and subtitles, and obeys the cap', async () => {
    const player = await openPlayer(site)
    await player.play(asset, params)
    const { audio, text, video } = await player.waitFor('tracksAvailable')
    expect(audio.map(({ language, isSelected }) => [language, isSelected])).toEqual([
      ['en', true],
      ['de', false],
    ])
    expect(text.map(({ language, isSelected }) => [language, isSelected])).toEqual([
      ['en', false],
      ['de', false],
      ['none', true],
    ])
    expect(video.map(({ height }) => height)).toEqual([360, 540, 720])
    expect(await player.readVideo('videoHeight')).toBe(720)

    await player.call('changeTrack', text[1]?.id ?? '')
    await player.waitFor('textTrackChanged', ({ language }) => language === 'de')
    await expect.poll(() => readSubtitle(player), PATIENCE).toContain('Deutsch')
    await player.call('changeTrack', text[2]?.id ?? '')
    await player.waitFor('textTrackChanged', ({ language }) => language === 'none')
    await expect.poll(() => readSubtitle(player), PATIENCE).toBe('')

    await waitForSound(player, 'en')
    await player.call('changeTrack', audio[1]?.id ?? '')
    await player.waitFor('audioTrackChanged', ({ language }) => language === 'de')
    await waitForSound(player, 'de')

    await player.call('setMaxBitrate', 1_500_000)
    await player.waitFor('playbackInfoUpdated', ({ videoBitrate }) => videoBitrate === 1e6)
    await expect.poll(() => player.readVideo('videoHeight'), PATIENCE).toBe(360)
  })
})

describe('the player', () => {
  it.each([
    { cap: 4e6, height: 540 },
    { cap: 3e6, height: 540 },
    { cap: 1000, height: 360 },
  ])("starts with the set-up's languages, and at $height lines under a cap of $cap", async ({ cap, height }) => {
    const trackSelection = { audioLanguage: 'de', textLanguage: 'en' }
    const player = await openPlayer(site, { setup: { trackSelection, abrSettings: { maxVideoBitrate: cap } } })
    await player.play(film, { startPosition: 600 })
    expect(await player.readVideo('videoHeight')).toBe(height)
    expect(await player.waitFor('tracksAvailable')).toMatchObject({
      audio: [{ isSelected: false }, { language: 'de', isSelected: true }],
      text: [{ language: 'en', isSelected: true }, { isSelected: false }, { isSelected: false }],
    })
    await expect.poll(() => readSubtitle(player), PATIENCE).toMatch(/English.*10:\d\d/)
  })

  it('goes back to the best rendition when the cap is lifted', async () => {
    const player = await openPlayer(site, { setup: { abrSettings: { maxVideoBitrate: 1.5e6 } } })
    await player.play(film)
    await player.call('setMaxBitrate', 0)
    await player.waitFor('videoTrackChanged', ({ height }) => height === 720)
  })

  it('takes a lower rendition where the network is too slow for the best', async () => {
    const player = await openPlayer(site)
    site.service.addFault({ action: 'media/segment', fullSize: true })
    const session = await player.page.context().newCDPSession(player.page)
    const network = { offline: false, latency: 40, downloadThroughput: 1_500_000 / 8, uploadThroughput: -1 }
    await session.send('Network.emulateNetworkConditions', network)
    await player.load(film)
    await player.waitFor('timeUpdate', ({ position }) => position > 8)
    expect(await player.readVideo('videoHeight')).toBe(360)
  })

  it('resumes a film from the bookmark that it has reported', async () => {
    const player = await openPlayer(site)
    await player.play(film)
    await player.call('seekTo', 1234)
    await player.waitFor('timeUpdate', ({ position }) => position > 1235)
    await player.call('stop')
    await player.waitFor('stopped')
    expect(await player.readNames()).toEqual(['stopped', 'IDLE'])

    const filter = new RevudaBookmarkFilter({ assetIdIn: String(film.id), assetTypeEqual: 'media' })
    const readBookmark = async () => {
      const list = await firstValueFrom(site.createClient(player.zs).request(new BookmarkListAction({ filter })))
      return list.objects[0]?.position ?? 0
    }
    await expect.poll(readBookmark, PATIENCE).toSatisfy((position: number) => position >= 1235 && position < 1300)
    const startPosition = await readBookmark()
    const { position } = await player.play(film, { startPosition })
    expect(position).toBeGreaterThanOrEqual(startPosition)
    expect(position).toBeLessThan(1400)
  })

  it('ends without a pause, and replays', async () => {
    const player = await openPlayer(site)
    await player.play(tutorial)
    await player.call('seekTo', 99_999)
    await player.waitFor('stopped')
    const names = await player.readNames()
    expect(names.slice(-2)).toEqual(['ended', 'stopped'])
    expect(names).not.toContain('pause')
    await player.call('replay')
    await player.waitFor('timeUpdate', ({ position }) => position < 10)
  })

  it('lets a start-over grow, and plays on after a seek past its edge', async () => {
    const player = await openPlayer(site)
    await player.play(running, START_OVER)
    const first = await player.waitFor('durationChanged')
    await player.waitFor('durationChanged', ({ duration }) => duration > first.duration)
    await player.call('seekTo', first.duration + 600)
    const { targetPosition } = await player.waitFor('seeking')
    expect(targetPosition).toBeLessThan(first.duration + 100)
    await player.waitFor('timeUpdate', ({ position }) => position > targetPosition + 0.5)
  })

  it('plays an encrypted film, a recording after it, and again after destroy', async () => {
    const player = await openPlayer(site)
    await player.play(encrypted)
    expect(site.service.requests.map(({ action }) => action)).toContain('media/licence')
    const recordings = [...site.service.state.households.values()].flatMap(({ recordings }) => [...recordings.values()])
    const { id = 0 } = recordings.find(({ programme }) => Number(programme.endDate) * 1000 < site.getNowMs()) ?? {}
    await player.play({ id }, RECORDING)
    await player.call('destroy')
    await player.call('setup', 3001, site.setupOptions)
    await player.play(encrypted)
    expect(await player.page.locator('video').count()).toBe(1)
  })

  it('places and hides the picture while it plays on', async () => {
    const player = await openPlayer(site)
    await player.play(film, { initialVolume: 0.25 })
    const video = player.page.locator('video')
    await player.call('setFrame', 640, 360, 0, 50)
    expect(await video.boundingBox()).toEqual({ x: 0, y: 50, width: 640, height: 360 })
    await player.call('setFrame', -1, -1, -1, -1)
    expect(await video.boundingBox()).toEqual({ x: 0, y: 0, width: 1280, height: 720 })
    await player.call('setPlayerVisibility', false)
    await player.waitFor('timeUpdate')
    expect([await video.isVisible(), await player.readVideo('volume')]).toEqual([false, 0.25])
  })
})
