import { catchError, defer, map, type Observable, ReplaySubject, throwError } from 'rxjs'
import { RevudaAPIException, RevudaClientException } from './exceptions'
import { type HttpReply, type HttpRequest, httpRequest } from './http'
import { type ClientOptions, RevudaClientUtils, type Transmittable } from './RevudaClientUtils'
import type { RevudaMultiRequest } from './RevudaMultiRequest'
import type { RevudaRequest } from './RevudaRequest'
import type { RevudaRequestOptions } from './RevudaRequestOptions'
import type { RevudaMultiResponse, RevudaResponse } from './RevudaResponse'
import { readServiceTime } from './serviceTime'
import { isRecord } from './wireRecord'

const describe = (
  request: Transmittable,
  clientOptions: ClientOptions,
  defaultOptions?: RevudaRequestOptions | null,
  format?: string,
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

const toException = (failure: unknown, code: string, defaultMessage: string) => {
  const message = failure instanceof Error ? failure.message : typeof failure === 'string' ? failure : ''
  return new RevudaClientException(code, message || defaultMessage)
}

/** An error while parsing a reply gets this code, unless it already is a client or service exception. */
const withCode = <T>(code: string) =>
  catchError<T, Observable<never>>(failure =>
    throwError(() =>
      failure instanceof RevudaClientException || failure instanceof RevudaAPIException
        ? failure
        : toException(failure, code, 'Failed to parse response'),
    ),
  )

/** The body of a reply with status 200; any other reply is a failure with the given message. */
const readBody = ({ status, text, response, time }: HttpReply, message: string): unknown => {
  if (status !== 200) {
    const failure = new RevudaClientException('client::requre-failure', message || 'failed to transmit request')
    throw Object.assign(failure, { error: text })
  }
  if (text && response === undefined) {
    console.warn('The reply of the service is no JSON')
    throw new Error(message)
  }
  // Here only the service itself can have answered: no gateway, and no other host.
  if (time && isRecord(response)) readServiceTime(time.header, time.sentAt)
  return response
}

/** The service's own error in the body of a failed response. A gateway's error page has none. */
const readServiceError = (text: string) => {
  try {
    const error = JSON.parse(text)?.result?.error
    if (isRecord(error)) return new RevudaAPIException(error.message as string, error.code as string, error.args)
  } catch {
    return undefined
  }
}

/** Sends one call. Body and URL are built immediately; each subscription posts them. */
export class RequestAdapter {
  /** With a format, the result is the unparsed reply. */
  transmit<R>(
    request: RevudaRequest<R>,
    clientOptions: ClientOptions,
    defaultOptions?: RevudaRequestOptions | null,
    format?: string,
  ): Observable<R> {
    const raw = format !== undefined
    const description = describe(request, clientOptions, defaultOptions, format)
    return this.fetchRequest(raw ? description : { ...description, headers: this.getHeaders() }).pipe(
      catchError(failure => this.handleResponseError(failure)),
      map(reply => this.parseResponse(request.handleResponse(reply, raw))),
      withCode('client::response-unknown-error'),
    )
  }

  fetchRequest(description: HttpRequest): Observable<unknown> {
    return httpRequest(description).pipe(map(reply => this.handleResponse(reply)))
  }

  handleResponse(reply: HttpReply): unknown {
    return readBody(reply, reply.text)
  }

  /** The body of a failed response is its `error`, as text or as binary data. */
  handleResponseError(failure: unknown): Observable<never> {
    return defer(async () => {
      const body = (failure as { error?: BodyInit } | undefined)?.error
      throw (
        readServiceError(await new Response(body).text()) ??
        toException(failure, 'client::request-network-error', 'Error connecting to server')
      )
    })
  }

  parseResponse<R>({ error, result }: RevudaResponse<R>): R {
    if (error) throw error
    return result as R
  }

  getHeaders() {
    return RevudaClientUtils.getHeaders()
  }
}

/** Subscribes immediately and only once; later subscribers get the same outcome. */
const startNow = <T>(stream: Observable<T>): Observable<T> => {
  const outcome = new ReplaySubject<T>(1)
  stream.subscribe(outcome)
  return outcome.asObservable()
}

export const OttClientHttp = {
  fetchRequest(description: HttpRequest): Observable<unknown> {
    return startNow(httpRequest(description).pipe(map(reply => OttClientHttp.handleResponse(reply))))
  },

  handleResponse(reply: HttpReply): unknown {
    return readBody(reply, reply.statusText)
  },
}

/** Sends several requests as one call, immediately. A failed request has its error in its own item. */
export class MultiRequestAdapter {
  transmit(
    request: RevudaMultiRequest,
    clientOptions: ClientOptions,
    defaultOptions?: RevudaRequestOptions | null,
  ): Observable<RevudaMultiResponse> {
    const description = { ...describe(request, clientOptions, defaultOptions), headers: RevudaClientUtils.getHeaders() }
    return startNow(
      OttClientHttp.fetchRequest(description).pipe(
        catchError(failure =>
          throwError(() => toException(failure, 'client::multi-request-network-error', 'Error connecting to server')),
        ),
        map(reply => request.handleResponse(reply)),
        withCode('client::multi-response-unknown-error'),
      ),
    )
  }
}
