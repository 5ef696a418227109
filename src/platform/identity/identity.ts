import NetInfo, { NetInfoStateType } from '@react-native-community/netinfo'
import { requireOptionalNativeModule } from 'expo'
import * as Application from 'expo-application'
import { randomUUID } from 'expo-crypto'
import * as Device from 'expo-device'
import * as SecureStore from 'expo-secure-store'
import type { DeviceIdentity, NetworkAddresses } from './DeviceIdentity'

interface AndroidIdentity {
  getSerialNumber(): string | null
  getNetworkAddresses(): NetworkAddresses
}

const android = requireOptionalNativeModule<AndroidIdentity>('AndroidIdentity')

const ID_NAME = 'deviceId'
const ID_OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }

/** The keychain outlives an uninstalled application, and with it the device keeps its place in the household. */
const readKeychainId = (): string => {
  const stored = SecureStore.getItem(ID_NAME, ID_OPTIONS)
  if (stored) return stored
  const id = randomUUID()
  SecureStore.setItem(ID_NAME, id, ID_OPTIONS)
  return id
}

const readUniqueId = (): string => {
  try {
    return android ? Application.getAndroidId() : readKeychainId()
  } catch {
    return randomUUID()
  }
}

const readAppleAddresses = async (): Promise<NetworkAddresses> => {
  const { type, details } = await NetInfo.fetch()
  if (type === NetInfoStateType.wifi) return { wifi: { ip: details.ipAddress ?? undefined } }
  if (type === NetInfoStateType.ethernet) return { lan: { ip: details.ipAddress ?? undefined } }
  return {}
}

const addresses = android?.getNetworkAddresses()

export const deviceIdentity: DeviceIdentity = {
  uniqueId: readUniqueId(),
  name: Device.deviceName ?? undefined,
  manufacturer: Device.manufacturer ?? undefined,
  model: Device.modelId ?? Device.modelName ?? undefined,
  fingerprint: Device.osBuildFingerprint ?? Device.osInternalBuildId ?? undefined,
  osName: Device.osName ?? '',
  apiLevel: Device.platformApiLevel ?? undefined,
  totalMemoryBytes: Device.totalMemory ?? undefined,
  macAddress: addresses?.lan?.mac ?? addresses?.wifi?.mac,
  readSerialNumber: async () => android?.getSerialNumber() ?? undefined,
  readNetworkAddresses: async () => android?.getNetworkAddresses() ?? readAppleAddresses().catch(() => ({})),
}
