import { when } from 'mobx'
import { afterEach, beforeAll, describe, expect, it, vi } from 'vitest'
import { appStore, stores } from '../../container'
import { createMemoryStorage } from '../../foundation/cache/KeyValueStorage'
import { setCacheValue, vordalGetLocalCache } from '../../foundation/cache/localCache'
import { firstValue } from '../../foundation/client/firstValue'
import { QeLConfig } from '../../foundation/client/QeLConfig'
import { assertPresence } from '../../foundation/errors/assertPresence'
import type { ApplicationParameters } from '../../foundation/parameters/ApplicationParameters'
import { freshStores } from '../../testing/freshStores'
import { signIn, startTestApplication, testParameters } from '../../testing/testApplication'
import { withLocalService } from '../../testing/withLocalService'
import { KeyboardType } from '../keyboard/keyboardLayout'
import { downloadTranslation, exportProjectFromPOEditor } from './downloadTranslation'
import { filterLanguageListByDmsTranslations, formattedLanguageList, LanguageKeyEnum } from './Language'
import { LocalizationStore } from './LocalizationStore'
import { languageNativeNameByCode } from './languageNativeNameByCode'

const DICTIONARIES = 'GET /static/dictionaries/:file'

const service = await withLocalService()

const languages = () => {
  const { displayLanguage, audioLanguage, subTitleLanguage } = appStore.localizationStore
  return [displayLanguage, audioLanguage, subTitleLanguage]
}

beforeAll(() => {
  for (const level of ['log', 'warn', 'error'] as const) vi.spyOn(console, level).mockReturnValue()
})
afterEach(() => {
  freshStores()
  vi.unstubAllGlobals()
  vi.useRealTimers()
})

