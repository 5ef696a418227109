import { getOrAdd } from '../getOrAdd'

/** The catalogue repeats its texts, and every search folds all of them. */
const memoize = (fold: (text: string) => string) => {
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

/** Memoised without a limit, so for the catalogue's texts only. */
export const catalogueText = { toLower: memoize(toLower), toWords: memoize(toWords) }
