import { languageNativeNameByCode, SPECIAL_NATIVE_LANGUAGE } from '@integration'
import { i18n } from '@/localization/i18n'
import type { AudioTrack, TextTrack } from './Track'

const getLabel = ({ language, label }: AudioTrack | TextTrack): string | undefined => {
  if (language === 'none') return i18n.t('player.settings.none')
  const { code, nativeName, specialNativeLanguage } = languageNativeNameByCode(language || 'und')
  switch (specialNativeLanguage) {
    case SPECIAL_NATIVE_LANGUAGE.MULTIPLE_LANGUAGES:
      return i18n.t('player.settings.multiple_languages')
    case SPECIAL_NATIVE_LANGUAGE.UNDETERMINED_LANGUAGE:
      return i18n.t('player.settings.undetermined_language')
    case SPECIAL_NATIVE_LANGUAGE.NOT_APPLICABLE:
      return i18n.t('player.settings.not_applicable')
    case SPECIAL_NATIVE_LANGUAGE.UNRECOGNIZED_LANGUAGE:
      return i18n.t('player.settings.unrecognized_language', { code })
    case SPECIAL_NATIVE_LANGUAGE.SPECIAL_VERSION: {
      const name = nativeName || 'translatedNativeNameErr'
      return `${i18n.fromData(name) ?? name} (${i18n.fromData(code) ?? code})`
    }
    case SPECIAL_NATIVE_LANGUAGE.OFF_LANGUAGE:
      return label
    default:
      return nativeName || i18n.t('player.settings.nativeNameMissing')
  }
}

/** Writes the display name onto each track, and returns the same tracks. */
export const getTranslatedTracks = <T extends AudioTrack | TextTrack>(tracks: readonly T[]): T[] =>
  tracks.map(track => Object.assign(track, { label: getLabel(track) ?? track.label }))
