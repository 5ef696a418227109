/*
 * Checks the entities through their public getters and methods, with the clock held at `NOW` and a
 * scripted service started before each test. Configuration, channels, entitlements and recordings
 * are put straight into the shared stores, inside actions, and the entities pick them up at the
 * next read. Expected values therefore depend on what a test has written to the stores and in
 * which order.
 */
import { autorun, isObservable, runInAction } from 'mobx'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { stores } from '../../container'
import { DAY_MS, HOUR_MS } from '../../foundation/constants/durations'
import { normalizingProviderData } from '../../foundation/dms/providers'
import type { DmsRecord } from '../../foundation/dms/toDmsRecord'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { generateMenuItem } from '../../foundation/menuItems/menuItem'
import { linearRecord, programRecord, vodRecord } from '../../testing/entityRecords'
import { setUpRailTests, startRailService } from '../../testing/railService'
import { refuse } from '../../testing/scriptedService'
import { createLinkAsAssetByQelMenuItem, creatorEntityStore } from './creatorEntityStore'
import { Episode } from './Episode'
import { Linear } from './Linear'
import { LinkAsAsset } from './LinkAsAsset'
import { Logo } from './Logo'
import { Movie } from './Movie'
import { Person } from './Person'
import { Program } from './Program'
import { Record } from './Record'
import { Series } from './Series'

/**
 * Noon on 15 June 2030, as months count from 0. It is local time, like the billing windows below,
 * so the results don't depend on the machine's time zone.
 */
const NOW = new Date(2030, 5, 15, 12).getTime()

/**
 * Merges only the top level. A change to a nested object has to spread the current one itself,
 * which is why the callback receives the whole record.
 */
const changeDms = (change: (dms: DmsRecord) => Partial<DmsRecord>) =>
  runInAction(() => {
    const dms = assertPresence(stores.dmsStore.dms)
    stores.dmsStore.dms = { ...dms, ...change(dms) }
  })

const film = (fields?: Parameters<typeof vodRecord>[0]) => new Movie(vodRecord(fields))

setUpRailTests()
beforeEach(() => {
  // Only `Date` is faked. Timers stay real, so awaited service calls can finish without the test
  // moving the clock.
  vi.useFakeTimers({ toFake: ['Date'], now: NOW })
  startRailService()
})

describe('creatorEntityStore', () => {
  // Type 0 belongs in the table because it is falsy: a lookup that tested the number for truth
  // would miss programmes.
  it.each([
    [0, Program],
    [600, Linear],
    [601, Movie],
    [602, Series],
    [603, Episode],
    [606, Person],
    [607, Logo],
    [608, LinkAsAsset],
  ])('builds the class of type %i', (type, EntityClass) => {
    expect(creatorEntityStore(vodRecord({ type }))).toBeInstanceOf(EntityClass)
  })

  it('refuses a package, and any record before the configuration has loaded', () => {
    expect(() => creatorEntityStore(vodRecord({ type: 605 }))).toThrow('605 - wrong entity')
    // Has to come after the first check, which needs the configuration to reach its own error.
    // Without it the lookup fails earlier, with the message of `assertPresence`.
    runInAction(() => {
      stores.dmsStore.dms = undefined
    })
    expect(() => creatorEntityStore(vodRecord())).toThrow('resource is undefined')
  })

  it('makes a card of a menu item', () => {
    const item = generateMenuItem('page', 'films', 7, 'films', 'Films')
    expect(createLinkAsAssetByQelMenuItem(item).data).toMatchObject({
      id: 7,
      title: 'Films',
      type: 608,
      linkItem: item,
    })
  })
})

