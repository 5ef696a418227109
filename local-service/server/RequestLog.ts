import { maskSecrets } from './maskSecrets'

export interface LoggedRequest {
  /** ISO time of arrival, by the service's own clock. */
  time: string
  /** `asset/list`, or the method and path of a plain HTTP endpoint. */
  action: string
  /** Secrets are masked. */
  params: unknown
  /** `ok`, a service error's code, an HTTP status, `dropped` by a fault, or `cancelled` by the client. */
  outcome: string
  durationMs: number
}

const MAX_ENTRIES = 1000

/** The latest requests, oldest first. */
export class RequestLog {
  private entries: LoggedRequest[] = []

  add({ params, ...request }: LoggedRequest) {
    this.entries.push({ ...request, params: maskSecrets(params) })
    if (this.entries.length > 2 * MAX_ENTRIES) this.entries = this.entries.slice(-MAX_ENTRIES)
  }

  list() {
    return this.entries.slice(-MAX_ENTRIES)
  }

  clear() {
    this.entries = []
  }
}
