import type { KeyValueStorage } from '@integration'
import { addressChoices } from './addressChoices'
import { deviceProfile } from './deviceProfile'
import { EncryptedTexts, type WriteTexts } from './EncryptedTexts'
import { type CipherKey, createCipherKey, createTextCipher, type EncryptedText } from './TextCipher'

const { kind, system, isLauncher } = deviceProfile

/** Each device that the address can choose has its own storage, and so its own identity and session. */
const DATABASE = isLauncher ? `lumo-box-${addressChoices.mac ?? ''}` : `lumo-${kind}-${system}`
const TEXTS = 'texts'
const KEYS = 'keys'
const KEY_NAME = 'storage'
/** Each sign-in has its own, under the name of the cache service. */
const SIGN_IN = 'app/vordal_appTokenId'

/** A browser can leave a request for its database unanswered; the program then starts without it. */
const OPEN_TIMEOUT_MS = 5000

const resultOf = <T>(request: IDBRequest<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })

const completionOf = (transaction: IDBTransaction): Promise<void> =>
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
  connection = await resultOf(request)
  // Mobile browsers close the connection after a long time in the background.
  connection.onclose = () => {
    connection = undefined
  }
  return connection
}

/** All windows of a browser are one device with one viewer: what one of them writes, it tells the others. */
const otherWindows = new BroadcastChannel(DATABASE)

const createKey = async (database: IDBDatabase): Promise<CipherKey> => {
  // Created first: a transaction closes while it awaits anything else.
  const newKey = await createCipherKey()
  const transaction = database.transaction(KEYS, 'readwrite')
  const keys = transaction.objectStore(KEYS)
  // Another window may have been faster.
  const stored: CipherKey | undefined = await resultOf(keys.get(KEY_NAME))
  if (stored) return stored
  keys.put(newKey, KEY_NAME)
  await completionOf(transaction)
  return newKey
}

/** Another window has changed the viewer. What this one still has to write belongs to the one before. */
let isOutdated = false

const writeTexts: WriteTexts = async entries => {
  if (isOutdated) return
  const transaction = (await openDatabase()).transaction(TEXTS, 'readwrite')
  const texts = transaction.objectStore(TEXTS)
  for (const [name, text] of entries) text ? texts.put(text, name) : texts.delete(name)
  await completionOf(transaction)
  otherWindows.postMessage(entries)
}

const loadTexts = async (): Promise<EncryptedTexts> => {
  const database = await openDatabase()
  const transaction = database.transaction([KEYS, TEXTS])
  const stored = transaction.objectStore(TEXTS)
  // In parallel, because start-up waits for them.
  const [key, names, values] = await Promise.all([
    resultOf<CipherKey | undefined>(transaction.objectStore(KEYS).get(KEY_NAME)),
    resultOf(stored.getAllKeys()),
    resultOf<EncryptedText[]>(stored.getAll()),
  ])
  const cipher = await createTextCipher(key ?? (await createKey(database)))
  const loaded = new EncryptedTexts()
  await loaded.load(new Map(values.map((text, index) => [String(names[index]), text])), cipher, writeTexts)
  return loaded
}

// Starts at import, so that the database opens while the rest of the program loads.
const loading = loadTexts().catch(() => undefined)

const readSignIn = (from: EncryptedTexts): string => JSON.parse(from.get(SIGN_IN) ?? '{}').value ?? ''

otherWindows.onmessage = async ({ data }: MessageEvent<Parameters<WriteTexts>[0]>) => {
  const loaded = await loading
  if (!loaded) return
  const before = readSignIn(loaded)
  await loaded.takeOver(data)
  // This window would go on as the viewer of before, and end the new one's sign-in together with its own.
  if (readSignIn(loaded) === before) return
  isOutdated = true
  window.location.reload()
}

/** In memory only, until what is stored has been read. */
let texts = new EncryptedTexts()

/** Opens the storage with this id. */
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

/** Calls `run` once the storage has been read. If the browser provides no database, the storage stays in memory. */
export const whenStorageIsReady = (run: () => void): void => {
  const timeout = new Promise<undefined>(resolve => setTimeout(resolve, OPEN_TIMEOUT_MS))
  Promise.race([loading, timeout]).then(loaded => {
    // After the time-out the session runs in memory, and the database is left untouched.
    if (loaded) texts = loaded
    run()
  })
}

/** Resolves when all writes have reached the disk. */
export const storageWritten = (): Promise<void> => texts.written()
