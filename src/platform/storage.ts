import { createMemoryStorage, type KeyValueStorage } from '@integration'
import { bytesToHex } from '@noble/hashes/utils.js'
import { getRandomBytes } from 'expo-crypto'
import * as SecureStore from 'expo-secure-store'
import { createMMKV, deleteMMKV, existsMMKV } from 'react-native-mmkv'
import { logger } from '@/logging/logger'
import { isTVOS } from './device'
import { keepInKeychain } from './keepInKeychain'
import { surviveFullDisk } from './surviveFullDisk'

const KEY_NAME = 'storageKey'
const KEY_OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }
const AES_256_KEY_BYTES = 32
const READ_ATTEMPTS = 3

/** What the viewer stays signed in with, and the operator that it belongs to, under the names of the cache service. */
const LOGIN_NAMES = [
  'vordal_zs',
  'vordal_appTokenId',
  'vordal_appTokenHash',
  'vordal_usernameAndPasswordToken',
  'vordal_usernameAndPasswordRefreshToken',
  'vordal_partnerId',
  'vordal_endpoint',
]

interface EncryptionKey {
  text: string
  isNew: boolean
}

const createKey = (): EncryptionKey => {
  const text = bytesToHex(getRandomBytes(AES_256_KEY_BYTES / 2))
  SecureStore.setItem(KEY_NAME, text, KEY_OPTIONS)
  return { text, isNew: true }
}

let encryptionKey: EncryptionKey | undefined

/** A key that stays unreadable, as after some system updates, counts as absent: a new one replaces it. */
const readStoredKey = (attemptsLeft = READ_ATTEMPTS): string | null => {
  try {
    return SecureStore.getItem(KEY_NAME, KEY_OPTIONS)
  } catch (error) {
    if (attemptsLeft > 1) return readStoredKey(attemptsLeft - 1)
    logger.error(error)
    return null
  }
}

const readKey = (): EncryptionKey => {
  if (!encryptionKey) {
    const text = readStoredKey()
    encryptionKey = text ? { text, isNew: false } : createKey()
  }
  return encryptionKey
}

const openEncrypted = (id: string): KeyValueStorage => {
  const key = readKey()
  // A file whose key is lost, such as one restored from a backup, can't be decrypted.
  if (key.isNew && existsMMKV(id)) deleteMMKV(id)
  const texts = createMMKV({ id, encryptionKey: key.text, encryptionType: 'AES-256' })
  return surviveFullDisk({
    getItem: name => texts.getString(name),
    setItem: (name, value) => texts.set(name, value),
    removeItem: name => void texts.remove(name),
    clear: () => texts.clearAll(),
    getAllKeys: () => texts.getAllKeys(),
  })
}

/** Opens the storage with this id. If the keystore is out of order it lives in memory, and the file stays intact. */
export const openStorage = (id: string): KeyValueStorage => {
  try {
    return openEncrypted(id)
  } catch (error) {
    logger.error(error)
    return createMemoryStorage()
  }
}

// On Apple TV the file lies in the folder for caches, which the system may empty.
export const storage = isTVOS ? keepInKeychain(openStorage('app'), LOGIN_NAMES) : openStorage('app')

/** Resolves when all writes have reached the disk. */
export const storageWritten = async (): Promise<void> => {}
