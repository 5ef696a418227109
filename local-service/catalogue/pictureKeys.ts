import { getOrAdd } from '../getOrAdd'
import { hash } from './random'

const slugs = new Map<string, string>()

/** Letters and digits of a title for addresses and ids; titles in other scripts get a number instead. */
export const slug = (title: string): string => getOrAdd(slugs, title, () => makeSlug(title))

const makeSlug = (title: string) => {
  const plain = title
    .normalize('NFD')
    .replace(/\p{Mark}/gu, '')
    .toLowerCase()
    .replace(/[’'“”"]/g, '')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-+|-+$/g, '')
    .slice(0, 48)
  return /[a-z]/.test(plain) ? plain : hash(title).toString(36)
}

export type SubjectKind = 'film' | 'series' | 'show' | 'channel' | 'person' | 'package' | 'logo'

/** The part of a picture's address that names what it shows. */
export const pictureKey = (kind: SubjectKind, title: string) => `${kind}-${slug(title)}`

/** Another picture of the same subject, for an episode or a single evening. */
export const variantKey = (key: string, variant: number | string) => `${key}~${variant}`
