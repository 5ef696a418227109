import { afterAll, describe, expect, it } from 'vitest'
import type { Fault } from '../../local-service/server/Faults'
import { START_SEQUENCE } from '../../src/platform/player/testing/describeEvents'
import { MEDIA } from '../../src/platform/player/testing/playerParams'
import { type OpenedPlayer, openPlayer, PATIENCE } from './openPlayer'
import { startPlayerSite } from './startPlayerSite'

const site = await startPlayerSite('browser-tests/pages/player.ts')
afterAll(site.close)
const { film, channel, nextChannel, encrypted, notBought } = site.assets

const SHORT_BUFFER = { loadControlBuffers: { maxPlayerBufferMs: 6000, minBufferAfterReBufferMs: 4000 } }
const OUTCOMES = ['loadMediaSuccess', 'loadMediaFailed', 'error', 'ended', 'stopped']

/** Plays another film without forgetting any event, so that a late one of the load before shows up. */
const playNextFilm = async (player: OpenedPlayer): Promise<string[]> => {
  const options = JSON.stringify({ ...MEDIA, startPosition: 3000 })
  await player.evaluate(`player.loadMedia(${film.id}, '${player.zs}', ${options})`)
  await player.waitFor('timeUpdate', ({ position }) => position > 3000.5)
  return player.readNames()
}

describe('a load that fails', () => {
  it.each<{ why: string; asset: { id: number }; fault?: Fault; failure: object }>([
    { why: 'an unknown asset', asset: { id: 999_999_999 }, failure: { code: '4039', name: 'OTTError' } },
    { why: "what isn't bought", asset: notBought, failure: { code: 'NotEntitled', name: 'OTTError' } },
    {
      why: 'a refused licence',
      asset: encrypted,
      fault: { action: 'media/licence', status: 403 },
      failure: { name: 'DRM_ERROR' },
    },
    {
      why: 'a missing manifest',
      asset: film,
      fault: { action: 'media/manifest', status: 404 },
      failure: { name: 'IO_ERROR' },
    },
    {
      why: 'a broken manifest',
      asset: film,
      fault: { action: 'media/manifest', status: 200, body: '<MPD' },
      failure: { name: 'SOURCE_ERROR' },
    },
    {
      why: 'missing segments',
      asset: film,
      fault: { action: 'media/segment', status: 404 },
      failure: { name: 'IO_ERROR' },
    },
  ])('has one outcome for $why, and the next one plays', async ({ asset, fault, failure }) => {
    const player = await openPlayer(site)
    const mend = fault && site.service.addFault(fault)
    await player.load(asset)
    expect(await player.waitFor('loadMediaFailed')).toMatchObject(failure)
    mend?.()
    const names = await playNextFilm(player)
    expect(names.slice(0, 3 + START_SEQUENCE.length)).toEqual(['LOADING', 'loadMediaFailed', 'IDLE', ...START_SEQUENCE])
  })

  it("names the household's stream limit", async () => {
    const player = await openPlayer(site, { username: 'busy' })
    await player.load(channel)
    expect(await player.waitFor('loadMediaFailed')).toMatchObject({ code: 'ConcurrencyLimitation', name: 'OTTError' })
  })
})

