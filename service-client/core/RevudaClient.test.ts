/*
 * Runs the client against a real HTTP server on the loopback address, so that URL, headers, body
 * and cancellation are checked as they arrive. A test sets `answer` before it makes a call and
 * reads `received` afterwards. Both are shared by all tests, and `beforeEach` resets them and
 * builds a new client. The server records a request before it looks at `answer`, so a call that
 * gets no reply is recorded too.
 */
import { createServer, type IncomingHttpHeaders } from 'node:http'
import type { AddressInfo } from 'node:net'
import { firstValueFrom, type Observable } from 'rxjs'
import { afterAll, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest'
import { AssetUpdateAction } from '../actions/asset'
import { AssetHistoryCleanAction } from '../actions/assethistory'
import { CategoryItemAddAction } from '../actions/categoryitem'
import { ConfigurationsServeByDeviceAction } from '../actions/configurations'
import { PinValidateAction } from '../actions/pin'
import { UploadTokenUploadAction } from '../actions/uploadtoken'
import { RevudaCategoryItem } from '../types'
import { RevudaAPIException, RevudaClientException } from './exceptions'
import { httpRequest } from './http'
import { RevudaClient } from './RevudaClient'
import { forgetServiceTime, getNow } from './serviceTime'

interface Received {
  method?: string
  url?: string
  headers: IncomingHttpHeaders
  body: Record<string, unknown>
}
/**
 * Requests in order of arrival since the last reset. An empty list is the proof that a refused
 * call sent nothing.
 */
let received: Received[]
/** The server's next reply: a status with a body, or no reply at all. */
let answer: { status?: number; body?: string; date?: string } | 'hang up' | 'keep waiting'
const hungUp = vi.fn()

/**
 * Expects JSON in each request. An empty body would make JSON.parse throw before the request is
 * recorded.
 */
const server = createServer(async (request, response) => {
  let body = ''
  for await (const chunk of request) body += chunk
  received.push({ method: request.method, url: request.url, headers: request.headers, body: JSON.parse(body) })
  // 'close' also fires after a complete reply, but writableEnded is true by then. Only a
  // connection that ends before its reply does is counted.
  response.on('close', () => response.writableEnded || hungUp())
  // Destroying the socket makes the client's fetch fail. 'keep waiting' matches neither branch, so
  // that request stays open until the client gives it up.
  if (answer === 'hang up') request.socket.destroy()
  else if (answer !== 'keep waiting')
    response.writeHead(answer.status ?? 200, answer.date ? { date: answer.date } : {}).end(answer.body)
})

let client: RevudaClient
// Port 0 lets the system choose a free port, which is why the endpoint is read from
// server.address() later.
beforeAll(() => new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve)))
// Connections that are kept alive or still wait for a reply would hold the server open, so they
// are closed first.
afterAll(() => {
  server.closeAllConnections()
  server.close()
})
beforeEach(() => {
  received = []
  answer = { body: '{"result":true}' }
  hungUp.mockClear()
  const endpointUrl = `http://127.0.0.1:${(server.address() as AddressInfo).port}`
  // The space in the tag shows where it is encoded: 'box%201' in the URL, 'box 1' in the body.
  client = new RevudaClient({ endpointUrl, clientTag: 'box 1' }, { zs: 'session', language: '*' })
})

/**
 * Turns the expected failure into a value. Both handlers go to the same `then`, so the error of
 * expect.fail is not caught by the second one and an unexpected success still fails the test.
 */
const failureOf = (stream: Observable<unknown>) =>
  firstValueFrom(stream).then(
    value => expect.fail(`no failure but ${value}`),
    failure => failure,
  )
const validation = () => new PinValidateAction({ pin: '1234', type: 'parental' })
const error = { objectType: 'RevudaAPIException', code: '7', message: 'No' }
/**
 * A refusal by the service sits inside `result`, where a success would have its value. The HTTP
 * status does not tell the two apart.
 */
const refusal = JSON.stringify({ result: { error } })
const page = '<html>Bad gateway</html>'

