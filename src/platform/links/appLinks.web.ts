import type { AppLinkSource } from './AppLinkSource'

/** Tells this window from others that show the application. */
const channelName = `appLinks-${Math.random().toString(36).slice(2)}`

/** A page can't claim a scheme. public/auth.html takes its place: it passes its address on and closes. */
export const appLinks: AppLinkSource = {
  signInRedirectAddress: `${location.origin}/auth.html?channel=${channelName}`,
  addListener(listener) {
    const channel = new BroadcastChannel(channelName)
    channel.onmessage = ({ data }) => listener(String(data))
    return () => channel.close()
  },
  async closeInAppBrowser() {},
}
