type Bytes = Uint8Array<ArrayBuffer>

/** A non-extractable WebCrypto key, or raw bytes where WebCrypto is unavailable. */
export type CipherKey = CryptoKey | Bytes

export interface EncryptedText {
  iv: Bytes
  data: Bytes
}

export interface TextCipher {
  /** The name is authenticated with the text, so an entry can't be moved to another name. */
  encrypt(text: string, name: string): Promise<EncryptedText>
  /** Fails when the text is damaged, or comes from another key or name. */
  decrypt(encrypted: EncryptedText, name: string): Promise<string>
}

interface Algorithm {
  encrypt(data: Bytes, iv: Bytes, name: Bytes): Promise<BufferSource>
  decrypt(data: Bytes, iv: Bytes, name: Bytes): Promise<BufferSource>
}

const KEY_BYTES = 32
const IV_BYTES = 12

/** WebCrypto needs a secure context, which a phone that opens the development server over HTTP doesn't have. */
export const createCipherKey = async (): Promise<CipherKey> =>
  crypto.subtle
    ? crypto.subtle.generateKey({ name: 'AES-GCM', length: KEY_BYTES * 8 }, false, ['encrypt', 'decrypt'])
    : crypto.getRandomValues(new Uint8Array(KEY_BYTES))

const webCryptoAlgorithm = (key: CryptoKey): Algorithm => {
  const options = (iv: Bytes, name: Bytes): AesGcmParams => ({ name: 'AES-GCM', iv, additionalData: name })
  return {
    encrypt: (data, iv, name) => crypto.subtle.encrypt(options(iv, name), key, data),
    decrypt: (data, iv, name) => crypto.subtle.decrypt(options(iv, name), key, data),
  }
}

const fallbackAlgorithm = async (key: Bytes): Promise<Algorithm> => {
  const { chacha20poly1305 } = await import('@noble/ciphers/chacha.js')
  return {
    encrypt: async (data, iv, name) => chacha20poly1305(key, iv, name).encrypt(data),
    decrypt: async (data, iv, name) => chacha20poly1305(key, iv, name).decrypt(data),
  }
}

const toBytes = (text: string): Bytes => new TextEncoder().encode(text)

export const createTextCipher = async (key: CipherKey): Promise<TextCipher> => {
  const algorithm = key instanceof Uint8Array ? await fallbackAlgorithm(key) : webCryptoAlgorithm(key)
  return {
    encrypt: async (text, name) => {
      const iv = crypto.getRandomValues(new Uint8Array(IV_BYTES))
      const data = await algorithm.encrypt(toBytes(text), iv, toBytes(name))
      return { iv, data: new Uint8Array(data as ArrayBuffer) }
    },
    decrypt: async ({ iv, data }, name) => new TextDecoder().decode(await algorithm.decrypt(data, iv, toBytes(name))),
  }
}
