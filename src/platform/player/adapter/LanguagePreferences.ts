import type { TrackSelection } from '../commands'
import { toLanguageCode } from './languageCodes'
import type { TrackChoice } from './TrackList'

const toCodes = (...languages: (string | undefined)[]): string[] => [
  ...new Set(languages.filter(Boolean).map(toLanguageCode)),
]

/**
 * The languages that a load starts with: the viewer's last choice, else those of the settings.
 * A paused channel resumes as a new load, and must keep its sound and subtitles.
 */
export class LanguagePreferences {
  audioLanguages: string[] = []
  textLanguages: string[] = []

  private settings: TrackSelection = {}

  constructor(settings: TrackSelection = {}) {
    this.follow(settings)
  }

  /** A language that has changed in the settings is the viewer's last choice. */
  follow(settings: TrackSelection): void {
    const { audioLanguage, textLanguage } = settings
    if (audioLanguage !== this.settings.audioLanguage) this.audioLanguages = toCodes(audioLanguage)
    if (textLanguage !== this.settings.textLanguage) this.textLanguages = toCodes(textLanguage)
    this.settings = settings
  }

  remember({ kind, language }: TrackChoice): void {
    if (kind === 'audio') this.audioLanguages = toCodes(language, this.settings.audioLanguage)
    if (kind === 'text') this.textLanguages = language ? toCodes(language, this.settings.textLanguage) : []
  }
}
