import { ServiceError } from './ServiceError'

/** An injected failure. Every effect is optional; a delay alone only slows the reply down. */
export interface Fault {
  /** `asset/list`, `asset/*`, `multirequest`, `POST /oauth/token`, `pictures`, `media/segment`; every call if not given. */
  action?: string
  delayMs?: number
  /** Closes the connection without an answer. */
  drop?: boolean
  /** Carries the call out, and closes the connection without its answer. */
  dropAnswer?: boolean
  /** Answers with this HTTP status, and with `body` or else a gateway's error page. */
  status?: number
  body?: unknown
  /** Refuses the call with this code, such as "500016". */
  code?: string
  message?: string
  /** Fills `media/segment` up to the bitrate that the manifest declares, as an operator's streams have it. */
  fullSize?: boolean
  /** How many calls it affects; unlimited if not given. */
  times?: number
}

export class Faults {
  private nextId = 1
  private readonly active = new Map<number, Fault>()

  add(fault: Fault) {
    const id = this.nextId++
    this.active.set(id, { ...fault })
    return id
  }

  remove(id: number) {
    return this.active.delete(id)
  }

  clear() {
    this.active.clear()
  }

  list() {
    return [...this.active].map(([id, fault]) => ({ id, ...fault }))
  }

  /** Returns the oldest fault that matches the action, and counts one use of it. */
  take(action: string): Fault | undefined {
    for (const [id, fault] of this.active) {
      if (!matches(fault.action, action)) continue
      if (fault.times !== undefined && --fault.times <= 0) this.active.delete(id)
      return fault
    }
  }
}

const matches = (pattern: string | undefined, action: string) =>
  !pattern ||
  pattern === '*' ||
  pattern === action ||
  (pattern.endsWith('*') && action.startsWith(pattern.slice(0, -1)))

export const refuseOnFault = (fault: Fault | undefined) => {
  if (fault?.code) throw new ServiceError(fault.code, fault.message ?? 'Refused on request')
}
