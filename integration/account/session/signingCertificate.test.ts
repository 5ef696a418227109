import { createPrivateKey, generateKeyPairSync, verify } from 'node:crypto'
import { afterEach, describe, expect, it, vi } from 'vitest'
import { signingCertificate } from './signingCertificate'

const { privateKey, publicKey } = generateKeyPairSync('rsa', { modulusLength: 1024 })
const login = { username: 'zoë', password: 'a&b', serviceParam: 'tv', clientId: 'lumo', udid: 'u-1' }
const textAt = (timestamp: string) =>
  `username=zoë&password=a&b&service=tv&clientId=lumo&tvDeviceId=u-1&signatureTimestamp=${timestamp}`

afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

describe('signingCertificate', () => {
  it.each([
    ['PEM, PKCS#8', privateKey.export({ type: 'pkcs8', format: 'pem' }) as string],
    ['PEM, PKCS#1', privateKey.export({ type: 'pkcs1', format: 'pem' }) as string],
    ['Base64', privateKey.export({ type: 'pkcs8', format: 'der' }).toString('base64')],
    ['hexadecimal', privateKey.export({ type: 'pkcs1', format: 'der' }).toString('hex')],
  ])('signs with a key given as %s', async (_, key) => {
    const { signatureTimestamp, signedString = '' } = await signingCertificate({ ...login, privateKey: key })
    const text = Buffer.from(textAt(signatureTimestamp))
    expect(verify('sha256', text, publicKey, Buffer.from(signedString, 'base64'))).toBe(true)
  })

  it.each([
    [new Date(2026, 2, 5, 14, 59, 30), '20260305146030'],
    [new Date(2026, 2, 5, 9, 7, 5), '20260305090805'],
  ])('counts the minute one ahead at %s', async (now, timestamp) => {
    vi.useFakeTimers({ now, toFake: ['Date'] })
    vi.spyOn(console, 'warn').mockReturnValue()
    const { signatureTimestamp } = await signingCertificate({ ...login, privateKey: 'none' })
    expect(signatureTimestamp).toBe(timestamp)
  })

  it("leaves the signing to the platform's signer, and gives it a key that it can read", async () => {
    const signMethod = vi.fn(async (_text: string, _key: string) => 'ab\ncd\n')
    const key = privateKey.export({ type: 'pkcs8', format: 'der' }).toString('base64')
    const signature = await signingCertificate({ ...login, privateKey: key, signMethod })
    expect(signature.signedString).toBe('abcd')
    const [text = '', pem = ''] = signMethod.mock.lastCall ?? []
    expect(text).toBe(textAt(signature.signatureTimestamp))
    expect(pem).toMatch(/^-----BEGIN RSA PRIVATE KEY-----\n(.{64}\n)+/)
    expect(createPrivateKey(pem).equals(privateKey)).toBe(true)
  })

  it('signs nothing with a key that makes no sense, and shows it to nobody', async () => {
    const warn = vi.spyOn(console, 'warn').mockReturnValue()
    const signature = await signingCertificate({ ...login, privateKey: 'abcdefgh' })
    expect(signature.signedString).toBeUndefined()
    expect(JSON.stringify(warn.mock.calls)).not.toContain('abcdefgh')
  })
})
