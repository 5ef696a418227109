import { describe, expect, it } from 'vitest'
import { isSecretName, maskSecrets, maskText } from './mask'

describe('isSecretName', () => {
  it.each([
    'zs',
    'newPassword',
    'pin',
    'oldPin',
    'accessToken',
    'appTokenHash',
    'oAuthClientSecret',
    'client_secret',
    'CKEY',
    'X-Api-Key',
    'Authorization',
    'macLan',
    'macWiFi',
    'mac_address',
    'code_verifier',
    'launchDarkly',
  ])('takes %s for a secret', name => expect(isSecretName(name)).toBe(true))

  it.each([
    'pinForPurchase',
    'wrongPinTriesLimit',
    'authTokenPath',
    'macType',
    'code',
    'key',
    'shipping',
    'cookies_promt',
  ])('leaves %s readable', name => expect(isSecretName(name)).toBe(false))
})

describe('maskText', () => {
  it.each([
    ['a query', 'https://ott.example/x?format=1&zs=abc%3D&id=7', 'https://ott.example/x?format=1&zs=***&id=7'],
    [
      'an address in a query',
      'app://open?to=https%3A%2F%2Fx.example%2F%3Ftoken%3Dabc',
      `app://open?to=${encodeURIComponent('https://x.example/?token=***')}`,
    ],
    ['a sign-in redirect', 'qel-rn://auth?code=a1b2&state=3', 'qel-rn://auth?code=***&state=3'],
    ['a JSON text', '{"id":1,"user":{"password":"a \\"b"}}', '{"id":1,"user":{"password":"***"}}'],
    ['JSON in a message', 'sent {"pin": "12 34", "id": 2}', 'sent {"pin": "***", "id": 2}'],
    ['JSON inside JSON', '{"body":"{\\"zs\\":\\"abc\\"}"}', '{"body":"{\\"zs\\":\\"***\\"}"}'],
    ['a JSON text that was cut', '{"id":1,"password":"abc d', '{"id":1,"password":"***"'],
    ['a header', 'Authorization: Bearer a.b-c', 'Authorization: *** ***'],
    ['credentials in an address', 'https://me:pass@x.example/', 'https://me:***@x.example/'],
    ['a MAC address', 'device 0A:1b:2C:3d:4E:5f is new', 'device *** is new'],
    ['a MAC address in a path', 'https://x.example/status/001122334455', 'https://x.example/status/***'],
  ])('covers the secret of %s', (_, text, masked) => expect(maskText(text)).toBe(masked))

  it.each([
    'ERROR CODE: 500016, ERROR MESSAGE: ZS expired ',
    'https://ott.example/api_v3/service/asset/action/list?format=1&clientTag=2.17.2-tv',
    'udid 550e8400-e29b-41d4-a716-44665544000a at 1700000000000',
    '2026-03-05 10:00:00',
    'stopped at 100%',
    '{ "id": 12345678901234567890, "pin": "" }',
    `data:image/png;base64,${'iVBORw0KGgo'.repeat(50_000)}`,
  ])('leaves "%.60s" as it is', text => expect(maskText(text)).toBe(text))
})

describe('maskSecrets', () => {
  it('covers secrets however deep, and changes nothing in what it was given', () => {
    const record = {
      id: 3,
      session: [{ zs: 'abc', expiry: 5 }],
      headers: [{ name: 'Authorization', value: 'abc' }],
      pin: '',
      self: {},
    }
    record.self = record
    const masked = maskSecrets(record) as typeof record
    expect(masked).toMatchObject({
      id: 3,
      session: [{ zs: '***', expiry: 5 }],
      headers: [{ name: 'Authorization', value: '***' }],
      pin: '',
    })
    expect(masked.self).toBe(masked)
    expect(record.session[0]?.zs).toBe('abc')
  })

  it('keeps an error an error', () => {
    const error = Object.assign(new TypeError('no reply from https://x.example/?zs=abc'), { code: 7, token: 'abc' })
    const masked = maskSecrets(error) as typeof error
    expect(masked).toBeInstanceOf(TypeError)
    expect(masked.message).toBe('no reply from https://x.example/?zs=***')
    expect(masked.stack).not.toContain('abc')
    expect(masked).toMatchObject({ code: 7, token: '***' })
  })
})
