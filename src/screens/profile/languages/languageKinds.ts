/*
 * Supplies the texts, lists and row descriptions for the audio, subtitle and display languages.
 * Each entry of `LANGUAGE_ROWS` ties a language type to its caption and popup, and its `list` is a
 * key of the object that `getLanguagesLists` returns. The constant assertion keeps those keys
 * literal, so they can index that object with type checking.
 */
import { type Language, LanguageKeyEnum } from '@integration'
import { getLanguagesList, i18n } from '@/localization/i18n'
import type { TextKey } from '@/localization/TextKey'
import { PopupTypesEnum } from '../profileEnums'

/**
 * Holds text keys rather than texts, so a title is translated when it is asked for and follows a
 * change of language.
 */
const TITLES: Record<string, TextKey> = {
  [LanguageKeyEnum.audio]: 'page.Languages.title_audio_language',
  [LanguageKeyEnum.subtitle]: 'page.Languages.title_subtitle_language',
  [LanguageKeyEnum.display]: 'page.Languages.title_display_language',
}

export const getProfileSelectLanguagePopupTitle = (type: LanguageKeyEnum): string | undefined => {
  // Undefined for a type without an entry in `TITLES`, which the caller then gets instead of a
  // title.
  const key = TITLES[type]
  return key && i18n.t(key)
}

/** The entry without a name switches subtitles off. */
export const getLanguageName = (language: Language | undefined): string | undefined =>
  language && (language.nativeName || i18n.t('page.Languages.noSubtitles'))

/** Each list starts with the current choice. */
export const getLanguagesLists = () => ({
  audioLanguagesList: getLanguagesList(LanguageKeyEnum.audio),
  subtitleLanguagesList: getLanguagesList(LanguageKeyEnum.subtitle),
  displayLanguagesList: getLanguagesList(LanguageKeyEnum.display),
})

/** The rows of the language settings, from the top. */
export const LANGUAGE_ROWS = [
  {
    type: LanguageKeyEnum.audio,
    id: 'audio',
    list: 'audioLanguagesList',
    caption: 'page.Language.audio',
    popupType: PopupTypesEnum.LANGUAGE_AUDIO,
  },
  {
    type: LanguageKeyEnum.subtitle,
    id: 'subtitles',
    list: 'subtitleLanguagesList',
    caption: 'page.Language.subtitles',
    popupType: PopupTypesEnum.LANGUAGE_SUBTITLES,
  },
  {
    type: LanguageKeyEnum.display,
    id: 'display',
    list: 'displayLanguagesList',
    caption: 'page.Language.display',
    popupType: PopupTypesEnum.LANGUAGE_DISPLAY,
  },
] as const
