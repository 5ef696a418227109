import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { scriptFetch } from '../../testing/scriptedFetch'
import { qelSetConfig } from '../client/QeLConfig'
import { getMigrateParams } from './getMigrateParams'
import { MigrateOperation, type MigrationParameters, sendMigrationEvent } from './sendMigrationEvent'

const fetch = scriptFetch()

beforeEach(() => {
  vi.spyOn(console, 'error').mockReturnValue()
})
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

describe('sendMigrationEvent', () => {
  const device = { isSTBMigrationOperation: true, stbMigrationUrl: 'https://m.example', mac: '001122334455' }
  const blocked = { wrongAppAnalyticsUrl: 'https://r.example', subscriptionCode: '../a b?c', brand: '3', family: '5' }
  const { SETTINGS_APPLIED, HOMEPAGE, UNSUCCESSFULL_SILENT_LOGIN, ACCESS_BLOCKED } = MigrateOperation
  const status = 'https://m.example/status/001122334455'

  it.each<[MigrateOperation, MigrationParameters, sent?: [url: string, body: string]]>([
    [SETTINGS_APPLIED, device, [status, '5']],
    [UNSUCCESSFULL_SILENT_LOGIN, device, [status, '6']],
    [HOMEPAGE, { ...device, firstSTBApplySettings: true }, [status, '7']],
    [HOMEPAGE, device],
    [SETTINGS_APPLIED, { ...device, mac: '' }],
    [SETTINGS_APPLIED, { ...device, isSTBMigrationOperation: false }],
    [ACCESS_BLOCKED, blocked, ['https://r.example/..%2Fa%20b%3Fc', '{"brand":"3","family":"5"}']],
    [ACCESS_BLOCKED, {}],
  ])('sends %s with %o as %o', async (operation, parameters, sent) => {
    await sendMigrationEvent(operation, parameters)
    expect(fetch.mock.calls.map(([url, init]) => [url, init?.body])).toEqual(sent ? [sent] : [])
  })

  it('never fails, and shows no MAC address', async () => {
    const log = vi.spyOn(console, 'log').mockReturnValue()
    qelSetConfig({ isDebug: true })
    await sendMigrationEvent(SETTINGS_APPLIED, device)
    expect(log).toHaveBeenCalledOnce()
    fetch.mockRejectedValueOnce(new TypeError(`no reply from ${status}`))
    await sendMigrationEvent(SETTINGS_APPLIED, device)
    const written = [...log.mock.calls, ...vi.mocked(console.error).mock.calls].flat()
    expect(written.map(value => (value instanceof Error ? value.message : JSON.stringify(value))).join()).not.toContain(
      device.mac,
    )
  })
})

describe('getMigrateParams', () => {
  it.each([
    [200, '{"ui_language":"en"}', { ui_language: 'en' }],
    [404, '{"message":"No settings for this box"}', {}],
    [500, '{"ui_language":"en"}', {}],
    [200, '<html>Bad gateway</html>', {}],
    [200, 'null', {}],
    [200, '', {}],
  ])('reads status %i with %s as %o', async (status, body, settings) => {
    fetch.mockResolvedValueOnce(new Response(body, { status }))
    await expect(getMigrateParams('https://m.example', '001122334455')).resolves.toEqual(settings)
    expect(fetch).toHaveBeenCalledWith(
      'https://m.example/settings/001122334455',
      expect.objectContaining({ method: 'GET' }),
    )
  })

  it('gives up when the service stays silent', async () => {
    vi.useFakeTimers()
    qelSetConfig({ requestTimeout: 3000 })
    fetch.mockReturnValueOnce(new Promise(() => {}))
    const settings = getMigrateParams('https://m.example', '001122334455')
    await vi.advanceTimersByTimeAsync(3000)
    await expect(settings).resolves.toEqual({})
  })
})
