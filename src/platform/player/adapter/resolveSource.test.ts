import { describe, expect, it, vi } from 'vitest'
import { START_OVER } from '../testing/playerParams'
import { type ScriptedPlayer, scriptPlayer, TOKEN, wireContext, wireSource } from '../testing/scriptPlayer'

let test: ScriptedPlayer
scriptPlayer(created => {
  test = created
})

const drm = (scheme: string) => ({
  objectType: 'RevudaDrmPlaybackPluginData',
  scheme,
  licenseURL: `https://keys/${scheme}`,
})

const refusal = (code: string) =>
  wireContext({
    actions: [{ objectType: 'RevudaRuleAction', type: 'BLOCK' }],
    messages: [{ objectType: 'RevudaAccessControlMessage', code }],
  })

describe('the source of a load', () => {
  it("is asked for with the load's token and the engine's streamer type", async () => {
    await test.load({ ...START_OVER, streamerType: 'applehttp', protocol: 'https' })
    expect(test.requests).toMatchObject([
      {
        url: expect.stringContaining('https://service.example/api_v3/service/asset/action/getPlaybackContext'),
        body: {
          zs: TOKEN,
          assetId: '7',
          assetType: 'epg',
          contextDataParams: { context: 'START_OVER', streamerType: 'mpegdash', mediaProtocol: 'https' },
        },
      },
    ])
  })

  it('is asked for once more when the stream has broken off, unless the load keeps its address', async () => {
    const breakOff = () => test.engine.getStream().listener.onError({ errorType: 'IO_ERROR', errorCode: '1001' })
    await test.start()
    breakOff()
    await test.start({ keepsAddress: true })
    expect([test.requests.length, test.engine.getStream().media.url]).toEqual([1, wireSource().url])
    breakOff()
    await test.start()
    await test.start({ ...START_OVER, keepsAddress: true })
    expect(test.requests).toHaveLength(3)
  })

  it.each([
    { format: 'SD', url: 'sd' },
    { format: 'NOT_OFFERED', url: 'hd' },
    { format: 'HLS', url: 'hd' },
    { format: 'FAIRPLAY_ONLY', url: 'hd' },
    { format: undefined, url: 'hd' },
  ])('is $url for the format $format', async ({ format, url }) => {
    const sources = [
      wireSource({ type: 'HLS', url: 'hls', format: 'applehttp' }),
      wireSource({ type: 'FAIRPLAY_ONLY', url: 'locked', drm: [drm('FAIRPLAY')] }),
      wireSource({ type: 'HD', url: 'hd' }),
      wireSource({ type: 'SD', url: 'sd' }),
    ]
    test.answer = () => wireContext({ sources })
    await test.load({ format })
    expect(test.engine.getStream().media.url).toBe(url)
  })

  it('comes with the DRM settings that the engine supports', async () => {
    test.engine.keySystems = ['widevine', 'fairplay']
    const fairplay = { ...drm('FAIRPLAY'), objectType: 'RevudaFairPlayPlaybackPluginData', certificate: 'Q0VSVA==' }
    test.answer = () =>
      wireContext({ sources: [wireSource({ drm: [drm('PLAYREADY_CENC'), drm('WIDEVINE_CENC'), fairplay] })] })
    await test.load()
    expect(test.engine.getStream().media.drm).toEqual([
      { keySystem: 'widevine', licenseUrl: 'https://keys/WIDEVINE_CENC' },
      { keySystem: 'fairplay', licenseUrl: 'https://keys/FAIRPLAY', certificate: 'Q0VSVA==' },
    ])
  })

  it.each([
    { answer: () => refusal('ConcurrencyLimitation'), code: 'ConcurrencyLimitation', name: 'OTTError' },
    { answer: () => refusal('NotEntitled'), code: 'NotEntitled', name: 'OTTError' },
    {
      answer: () => ({ error: { objectType: 'RevudaAPIException', code: '500016', message: `${TOKEN} has expired` } }),
      code: '500016',
      name: 'OTTError',
    },
    { answer: () => wireContext({}), code: 'NoPlayableSource', name: 'SourceError' },
    { answer: () => Promise.reject(new Error('offline')), code: 'client::request-network-error', name: 'RequestError' },
  ])('fails the load with $code', async ({ answer, code, name }) => {
    test.answer = answer
    await test.load()
    await vi.advanceTimersByTimeAsync(1000)
    expect(await test.take()).toEqual([
      { type: 'stateChanged', newState: 'LOADING' },
      { type: 'loadMediaFailed', code, name },
      { type: 'stateChanged', newState: 'IDLE' },
    ])
  })

  it.each([
    { first: 'no answer', answer: () => new Promise(() => {}), waitMs: 4500 },
    { first: 'a refusal', answer: () => ({ error: { objectType: 'RevudaAPIException', code: '1' } }), waitMs: 1000 },
  ])('is asked for again after $first', async ({ answer, waitMs }) => {
    const usual = test.answer
    test.answer = () => {
      test.answer = usual
      return answer()
    }
    await test.load()
    await vi.advanceTimersByTimeAsync(waitMs)
    expect(test.requests).toHaveLength(2)
    expect(test.engine.getStream().media.url).toBe(wireSource().url)
  })

  it('fails a multicast load without asking the service', async () => {
    await test.load({ streamerType: 'multicast', protocol: 'all' })
    expect(await test.takeNames()).toEqual(['LOADING', 'loadMediaFailed', 'IDLE'])
    expect(test.requests).toEqual([])
  })
})
