export interface NetworkAddress {
  ip?: string | undefined
  mac?: string | undefined
}

export interface NetworkAddresses {
  lan?: NetworkAddress | undefined
  wifi?: NetworkAddress | undefined
}

/** Who the device is. What a device can't or won't tell is undefined; nothing here fails. */
export interface DeviceIdentity {
  /** The same at every start, also after the storage has been cleared. */
  uniqueId: string
  name: string | undefined
  manufacturer: string | undefined
  model: string | undefined
  /** Of the system's build. */
  fingerprint: string | undefined
  osName: string
  apiLevel: number | undefined
  totalMemoryBytes: number | undefined
  macAddress: string | undefined
  readSerialNumber(): Promise<string | undefined>
  readNetworkAddresses(): Promise<NetworkAddresses>
}
