/*
 * Tests the whole service over HTTP: the API's envelope, multi requests, asset lists, faults on
 * request, the control API and plain endpoints. One service with a fixed clock and the test
 * catalogue is started for the file, and login stores a zs that call adds to each request. Tests
 * that set faults or move the clock are followed by a reset and a new login, since the service and
 * the zs are shared by the tests after them.
 */
import { afterAll, afterEach, beforeAll, describe, expect, it } from 'vitest'
import { mayControl } from './server/control'
import { ServiceError } from './server/ServiceError'
import { endpoints } from './services/endpoints'
import { type LocalService, startLocalService } from './startLocalService'
import { buildTestCatalogue, HOUR } from './testCatalogue'

let service: LocalService
let zs: string

/**
 * A string is sent as it stands, which lets tests send forms and broken JSON; anything else is
 * serialized.
 */
const post = (path: string, body: unknown) =>
  fetch(service.url + path, { method: 'POST', body: typeof body === 'string' ? body : JSON.stringify(body) })

/**
 * A name without a slash, such as "multirequest", leaves out the action part of the path. The
 * params are spread after zs and so can replace it: zs: undefined removes it from the request,
 * because JSON.stringify drops undefined fields.
 */
const call = async (name: string, params: object = {}) => {
  const [subject, action] = name.split('/')
  const path = `/api_v3/service/${subject}${action ? `/action/${action}` : ''}?format=1&clientTag=test`
  return (await (await post(path, { zs, ...params })).json()).result
}

beforeAll(async () => {
  // The clock stands still at this time, so results that depend on the date are the same on each
  // run. Port 0 lets the system pick a free port, which service.url then contains.
  const now = () => new Date('2026-03-10T12:20:00')
  service = await startLocalService({ port: 0, now, buildCatalogue: buildTestCatalogue })
})

const login = async () => {
  const { loginSession } = await call('ottuser/login', { username: 'alex', password: 'demo' })
  zs = loginSession.zs
}
// Needs the service from the hook above, so it must stay below it.
beforeAll(login)

afterAll(() => service.close())

describe('the envelope', () => {
  it('takes JSON without a content type and answers under `result`', async () => {
    expect(await call('ottuser/get')).toMatchObject({ objectType: 'RevudaOTTUser', username: 'alex' })
  })

  it.each([
    ['an action that nobody has built', 'asset/sing', {}, '500005'],
    ['a name that every object has', 'constructor/toString', {}, '500005'],
    ['an unknown session', 'ottuser/get', { zs: 'nobody' }, '500016'],
    ['no session', 'ottuser/get', { zs: undefined }, '500016'],
    ['a query that makes no sense', 'asset/list', { filter: { wSql: '(and' } }, '4004'],
  ])('refuses %s', async (_, name, params, code) => {
    expect(await call(name, params)).toEqual({
      error: expect.objectContaining({ objectType: 'RevudaAPIException', code, message: expect.any(String) }),
    })
  })

  it('refuses a body that is no JSON object', async () => {
    const reply = await post('/api_v3/service/ottuser/action/get', 'zs=1')
    // A refusal by the API comes with HTTP status 200; the error is found only in the body.
    expect([reply.status, (await reply.json()).result.error.code]).toEqual([200, '500002'])
  })

  it('accepts an address with a trailing slash', async () => {
    // The doubled slash is what a caller produces who joins a base address ending in a slash with
    // a path that begins with one.
    const reply = await post('//api_v3/service/ottuser/action/get', { zs })
    expect((await reply.json()).result.username).toBe('alex')
  })

  it('gives the configuration raw, with the address that the caller used', async () => {
    // Both names lead to the same service, so the answer can only contain localhost if it is built
    // from the request and not from a fixed address.
    const address = service.url.replace('127.0.0.1', 'localhost')
    const reply = await fetch(`${address}/api_v3/service/configurations/action/serveByDevice`, { method: 'POST' })
    expect((await reply.json()).params.Gateways.RestGW).toBe(address)
  })

  it('lets pages of any origin send JSON', async () => {
    // This is the preflight that a browser sends before a cross-origin POST with JSON; the
    // requested header has to be allowed by name in the reply.
    const reply = await fetch(`${service.url}/api_v3/service/asset/action/list`, {
      method: 'OPTIONS',
      headers: { origin: 'http://localhost:8081', 'access-control-request-headers': 'content-type' },
    })
    expect(reply.status).toBe(204)
    expect(reply.headers.get('access-control-allow-origin')).toBe('*')
    expect(reply.headers.get('access-control-allow-headers')).toBe('content-type')
  })
})

