/*
 * Runs the same cases with the platform's WebCrypto and with none, so that both ciphers behind the
 * texts are exercised. `rows` plays the disk: `write` changes it, and each `start` loads a new
 * instance from it, as a restart would. Changes reach `rows` in the background, so a case awaits
 * `written()` before it looks there or starts again.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { EncryptedTexts, type WriteTexts } from './EncryptedTexts'
import { type CipherKey, createCipherKey, createTextCipher, type EncryptedText } from './TextCipher'

describe.each([
  { page: 'a secure page', subtle: crypto.subtle },
  { page: 'a page over plain HTTP', subtle: undefined },
])('EncryptedTexts on $page', ({ subtle }) => {
  let rows: Map<string, EncryptedText>
  let isFull: boolean
  let key: CipherKey

  const write: WriteTexts = async entries => {
    // Thrown before any row changes, which keeps the promise of writing all entries or none.
    if (isFull) throw new Error('QuotaExceededError')
    for (const [name, text] of entries) text ? rows.set(name, text) : rows.delete(name)
  }

  const start = async () => {
    const texts = new EncryptedTexts()
    await texts.load(rows, await createTextCipher(key), write)
    return texts
  }

  beforeEach(async () => {
    const { crypto } = globalThis
    // `getRandomValues` must stay bound to the real `crypto` object. The stub has to precede
    // `createCipherKey`, which picks the kind of key by `crypto.subtle`.
    vi.stubGlobal('crypto', { subtle, getRandomValues: crypto.getRandomValues.bind(crypto) })
    rows = new Map()
    isFull = false
    key = await createCipherKey()
  })
  afterEach(() => {
    vi.unstubAllGlobals()
  })

  it('answers at once, keeps the texts for the next start and never writes them in the clear', async () => {
    const first = await start()
    first.set('zs', 'session-token')
    first.set('pin', '1234')
    first.remove('pin')
    expect(first.get('zs')).toBe('session-token')
    await first.written()

    const written = rows.get('zs')
    expect(new TextDecoder().decode(written?.data)).not.toContain('session-token')
    const next = await start()
    expect(next.names()).toEqual(['zs'])
    expect(next.get('zs')).toBe('session-token')
  })

  it('writes the last text when one name changes many times', async () => {
    const texts = await start()
    // The loop ends before the first queued write begins, so that write already takes '50' and the
    // other 50 find nothing unwritten.
    for (let step = 0; step <= 50; step++) texts.set('position', String(step))
    await texts.written()
    expect((await start()).get('position')).toBe('50')
  })

  it('takes over what another window has written, except for what was changed here meanwhile', async () => {
    const [texts, other] = [await start(), await start()]
    texts.set('language', 'en')
    texts.set('zs', 'old')
    await texts.written()
    const written = new Map<string, EncryptedText | undefined>([['zs', undefined]])
    other.set('language', 'de')
    other.set('viewer', 'robin')
    await other.written()
    for (const name of ['language', 'viewer']) written.set(name, rows.get(name))
    // Not awaited, so 'fr' still counts as unwritten when the takeover begins and wins over 'de'.
    texts.set('language', 'fr')
    await texts.takeOver(written)
    expect(texts.names().map(name => texts.get(name))).toEqual(['fr', 'robin'])
  })

  it('drops texts that another key wrote or that were moved to another name', async () => {
    const before = await start()
    before.set('child', 'age 7')
    await before.written()
    const row = rows.get('child')
    // The copied row fails to decrypt as 'adult', because its name was authenticated as 'child'.
    if (row) rows.set('adult', row)
    expect((await start()).names()).toEqual(['child'])

    key = await createCipherKey()
    expect((await start()).names()).toEqual([])
  })

  it('serves from memory while the disk is full and writes later', async () => {
    const texts = await start()
    isFull = true
    texts.set('a', '1')
    // Resolves although the write failed; 'a' stays marked as unwritten, and setting 'b' writes
    // both.
    await texts.written()
    expect(texts.get('a')).toBe('1')

    isFull = false
    texts.set('b', '2')
    await texts.written()
    expect((await start()).names().sort()).toEqual(['a', 'b'])
  })
})
