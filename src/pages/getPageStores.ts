import { appStore, type GuidePage, PageStore, UIDAPresentationTypeEnum } from '@integration'
import { runState } from '@/stores/runState'

export type PageEntry =
  { type: 'container' | 'settings' | 'npvr'; store: PageStore } | { type: 'epg'; store: GuidePage }

/** Entries are never removed: a screen that is still open finds its page after the tree has changed. */
const pageStores = new Map<string, PageEntry>()

/** The link of the settings page, once the map has been built. */
export let profilePageLink: string | undefined

/** Enters the pages of the current tree into the map, by link. Returns nothing while there are no pages. */
export const getPageStores = (): ReadonlyMap<string, PageEntry> | undefined => {
  const pages = appStore.rootStore?.pages
  if (!pages?.length) return undefined

  for (const page of pages) {
    const link = page.referenceId
    if (!(page instanceof PageStore)) {
      pageStores.set(link, { type: 'epg', store: page })
    } else if (page.subtype === UIDAPresentationTypeEnum.container) {
      pageStores.set(link, { type: 'container', store: page })
      runState.homePageLink ||= link
    } else if (page.subtype === UIDAPresentationTypeEnum.settings) {
      pageStores.set(link, { type: 'settings', store: page })
      profilePageLink = link
    } else if (page.subtype === UIDAPresentationTypeEnum.npvr) {
      pageStores.set(link, { type: 'npvr', store: page })
    }
  }
  return pageStores
}