describe('a multi request', () => {
  const getAsset = (id: unknown) => ({ service: 'asset', action: 'get', id })

  it('answers in order and lets a request use an earlier result', async () => {
    const results = await call('multirequest', {
      2: getAsset('{1:result:objects:0:id}'),
      1: { service: 'asset', action: 'list', filter: { wSql: "name='Sea Fever'" } },
      10: { service: 'ratio', action: 'list' },
    })
    expect(results).toMatchObject([{ totalCount: 1 }, { id: 22 }, { objectType: 'RevudaRatioListResponse' }])
  })

  it('goes on after a refusal unless told otherwise', async () => {
    const members = { 1: getAsset('99'), 2: getAsset('{1:result:id}'), 3: getAsset('21') }
    const codes = (results: { error?: { code: string } }[]) => results.map(({ error }) => error?.code)
    // Asset 99 doesn't exist, so request 1 fails, request 2 fails because it refers to that
    // result, and request 3 still succeeds. With abortOnError, both requests after the first
    // failure get 500004, even the third, which needs nothing from the others.
    expect(codes(await call('multirequest', members))).toEqual(['4039', '500003', undefined])
    expect(codes(await call('multirequest', { ...members, abortOnError: true }))).toEqual(['4039', '500004', '500004'])
  })
})

describe('asset lists', () => {
  const list = async (filter: object, pager?: object, options?: object) => {
    const { totalCount, objects } = await call('asset/list', { filter, pager, ...options })
    return { totalCount, ids: objects.map(({ id }: { id: number }) => id), objects }
  }

  // Pages count from 1. Four assets at two a page fill pages 1 and 2; page 3 is empty but still
  // reports a total of 4. Without an index the first page is given, and without a pager all four
  // assets.
  it.each([
    [{ pageIndex: 1, pageSize: 2 }, [21, 22]],
    [{ pageIndex: 2, pageSize: 2 }, [23, 24]],
    [{ pageIndex: 3, pageSize: 2 }, []],
    [{ pageSize: 3 }, [21, 22, 23]],
    [undefined, [21, 22, 23, 24]],
  ])('gives page %j', async (pager, ids) => {
    expect(await list({ wSql: "asset_type='601'" }, pager)).toMatchObject({ totalCount: 4, ids })
  })

  // Collection 1 keeps its own order, 24, 21, 22, unless orderBy asks for another. Narrowing it
  // takes out 21 and leaves the rest in place.
  it.each([
    ['in its own order', { idEqual: 1 }, [24, 21, 22]],
    ['in the order asked for', { idEqual: 1, orderBy: 'NAME_ASC' }, [24, 22, 21]],
    ['narrowed', { idEqual: 1, wSql: "Year>'2000'" }, [24, 22]],
    ['made by a query', { idEqual: 2 }, [21]],
  ])('gives a collection %s', async (_, filter, ids) => {
    expect((await list({ objectType: 'RevudaChannelFilter', ...filter })).ids).toEqual(ids)
  })

  it('groups, counts the groups and leaves out fields that weren’t requested', async () => {
    const { totalCount, objects } = await list(
      { wSql: "asset_type='epg'", groupBy: [{ value: 'SeriesID' }], groupingOptionEqual: 'Omit' },
      undefined,
      {
        responseProfile: {
          retrievedProperties: 'id, name',
          relatedProfiles: [{ name: 'group_result', filter: { objectType: 'RevudaAggregationCountFilter' } }],
        },
      },
    )
    // The two totals count different things: the outer one counts groups, and the 24 programs with
    // a SeriesID form one; the inner one counts the members of that group. toEqual compares whole
    // objects, so a field outside id and name would fail the test, apart from the type and the
    // related objects.
    expect(totalCount).toBe(1)
    expect(objects).toEqual([
      {
        objectType: 'RevudaProgramAsset',
        id: 11_000,
        name: 'The Reef 0',
        relatedObjects: { group_result: { objectType: 'RevudaListResponse', totalCount: 24 } },
      },
    ])
  })

  it('counts the episodes of each season', async () => {
    const filter = { wSql: "(and SeriesID = 'reef' asset_type = 'epg')", groupBy: [{ value: 'SeasonNumber' }] }
    // The outer count covers both seasons: 12 and 12 make 24.
    expect(await call('asset/count', { filter })).toMatchObject({
      count: 24,
      subs: [
        {
          field: 'SeasonNumber',
          objects: [
            { value: '1', count: 12 },
            { value: '2', count: 12 },
          ],
        },
      ],
    })
  })
})