describe('observing an entity', () => {
  it('reruns an observer only for the fields that it read', () => {
    const program = new Program(programRecord())
    const seen: unknown[] = []
    // Reads two fields, title and bookmark. The first run and the two writes to those fields make
    // three entries, while the write to `linearIdList` adds none. The last entry still ends in 5,
    // because replacing the data leaves the bookmark alone.
    const stop = autorun(() => seen.push(`${program.data.title} ${program.bookmark?.position}`))
    program.bookmark = { position: 5, duration: 9 }
    program.linearIdList = [1]
    program.data = programRecord({ title: 'Other' })
    stop()
    expect(seen).toEqual(['Asset 3 undefined', 'Asset 3 5', 'Other 5'])
  })

  // These reads happen outside any observer. A guide can hold very many programmes, so reading one
  // must not leave a map of observables on it.
  it('allocates no observable state for a programme that is only read', () => {
    const program = creatorEntityStore(programRecord())
    expect([program.id, program.price, program.genres]).toEqual([3, undefined, []])
    expect(isObservable(program)).toBe(false)
    expect(Object.values(program).some(value => value instanceof Map)).toBe(false)
  })

  it('keeps a copy apart from its original and the observers of that', () => {
    const channel = new Linear(linearRecord())
    channel.setupCurrentProgram(programRecord({ id: 1 }))
    const seen: unknown[] = []
    const stop = autorun(() => seen.push(channel.currentProgram?.id))
    const copy = channel.copy()
    // The copy starts with the very same programme object, not a clone of it. Only its own
    // `setupCurrentProgram` parts the two, and the observer of the original sees nothing of that.
    expect(copy.currentProgram).toBe(channel.currentProgram)
    copy.setupCurrentProgram(programRecord({ id: 2 }))
    stop()
    expect([seen, channel.currentProgram?.id, copy.currentProgram?.id]).toEqual([[1], 1, 2])
  })
})

describe('MediaAsset', () => {
  it('keeps a list until it is forced, whatever the limit', () => {
    const asset = film({ tags: { Genre: ['a', 'b', 'c', 'd'] } })
    // The list already kept has three entries, so asking for 10 changes nothing. Forcing replaces
    // it with all four, which `genres` then shows as well, until `loadMeta(true)` builds the short
    // list again.
    expect(asset.getGenres(10)).toEqual(['a', 'b', 'c'])
    expect(asset.getGenres(10, true)).toHaveLength(4)
    expect(asset.genres).toHaveLength(4)
    asset.loadMeta(true)
    expect(asset.genres).toHaveLength(3)
  })

  it("puts the viewer's language first, before it cuts the list", () => {
    const AudioLanguage = ['eng', 'ces', 'deu', 'fra', 'slk']
    runInAction(() => {
      Object.assign(stores.localizationStore, {
        languagesList: [{ id: 1, name: 'slk', code: 'sk' }],
        audioLanguage: 'sk',
      })
    })
    // The code "sk" is translated to the tag's name "slk", which stands fifth of five. Moved to
    // the front before the cut to four, it stays and "fra" drops out; the other way round it would
    // be lost.
    expect(film({ tags: { AudioLanguage } }).audioLanguage).toEqual(['slk', 'eng', 'ces', 'deu'])
    // The reordering must work on a copy, since the tag's array belongs to the record.
    expect(AudioLanguage[0]).toBe('eng')
  })

  // Offsets come in seconds, as number or text, and leave in milliseconds: "95" becomes 95,000. A
  // missing start counts as 0, but a missing end, or one before the start, gives no intro.
  it.each([
    [{ IntroStartOffset: 10, IntroEndOffset: '95' }, true, { start: 10_000, end: 95_000 }],
    [{ IntroEndOffset: 5 }, true, { start: 0, end: 5000 }],
    [{ IntroStartOffset: 95, IntroEndOffset: 10 }, true, undefined],
    [{ IntroStartOffset: 10 }, true, undefined],
    [{ IntroStartOffset: 10, IntroEndOffset: 95 }, false, undefined],
  ])('reads the intro of %o with the binge controls %s', (metas, enableBingeWatchingUi, expected) => {
    changeDms(({ bingeWatching }) => ({ bingeWatching: { ...bingeWatching, enableBingeWatchingUi } }))
    expect(film({ metas }).introOffset).toEqual(expected)
    // The countdown follows the same switch and needs no intro data: -1 stands in for it when the
    // controls are off.
    expect(film().skipIntroMaxCountdownTime).toBe(enableBingeWatchingUi ? 7000 : -1)
  })

  // A rating need not be a number, as "R" passes unchanged. Only "-1" and the empty text count as
  // no rating here.
  it.each([
    ['-1', undefined],
    ['12', '12'],
    ['R', 'R'],
    ['', undefined],
  ])('shows the age rating "%s" as %s', (tag, expected) => {
    expect(film({ tags: { ParentalRating: [tag] } }).parentalRatingString).toBe(expected)
  })

  it('takes the first rating source that has a number', () => {
    changeDms(() => ({ ratingMap: [{ name: 'none' }, { name: 'text' }, { name: 'stars', max: 5 }] }))
    // The 0 of the first source and the text of the second are both passed over, so the third one
    // wins. Its value comes back as text.
    expect(film({ metas: { none: 0, text: 'n/a', stars: 4.5 } }).rating).toEqual({
      name: 'stars',
      max: 5,
      value: '4.5',
    })
  })

  it('keeps its rules when reloading them fails', async () => {
    const asset = new Series(vodRecord())
    startRailService({ 'userassetrule/list': [{ objectType: 'RevudaUserAssetRule', ruleType: 'geo', name: 'Abroad' }] })
    await asset.setupRules()
    startRailService({ 'userassetrule/list': refuse() })
    // `setupRules` assigns only after its await, so a refusal rejects before the rules are touched
    // and the geo block from the first load remains.
    await expect(asset.setupRules()).rejects.toMatchObject({ code: '4711' })
    expect([asset.isGeoBlocked, asset.geoBlockingProperties.name]).toEqual([true, 'Abroad'])
  })
})

