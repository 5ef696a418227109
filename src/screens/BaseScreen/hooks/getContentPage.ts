/*
 * Looks up the store of a page by its link, in a form that may come back empty and one that
 * throws.
 */
import type { PageStore } from '@integration'
import { QelRnError, QelRnErrorType } from '@/errors/QelRnError'
import { getPageStores } from '@/pages/getPageStores'

export const findContentPage = (link: string): PageStore | undefined => {
  const entry = getPageStores()?.get(link)
  // An entry of another type counts as not found, just like an unknown link.
  return entry?.type === 'container' ? entry.store : undefined
}

/** Throws when no page of rails has this link. */
export const getContentPage = (link: string): PageStore => {
  const page = findContentPage(link)
  if (!page) throw new QelRnError(QelRnErrorType.ErrorPageStoreNotFound, `No page store found, link - ${link}`)
  return page
}
