import { randomUUID } from 'expo-crypto'
import * as SecureStore from 'expo-secure-store'
import { createMMKV } from 'react-native-mmkv'
import { logger } from '@/logging/logger'

const ID_NAME = 'deviceId'
const ID_OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }

/**
 * The id is kept in the keychain, which survives a reinstall, so the device keeps its place in the household.
 * A copy in a plain file covers the starts at which the keychain fails.
 */
export const readAppleDeviceId = (): string => {
  const file = createMMKV({ id: 'device' })
  let id = file.getString(ID_NAME) ?? randomUUID()
  try {
    const stored = SecureStore.getItem(ID_NAME, ID_OPTIONS)
    if (stored) id = stored
    else SecureStore.setItem(ID_NAME, id, ID_OPTIONS)
  } catch (error) {
    logger.error(error)
  }
  file.set(ID_NAME, id)
  return id
}