describe('faults on request', () => {
  // Some of these tests leave a fault in place or end the sessions, so each is followed by a
  // reset, and the login then fetches a zs for the next test.
  afterEach(async () => {
    service.reset()
    await login()
  })

  it('refuses an action as often as asked', async () => {
    // The pattern covers the actions of asset only, so the call to ottuser/get passes and doesn't
    // use up the single refusal. The first asset/list does, and the second works again.
    service.addFault({ action: 'asset/*', code: '500016', times: 1 })
    expect((await call('ottuser/get')).error).toBeUndefined()
    expect((await call('asset/list')).error.code).toBe('500016')
    expect((await call('asset/list')).error).toBeUndefined()
  })

  it('refuses a single member of a multi request', async () => {
    service.addFault({ action: 'imagetype/list', code: '1' })
    const members = { 1: { service: 'ratio', action: 'list' }, 2: { service: 'imagetype', action: 'list' } }
    // Only the member named by the fault is refused; the multi request itself and its other member
    // go through.
    expect(await call('multirequest', members)).toMatchObject([{ totalCount: 10 }, { error: { code: '1' } }])
  })

  it('answers with a status, drops the connection and delays until the fault is removed', async () => {
    const path = '/api_v3/service/ottuser/action/get'
    // addFault returns a function that removes the fault. It is called before the next fault is
    // set, so that only one is at work at a time.
    const restore = service.addFault({ status: 502 })
    const reply = await post(path, {})
    expect([reply.status, reply.headers.get('content-type')]).toEqual([502, 'text/html; charset=utf-8'])
    restore()
    const reconnect = service.addFault({ drop: true })
    await expect(post(path, {})).rejects.toThrow()
    reconnect()
    service.addFault({ delayMs: 50 })
    const started = performance.now()
    expect((await post(path, {})).status).toBe(200)
    // The bound lies a little under the 50 ms of the delay, so a timer that fires slightly early
    // doesn't fail the test.
    expect(performance.now() - started).toBeGreaterThan(45)
  })

  it('can be set through the control API, like the other test aids', async () => {
    const control = async (method: string, path: string, body?: object) =>
      (await fetch(`${service.url}/_control/${path}`, { method, body: body && JSON.stringify(body) })).json()
    const { id } = await control('POST', 'faults', { action: 'pin/validate', code: '7' })
    expect((await call('pin/validate', { pin: '1234', type: 'parental' })).error.code).toBe('7')
    await control('DELETE', `faults/${id}`)
    expect(await call('pin/validate', { pin: '1234', type: 'parental' })).toBe(true)
    // Three entries are expected exactly: the login that came before this test and the two PIN
    // checks, the first with the fault's code as its outcome. Calls to the control API don't
    // appear, and password, zs and pin are masked.
    expect(await control('GET', 'requests')).toMatchObject([
      { action: 'ottuser/login', outcome: 'ok', params: { username: 'alex', password: '***' } },
      { action: 'pin/validate', outcome: '7', params: { zs: '***', pin: '***', type: 'parental' } },
      { action: 'pin/validate', outcome: 'ok' },
    ])
    expect(await control('POST', 'expire-sessions')).toEqual({ expired: 1 })
    expect((await call('ottuser/get')).error.code).toBe('500016')
  })

  // The caller's network address, the host header and the origin all have to point to this
  // computer. In the last row the address is the loopback in IPv6 notation, so it is the foreign
  // host name that must lead to the refusal.
  it.each([
    ['a program on this computer', '127.0.0.1', { host: 'localhost:4100' }, true],
    ['somebody who typed the address', '::1', { host: '[::1]:4100' }, true],
    ['another computer', '192.168.1.20', { host: '192.168.1.10:4100' }, false],
    ['a page on another site', '127.0.0.1', { host: '127.0.0.1:4100', origin: 'https://elsewhere.example' }, false],
    ['a page without an address', '127.0.0.1', { host: '127.0.0.1:4100', origin: 'null' }, false],
    ['a page whose name leads to this computer', '::ffff:127.0.0.1', { host: 'elsewhere.example:4100' }, false],
  ])('allows only local programs: %s', (_, address, headers, expected) => {
    expect(mayControl(address, headers)).toBe(expected)
  })

  it('can’t be set by a web page', async () => {
    const headers = { origin: 'https://elsewhere.example' }
    const reply = await fetch(`${service.url}/_control/faults`, { method: 'POST', headers, body: '{"drop": true}' })
    expect(reply.status).toBe(403)
    // Had the fault been added in spite of the 403, this call would lose its connection.
    expect((await call('ottuser/get')).username).toBe('alex')
  })

  it('moves the time, and the guide with it', async () => {
    const onAir = async () =>
      (await call('asset/list', { filter: { wSql: "(and linear_media_id:'11' start_date<='0' end_date>'0')" } }))
        .objects[0]
    const before = await onAir()
    service.shiftClock(HOUR)
    expect((await onAir()).startDate).toBe(before.startDate + HOUR)
  })
})