describe('VodAsset', () => {
  // Both ends are exclusive: the second window opens exactly at `NOW` and still counts as closed.
  // The fourth has no end, and the fifth has dates without times, which parse to invalid dates
  // that fail every comparison.
  it.each([
    ['1;1/1/2024 00:00:00;31/12/2030 23:59:59', true],
    ['1;15/6/2030 12:00:00;31/12/2030 23:59:59', false],
    ['1;1/1/2024 00:00:00;15/6/2030 11:59:59', false],
    ['1;1/1/2024 00:00:00', false],
    ['1;1/1/2024;31/12/2030', false],
  ])('in the billing window %s is purchasable: %s', (window, expected) => {
    const asset = film({ tags: { BillingId: [window] } })
    expect(asset.isPurchasable).toBe(expected)
    // Forces the opposite of what the window said, which shows that the override wins in both
    // directions.
    asset.setPurchasableAttribute(!expected)
    expect(asset.isPurchasable).toBe(!expected)
  })

  it.each([
    ['free', true, false],
    ['ppv_purchased', true, true],
    ['for_purchase', false, false],
    ['pending_entitlement', false, false],
  ] as const)('with the status %s is purchased: %s, rented: %s', (purchaseStatus, isPurchased, isRented) => {
    const asset = film()
    asset.setPrice({ purchaseStatus, price: {} })
    // Setting undefined through `setPrice` keeps the earlier price, so the status still decides in
    // the next line. `setRentalAttribute` does clear it, which leaves the purchase unknown and
    // lets the flag answer for the rent.
    asset.setPrice(undefined)
    expect([asset.isPurchased, asset.isRented]).toEqual([isPurchased, isRented])
    asset.setRentalAttribute(true)
    expect([asset.isPurchased, asset.isRented]).toEqual([undefined, true])
  })

  it("gives a provider's link, and reports a series that has none", async () => {
    changeDms(() => ({ providers: { hbo: normalizingProviderData({ metaKey: 'Provider', metaValue: 'hbo' }) } }))
    // The meta says "HBO" and the configuration "hbo": the provider is matched whatever the case.
    const asset = film({ metas: { Provider: 'HBO', Deeplink: 'https://provider.example/1', DeeplinkURN: 'urn:1' } })
    expect([asset.isPurchased, await asset.watch()]).toEqual([true, 'https://provider.example/1'])
    expect(await film().watch()).toBeUndefined()

    // Not awaited yet: the error has to be picked from the store first, and cancelling its entry
    // is what lets the promise reject, with undefined.
    const watching = new Series(vodRecord({ metas: { Provider: 'hbo' } })).watch()
    const [entry] = stores.errorStore.innerApiError?.values() ?? []
    expect(entry).toMatchObject({ actionName: 'Series.watch', message: 'Content is not supported' })
    entry?.onCancel()
    await expect(watching).rejects.toBeUndefined()
  })
})

