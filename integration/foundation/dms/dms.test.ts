/*
 * Pins down how a served configuration becomes the record, and how loading one fails. The first
 * group calls `toDmsRecord` directly with small changes to a minimal configuration. The second
 * runs `getDms` against a scripted `fetch`, so the reading of the document, the removal of nulls,
 * the time limit and the wrapping of errors are tested together.
 */
import { firstValueFrom } from 'rxjs'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { scriptFetch } from '../../testing/scriptedFetch'
import { getDms } from './getDms'
import type { ServedConfiguration } from './ServedConfiguration'
import { toDmsRecord } from './toDmsRecord'

/**
 * The three sections that the conversion can't do without. Everything else may be missing, so each
 * case adds just the section it is about.
 */
const required: ServedConfiguration = {
  Gateways: { RestGW: 'https://s.example' },
  MediaTypes: { Movie: 324, Episode: 325 },
  FilesFormat: { LIVE: ['Main', 'mpegdash'] },
}

describe('toDmsRecord', () => {
  // Each row has a name, the served change and the part of the record it must lead to. The change
  // is spread over `required` one level deep, so a row with `FilesFormat` replaces that section
  // whole. The rows fix the difference between an empty and an absent value: an empty catch-up
  // buffer stays, an absent one becomes "604800".
  it.each<[string, object, object]>([
    ['media types both ways', {}, { mediaTypesValue: { 324: 'Movie', 325: 'Episode' } }],
    ['single file formats', { FilesFormat: { LIVE: 'A', VOD: 'B' } }, { filesFormat: { LIVE: ['A'], VOD: ['B'] } }],
    ['mixed file formats', { FilesFormat: { LIVE: ['A', 'mpegdash'], VOD: 'B' } }, { filesFormat: { VOD: ['B'] } }],
    ['a missing switch', { binge_watching: {} }, { bingeWatching: { enableBingeWatchingUi: true } }],
    ['a section that is missing', {}, { bingeWatching: { enableBingeWatchingUi: true } }],
    [
      'a switch that is off',
      { binge_watching: { enable_binge_watching_ui: false } },
      { bingeWatching: { enableBingeWatchingUi: false } },
    ],
    [
      'numbers in texts',
      { binge_watching: { skip_intro_max_countdown_time: '12', skip_recap_max_countdown_time: 'abc' } },
      { bingeWatching: { skipIntroMaxCountdownTime: 12, skipRecapMaxCountdownTime: 7 } },
    ],
    [
      'lists that come as objects',
      { SubscriptionIds: { Adults: {} }, temporary_params: { purchase_ppv_device_brand_denial_list: {} }, rating: {} },
      { subscriptionIds: {}, temporaryParams: { ppvDenialList: [] }, ratingMap: [] },
    ],
    ['minutes', { livePlaybackBufferFetching: 2 }, { livePlaybackBufferFetching: 120_000 }],
    ['no minutes', {}, { livePlaybackBufferFetching: 300_000 }],
    ['an empty text that counts', { playable_Catchup_Buffer: '' }, { playableCatchupBuffer: '' }],
    ['an absent text', {}, { playableCatchupBuffer: '604800' }],
    [
      'list numbers',
      { personallist_enums: { personal_list: '5' } },
      { personalList: 5, chosenSearchList: undefined, savedInterestItemsList: undefined },
    ],
    [
      'a switch that is on unless it is served',
      { temporary_params: { filter_lower_subscription: false } },
      { temporaryParams: { filterLowerSubscription: false } },
    ],
    [
      'the first placeholder only',
      { PlayerSettings: { SCRIPT_URL: 'a/{ui_config_id}/b/{ui_config_id}', ui_config_id: '$&' } },
      { playerSettings: { scriptUrl: 'a/$&/b/{ui_config_id}' } },
    ],
    [
      'the key throttles',
      { ui: { EPG_THROTTLE_TIMEOUT: 300 } },
      { ui: { defaultThrottleTimeout: 125, epgThrottleTimeout: 300 } },
    ],
    [
      'keys of the remote control',
      { rcu_settings: { red: 'epg_page' } },
      { rcuSettings: { red: { referenceId: 'epg_page', name: 'epg_page_MenuItem', link: '/page/epg_page', id: 0 } } },
    ],
  ])('reads %s', (_, served, record) => expect(toDmsRecord({ ...required, ...served })).toMatchObject(record))

  // The beginning has to match: "my_dictionary_url" contains the name too and is still left out.
  it('finds dictionaries by the beginning of their keys', () => {
    const served = { ...required, dictionary_url: 'a', dictionary_url_eng: 'b', my_dictionary_url: 'c' }
    expect(toDmsRecord(served).translationLinks).toEqual({ dictionary_url: 'a', dictionary_url_eng: 'b' })
  })
})

