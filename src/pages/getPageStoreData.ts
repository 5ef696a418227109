/*
 * Turns a link into its page entry, throwing the same error for an unknown link and for an empty
 * tree.
 */
import { QelRnError, QelRnErrorType } from '@/errors/QelRnError'
import { getPageStores, type PageEntry } from './getPageStores'

/** Throws when no page has this link. */
export const getPageStoreData = (link: string): PageEntry => {
  const entry = getPageStores()?.get(link)
  if (!entry) throw new QelRnError(QelRnErrorType.ErrorPageStoreNotFound, `No page store found, link - ${link}`)
  return entry
}
