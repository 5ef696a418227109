import type { Observable, OperatorFunction } from 'rxjs'
import { RevudaClient } from '../../../service-client/core/RevudaClient'
import type { RevudaRequest } from '../../../service-client/core/RevudaRequest'
import { QeLConfig } from './QeLConfig'
import './tagAddresses'

type RequestArguments = [action: RevudaRequest, format?: number | string]

/** The client's own operation, without the middlewares. */
export type PlainRequest = (...args: RequestArguments) => Observable<unknown>

/** Receives a request's arguments and returns an operator for its reply stream. */
export type Middleware = (request: PlainRequest, ...args: RequestArguments) => OperatorFunction<unknown, unknown>

const middlewares: { apply: Middleware }[] = []
let client: RevudaClient | undefined

/**
 * Wraps every single request from now on, outside the middlewares added before; multi requests pass by.
 * Returns a function that removes it.
 */
export const addMiddleware = (apply: Middleware) => {
  const entry = { apply }
  middlewares.push(entry)
  return () => {
    const index = middlewares.indexOf(entry)
    if (index >= 0) middlewares.splice(index, 1)
  }
}

const createClient = () => {
  const created = new RevudaClient()
  const plain = created.request.bind(created) as PlainRequest
  const chained: PlainRequest = (...args) =>
    middlewares.reduce((replies, { apply }) => replies.pipe(apply(plain, ...args)), plain(...args))
  created.request = chained as RevudaClient['request']
  return created
}

/**
 * The one client of the operator's service. Ask for it at every call: that is how a renewed session token,
 * another language or endpoint gets in.
 */
export const revudaClient = () => {
  client ??= createClient()
  const configuration = QeLConfig()
  client.appendOptions({ ...configuration })
  client.appendDefaultRequestOptions({
    zs: configuration.zs || undefined,
    language: configuration.language || '*',
  })
  return client
}
