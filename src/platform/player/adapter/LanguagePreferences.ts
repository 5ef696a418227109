import type { SetupOptions } from '../commands'
import { toLanguageCode } from './languageCodes'
import type { TrackChoice } from './TrackList'

const toCodes = (...languages: (string | undefined)[]): string[] => [
  ...new Set(languages.filter(Boolean).map(toLanguageCode)),
]

/**
 * The languages that a load starts with: the viewer's last choice, else those of the set-up.
 * A paused channel resumes as a new load, and must keep its sound and subtitles.
 */
export class LanguagePreferences {
  audioLanguages: string[]
  textLanguages: string[]

  constructor(private readonly initial: NonNullable<SetupOptions['trackSelection']> = {}) {
    this.audioLanguages = toCodes(initial.audioLanguage)
    this.textLanguages = toCodes(initial.textLanguage)
  }

  remember({ kind, language }: TrackChoice): void {
    if (kind === 'audio') this.audioLanguages = toCodes(language, this.initial.audioLanguage)
    if (kind === 'text') this.textLanguages = language ? toCodes(language, this.initial.textLanguage) : []
  }
}
