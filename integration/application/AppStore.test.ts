import { autorun, when } from 'mobx'
import { afterEach, beforeAll, describe, expect, it, vi } from 'vitest'
import type { Fault } from '../../local-service/server/Faults'
import { cacheToPersist } from '../catalogue/caches/cacheToPersist'
import { appStore, stores } from '../container'
import { createMemoryStorage } from '../foundation/cache/KeyValueStorage'
import { HouseholdDeviceGetErrorCodeEnum } from '../foundation/constants/errorCodes'
import { DebugMenuStore } from '../foundation/developerMenu/DebugMenuStore'
import { assertPresence } from '../foundation/errors/assertPresence'
import { startOfDay } from '../foundation/utils/time'
import { isEntity } from '../pages/rails/RailItem'
import { freshStores } from '../testing/freshStores'
import { holdReply } from '../testing/holdReply'
import { signIn, startTestApplication, testParameters } from '../testing/testApplication'
import { withLocalService } from '../testing/withLocalService'
import { EpgStore } from '../viewing/guide/EpgStore'
import { checkActualCache } from './boot/checkActualCache'
import { LanguageKeyEnum } from './localization/Language'
import { findCachedStores, findPreloadStores } from './maintenance/findStores'

const BOX = { macLan: '02:00:5E:10:00:01', udid: 'box' }

const service = await withLocalService()

const count = (action: string) => service.requests.filter(request => request.action === action).length
const root = () => assertPresence(appStore.rootStore)
const nextError = async () => {
  await when(() => appStore.apiError !== null)
  return assertPresence([...assertPresence(appStore.apiError).values()][0])
}
const bootWith = async (changes: object, flags = {}) => {
  await startTestApplication(service.url, { flags })
  const params = testParameters(service.url, { flags })
  return appStore.boot(params, false, { ...assertPresence(appStore.dms), ...changes })
}

beforeAll(() => {
  for (const level of ['log', 'warn', 'error'] as const) vi.spyOn(console, level).mockReturnValue()
})
afterEach(() => {
  freshStores()
  vi.useRealTimers()
})

