import { buildCatalogue } from '../catalogue/buildCatalogue'
import { createDemoState } from '../state/createDemoState'
import type { DemoState } from '../state/DemoState'
import type { Catalogue } from '../wire'
import { Faults } from './Faults'
import { RequestLog } from './RequestLog'
import type { CallContext } from './ServiceActions'

/** The data of one running service. The catalogue and the state are built on first use. */
export class ServiceRun {
  readonly faults = new Faults()
  readonly requests = new RequestLog()
  private clockOffsetMs = 0
  private guide: { day: string; catalogue: Catalogue } | undefined
  private currentState: DemoState | undefined

  constructor(
    private readonly clock: () => Date,
    private readonly build: (now: Date) => Catalogue = buildCatalogue,
  ) {}

  get now() {
    return new Date(this.clock().getTime() + this.clockOffsetMs)
  }

  /** Rebuilt each day, because the programme guide is centred on today. */
  get catalogue() {
    const { now } = this
    const day = now.toDateString()
    if (this.guide?.day !== day) this.guide = { day, catalogue: this.build(now) }
    return this.guide.catalogue
  }

  get state() {
    this.currentState ??= createDemoState(this.catalogue, this.seconds)
    return this.currentState
  }

  context(address: string): CallContext {
    return { catalogue: this.catalogue, state: this.state, now: this.seconds, address, options: {} }
  }

  /** Offsets the service's clock from real time. */
  shiftClock(seconds: number) {
    this.clockOffsetMs = seconds * 1000
  }

  /** Lets one session expire, or all of them. */
  expireSessions(zs?: string) {
    const sessions = [...this.state.sessions.values()].filter(session => !zs || session.zs === zs)
    for (const session of sessions) session.expiry = 0
    return sessions.length
  }

  /** Resets the state, the clock, the faults and the request log. */
  reset() {
    this.currentState = undefined
    this.clockOffsetMs = 0
    this.faults.clear()
    this.requests.clear()
  }

  private get seconds() {
    return Math.floor(this.now.getTime() / 1000)
  }
}
