import { catchError, map, type Observable, ReplaySubject, throwError } from 'rxjs'
import { RevudaAPIException, RevudaClientException } from './exceptions'
import { type HttpReply, type HttpRequest, httpRequest } from './http'
import { type ClientOptions, RevudaClientUtils, type Transmittable } from './RevudaClientUtils'
import type { RevudaMultiRequest } from './RevudaMultiRequest'
import { isRecord, type RevudaRequest } from './RevudaRequest'
import type { RevudaRequestOptions } from './RevudaRequestOptions'
import type { RevudaMultiResponse, RevudaResponse } from './RevudaResponse'

type Format = number | string

const describe = (
  request: Transmittable,
  clientOptions: ClientOptions,
  defaultOptions?: RevudaRequestOptions | null,
  format?: Format,
) => {
  const { service, action, ...body } = RevudaClientUtils.prepareParameters(request, clientOptions, defaultOptions)
  const url = RevudaClientUtils.createEndpoint(request, {
    ...clientOptions,
    service: service as string,
    action: action as string,
    format,
  })
  return { url, method: 'post', body }
}

const messageOf = (failure: unknown) =>
  (failure instanceof Error ? failure.message : typeof failure === 'string' ? failure : '') || undefined

const isException = (failure: unknown) =>
  failure instanceof RevudaClientException || failure instanceof RevudaAPIException

/** The parsed body of a reply with status 200; any other status is a failure. */
const readBody = ({ status, text }: HttpReply, message: string): unknown => {
  if (status !== 200) throw new RevudaClientException('client::requre-failure', message || 'failed to transmit request')
  try {
    return JSON.parse(text)
  } catch {
    throw new Error(message)
  }
}

/** The service's own error in the body of a failed exchange, if there is one. */
const readServiceError = (text: string) => {
  try {
    const error = JSON.parse(text)?.result?.error
    return isRecord(error)
      ? new RevudaAPIException(error.message as string, error.code as string, error.args)
      : undefined
  } catch {
    // A gateway's page, say. The exchange stays a network failure.
    return undefined
  }
}

/** Sends one call. Body and address are fixed at once; each subscription posts them. */
export class RequestAdapter {
  transmit<R>(
    request: RevudaRequest<R>,
    clientOptions: ClientOptions,
    defaultOptions?: RevudaRequestOptions | null,
    format?: Format,
  ): Observable<R> {
    const raw = format !== undefined
    const description = describe(request, clientOptions, defaultOptions, format)
    return this.fetchRequest(raw ? description : { ...description, headers: this.getHeaders() }).pipe(
      catchError(failure => this.handleResponseError(failure)),
      map(reply => this.parseResponse(request.handleResponse(reply, raw))),
    )
  }

  fetchRequest(description: HttpRequest): Observable<unknown> {
    return httpRequest(description).pipe(map(reply => this.handleResponse(reply)))
  }

  handleResponse(reply: HttpReply): unknown {
    const serviceError = reply.status === 200 ? undefined : readServiceError(reply.text)
    if (serviceError) throw serviceError
    return readBody(reply, reply.text)
  }

  handleResponseError(failure: unknown): Observable<never> {
    return throwError(() =>
      failure instanceof RevudaAPIException
        ? failure
        : new RevudaClientException(
            'client::request-network-error',
            messageOf(failure) ?? 'Error connecting to server',
          ),
    )
  }

  parseResponse<R>({ error, result }: RevudaResponse<R>): R {
    if (isException(error)) throw error
    if (error)
      throw new RevudaClientException('client::response-unknown-error', messageOf(error) ?? 'Failed to parse response')
    return result as R
  }

  getHeaders() {
    return RevudaClientUtils.getHeaders()
  }
}

/** Posts at once; every subscriber gets the one outcome. */
export const OttClientHttp = {
  fetchRequest(description: HttpRequest): Observable<unknown> {
    const outcome = new ReplaySubject<HttpReply>(1)
    httpRequest(description).subscribe(outcome)
    return outcome.pipe(map(reply => OttClientHttp.handleResponse(reply)))
  },

  handleResponse(reply: HttpReply): unknown {
    return readBody(reply, reply.statusText)
  },
}

export class MultiRequestAdapter {
  transmit(
    request: RevudaMultiRequest,
    clientOptions: ClientOptions,
    defaultOptions?: RevudaRequestOptions | null,
  ): Observable<RevudaMultiResponse> {
    const description = describe(request, clientOptions, defaultOptions)
    return OttClientHttp.fetchRequest({ ...description, headers: RevudaClientUtils.getHeaders() }).pipe(
      catchError(failure =>
        throwError(
          () =>
            new RevudaClientException(
              'client::multi-request-network-error',
              messageOf(failure) ?? 'Error connecting to server',
            ),
        ),
      ),
      map(reply => {
        try {
          return request.handleResponse(reply)
        } catch (failure) {
          if (isException(failure)) throw failure
          throw new RevudaClientException(
            'client::multi-response-unknown-error',
            messageOf(failure) ?? 'Failed to parse response',
          )
        }
      }),
    )
  }
}
