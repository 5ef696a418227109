const MAX_LANGUAGES = 4

/** The viewer's language first, and then only the first few. Without a preference, all as they are. */
export const orderLanguages = (languages: readonly string[], preferred: string | undefined): readonly string[] =>
  preferred
    ? [...languages.filter(name => name === preferred), ...languages.filter(name => name !== preferred)].slice(
        0,
        MAX_LANGUAGES,
      )
    : languages