describe('a stream', () => {
  it.each([
    { kind: 'film', asset: film },
    { kind: 'channel', asset: channel },
  ])('of a $kind that dies plays its buffer and ends in one error', async ({ asset }) => {
    const player = await openPlayer(site, { setup: SHORT_BUFFER })
    await player.play(asset)
    const mend = site.service.addFault({ action: 'media/*', drop: true })
    expect(await player.waitFor('error')).toMatchObject({ errorType: 'IO_ERROR', errorCode: '7011' })
    mend()
    const names = await playNextFilm(player)
    expect(names.filter(name => OUTCOMES.includes(name))).toEqual(['loadMediaSuccess', 'error', 'loadMediaSuccess'])
    // A growing manifest and a change of rendition may be reported at any moment.
    const states = names.filter(name => name !== 'durationChanged' && name !== 'tracksAvailable')
    expect(states.join()).toContain('BUFFERING,error,IDLE')
    expect(names).not.toContain('pause')
  })

  it('survives an outage that is shorter than its buffer', async () => {
    const player = await openPlayer(site)
    await player.play(film)
    await player.waitFor('timeUpdate', ({ bufferPosition }) => bufferPosition >= 50)
    const mend = site.service.addFault({ action: 'media/segment', drop: true })
    const countDropped = () => site.service.requests.filter(({ outcome }) => outcome === 'dropped').length
    await expect.poll(countDropped, PATIENCE).toBeGreaterThan(12)
    const { bufferPosition: before } = await player.waitFor('timeUpdate')
    mend()
    await player.waitFor('timeUpdate', ({ bufferPosition }) => bufferPosition > before + 4)
    expect(await player.readNames()).not.toContain('error')
  })

  it('buffers while segments are late, and goes on', async () => {
    const player = await openPlayer(site, { setup: SHORT_BUFFER })
    await player.play(film)
    await player.call('setVolume', 1)
    const mend = site.service.addFault({ action: 'media/segment', delayMs: 8000 })
    await player.waitFor('stateChanged', ({ newState }) => newState === 'BUFFERING')
    mend()
    await player.waitFor('playing')
    expect((await player.readNames()).slice(0, 3)).toEqual(['BUFFERING', 'READY', 'playing'])
  })

  it('starts muted where autoplay is blocked, and gets its sound at the first key', async () => {
    const player = await openPlayer(site, { hasGesture: false })
    await player.play(film)
    expect((await player.readNames()).slice(0, START_SEQUENCE.length)).toEqual(START_SEQUENCE)
    await player.call('setVolume', 1)
    await player.page.keyboard.press('Escape')
    expect(await player.readVideo('muted')).toBe(true)
    await player.page.keyboard.press('ArrowDown')
    await expect.poll(() => player.readVideo('muted'), PATIENCE).toBe(false)
    expect([await player.readVideo('paused'), await player.readNames()]).toEqual([
      false,
      expect.not.arrayContaining(['pause']),
    ])
  })
})

describe('an interrupted load', () => {
  it.each([
    { by: 'the next load', commands: '', events: [] },
    { by: 'stop', commands: 'player.stop()', events: ['stopped', 'IDLE'] },
    {
      by: 'destroying twice',
      commands: `player.destroy(); player.destroy(); player.setup(1, ${JSON.stringify(site.setupOptions)})`,
      events: [],
    },
  ])('leaves no event after $by', async ({ commands, events }) => {
    const player = await openPlayer(site)
    const mend = site.service.addFault({ action: 'media/segment', drop: true })
    await player.load(channel)
    await expect.poll(() => site.service.requests.map(({ action }) => action), PATIENCE).toContain('media/manifest')
    mend()
    const options = JSON.stringify({ ...MEDIA, startPosition: 3000 })
    await player.evaluate(
      `playerEvents.length = 0; ${commands}; player.loadMedia(${film.id}, '${player.zs}', ${options})`,
    )
    await player.waitFor('timeUpdate', ({ position }) => position > 3000.5)
    const expected = [...events, ...START_SEQUENCE]
    expect((await player.readNames()).slice(0, expected.length)).toEqual(expected)
  })

  it('ends a burst of zaps on the last channel', async () => {
    const player = await openPlayer(site)
    await player.play(film)
    await player.evaluate(`(async () => {
      for (let pauseMs = 0; pauseMs < 200; pauseMs += 10) {
        player.loadMedia(${nextChannel.id}, '${player.zs}', ${JSON.stringify(MEDIA)})
        await new Promise(resolve => setTimeout(resolve, pauseMs))
      }
    })()`)
    expect(await player.readNames()).toEqual(expect.not.arrayContaining(['loadMediaFailed']))
    await player.play(channel)
    expect((await player.readNames()).slice(0, START_SEQUENCE.length)).toEqual(START_SEQUENCE)
    const manifests = site.service.requests.filter(({ action }) => action === 'media/manifest')
    expect(JSON.stringify(manifests.at(-1))).toContain(`/live/${channel.id}/`)
  })
})
