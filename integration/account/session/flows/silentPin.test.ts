import { beforeAll, describe, expect, it, vi } from 'vitest'
import { sha256Hex } from '../../../foundation/utils/sha256Hex'
import { setSignInSettings } from '../signInSettings'
import { buildSilentPin, type SilentLoginSettings } from './silentPin'

const ADDRESS = 'aa:BB:cc:00:11:22'
const device = { serialNumber: 'SN-7', ip: '10.0.0.7', macLan: ADDRESS, macWiFi: 'wifi', UDID: 'u-1', WEBSLID: 'w-1' }
const settings = { loginTypeID: 'box', structure: ['PIN', 'Pipe', 'Secret'] } as SilentLoginSettings
const login = { partnerId: 3001, udid: ADDRESS }

beforeAll(() => {
  setSignInSettings({ SILENT_LOGIN_SECRET: 'salt', MIGRATION_SECRET: 'older salt' })
  vi.spyOn(console, 'warn').mockReturnValue()
})

describe('buildSilentPin', () => {
  it.each<[string, string, Partial<SilentLoginSettings>, typeof login, string]>([
    ['SN', 'the serial number', {}, login, 'SN-7|box'],
    ['SN', 'in the order that the operator wants', { structure: ['Secret', 'PIN'] as never }, login, 'boxSN-7'],
    ['SN', 'the device id without a login type', { loginTypeID: undefined }, login, 'AABBCC001122|salt'],
    ['SN', 'with the older salt', { loginTypeID: '' }, { ...login, partnerId: 3201 }, 'AABBCC001122|older salt'],
    ['MAC', 'the wired address as it is', { macType: 'LAN' }, login, `${ADDRESS}|box`],
    ['MAC', 'the wireless address otherwise', {}, login, 'wifi|box'],
    ['IP', 'the network address', {}, login, '10.0.0.7|box'],
    ['UDID', 'the device id', {}, login, 'u-1|box'],
    ['WEBSLID', 'the web id', {}, login, 'w-1|box'],
  ])('digests for %s %s', (type, _, changes, record, text) => {
    expect(buildSilentPin(type, record, { ...settings, ...changes }, device)).toBe(sha256Hex(text))
  })

  it.each([
    ['MAC', 'macWIFI for silent login is not defined'],
    ['IP', 'IP for silent login is not defined'],
  ])('is empty when the device has no %s', (type, warning) => {
    expect(buildSilentPin(type, login, settings, {})).toBe('')
    expect(console.warn).toHaveBeenLastCalledWith(warning)
  })

  it('is empty without a salt rather than easy to guess', () => {
    setSignInSettings({ SILENT_LOGIN_SECRET: undefined })
    expect(buildSilentPin('SN', login, settings, {})).toBe('')
  })
})
