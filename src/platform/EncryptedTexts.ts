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
    this.disk = { cipher, write }
    await this.takeOver(stored)
  }

  /** Reads what somebody else has written to the disk. */
  async takeOver(written: ReadonlyMap<string, EncryptedText | undefined>): Promise<void> {
    const { disk } = this
    if (!disk) return
    const read = async (name: string, encrypted: EncryptedText | undefined) => {
      const text = encrypted && (await disk.cipher.decrypt(encrypted, name))
      // What was set here meanwhile is newer.
      if (this.unwritten.has(name)) return
      if (text === undefined) this.texts.delete(name)
      else this.texts.set(name, text)
    }
    // Entries that fail to decrypt are skipped.
    await Promise.allSettled([...written].map(([name, encrypted]) => read(name, encrypted)))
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
    const texts = [...this.unwritten].map(name => [name, this.texts.get(name)] as const)
    try {
      const entries = await Promise.all(
        texts.map(
          async ([name, text]): Promise<[string, EncryptedText | undefined]> => [
            name,
            text === undefined ? undefined : await cipher.encrypt(text, name),
          ],
        ),
      )
      await write(new Map(entries))
      // Those that have changed meanwhile are written next.
      for (const [name, text] of texts) if (this.texts.get(name) === text) this.unwritten.delete(name)
    } catch {
      // The disk may be full: the next change retries these entries.
    }
  }
}