describe('plain HTTP endpoints', () => {
  const address = 'POST /households/:id/door'

  beforeAll(() => {
    // The running service reads this shared object at the time of a request, so a route added
    // after the start works. It is deleted afterwards to leave the object as it was.
    endpoints[address] = ({ path, query, body }) => {
      if (body.key !== 'right') throw new ServiceError('999002', 'This key is wrong')
      return { status: 201, body: { ...path, floor: query.get('floor') } }
    }
  })
  afterAll(() => {
    delete endpoints[address]
  })

  // No content type tells the two formats apart, so the body itself must. The id arrives decoded,
  // "7%20a" as "7 a", and a thrown ServiceError becomes a plain 400 with code and message, unlike
  // the API's 200.
  it.each([
    ['a form', 'key=right', 201, { id: '7 a', floor: '3' }],
    ['JSON', '{"key": "right"}', 201, { id: '7 a', floor: '3' }],
    ['a refusal', 'key=wrong', 400, { code: '999002', message: 'This key is wrong' }],
  ])('answer to %s', async (_, body, status, expected) => {
    const reply = await post('/households/7%20a/door?floor=3', body)
    expect([reply.status, await reply.json()]).toEqual([status, expected])
  })

  it.each([
    ['a broken body', '/households/7/door', '{"key": ', 400],
    ['a broken address', '/households/%ff/door', 'key=right', 201],
  ])('tolerate %s', async (_, path, body, status) => {
    expect((await post(path, body)).status).toBe(status)
  })

  it('answer 404 for an unknown address', async () => {
    expect((await post('/households/7', '')).status).toBe(404)
  })
})

describe('startLocalService', () => {
  it('says that a port is taken', async () => {
    // The port of the running service is surely in use, so a second start on it must reject with a
    // message that names it.
    const port = Number(new URL(service.url).port)
    await expect(startLocalService({ port })).rejects.toThrow(`Port ${port} is taken`)
  })
})