describe('LocalizationStore', () => {
  it('carries the language chosen before signing in over a restart and into the account', async () => {
    const { restart } = await startTestApplication(service.url)
    const english = appStore.localizationStore.translation
    await appStore.localizationStore.setDisplayLanguage('de')
    await restart()
    expect(languages()).toEqual(['de', 'de', ''])
    expect(appStore.localizationStore.translation).not.toEqual(english)
    await signIn('robin')
    expect(stores.userStore.getFromDynamicData(LanguageKeyEnum.display)).toBe('de')
    expect(QeLConfig('language')).toBe('de')
  })

  it("keeps a viewer's three languages apart, and an anonymous viewer's display language as it is", async () => {
    await startTestApplication(service.url)
    const { setAudioLanguage, setSubTitleLanguage, languageListForKey } = appStore.localizationStore
    await setAudioLanguage('de')
    expect(languages()).toEqual(['en', 'en', ''])
    expect(languageListForKey(LanguageKeyEnum.subtitle).map(({ code }) => code)).toEqual(['', 'en', 'de'])
    await signIn()
    // On another device, whose menus speak German from now on.
    const viewer = [...service.state.users.values()].find(({ username }) => username === 'alex')
    viewer?.dynamicData.set(LanguageKeyEnum.display, 'de')
    await setSubTitleLanguage('en')
    expect(languages()).toEqual(['en', 'en', 'en'])
    await setAudioLanguage('de')
    expect(languages()).toEqual(['en', 'de', 'en'])
  })

  it('changes nothing and fails when the dictionary does not come', async () => {
    await startTestApplication(service.url)
    const { translation } = appStore.localizationStore
    service.addFault({ action: DICTIONARIES, status: 502 })
    const change = appStore.localizationStore.setDisplayLanguage('de')
    await when(() => appStore.apiError !== null)
    expect(appStore.toastStore.list).toMatchObject([{ label: 'setDisplayLanguage', status: 0 }])
    appStore.clearAllApiError()
    await expect(change).rejects.toBeUndefined()
    expect(appStore.localizationStore.displayLanguage).toBe('en')
    expect(appStore.localizationStore.translation).toBe(translation)
  })

  it('starts with the languages of the last time while only their list gets no answer', async () => {
    const { restart } = await startTestApplication(service.url)
    await appStore.localizationStore.setDisplayLanguage('de')
    service.addFault({ action: 'language/list', status: 502 })
    await restart()
    expect(appStore.isReady).toBe(true)
    expect(languages()).toEqual(['de', 'de', ''])
  })

  it.each([
    ['the default dictionary', 1, false],
    ['the offline copy', undefined, true],
  ])('starts with %s when its own dictionary fails', async (_, times, hasCopy) => {
    const { restart } = await startTestApplication(service.url)
    const { translation } = appStore.localizationStore
    if (hasCopy) await stores.localizationStore.checkOfflineTranslation()
    service.addFault({ action: DICTIONARIES, status: 502, times })
    await restart()
    expect(appStore.localizationStore.translation).toEqual(translation)
  })

  it('speaks the last language before the service has answered', async () => {
    const storage = createMemoryStorage()
    await startTestApplication(service.url, { storage })
    for (const language of ['de', 'en', 'de']) await appStore.localizationStore.setDisplayLanguage(language)

    freshStores()
    await appStore.restoreTexts(testParameters(service.url, { storage }).cacheService)
    const { displayLanguage, translation } = appStore.localizationStore
    expect([displayLanguage, translation['page.Error.tryAgain']]).toEqual(['de', 'Erneut versuchen'])
  })

  it.each([
    { links: ['dictionary_url', 'dictionary_url_de'], language: '', text: 'Sign in' },
    { links: ['dictionary_url_de'], language: 'de', text: 'Anmelden' },
  ])('has texts when the default language has no dictionary but $links', async ({ links, language, text }) => {
    await startTestApplication(service.url)
    const dms = assertPresence(appStore.dms)
    stores.localizationStore.saveTranslation({})
    LocalizationStore.anonymousLanguage = undefined
    const translationLinks = Object.fromEntries(links.map(name => [name, dms.translationLinks[name] ?? '']))
    await appStore.boot(appStore.params as ApplicationParameters, false, { ...dms, translationLinks })
    const { displayLanguage, translation } = appStore.localizationStore
    expect([displayLanguage, translation['page.Login.signIn']]).toEqual([language, text])
  })

  it('keeps the menus of a viewer whose settings the service has lost, and stores nothing there', async () => {
    const { restart } = await startTestApplication(service.url)
    await signIn()
    await appStore.localizationStore.setDisplayLanguage('de')
    const viewer = [...service.state.users.values()].find(({ username }) => username === 'alex')
    viewer?.dynamicData.clear()
    await restart()
    expect(languages()).toEqual(['de', 'de', ''])
    await stores.loginStore.logoutUser(false)
    await signIn()
    expect(viewer?.dynamicData.size).toBe(0)
  })

  it('stores nothing either where an earlier release has kept only the age limit', async () => {
    const { restart } = await startTestApplication(service.url)
    await signIn()
    const viewer = [...service.state.users.values()].find(({ username }) => username === 'alex')
    viewer?.dynamicData.clear()
    await vordalGetLocalCache().removeItem('keptViewer')
    setCacheValue('keptAgeLimit', { userId: stores.userStore.userData?.id, age: '12' })
    await restart()
    expect(stores.parentalPinStore.ageThreshold).toBe(12)
    expect(viewer?.dynamicData.size).toBe(0)
  })

  it('stores the language chosen before the first sign-in at an operator without any settings', async () => {
    await startTestApplication(service.url)
    await appStore.localizationStore.setDisplayLanguage('de')
    const viewer = [...service.state.users.values()].find(({ username }) => username === 'robin')
    viewer?.dynamicData.clear()
    await signIn('robin')
    expect(viewer?.dynamicData.get(LanguageKeyEnum.display)).toBe('de')
  })

  it('stores no other language for a viewer whose own is missing in the list', async () => {
    const { restart } = await startTestApplication(service.url)
    await signIn()
    await appStore.localizationStore.setDisplayLanguage('de')
    const result = { objectType: 'RevudaLanguageListResponse', objects: [{ code: 'eng', isDefault: true }] }
    const mend = service.addFault({ action: 'language/list', status: 200, body: { result } })
    await restart()
    expect(languages()).toEqual(['en', 'en', ''])
    mend()
    await restart()
    expect(languages()).toEqual(['de', 'de', ''])
  })

  it('writes the display language once to a service that does not echo it', async () => {
    await startTestApplication(service.url)
    service.addFault({
      action: 'ottuser/updateDynamicData',
      status: 200,
      body: { result: { objectType: 'RevudaOTTUserDynamicData' } },
    })
    await signIn('robin')
    expect(service.requests.filter(({ action }) => action === 'ottuser/updateDynamicData')).toHaveLength(1)
  })
})

