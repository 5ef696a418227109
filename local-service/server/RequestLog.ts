import { maskSecrets } from './maskSecrets'

export interface LoggedRequest {
  /** ISO time of arrival, by the service's own clock. */
  time: string
  /** `asset/list`, or method and path of an address beside the envelope. */
  action: string
  /** Secrets are masked. */
  params: unknown
  /** `ok`, a service error's code, an HTTP status, `dropped` by a fault, or `cancelled` by the client. */
  outcome: string
  durationMs: number
}

const LONGEST_LOG = 1000

/** The latest requests, oldest first. */
export class RequestLog {
  private entries: LoggedRequest[] = []

  add({ params, ...request }: LoggedRequest) {
    this.entries.push({ ...request, params: maskSecrets(params) })
    if (this.entries.length > 2 * LONGEST_LOG) this.entries = this.entries.slice(-LONGEST_LOG)
  }

  list() {
    return this.entries.slice(-LONGEST_LOG)
  }

  clear() {
    this.entries = []
  }
}
