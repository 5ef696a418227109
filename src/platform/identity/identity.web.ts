import { bytesToHex } from '@noble/hashes/utils.js'
import { config } from '@/config/config'
import { addressChoices } from '../addressChoices'
import { deviceProfile } from '../deviceProfile'
import { openStorage } from '../storage'
import type { DeviceIdentity } from './DeviceIdentity'
import { makeMacAddress } from './macAddress'

const ID_NAME = 'uniqueId'

const readUniqueId = (): string => {
  // Separate from the application's storage, which a sign-out clears.
  const device = openStorage('device')
  const stored = device.getItem(ID_NAME)
  if (stored) return stored
  const id = bytesToHex(crypto.getRandomValues(new Uint8Array(16)))
  device.setItem(ID_NAME, id)
  return id
}

const uniqueId = readUniqueId()
// An operator's box is identified by its wired MAC address.
// An address can sign a box in, so only builds for development take it from `?mac=`.
const chosenMac = config.IS_PRODUCTION ? undefined : addressChoices.mac
const lan = deviceProfile.isLauncher ? { mac: chosenMac || makeMacAddress(uniqueId) } : undefined

export const deviceIdentity: DeviceIdentity = {
  uniqueId,
  name: 'Browser',
  manufacturer: deviceProfile.brand,
  model: `Browser ${deviceProfile.kind}`,
  fingerprint: undefined,
  osName: deviceProfile.system === 'ios' ? 'iOS' : 'Android',
  apiLevel: undefined,
  totalMemoryBytes: undefined,
  macAddress: lan?.mac,
  readSerialNumber: async () => undefined,
  readNetworkAddresses: async () => ({ lan }),
}