describe('the boot', () => {
  it('uses the operator’s pages when a tester’s draft tree doesn’t exist', async () => {
    const { restart, readStorage } = await startTestApplication(service.url, { flags: { debug_category_tree: true } })
    const treeId = appStore.rootStore?.id
    DebugMenuStore.setRootCategoryId(42)
    await restart()
    expect([appStore.isReady, appStore.rootStore?.id]).toEqual([true, treeId])
    expect(readStorage()['root-category-id']).toBe(0)
  })

  it('ends anonymous on a new device, with texts, pages and the logo', async () => {
    const zs = await freshStores().appStore.init(testParameters(service.url))
    expect(zs).toBe(appStore.loginStore.zs)
    expect(appStore).toMatchObject({ isReady: true, loginStore: { isAnonymous: true }, apiError: null })
    expect(appStore.customerLogo).toMatch(/^data:image/)
    expect(appStore.localizationStore.displayLanguage).toBe('en')
    expect(root().homePage?.rails.length).toBeGreaterThan(3)
  })

  it.each([
    ['with a stored session', {}, () => signIn()],
    ['of a box that signed in by itself', BOX, () => {}],
  ])('%s sends no request twice', async (_, device, prepare) => {
    const { restart } = await startTestApplication(service.url, device)
    await prepare()
    await when(() => stores.recordRepository.records.size > 0 || device === BOX)
    const before = service.requests.length
    await restart()
    expect(appStore).toMatchObject({ isReady: true, loginStore: { isAnonymous: false, isPostLoginProcessing: false } })
    const sent = service.requests.slice(before).map(({ action, params }) => action + JSON.stringify(params))
    expect(sent).toEqual([...new Set(sent)])
  })

  it('asks the service side by side for what has no order', async () => {
    const { restart } = await startTestApplication(service.url)
    await signIn()
    const groups = [
      ['asset/action/list', 'ottuser/action/get', 'language/action/list'],
      [
        ...['categorytree/action/get', '/dictionaries/', 'entitlement/action/list', 'favorite/action/list'],
        ...['householddevice/action/get', 'householdquota/action/get'],
      ],
    ].map(group => group.map(holdReply))
    const restarted = restart()
    for (const group of groups) {
      // Never ends if one waits for another.
      await Promise.all(group.map(({ isHeld }) => isHeld))
      for (const { release } of group) release()
    }
    await restarted
    expect(appStore).toMatchObject({ isReady: true, apiError: null })
  })

  it.each([
    { damage: 'cut', toValue: (text: string) => text.slice(0, text.length / 2) },
    { damage: 'a text', toValue: () => '{"value":"x"}' },
    { damage: 'another record', toValue: () => '{"value":{"x":1}}' },
  ])('starts whatever the device remembers, with each value $damage', async ({ toValue }) => {
    const storage = createMemoryStorage()
    const { restart } = await startTestApplication(service.url, { storage })
    await signIn()
    await Promise.all(assertPresence(root().homePage).rails.map(rail => rail.init()))
    await cacheToPersist()
    const kept = /_(zs|appToken|udid|partnerId|endpoint)/
    const damaged = storage.getAllKeys().filter(key => !kept.test(key))
    expect(damaged).toContain('vordal_translation')
    for (const key of damaged) storage.setItem(key, toValue(storage.getItem(key) ?? ''))
    await appStore.restoreTexts(testParameters(service.url, { storage }).cacheService)
    await restart()
    expect(appStore).toMatchObject({ isReady: true, apiError: null, loginStore: { isAnonymous: false } })
    const rails = assertPresence(root().homePage).rails
    await Promise.all(rails.map(rail => rail.init()))
    expect(rails[0]?.items.length).toBeGreaterThan(0)
  })

  it('starts with the logo of the last start while the new one is on its way', async () => {
    const { restart } = await startTestApplication(service.url)
    const { customerLogo } = appStore
    const picture = holdReply('/pictures/logo-')
    await restart()
    expect(appStore).toMatchObject({ isReady: true, customerLogo })
    picture.release()
  })

  it('gives a box its channels again when it signs in by itself after a sign-out', async () => {
    await startTestApplication(service.url, BOX)
    await appStore.loginStore.logoutUser()
    expect(appStore.loginStore.isAnonymous).toBe(false)
    const zapper = assertPresence(root().zapper)
    await zapper.init({ shouldLoadPrograms: false })
    await when(() => zapper.isReadyTvChannel || appStore.apiError !== null)
    expect(appStore.apiError).toBeNull()
  })

  it.each([
    ['zapper', () => root().zapper?.loadTvChannels(startOfDay())],
    ['guide', () => root().childOf(EpgStore)?.init()],
  ])("reports nothing about the %s's channels that load during or after a sign-out", async (_, loadChannels) => {
    await startTestApplication(service.url)
    await signIn()
    const list = holdReply('"idEqual"')
    const loaded = loadChannels()
    await list.isHeld
    const anonymousSession = holdReply('anonymousLogin')
    const signedOut = appStore.loginStore.logoutUser()
    await anonymousSession.isHeld
    list.release()
    await Promise.race([loaded, nextError()])
    expect(appStore.apiError).toBeNull()
    anonymousSession.release()
    await signedOut
    await Promise.race([loadChannels(), nextError()])
    expect(appStore.apiError).toBeNull()
  })

  it('gives a box its channels although the household has no room for it', async () => {
    service.addFault({ action: 'householddevice/get', code: HouseholdDeviceGetErrorCodeEnum.DeviceNotExists })
    service.addFault({ action: 'householddevice/add', code: HouseholdDeviceGetErrorCodeEnum.ExceededLimit })
    await startTestApplication(service.url, BOX)
    expect(appStore).toMatchObject({ isReady: true, apiError: null, deviceStore: { deviceLimitExceeded: true } })
    expect(stores.linearRepository.hasEntitlements).toBe(true)
  })

  it("keeps the channels when a start brings the earlier box's language over", async () => {
    const device = { storage: createMemoryStorage(), macLan: '02:00:5E:10:00:09' }
    await startTestApplication(service.url, device)
    await signIn()
    await appStore.localizationStore.setDisplayLanguage('de')
    await startTestApplication(service.url, { ...device, flags: { USER_MIGRATION_CHECK: true } })
    expect(appStore.localizationStore.displayLanguage).toBe('en')
    expect(stores.linearRepository.hasEntitlements).toBe(true)
  })

  it('builds the built-in pages offline, without a request', async () => {
    const storage = createMemoryStorage()
    await startTestApplication(service.url, { storage })
    service.reset()
    await freshStores().appStore.init({ ...testParameters(service.url, { storage }), isOffline: true })
    expect(appStore.isReady).toBe(true)
    expect(appStore.customerLogo).toMatch(/^data:image/)
    expect(root().pages.map(({ subtype }) => subtype)).toEqual(['container'])
    expect(root().zapper?.collectionId).toBe(364718)
    expect(service.requests).toEqual([])
  })

  it.each<Fault>([
    { action: 'configurations/*', status: 502 },
    { action: 'configurations/*', status: 200, body: 'garbage' },
    { action: 'ottuser/anonymousLogin', drop: true },
    { action: 'language/list', code: '4711' },
    { action: 'categorytree/get', code: '4711' },
    { action: 'categorytree/get', status: 200, body: { result: {} } },
  ])('reports %j, and a retry completes it', async fault => {
    const mend = service.addFault(fault)
    const booted = freshStores().appStore.init(testParameters(service.url))
    const entry = await nextError()
    expect(entry).toMatchObject({ actionName: 'AppStore.init', type: 'high' })
    expect(appStore.isReady).toBe(false)
    mend()
    await entry.onRetry()
    await expect(booted).resolves.toBe(appStore.loginStore.zs)
    expect(appStore).toMatchObject({ isReady: true, apiError: null })
  })

  it('gives up on a category tree that never comes', async () => {
    await startTestApplication(service.url)
    vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] })
    const send = fetch
    const isAsked = new Promise<void>(resolve =>
      vi.stubGlobal('fetch', (url: string, init: RequestInit) =>
        url.includes('categorytree') ? new Promise(() => resolve()) : send(url, init),
      ),
    )
    void appStore.rebootApp()
    await isAsked
    vi.unstubAllGlobals()
    await vi.advanceTimersByTimeAsync(120_000)
    expect(await nextError()).toMatchObject({ actionName: 'AppStore.rebootApp', code: 'client::request-network-error' })
  })

  it('runs once for two calls of init', async () => {
    const params = testParameters(service.url)
    const [first, second] = await Promise.all([freshStores().appStore.init(params), appStore.init(params)])
    expect(first).toBe(second)
    expect(count('configurations/serveByDevice')).toBe(1)
  })

  it('ends anonymous when the stored session can no longer be renewed', async () => {
    const { restart } = await startTestApplication(service.url)
    await signIn('ended')
    service.expireSessions()
    // The sign-out's boot takes the place of this one.
    await restart().catch(() => {})
    await when(() => appStore.isReady)
    expect(appStore).toMatchObject({ loginStore: { isAnonymous: true }, apiError: null })
  })

  it('fails for a household that has not moved yet', async () => {
    const storage = createMemoryStorage()
    await startTestApplication(service.url, { storage })
    await signIn('unmoved')
    void freshStores().appStore.init(testParameters(service.url, { storage, flags: { USER_MIGRATION_CHECK: true } }))
    expect(await nextError()).toMatchObject({ message: 'Household not migrated' })
    expect(appStore.isReady).toBe(false)
  })

  it.each([
    { key: 'android', isReady: false, isForceUpdate: true, forcedUpdateURL: 'market://details?id=tv' },
    { key: 'script', isReady: false, isForceUpdate: true, forcedUpdateURL: '' },
    { key: 'other', isReady: true, isForceUpdate: false, forcedUpdateURL: '' },
  ])('with a forced update and the key $key is ready: $isReady', async ({ key, ...expected }) => {
    const forcedUpdateURLObject = { android: 'market://details?id=tv', script: 'javascript:alert(1)' }
    await bootWith({ isForceUpdate: true, forcedUpdateURLObject }, { forcedUpdateKey: key })
    expect(appStore).toMatchObject(expected)
  })

  it('survives an unknown analytics plugin, and loads no cookie script from an odd address', async () => {
    const gdpr = { useExternalPopup: true, externalPopupScriptUrl: 'data:text/javascript,alert(1)' }
    await bootWith({ analytics: { plugins: [{ unknown: {} }] }, gdpr })
    expect(appStore.isReady).toBe(true)
    expect(appStore.cookiePopupDetails).toEqual({ loadExternalCookiePopup: false })
  })
})

