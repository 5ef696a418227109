import { action, observable, observableRef, runInAction } from 'mobx'
import { changeSetting } from '../../account/user/changeSetting'
import { updateDynamicData } from '../../account/user/updateDynamicData'
import { clearLinearCache } from '../../catalogue/caches/linearCache'
import { stores } from '../../container'
import {
  KEPT_MS,
  LANGUAGES_KEY,
  LOGIN_LANGUAGE_KEY,
  REQUEST_LANGUAGE_KEY,
  TRANSLATION_KEY,
} from '../../foundation/cache/cacheKeys'
import { getCacheJson, getCacheValue, setCacheValue } from '../../foundation/cache/localCache'
import { firstValue } from '../../foundation/client/firstValue'
import { QeLConfig, qelUpdateConfig } from '../../foundation/client/QeLConfig'
import { codeOf } from '../../foundation/errors/codeOf'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { isAnswer } from '../../foundation/errors/isAnswer'
import { QelError } from '../../foundation/errors/QelError'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { insist } from '../../foundation/loads/insist'
import { maskSecrets } from '../../foundation/privacy/mask'
import { toast } from '../../foundation/toasts/toast'
import { LatestCall } from '../../foundation/utils/LatestCall'
import { alpha3LanguageHashMap } from './alpha3LanguageHashMap'
import { downloadTranslation, exportProjectFromPOEditor, type Translation } from './downloadTranslation'
import {
  filterLanguageListByDmsTranslations,
  formattedLanguageList,
  type Language,
  LanguageKeyEnum,
  SUBTITLES_OFF,
} from './Language'
import { getLanguageList } from './languageList'

const OFFLINE_COPY_DELAY_MS = 60_000
const UNABLE_TO_SWITCH_LANGUAGE = 'UNABLE_TO_SWITCH_LANGUAGE'

const isEmpty = (table: Translation) => Object.keys(table).length === 0

/** Stores one language preference on the service. */
export const languagePlayerSet = (preference: { key: LanguageKeyEnum; value: string }) =>
  firstValue(updateDynamicData(preference))

/** The viewer's three languages, those on offer, and the texts of the interface. Codes have two letters. */
export class LocalizationStore {
  static moduleName = 'LocalizationStore'
  /** The display language chosen before signing in. */
  static anonymousLanguage: string | undefined

  defaultLanguage: string | undefined = ''
  @observableRef accessor languagesList: Language[] = []
  @observable accessor displayLanguage = ''
  @observable accessor audioLanguage: string | undefined
  /** "" is off. */
  @observable accessor subTitleLanguage: string | undefined
  @observable accessor latinLanguage: string | undefined
  @observableRef accessor translation: Translation = {}
  offlineCheckTimeout?: ReturnType<typeof setTimeout>

  readonly #displayChanges = new LatestCall()
  #isListPreloaded = false

  async init() {
    await this.chooseLanguages()
    await this.loadTexts()
  }

