import { LanguageMapping } from './LanguageMapping'

export enum SPECIAL_NATIVE_LANGUAGE {
  MULTIPLE_LANGUAGES = 'MULTIPLE_LANGUAGES',
  UNDETERMINED_LANGUAGE = 'UNDETERMINED_LANGUAGE',
  NOT_APPLICABLE = 'NOT_APPLICABLE',
  UNRECOGNIZED_LANGUAGE = 'UNRECOGNIZED_LANGUAGE',
  /** A variant of a known language, such as "en-NZ". */
  SPECIAL_VERSION = 'SPECIAL_VERSION',
  OFF_LANGUAGE = 'OFF_LANGUAGE',
}

export interface LanguageDescription {
  code: string
  nativeName?: string
  specialNativeLanguage?: SPECIAL_NATIVE_LANGUAGE
}

const SPECIAL_CODES = new Map([
  ['mul', SPECIAL_NATIVE_LANGUAGE.MULTIPLE_LANGUAGES],
  ['und', SPECIAL_NATIVE_LANGUAGE.UNDETERMINED_LANGUAGE],
  ['zxx', SPECIAL_NATIVE_LANGUAGE.NOT_APPLICABLE],
  ['off', SPECIAL_NATIVE_LANGUAGE.OFF_LANGUAGE],
])

const findName = (code: string) => LanguageMapping[code]?.settingsNativeName ?? LanguageMapping[code]?.nativeName

/** Describes the language code of a track. */
export const languageNativeNameByCode = (code: string): LanguageDescription => {
  const special = SPECIAL_CODES.get(code)
  if (special) return { code, specialNativeLanguage: special }
  const exactName = findName(code)
  if (exactName) return { code, nativeName: exactName }
  const baseName = findName(code.replace(/-.*/, '').toLowerCase())
  return baseName
    ? { code, nativeName: baseName, specialNativeLanguage: SPECIAL_NATIVE_LANGUAGE.SPECIAL_VERSION }
    : { code, specialNativeLanguage: SPECIAL_NATIVE_LANGUAGE.UNRECOGNIZED_LANGUAGE }
}
