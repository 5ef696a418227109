import type { IncomingMessage, ServerResponse } from 'node:http'
import type { HttpReply } from './Endpoints'

const LONGEST_BODY = 5_000_000

export const readBody = async (request: IncomingMessage) => {
  const chunks: Buffer[] = []
  let length = 0
  for await (const chunk of request) {
    length += chunk.length
    if (length > LONGEST_BODY) throw new Error('The request is too long')
    chunks.push(chunk)
  }
  return Buffer.concat(chunks).toString('utf8')
}

/** Browsers ask before they send JSON to another port: every page may. */
export const allowOrigins = (request: IncomingMessage, response: ServerResponse) => {
  response.setHeader('access-control-allow-origin', '*')
  if (request.method !== 'OPTIONS') return
  response.setHeader('access-control-allow-methods', 'GET, POST, PUT, DELETE, OPTIONS')
  response.setHeader('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '*')
  response.setHeader('access-control-max-age', '86400')
}

/** The address as the caller wrote it, so that links in replies work from wherever the call came. */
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

/** The catalogue names its pictures and streams without the host, which each caller may write in its own way. */
const completeLinks = (json: string, address: string) =>
  json.replace(/(?<!\\)"(?=\/(?:pictures|media)\/)/g, `"${address}`)
