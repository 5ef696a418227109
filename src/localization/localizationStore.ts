import { laterStore } from '../../integration'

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
interface LocalizedStore {
  localizationStore: LocalizationStore
  staticAssetsUrl: string
}

/** While the application store isn't there, views show their own fallbacks. */
const noTexts: LocalizationStore = {
  translation: {},
  languageListForKey: () => [],
  activeLanguageByKey: () => undefined,
  setDisplayLanguage: async () => {},
  setAudioLanguage: async () => {},
  setSubTitleLanguage: async () => {},
}

export const getLocalizedStore = (): Partial<LocalizedStore> => (laterStore('appStore') as object | undefined) ?? {}

export const getLocalizationStore = (): LocalizationStore => getLocalizedStore().localizationStore ?? noTexts
