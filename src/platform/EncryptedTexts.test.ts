import { beforeEach, describe, expect, it } from 'vitest'
import { type EncryptedText, EncryptedTexts, type TextTable } from './EncryptedTexts'

class Table implements TextTable {
  rows = new Map<string, EncryptedText>()
  isFull = false

  async readAll() {
    return new Map(this.rows)
  }

  async write(entries: Map<string, EncryptedText | undefined>) {
    if (this.isFull) throw new Error('QuotaExceededError')
    for (const [name, text] of entries) text ? this.rows.set(name, text) : this.rows.delete(name)
  }
}

const createKey = () => crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])

describe('EncryptedTexts', () => {
  let table: Table
  let key: CryptoKey

  const start = async () => {
    const texts = new EncryptedTexts()
    await texts.load(table, key)
    return texts
  }

  beforeEach(async () => {
    table = new Table()
    key = await createKey()
  })

  it('answers at once, keeps the texts for the next start and never writes them in the clear', async () => {
    const first = await start()
    first.set('zs', 'session-token')
    first.set('pin', '1234')
    first.remove('pin')
    expect(first.get('zs')).toBe('session-token')
    await first.written()

    const written = table.rows.get('zs')
    expect(new TextDecoder().decode(written?.data)).not.toContain('session-token')
    const next = await start()
    expect(next.names()).toEqual(['zs'])
    expect(next.get('zs')).toBe('session-token')
  })

  it('writes the last text when one name changes many times', async () => {
    const texts = await start()
    for (let step = 0; step <= 50; step++) texts.set('position', String(step))
    await texts.written()
    expect((await start()).get('position')).toBe('50')
  })

  it('keeps what was set while it was still loading', async () => {
    const before = await start()
    before.set('language', 'en')
    await before.written()

    const texts = new EncryptedTexts()
    const loading = texts.load(table, key)
    texts.set('language', 'sv')
    await loading
    await texts.written()
    expect(texts.get('language')).toBe('sv')
    expect((await start()).get('language')).toBe('sv')
  })

  it('drops texts that another key wrote or that were moved to another name', async () => {
    const before = await start()
    before.set('child', 'age 7')
    await before.written()
    const row = table.rows.get('child')
    if (row) table.rows.set('adult', row)
    expect((await start()).names()).toEqual(['child'])

    key = await createKey()
    expect((await start()).names()).toEqual([])
  })

  it('serves from memory while the disk is full and writes later', async () => {
    const texts = await start()
    table.isFull = true
    texts.set('a', '1')
    await texts.written()
    expect(texts.get('a')).toBe('1')

    table.isFull = false
    texts.set('b', '2')
    await texts.written()
    expect((await start()).names().sort()).toEqual(['a', 'b'])
  })
})
