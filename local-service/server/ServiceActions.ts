import type { Partner } from '../partner/Partner'
import type { DemoState, Household, Session, User } from '../state/DemoState'
import type { Catalogue } from '../wire'

/** The context of an action that needs no session. */
export interface CallContext {
  catalogue: Catalogue
  state: DemoState
  /** Seconds since the epoch, as are all times on the wire. The control endpoint can shift it. */
  now: number
  /** The service's base URL as the client requested it, without a trailing slash. Links in replies start with it. */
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
  /** The operator's account that the user belongs to. `catalogue` includes its assets. */
  partner: Partner
  /** Reading it throws a ServiceError if the user has no household. */
  readonly household: Household
}

/**
 * Answers one action: returns the `result`, or throws a ServiceError. Annotate the parameters that you read; they come
 * from outside, so a number may arrive as text.
 */
export type SessionAction = (params: never, context: SessionContext) => unknown

export type OpenAction = (params: never, context: CallContext) => unknown

/**
 * The actions of one service by their wire names. A call without a valid session is refused before its action runs,
 * except for actions wrapped in `{ open }`. One wrapped in `{ admin }` needs an administrator's session.
 */
export type ServiceActions = Record<string, SessionAction | { open: OpenAction } | { admin: SessionAction }>

export const forAdministrators = (actions: Record<string, SessionAction>): ServiceActions =>
  Object.fromEntries(Object.entries(actions).map(([name, admin]) => [name, { admin }]))

/** A reply that is sent as it is, not wrapped in `result`. */
export class RawReply {
  constructor(readonly document: unknown) {}
}
