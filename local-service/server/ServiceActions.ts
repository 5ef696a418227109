import type { DemoState, Household, Session, User } from '../state/DemoState'
import type { Catalogue } from '../wire'

/** What an action that needs no session gets beside its parameters. */
export interface CallContext {
  catalogue: Catalogue
  state: DemoState
  /** Seconds since the epoch, as are all times on the wire. The control endpoint can shift it. */
  now: number
  /** The service's address as the caller wrote it, without a slash at its end: links in replies start with it. */
  address: string
  /** The request options that came with the call. */
  options: CallOptions
}

export interface CallOptions {
  partnerId?: number
  language?: string
  responseProfile?: ResponseProfile
}

export interface ResponseProfile {
  name?: string
  filter?: { objectType?: string }
  relatedProfiles?: ResponseProfile[]
  retrievedProperties?: string
}

export interface SessionContext extends CallContext {
  session: Session
  /** The viewer, or the guest of an anonymous session. */
  user: User
  /** Refuses the call when the viewer belongs to none. */
  readonly household: Household
}

/**
 * Answers one action: returns the `result`, or throws a ServiceError. Annotate the parameters that you read; they come
 * from outside, so a number may arrive as text.
 */
export type SessionAction = (params: never, context: SessionContext) => unknown

export type OpenAction = (params: never, context: CallContext) => unknown

/**
 * The actions of one service under their wire names. A call without a valid session is refused before it gets here,
 * except for the actions that stand under `open`.
 */
export type ServiceActions = Record<string, SessionAction | { open: OpenAction }>

/** The reply as it stands, not under `result`. */
export class RawReply {
  constructor(readonly document: unknown) {}
}