  /** The first half of `init`: from then on the service answers in the viewer's language. */
  async chooseLanguages() {
    if (!stores.loginStore.isAnonymous) LocalizationStore.anonymousLanguage = ''
    if (!this.#isListPreloaded) await this.getLanguageList()
    this.#isListPreloaded = false
    await this.setupLanguages()
    if (this.displayLanguage) this.setRequestLanguage(this.displayLanguage)
  }

  /** The second half of `init`. */
  async loadTexts() {
    await stores.missingLoads.keep('texts', () => this.loadDictionary())
    if (!featureEnabler.variation('DOWNLOAD_TRANSLATION_FILE')) return
    // A start has better things to do. Any later boot may have changed the language.
    if (this.offlineCheckTimeout) await this.checkOfflineTranslation()
    else this.offlineCheckTimeout = setTimeout(() => this.checkOfflineTranslation(), OFFLINE_COPY_DELAY_MS)
  }

  /** Loads the languages on offer while the boot waits for something else. The next `init` takes them over. */
  async preloadLanguageList() {
    await this.getLanguageList()
    this.#isListPreloaded = true
  }

  /** The channels load before the viewer's language is known: ask for them in the language of the last run. */
  async restoreRequestLanguage() {
    if (QeLConfig('language')) return
    qelUpdateConfig({ language: (await getCacheValue<string>(REQUEST_LANGUAGE_KEY, '')) ?? undefined })
  }

  /** Keeps a copy of the texts for a start without the service. */
  async checkOfflineTranslation() {
    const copy = JSON.stringify(this.translation)
    if (isEmpty(this.translation) || copy === (await getCacheValue<string>(TRANSLATION_KEY, ''))) return
    setCacheValue(TRANSLATION_KEY, copy, KEPT_MS)
  }

  async initOffline() {
    this.saveTranslation((await getCacheJson<Translation>(TRANSLATION_KEY, {})) ?? undefined)
  }

  /** The copy, and the language that it is in. */
  async restoreTexts() {
    await this.initOffline()
    const lastLanguage = await getCacheValue<string>(REQUEST_LANGUAGE_KEY, '')
    if (isEmpty(this.translation) || !lastLanguage) return
    runInAction(() => {
      this.displayLanguage = alpha3LanguageHashMap[lastLanguage]?.alpha2 ?? ''
    })
  }

  /** Boots again, so that the whole tree is rebuilt in the new language. */
  @errorHandling({ isToldByScreen: true })
  @toast('setDisplayLanguage')
  async setDisplayLanguage(code: string): Promise<void> {
    await this.setLanguage(LanguageKeyEnum.display, code)
    if (this.displayLanguage === code) await stores.appStore.rebootApp(true)
  }

  @errorHandling({ isToldByScreen: true })
  @toast('setAudioLanguage')
  async setAudioLanguage(code: string) {
    await this.setLanguage(LanguageKeyEnum.audio, code)
  }

  @errorHandling({ isToldByScreen: true })
  @toast('setSubTitleLanguage')
  async setSubTitleLanguage(code: string) {
    await this.setLanguage(LanguageKeyEnum.subtitle, code)
  }

  @action saveTranslation(table?: Translation) {
    if (table) this.translation = table
  }

  /** An anonymous viewer has only a display language: sound follows it, and subtitles are off. */
  async setLanguage(key: LanguageKeyEnum, code: string) {
    let table: Translation | undefined
    if (key === LanguageKeyEnum.display) {
      const isLatest = this.#displayChanges.begin()
      table = (await this.fetchCurrentTranslation(code)).translation
      if (!isLatest()) return
      if (isEmpty(table)) throw new QelError(UNABLE_TO_SWITCH_LANGUAGE)
    }
    if (!stores.loginStore.isAnonymous) await this.storePreference(key, code)
    else if (table) {
      LocalizationStore.anonymousLanguage = code
      setCacheValue(LOGIN_LANGUAGE_KEY, code)
    }
    if (!table) return this.followPreferences(this.displayLanguage)
    this.saveTranslation(table)
    await this.setupLanguages()
    this.setRequestLanguage(this.displayLanguage)
  }

  getLanguage(code: string | null | undefined, fallback = '') {
    return code && this.checkLanguageCode(code) ? code : fallback
  }

  /** The viewer's stored preference, if the operator still offers it. */
  getLanguageByKey(key: LanguageKeyEnum, fallback = '') {
    const stored = stores.userStore.getFromDynamicData(key)
    return key === LanguageKeyEnum.subtitle && stored === '' ? '' : this.getLanguage(stored, fallback)
  }

  async setupLanguages() {
    const chosen = await getCacheValue<string>(LOGIN_LANGUAGE_KEY, '')
    const loginLanguage = this.getLanguage(chosen, this.defaultLanguage)
    if (stores.loginStore.isAnonymous) {
      LocalizationStore.anonymousLanguage ||= loginLanguage
      this.activate(LocalizationStore.anonymousLanguage, LocalizationStore.anonymousLanguage, '')
      return
    }
    const display = this.getLanguageByKey(LanguageKeyEnum.display, loginLanguage)
    const { userStore } = stores
    const hasNone = userStore.getFromDynamicData(LanguageKeyEnum.display) === undefined
    // Without settings of its own the record may have lost the viewer's language. Only their own choice takes its place.
    const hasSettings = !userStore.hasKeptSettings && Object.keys(userStore.userData?.dynamicData ?? {}).length > 0
    if (display && hasNone && (hasSettings || display === chosen))
      // If this fails, the next start tries again.
      await this.storePreference(LanguageKeyEnum.display, display).catch(error => console.warn(maskSecrets(error)))
    this.followPreferences(display)
  }

  /** Takes over all three at once, without loading a dictionary. */
  @action async updateLanguages(display = '', audio = '', subtitle = '') {
    this.displayLanguage = display
    this.audioLanguage = audio
    this.subTitleLanguage = subtitle
    await Promise.all([
      languagePlayerSet({ key: LanguageKeyEnum.display, value: display }),
      languagePlayerSet({ key: LanguageKeyEnum.audio, value: audio }),
      languagePlayerSet({ key: LanguageKeyEnum.subtitle, value: subtitle }),
    ])
    this.setRequestLanguage(display)
  }

  getActiveCodeByLanguageKey(key: LanguageKeyEnum) {
    if (key === LanguageKeyEnum.display) return this.displayLanguage
    if (key === LanguageKeyEnum.subtitle) return this.subTitleLanguage
    if (key === LanguageKeyEnum.audio) return this.audioLanguage
    throw new Error(`${key} is not LanguageKeyEnum`)
  }

  languageNameByCode(code: string) {
    return this.find(code)?.name ?? ''
  }

  languageNativeNameByCode(code: string) {
    const language = this.find(code)
    return language?.settingsNativeName || language?.nativeName || ''
  }

  /** For a picker: the active language first. */
  languageListForKey(key: LanguageKeyEnum): Language[] {
    const active = this.getActiveCodeByLanguageKey(key)
    const all = key === LanguageKeyEnum.subtitle ? [...this.languagesList, SUBTITLES_OFF] : this.languagesList
    const isActive = ({ code }: Language) => code !== undefined && code === active
    return [...all.filter(isActive), ...all.filter(language => !isActive(language))]
  }

  activeLanguageByKey(key: LanguageKeyEnum) {
    const active = this.getActiveCodeByLanguageKey(key)
    return active === undefined ? undefined : this.languageListForKey(key).find(({ code }) => code === active)
  }

  getOriginCode(code: string) {
    return this.find(code)?.originCode
  }

  checkLanguageCode(code: string) {
    return this.find(code) !== undefined
  }

  /** True when the viewer's stored display language is not the one in use. */
  checkLoginLanguage() {
    return this.displayLanguage !== stores.userStore.getFromDynamicData(LanguageKeyEnum.display) || undefined
  }

  /** The table is empty when the download failed. */
  async fetchCurrentTranslation(code: string): Promise<{ language: string; translation: Translation }> {
    const { poEditorToken, projectId, exportProjectPoeditorAPI, proxy } = stores.appParamsStore.params.poEditor ?? {}
    if (poEditorToken && projectId && exportProjectPoeditorAPI) {
      console.log(`Get translation from POEditor, project id: ${projectId}`)
      const parameters = { language: code, projectId, proxy, poEditorToken, exportProjectPoeditorAPI }
      return { language: code, translation: (await firstValue(exportProjectFromPOEditor(parameters))) ?? {} }
    }
    const links = stores.dmsStore.dms?.translationLinks
    const url = links?.[`dictionary_url_${this.getOriginCode(code)}`]
    if (url) return { language: code, translation: (await firstValue(downloadTranslation(url, proxy))) ?? {} }

    console.warn('unable to switch language', 'language url is not defined')
    if (links && isEmpty(this.translation)) await this.loadDefaultDictionary()
    throw new QelError(UNABLE_TO_SWITCH_LANGUAGE)
  }

  async getLanguageList() {
    const { translationLinks } = stores.dmsStore.dms ?? {}
    if (!translationLinks) return
    const languages = await this.loadLanguages()
    runInAction(() => {
      this.languagesList = filterLanguageListByDmsTranslations(languages, translationLinks)
    })
    // Without a dictionary for the operator's default language the texts come from the default dictionary.
    const substitute = translationLinks.dictionary_url ? undefined : this.languagesList.find(({ code }) => code)
    this.defaultLanguage = (this.languagesList.find(({ isDefault }) => isDefault) ?? substitute)?.code
  }

  /** Those of the last start will do while that part of the service gives no answer. */
  private async loadLanguages(): Promise<Language[]> {
    const { playerLanguageCodes, appLanguageCodes } = stores.dmsStore.dms ?? {}
    try {
      const languages = formattedLanguageList((await getLanguageList()) ?? [], playerLanguageCodes, appLanguageCodes)
      if (languages.length > 0) setCacheValue(LANGUAGES_KEY, languages, KEPT_MS)
      return languages
    } catch (error) {
      const kept = await getCacheValue<Language[]>(LANGUAGES_KEY, [{ name: '', originCode: '' }])
      if (isAnswer(codeOf(error)) || !kept?.length) throw error
      return kept
    }
  }

  private find(code: string) {
    return this.languagesList.find(language => language.code === code)
  }

  /** Another device may have changed the display language. Here it stays until its texts are loaded. */
  private followPreferences(display: string) {
    const audio = this.getLanguageByKey(LanguageKeyEnum.audio, display)
    this.activate(display, audio, this.getLanguageByKey(LanguageKeyEnum.subtitle))
  }

  @action private activate(display: string, audio: string, subtitle: string) {
    this.displayLanguage = display
    this.audioLanguage = audio
    this.subTitleLanguage = subtitle
    this.latinLanguage = this.find(display)?.latinCode
  }

  private storePreference(key: LanguageKeyEnum, value: string) {
    return changeSetting(key, () => languagePlayerSet({ key, value }))
  }

  /** Channels are loaded once and carry their names in the language of that request. */
  private setRequestLanguage(code: string) {
    const language = this.getOriginCode(code)
    if (language === QeLConfig('language')) return
    qelUpdateConfig({ language })
    setCacheValue(REQUEST_LANGUAGE_KEY, language)
    clearLinearCache()
    stores.linearRepository.resetStore()
  }

  /** Fails while the viewer has to do with other texts than those of their language. */
  private async loadDictionary() {
    const { displayLanguage } = this
    const download = async () => {
      const { translation } = await this.fetchCurrentTranslation(displayLanguage)
      if (isEmpty(translation)) throw new QelError('The dictionary could not be loaded')
      return translation
    }
    try {
      const translation = displayLanguage ? await insist(download) : undefined
      if (displayLanguage !== this.displayLanguage) return
      if (translation) this.saveTranslation(translation)
      else await this.loadFallbackTranslation()
    } catch (error) {
      await this.loadFallbackTranslation()
      throw error
    }
  }

  private async loadDefaultDictionary() {
    const url = stores.dmsStore.dms?.translationLinks.dictionary_url
    this.saveTranslation(await firstValue(downloadTranslation(url, stores.appParamsStore.params.poEditor?.proxy)))
  }

  /** Texts in another language beat no texts: the current table, else the offline copy, else the default dictionary. */
  private async loadFallbackTranslation() {
    if (isEmpty(this.translation)) await this.initOffline()
    if (isEmpty(this.translation) && stores.dmsStore.dms?.translationLinks.dictionary_url)
      await this.loadDefaultDictionary()
  }
}
