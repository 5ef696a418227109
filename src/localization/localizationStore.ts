import { observableRef, runInAction } from 'mobx'

export const LanguageKeyEnum = {
  display: 'display_language',
  audio: 'audio_language',
  subtitle: 'subtitle_language',
} as const

export type LanguageKey = (typeof LanguageKeyEnum)[keyof typeof LanguageKeyEnum]

export interface LanguageRecord {
  id: number
  name: string
  code: string
  direction: string
  isDefault: boolean
  nativeName: string
  settingsNativeName: string
  originCode: string
  latinCode: string
}

/** What this folder asks of the integration layer's localization store. */
export interface LocalizationStore {
  /** From dotted key to text. */
  readonly translation: Readonly<Record<string, string>>
  languageListForKey(kind: LanguageKey): LanguageRecord[]
  activeLanguageByKey(kind: LanguageKey): LanguageRecord | undefined
  setDisplayLanguage(code: string): Promise<unknown>
  setAudioLanguage(code: string): Promise<unknown>
  setSubTitleLanguage(code: string): Promise<unknown>
}

/** The integration layer's application store, as far as texts are concerned. */
export interface LocalizedStore {
  readonly localizationStore: LocalizationStore
  readonly staticAssetsUrl?: string | undefined
}

const noTexts: LocalizedStore = {
  localizationStore: {
    translation: {},
    languageListForKey: () => [],
    activeLanguageByKey: () => undefined,
    setDisplayLanguage: async () => {},
    setAudioLanguage: async () => {},
    setSubTitleLanguage: async () => {},
  },
}

class Localized {
  @observableRef accessor store = noTexts
}

const localized = new Localized()

/** Before the integration layer has started there are no texts, and views show their own fallbacks. */
export const setLocalizedStore = (store: LocalizedStore): void =>
  runInAction(() => {
    localized.store = store
  })

export const getLocalizedStore = (): LocalizedStore => localized.store
export const getLocalizationStore = (): LocalizationStore => localized.store.localizationStore
