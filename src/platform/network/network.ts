import NetInfo from '@react-native-community/netinfo'
import type { NetworkMonitor } from './NetworkMonitor'

// By default the library polls a third party's address where the system has no answer of its own.
NetInfo.configure({ reachabilityShouldRun: () => false })

export const network: NetworkMonitor = {
  read: async () => {
    const { type, isInternetReachable, details } = await NetInfo.refresh()
    const strength = details && 'strength' in details ? details.strength : undefined
    return {
      type,
      hasInternet: isInternetReachable === true,
      wifiStrength: typeof strength === 'number' ? strength : undefined,
    }
  },

  onChange: listener => {
    let last: string | undefined
    // Every `read` notifies too, so a listener that reads would never come to rest.
    return NetInfo.addEventListener(({ type, isConnected, isInternetReachable }) => {
      const current = [type, isConnected, isInternetReachable].join()
      if (current === last) return
      last = current
      listener()
    })
  },
}
