import { catchError, map, type Observable, throwError } from 'rxjs'
import { RevudaClientException } from '../../../service-client/core/exceptions'
import { type HttpRequest, httpRequest } from '../../../service-client/core/http'
import { NETWORK_ERROR } from '../constants/errorCodes'
import { QelError } from '../errors/QelError'

/** An endpoint other than the service's answered with an error status. */
export class HttpStatusError extends QelError {
  /** The response body, if it was JSON. */
  readonly reply?: Record<string, unknown>

  constructor(status: number, reply?: Record<string, unknown>) {
    const code = reply?.code ?? reply?.error
    super(
      String(reply?.message ?? reply?.error_description ?? `The server answered with status ${status}`),
      typeof code === 'string' || typeof code === 'number' ? code : status,
      status,
    )
    this.reply = reply
  }
}

/** A POST, unless the request names another method. */
export const requestJson = <Reply>(request: HttpRequest): Observable<Reply> =>
  httpRequest(request).pipe(
    // Reported like a network failure of the service itself.
    catchError((failure: Error) => throwError(() => new RevudaClientException(NETWORK_ERROR, failure.message))),
    map(({ status, response }) => {
      const reply = typeof response === 'object' && response ? (response as Record<string, unknown>) : undefined
      if (status < 200 || status > 299) throw new HttpStatusError(status, reply)
      if (!reply) throw new QelError('The reply of the server is no JSON')
      return reply as Reply
    }),
  )

/** Fields without a value are left out. */
export const postForm = <Reply>(url: string, fields: Record<string, string | undefined>) =>
  requestJson<Reply>({
    url,
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: Object.entries(fields)
      .flatMap(([name, value]) =>
        value === undefined ? [] : `${encodeURIComponent(name)}=${encodeURIComponent(value)}`,
      )
      .join('&'),
  })

export const postJson = <Reply>(
  url: string,
  body: object,
  { headers, credentials }: Pick<HttpRequest, 'headers' | 'credentials'> = {},
) => requestJson<Reply>({ url, headers: { 'Content-Type': 'application/json', ...headers }, body, credentials })
