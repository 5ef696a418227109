import { getOrAdd } from '../getOrAdd'

/** Remembers each answer: the catalogue repeats its texts, and a search asks for all of them. */
const remember = (fold: (text: string) => string) => {
  const folded = new Map<string, string>()
  return (text: string) => getOrAdd(folded, text, () => fold(text))
}

export const toLower = (text: string) => text.toLowerCase()

/** The words without case, accents and punctuation, each with a blank before it. */
export const toWords = (text: string) =>
  ` ${text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()}`

/** For texts of the catalogue only, as they are kept for good. */
export const catalogueText = { toLower: remember(toLower), toWords: remember(toWords) }
