export interface NetworkAddress {
  ip?: string | undefined
  mac?: string | undefined
}

export interface NetworkAddresses {
  lan?: NetworkAddress | undefined
  wifi?: NetworkAddress | undefined
}

/** The device's identity. Unavailable values are undefined; nothing here throws. */
export interface DeviceIdentity {
  /** The same at every start, also after the storage has been cleared. */
  uniqueId: string
  name: string | undefined
  manufacturer: string | undefined
  model: string | undefined
  /** The operating system's build fingerprint. */
  fingerprint: string | undefined
  osName: string
  apiLevel: number | undefined
  totalMemoryBytes: number | undefined
  macAddress: string | undefined
  readSerialNumber(): Promise<string | undefined>
  readNetworkAddresses(): Promise<NetworkAddresses>
}