describe('getDms', () => {
  const fetch = scriptFetch()
  // A function, since each test must script its answer before the request starts.
  const load = () =>
    firstValueFrom(
      getDms({ applicationName: 'lumo.androidtv', clientVersion: '1', platform: 'stb', udid: 'u', partnerId: 1 }),
    )

  beforeEach(() => {
    // The tests below provoke failures, so errors written to the console would only clutter the
    // output.
    vi.spyOn(console, 'error').mockReturnValue()
  })
  afterEach(() => {
    vi.restoreAllMocks()
  })

  // The message is the same for each row, and the code tells them apart. The service's own code is
  // passed on. The other three fail inside `readDocument` with errors that bring no code from the
  // service, and these end up with 1. The row without a gateway loses the key in `JSON.stringify`,
  // which leaves out undefined values.
  it.each([
    ['a refusal', { result: { error: { code: '4711', message: 'not for you' } } }, '4711'],
    ['a document without its tree', {}, 1],
    ['a missing section', { params: { ...required, Gateways: undefined } }, 1],
    ['a player without its script', { params: { ...required, PlayerSettings: {} } }, 1],
  ])('fails in one way for %s', async (_, document, code) => {
    fetch.mockResolvedValueOnce(new Response(JSON.stringify(document)))
    await expect(load()).rejects.toMatchObject({ message: 'DMS loading failed.', code })
  })

  // A null provider would otherwise fail in `normalizingProviderData`, which reads its fields, and
  // take "vesper" down with it.
  it('reads the other entries where one is null', async () => {
    const params = {
      ...required,
      providers: { hbo: null, vesper: { title: 'Vesper' } },
      MigrationSection: { PlayerLanguageCodes: [null, { code: 'eng', key: 'en' }] },
    }
    fetch.mockResolvedValueOnce(new Response(JSON.stringify({ params })))
    const { providers, playerLanguageCodes } = await load()
    expect([Object.keys(providers), playerLanguageCodes]).toEqual([['vesper'], [{ code: 'eng', key: 'en' }]])
  })

  it('passes on the code of a lost connection', async () => {
    fetch.mockRejectedValueOnce(new TypeError('fetch failed'))
    await expect(load()).rejects.toMatchObject({ code: 'client::request-network-error' })
  })

  it('takes a silent service for a lost connection', async () => {
    vi.useFakeTimers()
    // A promise that never settles stands for the silent service, so nothing but the time limit
    // can end the request.
    fetch.mockReturnValueOnce(new Promise(() => {}))
    // The handler is attached before the clock moves. Without it the rejection would happen during
    // the advance with nobody listening, and the run would report it as unhandled.
    const failure = load().catch(error => error)
    await vi.advanceTimersByTimeAsync(10_000)
    // Done before the assertion, because `afterEach` doesn't restore the timers and a failing
    // `expect` would leave them fake for later tests.
    vi.useRealTimers()
    expect(await failure).toMatchObject({ code: 'client::request-network-error' })
  })
})
