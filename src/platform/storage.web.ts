import type { KeyValueStorage } from '../../integration'
import { EncryptedTexts, type WriteTexts } from './EncryptedTexts'
import { type CipherKey, createCipherKey, createTextCipher, type EncryptedText } from './TextCipher'

const DATABASE = 'lumo'
const TEXTS = 'texts'
const KEYS = 'keys'
const KEY_NAME = 'storage'

/** A browser can leave a request for its database unanswered; the program then starts without it. */
const OPEN_TIMEOUT_MS = 5000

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

let connection: IDBDatabase | undefined

const openDatabase = async (): Promise<IDBDatabase> => {
  if (connection) return connection
  const request = indexedDB.open(DATABASE, 1)
  request.onupgradeneeded = () => {
    request.result.createObjectStore(TEXTS)
    request.result.createObjectStore(KEYS)
  }
  connection = await answerOf(request)
  // Phones end the connection of a page that was in the background for long.
  connection.onclose = () => {
    connection = undefined
  }
  return connection
}

const createKey = async (database: IDBDatabase): Promise<CipherKey> => {
  // Made before the transaction, which would close during the wait.
  const newKey = await createCipherKey()
  const transaction = database.transaction(KEYS, 'readwrite')
  const keys = transaction.objectStore(KEYS)
  // Another window may have been faster.
  const stored: CipherKey | undefined = await answerOf(keys.get(KEY_NAME))
  if (stored) return stored
  keys.put(newKey, KEY_NAME)
  await endOf(transaction)
  return newKey
}

const writeTexts: WriteTexts = async entries => {
  const transaction = (await openDatabase()).transaction(TEXTS, 'readwrite')
  const texts = transaction.objectStore(TEXTS)
  for (const [name, text] of entries) text ? texts.put(text, name) : texts.delete(name)
  await endOf(transaction)
}

const loadTexts = async (): Promise<EncryptedTexts> => {
  const database = await openDatabase()
  const transaction = database.transaction([KEYS, TEXTS])
  const stored = transaction.objectStore(TEXTS)
  // Asked for together: the program waits for the answers.
  const [key, names, values] = await Promise.all([
    answerOf<CipherKey | undefined>(transaction.objectStore(KEYS).get(KEY_NAME)),
    answerOf(stored.getAllKeys()),
    answerOf<EncryptedText[]>(stored.getAll()),
  ])
  const cipher = await createTextCipher(key ?? (await createKey(database)))
  const loaded = new EncryptedTexts()
  await loaded.load(new Map(values.map((text, index) => [String(names[index]), text])), cipher, writeTexts)
  return loaded
}

// Begun at once: the browser opens its database while the rest of the program loads.
const loading = loadTexts().catch(() => undefined)

/** In memory only, until what is stored has been read. */
let texts = new EncryptedTexts()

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
 * Runs the program once its storage can be read: at once on a device, a moment later in the browser. Where the
 * browser keeps no data, the texts stay in memory.
 */
export const whenStorageIsReady = (run: () => void): void => {
  const timeout = new Promise<undefined>(resolve => setTimeout(resolve, OPEN_TIMEOUT_MS))
  Promise.race([loading, timeout]).then(loaded => {
    // What comes too late is left out, and thereby also left as it is.
    if (loaded) texts = loaded
    run()
  })
}

/** Resolves when all writes have reached the disk. */
export const storageWritten = (): Promise<void> => texts.written()
