/*
 * Receives links through the application's own URL scheme and closes the page that `links` showed
 * above it.
 */
import { Linking } from 'react-native'
import { config } from '@/config/config'
import type { AppLinkSource } from './AppLinkSource'
import { links } from './links'

export const appLinks: AppLinkSource = {
  signInRedirectAddress: `${config.APP_SCHEME}://auth`,
  addListener(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
  async closeInAppBrowser() {
    // Must come before the import, which fails on Apple TV.
    if (!links.openInApp) return
    try {
      const { dismissBrowser } = await import('expo-web-browser')
      await dismissBrowser()
    } catch {
      // The viewer has closed it already.
    }
  },
}
