import { Linking } from 'react-native'
import { isIOS, isTV } from '../device'
import type { LinkOpener } from './LinkOpener'

const openInAppBrowser = async (url: string): Promise<void> => {
  // Loaded on demand: Apple TV has no such module, and fails when it is imported.
  const { openBrowserAsync } = await import('expo-web-browser')
  await openBrowserAsync(url)
}

export const links: LinkOpener = {
  canOpen: url => Linking.canOpenURL(url),
  open: async url => {
    await Linking.openURL(url)
  },
  openInApp: isIOS && !isTV ? openInAppBrowser : undefined,
}