it.each([
  { endpoint: 'a', appTokenId: 'id', kept: ['zs', 'udid', 'cache_x', 'appTokenId'] },
  { endpoint: 'b', appTokenId: 'id', kept: ['udid'] },
  { endpoint: 'b', appTokenId: '', kept: ['zs', 'udid'] },
])('keeps $kept of the cache for the endpoint $endpoint', async ({ endpoint, appTokenId, kept }) => {
  const cache = testParameters('').cacheService
  const entries = { zs: 'token', udid: 'device', cache_x: 1, appTokenId }
  await checkActualCache(cache, 1, 'a')
  for (const [key, value] of Object.entries(entries)) cache.setItem(key, value)
  await checkActualCache(cache, 1, endpoint)
  expect(Object.keys(entries).filter(key => cache.getItem(key))).toEqual(kept)
})

it('finds stores depth first, by subtype or by type', () => {
  const hero = { id: 3, type: 'widget', subtype: 'hero' }
  const tree = [
    { id: 1, type: 'page', children: [{ id: 2, children: [hero] }] },
    { id: 4, subtype: 'epg' },
  ]
  expect(findPreloadStores(tree).map(({ id }) => id)).toEqual([1, 2, 3, 4])
  expect(findPreloadStores(tree, ['hero'])).toEqual([hero])
  expect(findCachedStores(tree).map(({ id }) => id)).toEqual([3, 4])
})

