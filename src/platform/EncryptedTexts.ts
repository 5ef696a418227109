import type { EncryptedText, TextCipher } from './TextCipher'

/** Writes all entries to the disk, or none; an entry without a text is removed. */
export type WriteTexts = (entries: Map<string, EncryptedText | undefined>) => Promise<void>

/** A synchronous in-memory map of strings that is written to disk, encrypted, in the background. */
export class EncryptedTexts {
  private readonly texts = new Map<string, string>()
  private readonly unwritten = new Set<string>()
  private disk: { cipher: TextCipher; write: WriteTexts } | undefined
  private writing = Promise.resolve()

  /** Call this first. Without it nothing is persisted. */
  async load(stored: ReadonlyMap<string, EncryptedText>, cipher: TextCipher, write: WriteTexts): Promise<void> {
    const read = async (name: string, encrypted: EncryptedText) => {
      this.texts.set(name, await cipher.decrypt(encrypted, name))
    }
    // Entries that fail to decrypt are skipped.
    await Promise.allSettled([...stored].map(([name, encrypted]) => read(name, encrypted)))
    this.disk = { cipher, write }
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

  /** Resolves when everything set so far has reached the disk. */
  written(): Promise<void> {
    return this.writing
  }

  private writeBack(): void {
    this.writing = this.writing.then(() => this.writeChanges())
  }

  private async writeChanges(): Promise<void> {
    if (!this.disk || !this.unwritten.size) return
    const { cipher, write } = this.disk
    const names = [...this.unwritten]
    this.unwritten.clear()
    try {
      const entries = await Promise.all(
        names.map(async (name): Promise<[string, EncryptedText | undefined]> => {
          const text = this.texts.get(name)
          return [name, text === undefined ? undefined : await cipher.encrypt(text, name)]
        }),
      )
      await write(new Map(entries))
    } catch {
      // The disk may be full: the next change retries these entries.
      for (const name of names) this.unwritten.add(name)
    }
  }
}
