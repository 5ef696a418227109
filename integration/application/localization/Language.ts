import type { RevudaLanguage } from '../../../service-client'
import { alpha3LanguageHashMap } from './alpha3LanguageHashMap'

export { LanguageKeyEnum } from '../../foundation/constants/household'

/** A language that the operator offers. */
export interface Language {
  id: number
  /** The service's name, which also names the language's keyboard file. */
  name: string
  isDefault: boolean
  direction: string
  /** Two letters. Absent, like the native names, for a service code that no table knows. */
  code?: string
  nativeName?: string
  settingsNativeName?: string
  latinCode?: string
  /** The service's own code. */
  originCode: string
  /** What the earlier set-top-box software called the language: of tracks, and of the interface. */
  playerMigrationKey?: string
  migrationKey?: string
}

export const SUBTITLES_OFF: Language = {
  id: 0,
  name: '',
  code: '',
  direction: 'none',
  isDefault: false,
  nativeName: '',
  settingsNativeName: '',
  originCode: '',
  latinCode: '',
}

export const formattedLanguageList = (
  languages: readonly Pick<RevudaLanguage, 'id' | 'name' | 'isDefault' | 'direction' | 'code'>[],
  playerLanguageCodes: readonly { code: string; key: string }[] = [],
  appLanguageCodes: Record<string, string> = {},
): Language[] =>
  languages.map(({ id = 0, name = '', isDefault = false, direction = '', code: originCode = '' }) => {
    const { alpha2: code, nativeName, settingsNativeName, latinCode } = alpha3LanguageHashMap[originCode] ?? {}
    return {
      id,
      name,
      isDefault,
      direction,
      code,
      nativeName,
      settingsNativeName,
      latinCode,
      originCode,
      playerMigrationKey: playerLanguageCodes.find(entry => entry.code === code)?.key,
      migrationKey: Object.keys(appLanguageCodes).find(key => appLanguageCodes[key] === originCode),
    }
  })

/** The languages that have a dictionary, in the order of the dictionaries' keys ("dictionary_url_" + service code). */
export const filterLanguageListByDmsTranslations = (
  languages: readonly Language[],
  translationLinks: Record<string, string>,
): Language[] => {
  const byOriginCode = new Map(languages.filter(({ originCode }) => originCode).map(entry => [entry.originCode, entry]))
  return Object.keys(translationLinks).flatMap(key => byOriginCode.get(key.slice(key.lastIndexOf('_') + 1)) ?? [])
}
