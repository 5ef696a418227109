/*
 * Derives the network state from the browser's online flag, and tells listeners when it goes
 * online or offline.
 */
import type { NetworkMonitor } from './NetworkMonitor'

const EVENTS = ['online', 'offline']

export const network: NetworkMonitor = {
  read: async () => ({ type: navigator.onLine ? 'unknown' : 'none', hasInternet: navigator.onLine }),

  onChange: listener => {
    for (const event of EVENTS) window.addEventListener(event, listener)
    return () => {
      for (const event of EVENTS) window.removeEventListener(event, listener)
    }
  },
}
