import { LanguageKeyEnum } from '@integration'
import { setAudioLanguage, setDisplayLanguage, setSubtitleLanguage } from './i18n'

/** Resolves when the change is complete, which for the display language includes a new boot. */
export const changeLanguageByTypeAndCode = (type: LanguageKeyEnum, code: string): Promise<void> => {
  if (type === LanguageKeyEnum.audio) return setAudioLanguage(code)
  return type === LanguageKeyEnum.subtitle ? setSubtitleLanguage(code) : setDisplayLanguage(code)
}
