export interface EncryptedText {
  iv: Uint8Array<ArrayBuffer>
  data: ArrayBuffer
}

/** Where the encrypted texts rest between two starts. */
export interface TextTable {
  readAll(): Promise<Map<string, EncryptedText>>
  /** Writes all entries or none; an entry without a text is removed. */
  write(entries: Map<string, EncryptedText | undefined>): Promise<void>
}

const IV_BYTES = 12

// The name is sealed with the text, so that no text can be moved under another name.
const cipher = (iv: BufferSource, name: string): AesGcmParams => ({
  name: 'AES-GCM',
  iv,
  additionalData: new TextEncoder().encode(name),
})

const encrypt = async (key: CryptoKey, name: string, text: string): Promise<EncryptedText> => {
  const iv = crypto.getRandomValues(new Uint8Array(IV_BYTES))
  return { iv, data: await crypto.subtle.encrypt(cipher(iv, name), key, new TextEncoder().encode(text)) }
}

const decrypt = async (key: CryptoKey, name: string, { iv, data }: EncryptedText): Promise<string | undefined> => {
  try {
    return new TextDecoder().decode(await crypto.subtle.decrypt(cipher(iv, name), key, data))
  } catch {
    return undefined // Damaged: as good as absent.
  }
}

/** Texts in memory, read and written at once, which a table keeps encrypted behind the caller's back. */
export class EncryptedTexts {
  private readonly texts = new Map<string, string>()
  private readonly unwritten = new Set<string>()
  private disk: { table: TextTable; key: CryptoKey } | undefined
  private writing = Promise.resolve()

  /** Until then, and when it fails, the texts live in memory only. */
  async load(table: TextTable, key: CryptoKey): Promise<void> {
    const stored = await table.readAll()
    await Promise.all(
      [...stored].map(async ([name, encrypted]) => {
        const text = await decrypt(key, name, encrypted)
        if (text !== undefined && !this.unwritten.has(name)) this.texts.set(name, text)
      }),
    )
    this.disk = { table, key }
    this.writeBack()
  }

  get(name: string): string | undefined {
    return this.texts.get(name)
  }

  set(name: string, text: string): void {
    this.texts.set(name, text)
    this.unwritten.add(name)
    this.writeBack()
  }

  remove(name: string): void {
    if (!this.texts.delete(name)) return
    this.unwritten.add(name)
    this.writeBack()
  }

  names(): string[] {
    return [...this.texts.keys()]
  }

  /** Resolves when everything set so far has reached the table. */
  written(): Promise<void> {
    return this.writing
  }

  private writeBack(): void {
    this.writing = this.writing.then(() => this.writeChanges())
  }

  private async writeChanges(): Promise<void> {
    if (!this.disk || !this.unwritten.size) return
    const { table, key } = this.disk
    const names = [...this.unwritten]
    this.unwritten.clear()
    try {
      const entries = await Promise.all(
        names.map(async (name): Promise<[string, EncryptedText | undefined]> => {
          const text = this.texts.get(name)
          return [name, text === undefined ? undefined : await encrypt(key, name, text)]
        }),
      )
      await table.write(new Map(entries))
    } catch {
      // A full disk: the next change tries these again.
      for (const name of names) this.unwritten.add(name)
    }
  }
}
