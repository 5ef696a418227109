import { createMemoryStorage, type KeyValueStorage } from './KeyValueStorage'

export const storage: KeyValueStorage = createMemoryStorage()