describe('after the boot', () => {
  it('resets only the rails that depend on bookmarks when a playback stops', async () => {
    await startTestApplication(service.url)
    await signIn()
    const rails = assertPresence(root().homePage).rails
    await Promise.all(rails.map(rail => rail.init()))
    // The hero rail also waits for the last watched channel.
    await when(() => rails.every(({ isReady }) => isReady))
    await appStore.resetBookmarkDependentWidgets()
    const reset = rails.filter(({ isReady }) => !isReady).map(({ subtype }) => subtype)
    expect(new Set(reset)).toEqual(new Set(['cw', 'suggested']))

    await appStore.reInitRecommendations()
    await when(() => rails.every(({ isReady, subtype }) => isReady || subtype === 'cw'))
  })

  it('keeps the page stores while the tree is the same, unless it is told to rebuild them', async () => {
    await startTestApplication(service.url, { flags: { refresh_data_ttl: 1000 } })
    const before = root()
    await appStore.refreshData()
    expect(count('categorytree/get')).toBe(1)
    vi.useFakeTimers({ now: Date.now() + 2000, toFake: ['Date'] })
    await appStore.refreshData()
    expect(count('categorytree/get')).toBe(2)
    expect(root()).toBe(before)
    await appStore.reloadCategoryTree(true)
    expect(root()).not.toBe(before)
  })

  it('recalculates the interests once in a period, and keeps them when the history fails', async () => {
    await startTestApplication(service.url)
    await signIn()
    await appStore.suggestedRecalculation()
    await appStore.suggestedRecalculation()
    expect(count('assethistory/list')).toBe(1)
    expect(count('personallist/add')).toBeGreaterThan(0)

    const deleted = count('personallist/delete')
    service.addFault({ action: 'assethistory/list', code: '4711' })
    await appStore.suggestedRecalculation(true)
    expect(count('assethistory/list')).toBe(2)
    expect(count('personallist/delete')).toBe(deleted)
  })

  it('reloads the subscriptions after sleep', async () => {
    await startTestApplication(service.url)
    await signIn()
    const before = count('entitlement/list')
    await appStore.returnFromSleep()
    expect(count('entitlement/list')).toBe(before + 1)
  })

  it('feeds the top shelf from a rail', async () => {
    await startTestApplication(service.url)
    await signIn()
    const rail = assertPresence(root().homePage?.rails.find(({ subtype }) => subtype === 'cw'))
    await rail.init()
    const item = assertPresence(rail.items.find(isEntity))
    const shelf = assertPresence(appStore.topShelfStore)
    await shelf.setAsset(item)
    await shelf.setAsset(undefined)
    expect(shelf).toMatchObject({ currentAsset: item, isAdult: false, isGeoBlocked: false })
    expect(shelf.itemImage()?.imageUrl).toContain('/pictures/')
  })

  it('shows its stores through facades that stay live and work without their this', async () => {
    await startTestApplication(service.url)
    const seen: unknown[] = []
    const { languageListForKey, setDisplayLanguage } = appStore.localizationStore
    const stop = autorun(() => seen.push(languageListForKey(LanguageKeyEnum.display)[0]?.code))
    await setDisplayLanguage('de')
    stop()
    expect([...new Set(seen)]).toEqual(['en', 'de'])
    expect(appStore.localizationStore.translation).toBe(stores.localizationStore.translation)
  })
})