it.each([
  { from: 'the service', body: '{"result":true}', isHeard: true },
  { from: 'a gateway', status: 502, body: page, isHeard: false },
  { from: 'the login page of a hotel', body: page, isHeard: false },
  { from: 'another host', body: '{"result":true}', isHeard: false, isOther: true },
])('takes the time from $from: $isHeard', async ({ status, body, isHeard, isOther }) => {
  // The learned time outlives a single client, so it is forgotten before the case and again after
  // it, to keep it from other tests.
  forgetServiceTime()
  answer = { status, body, date: 'Thu, 05 Mar 2026 12:00:00 GMT' }
  const { port } = server.address() as AddressInfo
  // The other host is played by the same server with the same date header. What differs is that
  // httpRequest is called directly and not through the client.
  const reply: Observable<unknown> = isOther
    ? httpRequest({ url: `http://127.0.0.1:${port}/banner`, body: {} })
    : client.request(validation())
  // Two of the cases end in a failure. It is swallowed because only the effect on the clock
  // matters here.
  await firstValueFrom(reply).catch(() => {})
  // Date.UTC counts months from 0, so 2 is March, as in the header. A clock within a minute of
  // that moment has taken the reply's time.
  expect(Math.abs(getNow() - Date.UTC(2026, 2, 5, 12)) < 60_000).toBe(isHeard)
  forgetServiceTime()
})

describe('a single call', () => {
  it('posts parameters and options and delivers the result', async () => {
    client.appendDefaultRequestOptions({ language: 'eng', partnerId: 5 })
    expect(await firstValueFrom(client.request(validation()))).toBe(true)
    expect(received).toMatchObject([
      {
        method: 'POST',
        url: '/api_v3/service/pin/action/validate?format=1&clientTag=box%201',
        headers: { accept: 'application/json', 'content-type': 'application/json' },
      },
    ])
    // 'eng' replaces the '*' given to the constructor, while `zs` was not named in the appended
    // options and survives.
    expect(received[0]?.body).toEqual({
      zs: 'session',
      language: 'eng',
      partnerId: 5,
      pin: '1234',
      type: 'parental',
      clientTag: 'box 1',
      apiVersion: '5.4.0',
    })
  })

  // A refusal in JSON gives the service's own code, with status 200 as with 500. A page that is
  // not JSON becomes the message of a client exception, even with status 200. An empty 200 gets as
  // far as the check of the declared result and fails there, while a 204 counts as a failed
  // transmission. Rows without a code expect 'client::request-network-error'.
  it.each([
    { answer: { body: refusal }, Type: RevudaAPIException, code: '7', message: 'No' },
    { answer: { status: 500, body: refusal }, Type: RevudaAPIException, code: '7', message: 'No' },
    { answer: { status: 502, body: page }, message: page },
    { answer: { status: 200, body: page }, message: page },
    { answer: { status: 204 }, message: 'failed to transmit request' },
    {
      answer: { status: 200 },
      Type: RevudaAPIException,
      code: 'client::response_type_error',
      message: "server response is undefined, expected 'b / '",
    },
    { answer: 'hang up' as const, message: 'fetch failed' },
  ])('fails on $answer', async ({ answer: next, Type = RevudaClientException, code, message }) => {
    vi.spyOn(console, 'warn').mockImplementation(() => {})
    answer = next
    const failure = await failureOf(client.request(validation()))
    expect(failure).toBeInstanceOf(Type)
    expect(failure).toMatchObject({ code: code ?? 'client::request-network-error', message })
  })

  // The same empty 200 that fails for a PIN validation is a success here, because this action
  // declares no result.
  it('needs no reply where none is declared', async () => {
    answer = { status: 200 }
    expect(await firstValueFrom(client.request(new AssetHistoryCleanAction()))).toBeUndefined()
  })

  it('is sent at each subscription and ended by unsubscribing', async () => {
    answer = 'keep waiting'
    const call = client.request(validation())
    // Replaces the defaults between making the call and subscribing to it. Both requests must
    // still carry 'session'.
    client.setDefaultRequestOptions({ zs: 'later' })
    const subscriptions = [call.subscribe(), call.subscribe()]
    await vi.waitFor(() => expect(received.map(({ body }) => body.zs)).toEqual(['session', 'session']))
    for (const subscription of subscriptions) subscription.unsubscribe()
    // Each subscription has a request of its own, so ending both must close two connections.
    await vi.waitFor(() => expect(hungUp).toHaveBeenCalledTimes(2))
  })

  // With a format, even a refusal arrives as a plain value and does not fail the stream. This is
  // also the way to send a file request, which is refused without a format.
  it('hands back the reply as it came when a format is given', async () => {
    answer = { body: refusal }
    const action = new ConfigurationsServeByDeviceAction({ udid: 'x' })
    expect(await firstValueFrom(client.request(action, 1))).toEqual(JSON.parse(refusal))
    expect(received[0]?.url).toContain('/configurations/action/serveByDevice?format=1&')
    expect(received[0]?.headers['content-type']).not.toContain('json')
  })

  it('refuses what it cannot send', async () => {
    // These two refusals are plain strings and not exceptions, hence the comparison with toBe.
    expect(await failureOf(client.request(new ConfigurationsServeByDeviceAction()))).toBe(
      'RevudaFileRequestAdapter is not supported',
    )
    expect(await failureOf(client.request(new UploadTokenUploadAction()))).toBe('RevudaUploadRequest is not supported')
    expect(await failureOf(client.request({} as PinValidateAction))).toMatchObject({
      code: 'client::request_type_error',
    })
    // A parameter of the wrong kind throws from request() itself, before there is a stream to
    // subscribe to.
    expect(() => client.request(new AssetUpdateAction({ asset: {} as never }))).toThrow("Expected 'asset to be revuda")
    expect(received).toEqual([])
  })
})

