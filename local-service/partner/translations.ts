import { wireObject } from '../server/wireObject'

export interface Translation {
  language?: string
  value?: string
}

/** The text in a language, or else the first. */
export const textIn = (translations: readonly Translation[] | undefined, language?: string) =>
  (translations?.find(text => text.language === language) ?? translations?.[0])?.value ?? ''

/** The two name fields of a reply. */
export const toNames = (translations: readonly Translation[] | undefined, language?: string) => ({
  name: textIn(translations, language),
  multilingualName: translations?.map(({ language, value }) =>
    wireObject('RevudaTranslationToken', { language, value }),
  ),
})
