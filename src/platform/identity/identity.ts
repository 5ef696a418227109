/*
 * Gathers the device's identity from Expo modules and an optional native module. Whether that
 * module is present decides where the id, serial number and addresses come from. The plain fields
 * are filled once at load, whereas the two read functions ask again at each call.
 */
import NetInfo, { NetInfoStateType } from '@react-native-community/netinfo'
import { requireOptionalNativeModule } from 'expo'
import * as Application from 'expo-application'
import * as Device from 'expo-device'
import type { DeviceIdentity, NetworkAddresses } from './DeviceIdentity'
import { readAppleDeviceId } from './readAppleDeviceId'

interface AndroidIdentity {
  getSerialNumber(): string | null
  getNetworkAddresses(): NetworkAddresses
}

const android = requireOptionalNativeModule<AndroidIdentity>('AndroidIdentity')

/**
 * NetInfo describes the current connection, so at most one entry is present, and it carries no MAC
 * address.
 */
const readAppleAddresses = async (): Promise<NetworkAddresses> => {
  const { type, details } = await NetInfo.fetch()
  if (type === NetInfoStateType.wifi) return { wifi: { ip: details.ipAddress ?? undefined } }
  if (type === NetInfoStateType.ethernet) return { lan: { ip: details.ipAddress ?? undefined } }
  return {}
}

const addresses = android?.getNetworkAddresses()

export const deviceIdentity: DeviceIdentity = {
  uniqueId: android ? Application.getAndroidId() : readAppleDeviceId(),
  name: Device.deviceName ?? undefined,
  manufacturer: Device.manufacturer ?? undefined,
  model: Device.modelId ?? Device.modelName ?? undefined,
  fingerprint: Device.osBuildFingerprint ?? Device.osInternalBuildId ?? undefined,
  osName: Device.osName ?? '',
  apiLevel: Device.platformApiLevel ?? undefined,
  totalMemoryBytes: Device.totalMemory ?? undefined,
  macAddress: addresses?.lan?.mac ?? addresses?.wifi?.mac,
  readSerialNumber: async () => android?.getSerialNumber() ?? undefined,
  // A failed NetInfo call becomes an empty object, so callers can read `lan?.ip` without handling
  // a rejection.
  readNetworkAddresses: async () => android?.getNetworkAddresses() ?? readAppleAddresses().catch(() => ({})),
}
