import { ServiceError } from './ServiceError'

/** A failure on request. What isn't given doesn't happen; a delay alone only slows the answer down. */
export interface Fault {
  /** `asset/list`, `asset/*`, `multirequest`, `POST /oauth/token`, `pictures`, `media/segment`; every call if not given. */
  action?: string
  delayMs?: number
  /** Closes the connection without an answer. */
  drop?: boolean
  /** Answers with this HTTP status, and with `body` or a page as a gateway sends it. */
  status?: number
  body?: unknown
  /** Refuses the call with this code, such as "500016". */
  code?: string
  message?: string
  /** How many calls it hits; until it is taken back if not given. */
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

  /** The oldest fault that a call meets; it counts as used. */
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
