export interface NetworkState {
  /** Such as "wifi", "ethernet", "cellular", "none" or "unknown". */
  type: string
  /** The system vouches for the internet. False doesn't rule out a service on the local network. */
  hasInternet: boolean
  /** From 0 to 100. Only Android tells. */
  wifiStrength?: number | undefined
}

export interface NetworkMonitor {
  read(): Promise<NetworkState>
  /** Returns the function that removes the listener. */
  onChange(listener: () => void): () => void
}
