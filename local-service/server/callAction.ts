/*
 * Finds the handler for a service and action, checks what the caller needs for it, and runs it. An
 * action with an `open` handler gets the plain call context. The others first pass through
 * withSession, which turns the `zs` token into a session context, and an `admin` one also needs a
 * user who administers a partner. Refusals are thrown as ServiceErrors, so the caller must catch
 * them to make a reply.
 */
import { services } from '../services/services'
import type { CallContext, CallOptions, OpenAction, SessionAction, SessionContext } from './ServiceActions'
import { ServiceError } from './ServiceError'

export type Params = Record<string, unknown>

/** Answers one action with its result, or fails with a ServiceError. */
export const callAction = async (service: string, action: string, params: Params, context: CallContext) => {
  // Only own properties count, so a name such as `constructor` in the request finds no inherited
  // function.
  const actions = Object.hasOwn(services, service) ? services[service] : undefined
  const handler = actions && Object.hasOwn(actions, action) ? actions[action] : undefined
  if (!handler) {
    throw new ServiceError(
      '500005',
      `The local service doesn't answer "${service}/${action}" yet. Its actions stand in local-service/services.`,
    )
  }
  const withOptions = { ...context, options: params as CallOptions }
  if ('open' in handler) return (handler.open as Handler<OpenAction>)(params, withOptions)
  const signedIn = withSession(params.zs, withOptions)
  if ('admin' in handler && !signedIn.user.administers)
    throw new ServiceError('7013', `Only an administrator may call "${service}/${action}"`)
  return (('admin' in handler ? handler.admin : handler) as Handler<SessionAction>)(params, signedIn)
}

/** Handlers declare the parameter types that they expect; nothing validates them. */
type Handler<A extends OpenAction | SessionAction> = (params: Params, context: Parameters<A>[1]) => unknown

/** Refuses a token that is unknown or has expired. Plain HTTP endpoints use it too. */
export const withSession = (zs: unknown, context: CallContext): SessionContext => {
  const session = context.state.sessions.get(String(zs))
  // A session whose expiry equals `now` has already ended, which is why setting the expiry to 0
  // ends it at once.
  if (!session || session.expiry <= context.now) throw new ServiceError('500016', 'The session has expired')
  const partner = session.user.administers ?? context.state.partner
  return {
    ...context,
    partner,
    catalogue: partner.catalogueWith(context.catalogue),
    session,
    user: session.user,
    // A getter, so a user without a household is refused only when a handler reads the field.
    // Spreading this context would read it at once.
    get household() {
      if (!session.user.household) throw new ServiceError('1005', 'The user belongs to no household')
      return session.user.household
    },
  }
}
