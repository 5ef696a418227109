import { appStore, type Language, type LanguageKeyEnum } from '@integration'
import { I18nManager } from 'react-native'
import { ownTexts } from './ownTexts'
import type { TextKey } from './TextKey'

export type TranslationParams = Readonly<Record<string, string | number | null | undefined>>

export const isRTL: boolean = I18nManager.getConstants().isRTL

export const getTranslations = (): Readonly<Record<string, string>> => appStore.localizationStore.translation

/** The locale of the display language, for dates and numbers. */
export const getDisplayLocale = (): string => appStore.localizationStore.displayLanguage || 'en'

const getOwnText = (key: string): string | undefined => {
  const [english, german] = (ownTexts as Partial<Record<string, [string, string]>>)[key] ?? []
  return getDisplayLocale() === 'de' ? german : english
}

/** "1 minutes" would be wrong: a text with a number may have a second one for exactly one, under its key with ".one". */
const findText = (key: string, params: TranslationParams): string | undefined => {
  const texts = getTranslations()
  const textForOne = Object.values(params).includes(1) && texts[`${key}.one`]
  // An operator may have the key, but no translation yet.
  return textForOne || texts[key] || (getOwnText(key) ?? texts[key])
}

const translate = (key: string, params: TranslationParams = {}): string | undefined => {
  let text = findText(key, params)
  if (!text) return text
  for (const [name, value] of Object.entries(params)) text = text.replaceAll(`{${name}}`, () => String(value ?? ''))
  return text
}

export const i18n = {
  /** The text of a key with placeholders such as {count} filled in; undefined if neither the operator nor `ownTexts` has it. */
  t: (key: TextKey, params?: TranslationParams): string | undefined => translate(key, params),
  /** The same for a key that is made from the service's data, such as an error code, and so can't be type-checked. */
  fromData: translate,
}

/** Ends with a slash: relative paths are appended to it. */
export const getStaticAssetsUrl = (): string | undefined => appStore.staticAssetsUrl

export const getLanguagesList = (kind: LanguageKeyEnum): Language[] =>
  appStore.localizationStore.languageListForKey(kind)

export const getCurrentLanguages = (kind: LanguageKeyEnum): Language | undefined =>
  appStore.localizationStore.activeLanguageByKey(kind)

export const setDisplayLanguage = (code: string) => appStore.localizationStore.setDisplayLanguage(code)
export const setAudioLanguage = (code: string) => appStore.localizationStore.setAudioLanguage(code)
export const setSubtitleLanguage = (code: string) => appStore.localizationStore.setSubTitleLanguage(code)
