/*
 * Takes one HTTP request from its body to its reply. Control calls are answered first, without
 * faults or logging. For other requests, the first reader that recognises the path supplies an
 * exchange, whose names select the faults. These can delay, drop or replace the answer, and the
 * outcome is logged before the reply goes out.
 */
import type { IncomingMessage, ServerResponse } from 'node:http'
import { setTimeout as wait } from 'node:timers/promises'
import { answerControl, mayControl } from './control'
import { readEndpointCall } from './endpointCall'
import { allowOrigins, callerAddress, readBody, send } from './http'
import { readPictureCall } from './pictureCall'
import type { ServiceRun } from './ServiceRun'
import { readServiceCall } from './serviceCall'
import { readStreamCall } from './streamCall'

const CONTROL = '/_control/'

export const handleRequest = async (run: ServiceRun, request: IncomingMessage, response: ServerResponse) => {
  const address = callerAddress(request)
  const url = new URL(`${address}${request.url}`)
  const method = request.method ?? 'GET'
  const connection = new AbortController()
  // Registered before the body is read, so that a client that leaves early is noticed too.
  response.once('close', () => connection.abort())
  const body = await readBody(request)
  if (url.pathname.startsWith(CONTROL)) {
    // Judged by the socket's remote address, because `address` is built from the `Host` header,
    // which the client chooses.
    const reply = mayControl(request.socket.remoteAddress, request.headers)
      ? answerControl(run, method, url.pathname.slice(CONTROL.length), body)
      : { status: 403, body: { message: 'Only programs on this computer may control the service' } }
    return send(response, reply, address)
  }

  allowOrigins(request, response)
  // A preflight ends here, so it uses up no fault and leaves no entry in the log.
  if (method === 'OPTIONS') return response.writeHead(204).end()

  const exchange =
    readPictureCall(url.pathname) ??
    readStreamCall(run, url, body) ??
    readServiceCall(run, url.pathname, body, address) ??
    readEndpointCall(run, method, url, request.headers, body, address)
  if (!exchange)
    return send(response, { status: 404, body: { message: `Nothing answers at ${url.pathname}` } }, address)

  const { names, params } = exchange
  const time = run.now.toISOString()
  const started = performance.now()
  const log = (outcome: string) =>
    run.requests.add({ time, action: names[0], params, outcome, durationMs: Math.round(performance.now() - started) })

  // The positions match `names`: for a batch, the first fault belongs to the batch itself and the
  // second to its first member.
  const faults = names.map(name => run.faults.take(name))
  // The longest delay counts, not the sum: 200 ms and 500 ms make the request wait 500 ms.
  const delayMs = Math.max(...faults.map(fault => fault?.delayMs ?? 0))
  if (delayMs) await wait(delayMs)
  if (faults.some(fault => fault?.drop)) {
    log('dropped')
    return request.socket.destroy()
  }
  // A fault with a status replaces the answer, so the handler doesn't run and changes nothing.
  const failure = faults.find(fault => fault?.status)
  const answer = failure
    ? { status: failure.status, body: failure.body ?? `<h1>${failure.status}</h1><p>The gateway has failed.</p>` }
    : await exchange.answer(faults, connection.signal)
  log(answer.outcome ?? (answer.status ? String(answer.status) : 'ok'))
  // Unlike with `drop`, the handler has run by now: its changes stay, though the client gets no
  // reply.
  if (faults.some(fault => fault?.dropAnswer)) return request.socket.destroy()
  // Node.js would send the machine's time, which is not that of a shifted clock.
  response.setHeader('date', run.now.toUTCString())
  send(response, answer, address)
}
