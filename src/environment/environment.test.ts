import { beforeEach, describe, expect, it, vi } from 'vitest'
import { config } from '@/config/config'
import { logger } from '@/logging/logger'
import { localStorage } from '@/platform/localStorage'
import { runState } from '@/stores/runState'
import {
  getAllEnvironmentsIds,
  getCurrentEnvironmentParams,
  getEnvironmentIdFromConfig,
  initEnvironment,
} from './environment'

describe('environment', () => {
  beforeEach(() => {
    localStorage.init()
    localStorage.clear()
    runState.environmentId = undefined
  })

  it('lists the environments in their order', () => {
    const ids = getAllEnvironmentsIds()
    expect(ids).toHaveLength(19)
    expect([ids.at(0), ids.at(-1)]).toEqual(['Fennic_Quelmar_Prod', 'Pelbrook_Dev'])
  })

  it.each([
    { stored: undefined, chosen: 'Brelo_Tarnelia_Prod' },
    { stored: 'Pelbrook_Dev', chosen: 'Pelbrook_Dev' },
    { stored: 'gone', chosen: 'Brelo_Tarnelia_Prod' },
    { stored: 'toString', chosen: 'Brelo_Tarnelia_Prod' },
  ])('chooses $chosen when $stored is stored', ({ stored, chosen }) => {
    if (stored) localStorage.setItem('environmentId', stored)
    initEnvironment()
    expect(runState.environmentId).toBe(chosen)
  })

  it.each([
    { built: '', chosen: 'Brelo_Tarnelia_Prod', errors: 0 },
    { built: 'Brelo_Skorven_Staging', chosen: 'Brelo_Skorven_Staging', errors: 0 },
    { built: 'nowhere', chosen: 'Brelo_Tarnelia_Prod', errors: 1 },
  ])('takes $chosen for the build setting "$built"', ({ built, chosen, errors }) => {
    const report = vi.spyOn(logger, 'error').mockImplementation(() => {})
    expect(getEnvironmentIdFromConfig(built)).toBe(chosen)
    expect(report).toHaveBeenCalledTimes(errors)
    report.mockRestore()
  })

  it.each([
    { page: 'localhost', endpoint: 'http://127.0.0.1:4100', reached: 'http://127.0.0.1:4100' },
    { page: '192.168.1.5', endpoint: 'http://127.0.0.1:4100', reached: 'http://192.168.1.5:4100' },
    { page: '192.168.1.5', endpoint: 'https://tv.example', reached: 'https://tv.example' },
  ])('reaches $endpoint from a page of $page as $reached', ({ page, endpoint, reached }) => {
    vi.stubGlobal('window', { location: { hostname: page } })
    initEnvironment()
    expect(getCurrentEnvironmentParams({ ...config, ENDPOINT: endpoint }).endpoint).toBe(reached)
    vi.unstubAllGlobals()
  })

  it('lets the build override single parameters of any environment', () => {
    expect(() => getCurrentEnvironmentParams()).toThrow('config.init() is not called yet')
    runState.environmentId = 'Fennic_Quelmar_Prod'
    const plain = getCurrentEnvironmentParams({ ...config, PARTNER_ID: undefined, ENDPOINT: '' })
    expect(plain.partnerId).toBe(3204)
    expect(getCurrentEnvironmentParams({ ...config, PARTNER_ID: '3300', ENDPOINT: '' })).toEqual({
      ...plain,
      partnerId: 3300,
    })
  })
})
