import { type Language, LanguageKeyEnum } from '../../../../integration'
import { FocusableLanguageButtonsIds } from '../../../focus/knownFocusables'
import { i18n } from '../../../localization/i18n'
import type { TextKey } from '../../../localization/TextKey'
import { PopupTypesEnum } from '../profileEnums'

const TITLES: Record<string, TextKey> = {
  [LanguageKeyEnum.audio]: 'page.Languages.title_audio_language',
  [LanguageKeyEnum.subtitle]: 'page.Languages.title_subtitle_language',
  [LanguageKeyEnum.display]: 'page.Languages.title_display_language',
}

export const getProfileSelectLanguagePopupTitle = (type: LanguageKeyEnum): string | undefined => {
  const key = TITLES[type]
  return key && i18n.t(key)
}

/** The entry without a name switches subtitles off. */
export const getLanguageName = (language: Language | undefined): string | undefined =>
  language && (language.nativeName || i18n.t('page.Languages.noSubtitles'))

/** The rows of the language settings, from the top. */
export const LANGUAGE_ROWS = [
  {
    type: LanguageKeyEnum.audio,
    id: FocusableLanguageButtonsIds.audio,
    caption: 'page.Language.audio',
    popupType: PopupTypesEnum.LANGUAGE_AUDIO,
  },
  {
    type: LanguageKeyEnum.subtitle,
    id: FocusableLanguageButtonsIds.subtitles,
    caption: 'page.Language.subtitles',
    popupType: PopupTypesEnum.LANGUAGE_SUBTITLES,
  },
  {
    type: LanguageKeyEnum.display,
    id: FocusableLanguageButtonsIds.display,
    caption: 'page.Language.display',
    popupType: PopupTypesEnum.LANGUAGE_DISPLAY,
  },
] as const
