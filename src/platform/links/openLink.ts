import { logger } from '@/logging/logger'
import { isAllowedLink } from './isAllowedLink'
import type { LinkOpener } from './LinkOpener'
import { links } from './links'

const logRefusal = (message: string) => logger.log(message, { category: 'LINKS' })

export const createOpenLink =
  ({ canOpen, open, openInApp }: LinkOpener) =>
  async (url: string | null | undefined, onFail?: () => void): Promise<void> => {
    const address = url?.trim()
    if (!address) {
      onFail?.()
      logRefusal('Unable to open empty Link')
      return
    }
    try {
      if (!isAllowedLink(address) || !(await canOpen(address))) {
        onFail?.()
        logRefusal(`Unable to open Link: ${address}`)
        return
      }
      await (openInApp && /^https?:\/\//i.test(address) ? openInApp : open)(address)
    } catch {
      onFail?.()
    }
  }

/** Opens an address outside the application; pages on iPhones and iPads in a browser above it. */
export const openLink = createOpenLink(links)

/** "https://a.example/b" and "//a.example/b" as "a.example/b". */
export const removeHttpPrefix = (url: string | null | undefined): string | undefined =>
  url ? url.replace(/^(?:[a-z][a-z\d+.-]*:)?\/\//i, '') : undefined

/** Hands the address to the system, never to the in-app browser, so that another application can claim it. */
export const openSystemLink = createOpenLink({ open: links.open, canOpen: async () => true, openInApp: undefined })
