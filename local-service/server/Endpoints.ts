import type { CallContext } from './ServiceActions'

export interface EndpointRequest {
  /** The values of the path's `:name` parts. */
  path: Record<string, string>
  query: URLSearchParams
  headers: Record<string, string | string[] | undefined>
  /** The fields of a JSON or form body. */
  body: Record<string, unknown>
}

export interface HttpReply {
  /** 200 if not given. */
  status?: number
  headers?: Record<string, string>
  /** Sent as JSON unless it is text or bytes. */
  body?: unknown
}

/**
 * Plain HTTP endpoints outside the JSON API, such as `'POST /oauth/token'` or `'GET /settings/:mac'`. A thrown
 * ServiceError becomes a reply with status 400, `code` and `message`.
 */
export type Endpoints = Record<
  string,
  (request: EndpointRequest, context: CallContext) => HttpReply | Promise<HttpReply>
>