it('offers the languages that have a dictionary, in the order of the dictionaries', () => {
  const all = formattedLanguageList([{ code: 'eng' }, { code: 'ces' }, { code: 'slk' }], [{ code: 'cs', key: 'cze' }], {
    cz: 'ces',
  })
  const links = { dictionary_url_ces: 'a', dictionary_url: 'b', dictionary_url_eng: 'c' }
  expect(filterLanguageListByDmsTranslations(all, links)).toMatchObject([
    { code: 'cs', nativeName: 'čeština', playerMigrationKey: 'cze', migrationKey: 'cz' },
    { code: 'en', originCode: 'eng' },
  ])
})

it.each([
  ['en-US', 'English (US)', undefined],
  ['en-NZ', 'English', 'SPECIAL_VERSION'],
  ['DE', 'Deutsch', 'SPECIAL_VERSION'],
  ['en_US', undefined, 'UNRECOGNIZED_LANGUAGE'],
  ['constructor', undefined, 'UNRECOGNIZED_LANGUAGE'],
  ['off', undefined, 'OFF_LANGUAGE'],
])('names the track language %s %s', (code, nativeName, specialNativeLanguage) => {
  expect(languageNativeNameByCode(code)).toEqual({ code, nativeName, specialNativeLanguage })
})

it('exports a dictionary through the proxy, and downloads from web addresses only', async () => {
  const fetch = vi.fn(async (url: string, _init: RequestInit) =>
    Response.json(url.endsWith('export') ? { result: { url: 'https://files.example/de' } } : { key: 'Text' }),
  )
  vi.stubGlobal('fetch', fetch)
  const exported = exportProjectFromPOEditor({
    language: 'de',
    projectId: '7',
    poEditorToken: 'a&b',
    proxy: 'https://proxy.example',
    exportProjectPoeditorAPI: 'https://texts.example/export',
  })
  expect(await firstValue(exported)).toEqual({ key: 'Text' })
  expect(await firstValue(downloadTranslation('file:///etc/passwd'))).toEqual({})
  expect(fetch.mock.calls.map(([url, { body }]) => [url, body])).toEqual([
    ['https://proxy.example/https://texts.example/export', 'api_token=a%26b&id=7&language=de&type=key_value_json'],
    ['https://proxy.example/https://files.example/de', undefined],
  ])
})

it("types with the operator's keyboards: shift for one letter, variants after a rest, the next language", async () => {
  await startTestApplication(service.url)
  const { keyboardStore: keyboard } = appStore
  const firstKeys = () => keyboard.keyboard?.[0]?.slice(0, 3).map(({ value }) => value)
  await keyboard.init({ type: KeyboardType.search, value: 'x' })
  for (const key of ['image_delete', 'image_delete', 'image_shift']) keyboard.onEnter(key)
  expect(firstKeys()).toEqual(['A', 'B', 'C'])
  keyboard.onEnter('A')
  expect(keyboard.onEnter('image_space')).toBe('A ')

  vi.useFakeTimers()
  keyboard.changeLanguage()
  keyboard.setFocusKey(0, 0)
  vi.advanceTimersByTime(800)
  keyboard.setFocusKey(0, 1)
  expect(firstKeys()).toEqual(['a', 'ä', 'b'])
  keyboard.setFocusKey(1, 0)
  expect(firstKeys()).toEqual(['a', 'b', 'c'])
  keyboard.changeSpecial()
  expect(firstKeys()).toEqual(['!', '?', '&'])
})
