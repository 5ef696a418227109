import { type EncryptedText, EncryptedTexts, type TextTable } from './EncryptedTexts'
import type { KeyValueStorage } from './KeyValueStorage'

const DATABASE = 'lumo'
const TEXTS = 'texts'
const KEYS = 'keys'
const KEY_NAME = 'storage'

/** A browser can leave a request for its database unanswered; the program then starts without it. */
const OPEN_TIMEOUT_MS = 3000

const answerOf = <T>(request: IDBRequest<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })

const endOf = (transaction: IDBTransaction): Promise<void> =>
  new Promise((resolve, reject) => {
    transaction.oncomplete = () => resolve()
    transaction.onabort = () => reject(transaction.error)
  })

const openDatabase = (): Promise<IDBDatabase> => {
  const request = indexedDB.open(DATABASE, 1)
  request.onupgradeneeded = () => {
    request.result.createObjectStore(TEXTS)
    request.result.createObjectStore(KEYS)
  }
  return answerOf(request)
}

const readKey = async (database: IDBDatabase): Promise<CryptoKey> => {
  // Made before the transaction, which would close during the wait. It can encrypt but never be read out.
  const newKey = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])
  const transaction = database.transaction(KEYS, 'readwrite')
  const keys = transaction.objectStore(KEYS)
  const stored: CryptoKey | undefined = await answerOf(keys.get(KEY_NAME))
  if (stored) return stored
  keys.put(newKey, KEY_NAME)
  await endOf(transaction)
  return newKey
}

const createTable = (database: IDBDatabase): TextTable => ({
  async readAll() {
    const texts = database.transaction(TEXTS).objectStore(TEXTS)
    const [names, values] = await Promise.all([answerOf(texts.getAllKeys()), answerOf(texts.getAll())])
    return new Map(names.map((name, index): [string, EncryptedText] => [String(name), values[index]]))
  },
  async write(entries) {
    const transaction = database.transaction(TEXTS, 'readwrite')
    const texts = transaction.objectStore(TEXTS)
    for (const [name, text] of entries) text ? texts.put(text, name) : texts.delete(name)
    await endOf(transaction)
  },
})

const texts = new EncryptedTexts()

const loadTexts = async (): Promise<void> => {
  const database = await openDatabase()
  await texts.load(createTable(database), await readKey(database))
}

/** A storage of its own by each id. */
export const openStorage = (id: string): KeyValueStorage => {
  const prefix = `${id}/`
  const getAllKeys = () =>
    texts
      .names()
      .filter(name => name.startsWith(prefix))
      .map(name => name.slice(prefix.length))
  return {
    getItem: key => texts.get(prefix + key),
    setItem: (key, value) => texts.set(prefix + key, value),
    removeItem: key => texts.remove(prefix + key),
    clear: () => {
      for (const key of getAllKeys()) texts.remove(prefix + key)
    },
    getAllKeys,
  }
}

export const storage = openStorage('app')

/**
 * Runs the program once its storage can be read: at once on a device, a moment later in the browser.
 * A private window, or a page without a secure connection, goes on with texts in memory.
 */
export const whenStorageIsReady = (run: () => void): void => {
  const timeout = new Promise(resolve => setTimeout(resolve, OPEN_TIMEOUT_MS))
  Promise.race([loadTexts(), timeout])
    .catch(() => undefined)
    .then(run)
}

/** Resolves when all writes have reached the disk. */
export const storageWritten = (): Promise<void> => texts.written()