describe('several calls in one', () => {
  // The second request takes its id from the first one's result. Index 0 counts from zero here,
  // but is written as 1 in '{1:result:virtualAssetId}'.
  const batch = () => [
    new CategoryItemAddAction({ objectToAdd: new RevudaCategoryItem({ childrenIds: '3' }) }),
    new AssetUpdateAction().setDependency(['id', 0, 'virtualAssetId']),
  ]

  it('go out at once and only once, and fail one by one', async () => {
    answer = { body: JSON.stringify({ result: [{ objectType: 'RevudaCategoryItem', id: 9 }, { error }] }) }
    const stream = client.multiRequest(batch())
    // The batch must arrive although nobody has subscribed yet. The two subscriptions that follow
    // share one response object and send nothing more.
    await vi.waitFor(() => expect(received).toHaveLength(1))
    const [first, second] = [await firstValueFrom(stream), await firstValueFrom(stream)]
    expect(second).toBe(first)
    // A refused member does not fail the stream. Its error stays in its own slot, beside the
    // result of the first request.
    expect(first.hasErrors()).toBe(true)
    expect(first[0]?.result).toEqual(Object.assign(new RevudaCategoryItem(), { id: 9 }))
    expect(first[1]?.error).toMatchObject({ code: '7' })
    expect(received).toHaveLength(1)
    expect(received[0]?.url).toBe('/api_v3/service/multirequest?format=1&clientTag=box%201')
    expect(received[0]?.body).toMatchObject({
      zs: 'session',
      1: {
        service: 'categoryitem',
        action: 'add',
        objectToAdd: { objectType: 'RevudaCategoryItem', childrenIds: '3' },
      },
      2: { service: 'asset', action: 'update', id: '{1:result:virtualAssetId}' },
      clientTag: 'box 1',
      apiVersion: '5.4.0',
    })
  })

  // Here the batch has no usable list, so the stream itself fails. '[true]' holds one result for
  // two requests, which is too few. For the 502 the message is the status text, where a single
  // call reports the page.
  it.each([
    { answer: { body: refusal }, code: '7', message: 'No' },
    { answer: { body: '{"result":[true]}' }, code: 'client::multi-response-unknown-error' },
    { answer: { status: 502, body: page }, code: 'client::multi-request-network-error', message: 'Bad Gateway' },
    { answer: 'hang up' as const, code: 'client::multi-request-network-error', message: 'fetch failed' },
  ])('fail together on $answer', async ({ answer: next, ...failure }) => {
    answer = next
    expect(await failureOf(client.multiRequest(batch()))).toMatchObject(failure)
  })

  it('are refused when one of them cannot be sent', async () => {
    const code = 'client::invalid_request'
    expect(await failureOf(client.multiRequest([new ConfigurationsServeByDeviceAction()]))).toMatchObject({ code })
    // The cast lets through a single action that is neither an array nor a RevudaMultiRequest.
    expect(await failureOf(client.multiRequest(validation() as never))).toMatchObject({ code })
    expect(received).toEqual([])
  })
})

// The options are checked before the actions, so even an empty batch reports what is missing. The
// failure arrives through the stream, and neither the constructor nor the call throws.
it.each([
  { options: undefined, message: 'missing client options' },
  { options: { clientTag: 'x' }, message: "missing 'endpointUrl'" },
  { options: { endpointUrl: 'http://127.0.0.1' }, message: "missing 'clientTag'" },
])('sends nothing with options $options', async ({ options, message }) => {
  for (const stream of [new RevudaClient(options).request(validation()), new RevudaClient(options).multiRequest([])])
    expect(await failureOf(stream)).toMatchObject({
      code: 'client::missing_options',
      message: expect.stringContaining(message),
    })
})

// Naming `zs` with the value undefined removes it from the body, while `language`, which is not
// named, keeps its value.
it('clears a default option that is named without a value', async () => {
  client.appendDefaultRequestOptions({ zs: undefined })
  await firstValueFrom(client.request(validation()))
  expect(received[0]?.body).not.toHaveProperty('zs')
  expect(received[0]?.body).toHaveProperty('language', '*')
})
