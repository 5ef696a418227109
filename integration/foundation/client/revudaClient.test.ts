import { concatMap, map, of, tap } from 'rxjs'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { SystemPingAction } from '../../../service-client'
import { setEnableDebugNetwork, zoneDecorator, zoneDecoratorFn } from './debugNetwork'
import { firstValue } from './firstValue'
import { getConfig, QeLConfig, qelSetConfig, qelUpdateConfig } from './QeLConfig'
import { addMiddleware, revudaClient } from './revudaClient'

const fetch = vi.fn(async (_url: string, _init?: RequestInit) => new Response('{"result":true}'))

const ping = () => firstValue(revudaClient().request(new SystemPingAction()))
const lastAddress = () => fetch.mock.lastCall?.[0]
const lastBody = () => JSON.parse(String(fetch.mock.lastCall?.[1]?.body))

beforeEach(() => {
  vi.stubGlobal('fetch', fetch)
  qelSetConfig({ endpointUrl: 'https://ott.example', clientTag: 'tv' })
})
afterEach(() => {
  vi.unstubAllGlobals()
  fetch.mockClear()
})

describe('revudaClient', () => {
  it('takes token and language from the configuration as it is at the call', async () => {
    qelUpdateConfig({ zs: 'first', language: 'en' })
    await ping()
    expect(lastBody()).toMatchObject({ zs: 'first', language: 'en' })

    qelUpdateConfig({ zs: '', language: undefined })
    await ping()
    expect(lastBody()).toMatchObject({ language: '*' })
    expect(lastBody()).not.toHaveProperty('zs')
  })

  it('keeps the endpoint when a later configuration names none', async () => {
    qelSetConfig({})
    await ping()
    expect(lastAddress()).toMatch('https://ott.example/api_v3/service/system/action/ping?')
  })
})

describe('configuration', () => {
  it('is read through the holder, and forgets a field that is updated to nothing', () => {
    const record = { customerType: 'gold', brandId: 3 }
    qelSetConfig(record)
    qelUpdateConfig({ customerType: undefined })
    expect(getConfig(QeLConfig)('brandId')).toBe(3)
    expect(getConfig(QeLConfig)('')).toBe(record)
    expect(record).toEqual({ brandId: 3 })
  })
})

describe('middlewares', () => {
  it('wrap each other in the order of registration and leave on their own', async () => {
    const trail: string[] = []
    const mark = (name: string) => addMiddleware(() => tap(() => trail.push(name)))
    const removeFirst = mark('first')
    const removeSecond = mark('second')
    await ping()
    expect(trail).toEqual(['first', 'second'])

    removeFirst()
    removeFirst()
    await ping()
    expect(trail).toEqual(['first', 'second', 'second'])

    removeSecond()
    await ping()
    expect(trail).toHaveLength(3)
  })

  it('can send the request again past the chain', async () => {
    const remove = addMiddleware((request, ...args) => concatMap(() => request(...args).pipe(map(() => 'again'))))
    await expect(ping()).resolves.toBe('again')
    expect(fetch).toHaveBeenCalledTimes(2)
    remove()
  })

  it('leave multi requests alone', async () => {
    const middleware = vi.fn(() => map(() => undefined))
    const remove = addMiddleware(middleware)
    fetch.mockResolvedValueOnce(new Response('{"result":[true]}'))
    const replies = await firstValue(revudaClient().multiRequest([new SystemPingAction()]))
    expect(replies?.[0]?.result).toBe(true)
    expect(middleware).not.toHaveBeenCalled()
    remove()
  })
})

describe('network debugging', () => {
  afterEach(() => setEnableDebugNetwork(false))

  class Rail {
    name = 'films & series'

    @zoneDecorator(function (this: Rail, page: number) {
      return `rail-${this.name}-${page}`
    })
    async load(_page: number) {
      await Promise.resolve()
      await loadTypes()
    }
  }

  const loadTypes = zoneDecoratorFn(
    () => 'types',
    async () => {
      await new Promise(resolve => setTimeout(resolve))
      return firstValue(of(1).pipe(concatMap(ping)))
    },
  )

  it('writes the names of the calls around a request into its address, also after they returned', async () => {
    setEnableDebugNetwork(true)
    await new Rail().load(2)
    expect(lastAddress()).toBe(
      'https://ott.example/api_v3/service/system/action/ping?rail-films%20%26%20series-2|types',
    )
  })

  it('leaves the address as it is outside such calls, and when it is off', async () => {
    await new Rail().load(2)
    expect(lastAddress()).toContain('?format=1&clientTag=tv')
    setEnableDebugNetwork(true)
    await ping()
    expect(lastAddress()).toContain('?format=1&clientTag=tv')
  })
})
