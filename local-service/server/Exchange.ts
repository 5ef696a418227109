import type { HttpReply } from './Endpoints'
import type { Fault } from './Faults'

/** A request that has been read and waits for its answer. */
export interface Exchange {
  /** Its name in faults and in the request log, such as `asset/list`. A multi request adds its members' names. */
  names: [string, ...string[]]
  params?: unknown
  /** `faults` has one entry per name. `signal` aborts when the client disconnects. */
  answer(faults: (Fault | undefined)[], signal: AbortSignal): Promise<Answer>
}

export interface Answer extends HttpReply {
  /** `ok`, or the code of a service error. */
  outcome?: string
}
