/*
 * Opens addresses in a new tab, detached from this page.
 */
import type { LinkOpener } from './LinkOpener'

export const links: LinkOpener = {
  canOpen: async url => /^https?:/i.test(url),
  open: async url => {
    window.open(url, '_blank', 'noopener')
  },
}
