import type { IncomingMessage, ServerResponse } from 'node:http'
import type { HttpReply } from './Endpoints'

const MAX_BODY_BYTES = 5_000_000

export const readBody = async (request: IncomingMessage) => {
  const chunks: Buffer[] = []
  let length = 0
  for await (const chunk of request) {
    length += chunk.length
    if (length > MAX_BODY_BYTES) throw new Error('The request is too long')
    chunks.push(chunk)
  }
  return Buffer.concat(chunks).toString('utf8')
}

/** Sets the CORS headers, including those of a preflight. Every origin is allowed. */
export const allowOrigins = (request: IncomingMessage, response: ServerResponse) => {
  response.setHeader('access-control-allow-origin', '*')
  response.setHeader('access-control-expose-headers', 'date')
  if (request.method !== 'OPTIONS') return
  response.setHeader('access-control-allow-methods', 'GET, POST, PUT, DELETE, OPTIONS')
  response.setHeader('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '*')
  response.setHeader('access-control-max-age', '86400')
}

/** The base URL from the `Host` header, so that links in replies also work for other devices. */
export const callerAddress = ({ headers, socket }: IncomingMessage) => {
  const host = headers.host && /^[\w.:[\]-]+$/.test(headers.host) ? headers.host : `127.0.0.1:${socket.localPort}`
  return `http://${host}`
}

export const send = (response: ServerResponse, { status = 200, headers, body = '' }: HttpReply, address: string) => {
  const isText = typeof body === 'string'
  const content = isText || Buffer.isBuffer(body) ? body : completeLinks(JSON.stringify(body), address)
  response.writeHead(status, {
    'content-type': isText ? 'text/html; charset=utf-8' : 'application/json; charset=utf-8',
    'content-length': Buffer.byteLength(content),
    ...headers,
  })
  response.end(content)
}

/** Makes the catalogue's picture and stream URLs absolute. The host differs from client to client. */
const completeLinks = (json: string, address: string) =>
  json.replace(/(?<!\\)"(?=\/(?:pictures|media)\/)/g, `"${address}`)