describe('channels and programmes', () => {
  // Makes the channel the repository's only one. Programmes find it there by their channel id, so
  // a programme built without this call has no `linear` to take its values from.
  const listChannel = (fields?: Parameters<typeof linearRecord>[0]) => {
    const channel = new Linear(linearRecord(fields))
    runInAction(() => {
      stores.linearRepository.linears = [channel]
    })
    return channel
  }

  it("follows the channel's entitlement", () => {
    const channel = listChannel({ adult: true })
    const program = new Program(programRecord())
    const setEntitled = (ids: number[]) =>
      runInAction(() => {
        stores.linearRepository.entitledIds = new Set(ids)
      })
    // An empty set means that entitlements are known and the channel isn't among them, hence false
    // and not undefined.
    setEntitled([])
    expect([program.isPurchased, program.isAdult, program.mediaFileId]).toEqual([false, true, 20])
    setEntitled([channel.id])
    // The second channel is a new object outside the repository. It counts as purchased too,
    // because entitlement goes by id.
    expect([program.isPurchased, new Linear(linearRecord()).isPurchased]).toEqual([true, true])
  })

  // The limit is the start plus the buffer, but not before the end. `NaN` is falsy, so the
  // operator's seven days step in for the channel's buffer. A popular programme has no limit at
  // all, while one without catch-up expires at its end, an hour after `NOW`.
  it.each([
    { when: 'by the channel', buffer: DAY_MS, fields: {}, until: NOW + DAY_MS, expires: NOW + DAY_MS },
    { when: 'by the operator', buffer: Number.NaN, fields: {}, until: NOW + 7 * DAY_MS, expires: NOW + 7 * DAY_MS },
    { when: 'when popular', buffer: DAY_MS, fields: { isPopular: true }, until: undefined, expires: undefined },
    { when: 'when off', buffer: DAY_MS, fields: { enableCatchUp: false }, until: undefined, expires: NOW + HOUR_MS },
  ])('limits catch-up $when', ({ buffer, fields, until, expires }) => {
    listChannel({ catchUpBuffer: buffer })
    const times = { startDate: NOW, endDate: NOW + HOUR_MS }
    const program = new Program(programRecord({ ...times, enableCatchUp: true, ...fields }))
    expect([program.catchupAvailableTime, program.catchupExpirationTime]).toEqual([until, expires])
  })

  // The start belongs to the programme and the end doesn't: starting at `NOW` it is live, and
  // ending at `NOW` it is already past.
  it.each([
    [NOW + 1, 'FUTURE'],
    [NOW, 'LIVE'],
    [NOW - HOUR_MS, 'PAST'],
  ])('starting at %i is %s', (startDate, state) => {
    expect(new Program(programRecord({ startDate, endDate: startDate + HOUR_MS })).programState).toBe(state)
  })

  it('knows its recording before the repository does, and until the repository drops it', () => {
    const program = new Program(
      programRecord({
        isRecordProgram: true,
        seriesId: 's',
        startDate: NOW - 2 * DAY_MS,
        newEpisodeBadgeDays: 7,
        recordingExpirationBoundary: 10,
        recordData: { recordingId: 9, viewableUntilDate: (NOW + 3 * DAY_MS) / 1000, totalRecordedEpisodes: 4 },
      }),
    )
    // The recording goes in 3 days, within the boundary of 10, and the episode aired 2 days ago,
    // within the badge's 7.
    expect([program.recordingExpirationInDays, program.isNewEpisode]).toEqual([3, true])
    // Written to the record that the programme built for itself, so the next check can tell
    // whether that object survives the listing.
    assertPresence(program.record).bookmark = { position: 5, duration: 9 }

    const { records } = stores.recordRepository
    // Same recording id, 9, so the programme keeps its own record. The listed one has neither
    // bookmark nor episode count, and would give undefined for both.
    runInAction(() => records.set('3', new Record({ id: 9, assetId: 3 })))
    // This read matters for the last step as well: it is where the programme notes that its
    // recording was listed. Without it, the deletion would look like a list that hasn't loaded,
    // and the programme would go on returning its own record.
    expect([program.recordBookmark?.position, program.record?.data.totalRecordedEpisodes]).toEqual([5, 4])
    runInAction(() => records.delete('3'))
    expect(program.record).toBeUndefined()
  })
})
